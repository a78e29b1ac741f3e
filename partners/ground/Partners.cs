using System.Text.Json;

/// <summary>
/// The other side of every door: servers on loopback and a pretend phone, for tests and for trying.
/// All parties work under one lock, by the game's date and with a seeded chance of their own.
/// </summary>
public sealed partial class Partners : IDisposable
{
    static readonly JsonSerializerOptions memoryForm = new() { IncludeFields = true, WriteIndented = true };

    readonly Lock one = new();
    readonly Party[] parties;
    readonly string? memoryFolder;
    readonly Dictionary<string, object> memories = [];
    readonly Dictionary<string, string> memoriesOnDisk = [];
    readonly List<Heard> heard = [];
    readonly List<(string Name, Fault Fault)> nextFaults = [];
    readonly Dictionary<string, Fault> lastingFaults = [];
    readonly List<(double Due, Action Act)> timers = [];
    readonly List<string> breaches = [];

    Partners(Edition edition, string? memory)
    {
        memoryFolder = memory;
        parties =
        [
            .. typeof(Party).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Party)) && !type.IsAbstract)
                .OrderBy(type => type.Name, StringComparer.Ordinal).Select(type => (Party)Activator.CreateInstance(type)!),
        ];
        OpenServer();
        Edition = Filled(edition);
        foreach (var party in parties)
        {
            party.Partners = this;
            Edition = party.Fill(Edition);
        }
        Array.ForEach(parties, party => party.Open());
    }

    /// <summary>With the addresses and keys of these partners wherever it had none.</summary>
    public Edition Edition { get; }
    public Random Chance { get; } = new(1);

    /// <summary>Set before the boot, there is news of every kind: a start notice, announcements, marquee lines, discounts, and all switches on.</summary>
    public bool Eventful { get; set; }

    /// <summary>All calls and reports so far, in order.</summary>
    public IReadOnlyList<Heard> Heard
    {
        get
        {
            lock (one)
                return [.. heard];
        }
    }

    /// <param name="name">Of a ready-made edition.</param>
    /// <param name="memory">A folder in which they remember from one process to the next.</param>
    public static Partners Start(string name = UsualEdition, Func<Edition, Edition>? change = null, string? memory = null) =>
        new(change == null ? ReadyMade(name) : change(ReadyMade(name)), memory);

    public static Partners Start(Edition edition, string? memory = null) => new(edition, memory);

    /// <summary>Before each boot: puts the edition in force and stands behind the doors. What was under way to the last game is lost.</summary>
    public void Attach()
    {
        Edition.Current = Edition;
        Web.Carrier = Carry;
        SocketLine.Settled = IsSettled;
        Phone.Layer = TakeCall;
        Device.HasNetwork = () => true;
        Device.Pinger = host => Task.FromResult(Hear(Door.Ping, host, "ping", "") == Fault.Well);
        Device.Browser = page => Hear(Door.Page, page.Host, "page", page.AbsoluteUri);
        Analytics.Reported += report => Hear(Door.Analytics, report.Service, report.Operation, report.Values);
        Stage.Begun += Step;
        Work("the start of the game", () =>
        {
            timers.Clear();
            TellWhatWaited();
            Array.ForEach(parties, party => party.OnGameStart());
        });
    }

    public T Party<T>() where T : Party => parties.OfType<T>().Single();

    /// <summary>The one record of this class, which outlives restarts. Its public fields are what is kept.</summary>
    public T Memory<T>() where T : class, new()
    {
        lock (one)
        {
            string name = typeof(T).FullName!;
            if (!memories.ContainsKey(name))
                memories[name] = memoryFolder != null && SafeFile.Read(MemoryFile(name)) is { } json ? JsonSerializer.Deserialize<T>(json, memoryForm)! : new T();
            return (T)memories[name];
        }
    }

    /// <summary>The next calls of that name meet these faults, one each; then all is well again.</summary>
    /// <param name="name">Bare, with its target in front ("social/login"), a target alone ("payment/"), or "*" for every call to a server.</param>
    public void Next(string name, params Fault[] faults)
    {
        lock (one)
            nextFaults.AddRange(faults.Select(fault => (name, fault)));
    }

    /// <summary>Every call of that name meets this fault, until another is set.</summary>
    /// <inheritdoc cref="Next"/>
    public void Always(string name, Fault fault)
    {
        lock (one)
            lastingFaults[name] = fault;
    }

    /// <summary>Forgets all faults that are still to come.</summary>
    public void Behave()
    {
        lock (one)
        {
            nextFaults.Clear();
            lastingFaults.Clear();
        }
    }

    public Heard[] HeardOf(string name) => [.. Heard.Where(call => call.Is(name))];

    /// <summary>Later on the game's clock, on its thread. A restart of the game drops it.</summary>
    public void After(float seconds, Action act)
    {
        lock (one)
            timers.Add((Clock.RealTime + seconds, act));
    }

    /// <summary>A person types "pay twice", "PP0004 late 4" or "always gettime silent".</summary>
    public void ListenToTerminal()
    {
        Console.WriteLine($"The partners of \"{Edition.name}\" answer at {Root}. Type [always] CALL FAULT; see partners/README.md.");
        new Thread(() =>
        {
            while (Console.ReadLine() is { } words)
                Console.WriteLine(Obey(words) ? "ok" : "[always] CALL well|cut|silent|refuse|cancel|twice|afterrestart|late S|status N|says TEXT");
        })
        { IsBackground = true }.Start();
    }

    /// <summary>False when the words are not understood.</summary>
    public bool Obey(string words)
    {
        const string always = "always ";
        bool lasting = words.StartsWith(always);
        if (words[(lasting ? always.Length : 0)..].Trim().Split(' ', 2) is not [var name, var rest] || Fault.Read(rest) is not { } fault)
            return false;
        if (lasting)
            Always(name, fault);
        else
            Next(name, fault);
        return true;
    }

    /// <summary>Throws what the game has done wrong and nobody has been told of yet.</summary>
    public void Dispose()
    {
        CloseServer();
        if (breaches.Count > 0)
            throw new InvalidOperationException(string.Join('\n', breaches));
    }

    /// <summary>Lists a call, and answers how it is to go.</summary>
    internal Fault Hear(Door door, string target, string name, string text, object?[]? args = null)
    {
        lock (one)
        {
            heard.Add(new(Clock.Frame, door, target, name, text, args ?? []));
            string[] names = [$"{target}/{name}", name, $"{target}/", door is Door.Web or Door.Socket ? "*" : name];
            int next = nextFaults.FindIndex(planned => names.Contains(planned.Name));
            if (next < 0)
                return names.Select(lastingFaults.GetValueOrDefault).FirstOrDefault(fault => fault != null) ?? Fault.Well;
            var planned = nextFaults[next].Fault;
            nextFaults.RemoveAt(next);
            return planned;
        }
    }

    /// <summary>Runs a party's code. What it throws is a breach of the game's, and is logged as an error in the next step.</summary>
    internal void Work(string what, Action work)
    {
        lock (one)
        {
            try { work(); }
            catch (Exception error) { breaches.Add($"The partners refuse {what}: {(error is InvalidDataException ? error.Message : error)}"); }
            SaveMemories();
        }
    }

    Fault Hear(Door door, string target, string name, object?[] args) => Hear(door, target, name, string.Join('|', args), args);

    void Step()
    {
        bool acted = false;
        lock (one)
        {
            while (timers.FindIndex(static timer => timer.Due <= Clock.RealTime + 0.001) is >= 0 and var due)
            {
                var act = timers[due].Act;
                timers.RemoveAt(due);
                Work("a late answer", act);
                acted = true;
            }
            foreach (string breach in breaches)
                Journal.Write(breach, Severity.Error);
            breaches.Clear();
        }
        if (acted)
            SocketLine.SettleAll();
    }

    void SaveMemories()
    {
        if (memoryFolder == null)
            return;
        Directory.CreateDirectory(memoryFolder);
        foreach (var (name, memory) in memories)
            if (JsonSerializer.Serialize(memory, memoryForm) is var json && json != memoriesOnDisk.GetValueOrDefault(name))
                SafeFile.Write(MemoryFile(name), memoriesOnDisk[name] = json);
    }

    string MemoryFile(string name) => Path.Combine(memoryFolder!, $"{name}.json");
}
