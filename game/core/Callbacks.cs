/// <summary>
/// Callbacks without a result, for zero to four arguments; a handler of a base type fits too.
/// </summary>
public delegate void ActionDefault();
public delegate void ActionGeneric<in T>(T value);
public delegate void ActionGeneric<in T1, in T2>(T1 first, T2 second);
public delegate void ActionGeneric<in T1, in T2, in T3>(T1 first, T2 second, T3 third);
public delegate void ActionGeneric<in T1, in T2, in T3, in T4>(T1 first, T2 second, T3 third, T4 fourth);
