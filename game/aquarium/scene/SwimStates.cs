public enum FISH_ROTATE { Go, Big_turn, Short_turn, U_turn_pre, U_turn }

public enum FISH_SPEED { Up, Down, Escape }

/// <summary>By the length of its kind.</summary>
public enum FISH_SWIM { Small, Normal, Big }

public enum FISH_DIR { Right, Left }

public enum AquaFishState { MoveFree, Show, Hide }
