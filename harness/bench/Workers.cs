using System.Diagnostics;
using System.Text.Json;

/// <summary>The game's state is static, so games that run side by side take a process each. A worker answers with one line of JSON.</summary>
public static class Workers
{
    /// <summary>Half the cores work; DOTNET_PROCESSOR_COUNT sets how many there are.</summary>
    public static int Count => Math.Max(Environment.ProcessorCount / 2, 1);

    /// <summary>Null when a worker failed: it has told why.</summary>
    public static T[]? Ask<T>(IEnumerable<string[]> commands) where T : class
    {
        string[][] jobs = [.. commands];
        var answers = new T[jobs.Length];
        int taken = -1;
        void Work()
        {
            while (Interlocked.Increment(ref taken) is var job && job < jobs.Length)
                answers[job] = Run<T>(jobs[job])!;
        }
        Task.WaitAll(Enumerable.Range(0, Count).Select(_ => Task.Factory.StartNew(Work, TaskCreationOptions.LongRunning)));
        return answers.Contains(null) ? null : answers;
    }

    /// <summary>The worker's side, as its exit code.</summary>
    public static int Answer<T>(string job, Func<T> work)
    {
        Package.Open(Workshop.House.Package);
        try
        {
            Console.WriteLine(JsonSerializer.Serialize(work()));
            return 0;
        }
        catch (Exception fault)
        {
            Console.Error.WriteLine($"{job} failed: {fault}");
            return 1;
        }
    }

    static T? Run<T>(string[] command) where T : class
    {
        var start = Program.Again(command);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        string answer = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return process.ExitCode == 0 ? JsonSerializer.Deserialize<T>(answer) : null;
    }
}
