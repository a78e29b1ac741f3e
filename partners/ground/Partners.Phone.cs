// The pretend phone. Left alone, it agrees to everything after a second.
public sealed partial class Partners
{
    public const string AnyTarget = "*";
    const float AnswerSeconds = 1;

    readonly Dictionary<(string Target, string Method), (Func<PhoneCall, object?> Answer, Func<PhoneCall, string>? NameOf)> phoneAnswers = [];

    /// <summary>Of a message that has waited for a restart. As it stands, the game has loaded by then.</summary>
    public float AfterStartSeconds { get; set; } = 8;

    public sealed record Message(string Node, string Method, string? Text);

    public sealed class Untold
    {
        public List<Message> Messages = [];
    }

    /// <summary>Answers a method with its result.</summary>
    /// <param name="methods">With blanks between them.</param>
    /// <param name="nameOf">What it is heard as and faults are aimed at, where that is not the method.</param>
    public void OnPhoneQuery(string target, string methods, Func<PhoneCall, object?> answer, Func<PhoneCall, string>? nameOf = null)
    {
        foreach (string method in methods.Split(' '))
            phoneAnswers[(target, method)] = (answer, nameOf);
    }

    /// <summary>Takes a method that has no result. Without an action it is only heard.</summary>
    /// <inheritdoc cref="OnPhoneQuery"/>
    public void OnPhone(string target, string methods, Action<PhoneCall>? act = null, Func<PhoneCall, string>? nameOf = null) =>
        OnPhoneQuery(target, methods, call =>
        {
            act?.Invoke(call);
            return null;
        }, nameOf);

    /// <summary>A message of the phone to the game: a second later, or as the fault has it.</summary>
    public void TellGame(string node, string method, string? text, Fault? fault = null)
    {
        if (fault == Fault.AfterRestart)
            Memory<Untold>().Messages.Add(new(node, method, text));
        else if (fault != Fault.Silent)
            for (int i = fault == Fault.Twice ? 2 : 1; i > 0; i--)
                After(fault?.Kind == Fault.Kinds.Late ? fault.Seconds : AnswerSeconds, () => Phone.Tell(node, method, text));
    }

    object? TakeCall(string target, string method, object?[] args)
    {
        var call = new PhoneCall(this, target, method, args);
        object? result = null;
        Work($"the phone call {target}.{method}", () =>
        {
            if (!phoneAnswers.TryGetValue((target, method), out var known) && !phoneAnswers.TryGetValue((AnyTarget, method), out known))
                throw new InvalidDataException("nobody knows it");
            call.Fault = Hear(Door.Phone, target, known.NameOf?.Invoke(call) ?? method, args);
            if (!Throws(call.Fault))
                result = known.Answer(call);
        });
        if (Throws(call.Fault))
            throw new InvalidOperationException($"The plug-in has failed in {method}.");
        return call.Fault.Kind == Fault.Kinds.Says && result != null ? call.Fault.Text : result;
    }

    static bool Throws(Fault fault) => fault.Kind is Fault.Kinds.Cut or Fault.Kinds.Status;

    void TellWhatWaited()
    {
        var untold = Memory<Untold>().Messages;
        foreach (var message in untold)
        {
            After(AfterStartSeconds, () =>
            {
                untold.Remove(message);
                Phone.Tell(message.Node, message.Method, message.Text);
            });
        }
    }
}
