namespace Partner;

/// <summary>A call of the game into the pretend phone.</summary>
public sealed class PhoneCall(Partners partners, string target, string method, object?[] args)
{
    public string Target => target;
    public string Method => method;
    public object?[] Args => args;
    public Fault Fault { get; internal set; } = Fault.Well;

    /// <summary>Throws, and so fails the test, when the argument has another type.</summary>
    public T Arg<T>(int index) => args[index] is T value ? value : throw new InvalidDataException($"argument {index} is no {typeof(T).Name}");

    /// <summary>One of three, by how the call is meant to end.</summary>
    public T Outcome<T>(T agreed, T refused, T cancelled) => Fault == Fault.Refuse ? refused : Fault == Fault.Cancel ? cancelled : agreed;

    /// <summary>The answer to the game: a second later, or as the fault has it.</summary>
    public void Tell(string node, string message, string? text = null) =>
        partners.TellGame(node, message, Fault.Kind == Fault.Kinds.Says ? Fault.Text : text, Fault);
}
