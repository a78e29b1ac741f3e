/// <summary>Where a file comes from: the player's folder, the package, a server.</summary>
public enum EFileVersion { Local, Packet, Web }
