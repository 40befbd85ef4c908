using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Tests.HostFramework", "Tests")]

namespace Tests;

/// <summary>Tests that draw or step frames share one window-less host and the framework's statics: they run one after the other.</summary>
[CollectionDefinition(NAME)]
public sealed class HostCollection
{
    public const string NAME = "Host";
}

/// <summary>
/// Drawing belongs to one thread, so all tests of <see cref="HostCollection"/> run on the same one, whatever becomes of the test before. They
/// are not async, and tasks they start run elsewhere (Task.Run): the runner goes on wherever the last of a test's own tasks ended.
/// Several processes share a whole run: each takes the next class that nobody has taken yet.
/// </summary>
public sealed class HostFramework(IMessageSink sink) : XunitTestFramework(sink)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

    /// <summary>Where the processes of one run note what is taken; nobody shares with a process that has none.</summary>
    private static readonly string? taken_ = Environment.GetEnvironmentVariable("TESTS_TAKEN");

    private static bool Take(string name)
    {
        try
        {
            if (taken_ != null)
            {
                File.Open(Path.Combine(taken_, name), FileMode.CreateNew).Dispose();
            }
            return true;
        }
        catch (IOException) when (File.Exists(Path.Combine(taken_!, name)))
        {
            return false;
        }
    }

    private sealed class Executor(AssemblyName assembly, ISourceInformationProvider source, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(assembly, source, diagnostics)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink sink, ITestFrameworkExecutionOptions options)
        {
            using var runner = new Runner(TestAssembly, cases, DiagnosticMessageSink, sink, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(
        ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink sink, ITestFrameworkExecutionOptions options)
        : XunitTestAssemblyRunner(assembly, cases, diagnostics, sink, options)
    {
        protected override Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> tests, CancellationTokenSource cancel)
        {
            var runner = new Classes(collection, tests, DiagnosticMessageSink, bus, TestCaseOrderer, new ExceptionAggregator(Aggregator), cancel);
            if (collection.DisplayName != HostCollection.NAME)
            {
                return runner.RunAsync();
            }
            var done = new TaskCompletionSource<RunSummary>(TaskCreationOptions.RunContinuationsAsynchronously);
            new Thread(() =>
            {
                try
                {
                    done.SetResult(runner.RunAsync().GetAwaiter().GetResult());
                }
                catch (Exception error)
                {
                    done.SetException(error);
                }
            })
            { IsBackground = true, Name = HostCollection.NAME }.Start();
            return done.Task;
        }
    }

    private sealed class Classes(
        ITestCollection collection, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageBus bus, ITestCaseOrderer orderer, ExceptionAggregator aggregator, CancellationTokenSource cancel)
        : XunitTestCollectionRunner(collection, cases, diagnostics, bus, orderer, aggregator, cancel)
    {
        protected override Task<RunSummary> RunTestClassAsync(ITestClass test_class, IReflectionTypeInfo type, IEnumerable<IXunitTestCase> tests)
            => Take(type.Name) ? base.RunTestClassAsync(test_class, type, tests) : Task.FromResult(new RunSummary());
    }
}
