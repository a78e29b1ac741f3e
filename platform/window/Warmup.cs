using System.Reflection;
using System.Runtime.CompilerServices;

namespace Platform;

/// <summary>A method is compiled at its first call, and a screen that opens calls hundreds. This compiles them earlier, on a core that has nothing to do.</summary>
public static class Warmup
{
    const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <param name="game">The platform is always included.</param>
    public static void Begin(Assembly game) =>
        new Thread(() => Compile([.. typeof(Warmup).Assembly.GetTypes(), .. game.GetTypes()]))
        {
            Name = nameof(Warmup),
            IsBackground = true,
            Priority = ThreadPriority.Lowest,
        }.Start();

    static void Compile(Type[] types)
    {
        foreach (var type in types.Where(type => !type.ContainsGenericParameters))
            foreach (var method in type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared)))
                if (!method.ContainsGenericParameters && method.GetMethodBody() is not null)
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }
}
