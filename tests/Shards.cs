using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Scamper.Tests.Shards", "Scamper.Tests")]

namespace Scamper.Tests;

/// <summary>A game is static state, so tests run side by side only in processes of their own. Processes that are given the same folder in
/// <c>CLAIMS</c> share the cases: each takes the next one that no other has claimed, so together they run every case once.</summary>
public sealed class Shards(IMessageSink sink) : XunitTestFramework(sink)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) => new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink sink) : XunitTestFrameworkExecutor(name, sources, sink)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            ModelCache.IsOn = true;
            using var runner = new Runner(TestAssembly, cases, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    sealed class Runner(ITestAssembly tests, IEnumerable<IXunitTestCase> cases, IMessageSink sink, IMessageSink results, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(tests, cases, sink, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionsAsync(IMessageBus bus, CancellationTokenSource cancel)
        {
            var summary = new RunSummary();
            // Slow cases begin first, or one of them would still run when all others are done.
            foreach (var each in TestCases.OrderByDescending(IsSlow).ThenBy(each => each.DisplayName, StringComparer.Ordinal))
                if (Claim(each)) summary.Aggregate(await RunTestCollectionAsync(bus, each.TestMethod.TestClass.TestCollection, [each], cancel));
            return summary;
        }

        static bool IsSlow(IXunitTestCase test) => test.Method.GetCustomAttributes(typeof(SlowAttribute)).Any();

        static bool Claim(IXunitTestCase test)
        {
            if (Environment.GetEnvironmentVariable("CLAIMS") is not { } folder) return true;
            var claim = Path.Combine(folder, test.UniqueID);
            try
            {
                // Creating a link is atomic and fails where the name is taken.
                File.CreateSymbolicLink(claim, Environment.ProcessId.ToString());
                return true;
            }
            catch (IOException) when (new FileInfo(claim).LinkTarget is not null)
            {
                return false;
            }
        }
    }
}

/// <summary>Marks a test that takes ten seconds or more.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SlowAttribute : Attribute;
