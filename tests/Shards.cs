using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: CollectionBehavior(DisableTestParallelization = true)]
[assembly: TestCaseOrderer("Scamper.Tests.Shards", "Scamper.Tests")]

namespace Scamper.Tests;

/// <summary>A game is static state, so tests run side by side only in processes of their own. With <c>SHARD=2/8</c> a process takes
/// every eighth case of each class; together the shards 0 to 7 run every case once.</summary>
public sealed class Shards : ITestCaseOrderer
{
    public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> testCases) where T : ITestCase
    {
        var cases = testCases.OrderBy(each => each.DisplayName, StringComparer.Ordinal).ThenBy(each => each.UniqueID, StringComparer.Ordinal);
        if (Environment.GetEnvironmentVariable("SHARD")?.Split('/').Select(int.Parse).ToArray() is not [var shard, var shards]) return cases;
        // Each class begins at another shard, or the first would get all the small ones.
        return cases.Where((each, index) => (index + each.TestMethod.TestClass.Class.Name.Sum(letter => letter)) % shards == shard);
    }
}
