namespace Platform;

/// <summary>SelectAll is Ctrl+A, and is only ever struck.</summary>
public enum Key { Escape, Space, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, SelectAll }
