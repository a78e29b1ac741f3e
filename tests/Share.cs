using Xunit.Abstractions;

[assembly: TestCollectionOrderer(nameof(Share), "tests")]

/// <summary>Deals the test classes to the processes that ./test runs side by side: TEST_SHARE=1/4 takes the second of every four.</summary>
public sealed class Share : ITestCollectionOrderer
{
    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> classes)
    {
        int[] share = Array.ConvertAll((Environment.GetEnvironmentVariable("TEST_SHARE") ?? "0/1").Split('/'), int.Parse);
        return classes.OrderBy(one => one.DisplayName, StringComparer.Ordinal).Where((_, i) => i % share[1] == share[0]);
    }
}
