/// <summary>
/// Kinds of item, stamped by each ReadProp; PT_Default, being 0, stands until then.
/// </summary>
public enum PropType { PT_Default, PT_Rod, PT_Reel, PT_Lure, PT_Line, PT_Drug, PT_Other }
