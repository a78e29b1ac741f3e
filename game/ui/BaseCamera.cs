/// <summary>What moves the camera of a level.</summary>
public abstract class BaseCamera : Component;
