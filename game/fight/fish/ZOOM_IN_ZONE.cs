/// <summary>Where the fish is, seen from the band before the angler in which the camera zooms in on its jumps.</summary>
public enum ZOOM_IN_ZONE { Inside, Outside, EnterInto }
