/// <summary>The carrier that puts a purchase on the phone bill.</summary>
public enum PayType_SanWang { nil, mm, cm, union, telcom, hm }
