/// <summary>Whether a language may bring pictures, fonts and names of its own.</summary>
public enum LangMode { SingleLang, MultiLang }
