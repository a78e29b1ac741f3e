/// <summary>The small white sprites that every place's sheet holds.</summary>
public enum LifeSprite
{
    Glow, Lantern, Leaf, Flake, Petal, Ring, Star, Kite, Candle, Jelly, Line, Puff, WingsUp, WingsDown, Foam, Curtain,
}
