/// <summary>Length stands for no region.</summary>
public enum MyPlaceType { HuaDong, HuaNan, HuaZhong, HuaBei, XiBu, DongBei, Length }
