using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Workshop;

/// <summary>Brings a package up to date: runs the jobs whose inputs changed, side by side, and removes what no job writes any more.</summary>
public sealed class Bakery(string package)
{
    readonly string ledger = Path.Combine(package, "ledger");
    readonly ConcurrentDictionary<string, Lazy<byte[]>> digests = [];
    readonly ConcurrentDictionary<string, Entry> done = [];
    readonly ConcurrentQueue<string> errors = [];
    Dictionary<string, Entry> before = [];
    int made;

    sealed record Entry(string Stamp, string[] Files);

    /// <summary>How many jobs had to run.</summary>
    public int Made => made;

    /// <summary>Everything that the game loads. Long jobs first, so that the cores end together.</summary>
    public static IEnumerable<Job> AllJobs() =>
    [
        .. Tables.Jobs(),
        .. FishBundles.Jobs(),
        .. Things.Tackle.Jobs(),
        .. Icons.Jobs(),
        .. Places.Stages.Jobs(),
        .. Places.Boats.Jobs(),
        .. Places.Waters.Jobs(),
        .. Places.Postcards.Jobs(),
        .. Sounds.Jobs(),
        .. Shaders.Jobs(),
        .. ParticleSheet.Jobs(),
        .. PicturePack.Jobs(),
        .. ViewPack.Jobs(),
    ];

    /// <summary>Leaves the package open. Answers what is wrong with the content; nothing when all is well.</summary>
    public IReadOnlyCollection<string> Bake(IEnumerable<Job> jobs)
    {
        Directory.CreateDirectory(package);
        using var turn = WaitForTurn();
        before = ReadLedger();
        var byOrder = jobs.ToLookup(job => job.Last);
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
            SafeFile.Write(ledger, string.Concat(done.Select(pair => $"{pair.Key}\t{pair.Value.Stamp}\t{string.Join('\t', pair.Value.Files)}\n")));
        Package.Open(package);
        return errors;
    }

    void Run(Job job, Action<Output> make)
    {
        try
        {
            string stamp = Stamp(job);
            if (before.TryGetValue(job.Name, out var entry) && entry.Stamp == stamp && entry.Files.All(file => File.Exists(Path.Combine(package, file))))
            {
                done[job.Name] = entry;
                return;
            }
            Interlocked.Increment(ref made);
            var output = new Output(package);
            make(output);
            done[job.Name] = new(stamp, [.. output.Written]);
        }
        catch (AggregateException many) when (many.InnerExceptions.All(error => error is ContentError))
        {
            foreach (var error in many.InnerExceptions)
                errors.Enqueue(error.Message);
        }
        catch (Exception error)
        {
            errors.Enqueue(error is ContentError ? error.Message : $"{job.Name}: {error}");
        }
    }

    string Stamp(Job job)
    {
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in job.Inputs)
            sum.AppendData(digests.GetOrAdd(file, path => new(() => Digest(path))).Value);
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    static byte[] Digest(string file)
    {
        using var stream = File.OpenRead(House.At(file));
        return [.. SHA256.HashData(stream), .. System.Text.Encoding.UTF8.GetBytes(House.Short(file))];
    }

    Dictionary<string, Entry> ReadLedger() => (SafeFile.Read(ledger) ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries)
        .Select(line => line.Split('\t', StringSplitOptions.RemoveEmptyEntries))
        .ToDictionary(fields => fields[0], fields => new Entry(fields[1], fields[2..]));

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
