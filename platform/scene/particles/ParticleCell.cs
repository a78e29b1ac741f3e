namespace Platform;

/// <summary>The pictures of the particle sheet, row by row in a grid of four by four.</summary>
public enum ParticleCell { Glow, Drop, Ring, Bubble, Star, Puff, Foam, Ray, Spark, Confetti, Disc }
