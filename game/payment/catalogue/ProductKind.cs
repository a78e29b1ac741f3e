/// <summary>What a product is, whichever way it is paid for.</summary>
public enum ProductKind
{
    None, Jewels, JewelGift, Super, NewHand, Experience, ViruZizo, ViruZizoTwo, Festival, Repair, Cheap, Union,
    Failure1, Failure16, Failure31,
    /// <summary>A pack of the server's gift store.</summary>
    Server,
}
