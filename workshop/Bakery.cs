using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>Brings a package up to date: runs the jobs whose inputs changed, side by side, and removes what no job writes any more.</summary>
public sealed class Bakery(string package)
{
    const string Unfinished = "-";

    readonly string ledger = Path.Combine(package, "ledger");
    readonly ConcurrentDictionary<string, Lazy<byte[]>> digests = [];
    readonly ConcurrentDictionary<string, Entry> done = [];
    readonly ConcurrentQueue<string> errors = [];
    Dictionary<string, Entry> before = [];
    int made;

    sealed record Entry(string Stamp, string Stored, string[] Files);

    /// <summary>How many jobs had to run.</summary>
    public int Made => made;

    /// <summary>Everything that the game loads. Long jobs first, so that the cores end together.</summary>
    public static IEnumerable<Job> AllJobs() => ((Func<IEnumerable<Job>>[])
    [
        Tables.Jobs,
        FishBundles.Jobs,
        Things.Tackle.Jobs,
        Icons.Jobs,
        Places.Stages.Jobs,
        Places.WinterDress.Jobs,
        Places.Boats.Jobs,
        Places.Waters.Jobs,
        Places.Postcards.Jobs,
        Sounds.Jobs,
        Shaders.Jobs,
        ParticleSheet.Jobs,
        PicturePack.Jobs,
        ViewPack.Jobs,
    ]).SelectMany(jobs => jobs());

    /// <summary>Bakes all jobs, unless no file was touched since that last went well: a start must not wait for every input to be read.</summary>
    public IReadOnlyCollection<string> BakeAll()
    {
        string sealFile = Path.Combine(package, "seal");
        // Taken before the bake, so that a file that changes meanwhile is noticed next time.
        string sources = $"{Fingerprint.Of(House.At("content"))} {Fingerprint.Of(House.At("workshop"))} {Build<Bakery>()} {Build<PreStart>()} {Build<Node>()}";
        string Seal() => $"{sources} {Fingerprint.Of(Path.Combine(package, "resources"))} {Fingerprint.Of(Path.Combine(package, "bundles"))}";
        if (SafeFile.Read(sealFile) == Seal())
            Package.Open(package);
        else if (Bake(AllJobs()).Count == 0)
        {
            using var turn = WaitForTurn();
            SafeFile.Write(sealFile, Seal());
        }
        return errors;
    }

    static Guid Build<T>() => typeof(T).Module.ModuleVersionId;

    /// <summary>Leaves the package open. Answers what is wrong with the content; nothing when all is well.</summary>
    public IReadOnlyCollection<string> Bake(IEnumerable<Job> jobs)
    {
        Directory.CreateDirectory(package);
        using var turn = WaitForTurn();
        before = ReadLedger();
        ILookup<bool, Job> byOrder;
        // To know its inputs, some jobs read content already.
        try { byOrder = jobs.ToLookup(job => job.Last); }
        catch (Exception error)
        {
            Refuse("The list of jobs", error);
            return errors;
        }
        Parallel.ForEach(Partitioner.Create(byOrder[false], EnumerablePartitionerOptions.NoBuffering),
            new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, job => Run(job, job.Make));
        Sweep(keep: byOrder[true].SelectMany(job => before.GetValueOrDefault(job.Name)?.Files ?? []));
        Snapshot? untouched = null;
        foreach (var job in byOrder[true])
        {
            Run(job, output =>
            {
                Package.Open(package);
                untouched ??= new Snapshot(System.Reflection.Assembly.Load("game"));
                try { job.Make(output); }
                finally { untouched.Restore(); }
            });
        }
        if (made > 0 || done.Count != before.Count)
            SafeFile.Write(ledger, string.Concat(done.Select(pair => Line(pair.Key, pair.Value))));
        Package.Open(package);
        return errors;
    }

    void Run(Job job, Action<Output> make)
    {
        try
        {
            string inputs = Inputs(job);
            if (before.TryGetValue(job.Name, out var entry) && entry.Stamp == inputs + Shapes(entry.Stored) && entry.Files.All(file => File.Exists(Path.Combine(package, file))))
            {
                done[job.Name] = entry;
                return;
            }
            Interlocked.Increment(ref made);
            Note(job.Name, new(Unfinished, "", []));
            var output = new Output(package);
            make(output);
            string stored = string.Join('|', output.Stored);
            Note(job.Name, done[job.Name] = new(inputs + Shapes(stored), stored, [.. output.Written]));
        }
        catch (Exception error) { Refuse(job.Name, error); }
    }

    void Refuse(string job, Exception error)
    {
        if (error is AggregateException many && many.InnerExceptions.All(one => one is ContentError))
            foreach (var one in many.InnerExceptions)
                errors.Enqueue(one.Message);
        else
            errors.Enqueue(error is ContentError ? error.Message : $"{job}: {error}");
    }

    string Inputs(Job job)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in job.Inputs)
            sum.AppendData(digests.GetOrAdd(file, path => new(() => Digest(path))).Value);
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    /// <summary>Of the classes in a job's models: one whose field got another name or type makes them unreadable.</summary>
    static string Shapes(string stored) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', stored.Split('|').Select(ModelFile.Shape)))));

    static byte[] Digest(string file)
    {
        using var stream = File.OpenRead(House.At(file));
        return [.. SHA256.HashData(stream), .. Encoding.UTF8.GetBytes(House.Short(file))];
    }

    static string Line(string job, Entry entry) => $"{string.Join('\t', [job, entry.Stamp, entry.Stored, .. entry.Files])}\n";

    /// <summary>At once, so that a bake that is killed keeps what it has finished and never trusts what it has begun.</summary>
    void Note(string job, Entry entry)
    {
        lock (ledger)
            File.AppendAllText(ledger, Line(job, entry));
    }

    /// <summary>The last line about a job holds.</summary>
    Dictionary<string, Entry> ReadLedger()
    {
        Dictionary<string, Entry> entries = [];
        foreach (string line in (SafeFile.Read(ledger) ?? "").Split('\n'))
            if (line.Split('\t') is [var job, var stamp, var stored, .. var files])
                entries[job] = new(stamp, stored, files);
        return entries;
    }

    void Sweep(IEnumerable<string> keep)
    {
        var wanted = done.Values.SelectMany(entry => entry.Files).Concat(keep).Select(file => Path.GetFullPath(Path.Combine(package, file))).ToHashSet();
        foreach (string folder in Directory.GetDirectories(package))
            foreach (string file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
                if (!wanted.Contains(Path.GetFullPath(file)))
                    File.Delete(file);
    }

    /// <summary>Two programs that start at once bake one after the other.</summary>
    FileStream WaitForTurn()
    {
        string path = Path.Combine(package, "baking");
        while (true)
        {
            try { return new FileStream(path, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None); }
            catch (IOException) when (File.Exists(path)) { Thread.Sleep(100); }
        }
    }
}
