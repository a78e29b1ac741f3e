/// <summary>Its name is that of a folder.</summary>
public enum FileType { Fishes, FishTexture, FileList, FileListMD5, IsFileDownFinish, APK }
