namespace Platform;

public enum Key { Escape, Space, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End }
