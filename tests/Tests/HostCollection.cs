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
/// </summary>
public sealed class HostFramework(IMessageSink sink) : XunitTestFramework(sink)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assembly) => new Executor(assembly, SourceInformationProvider, DiagnosticMessageSink);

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
            if (collection.DisplayName != HostCollection.NAME)
            {
                return base.RunTestCollectionAsync(bus, collection, tests, cancel);
            }
            var done = new TaskCompletionSource<RunSummary>(TaskCreationOptions.RunContinuationsAsynchronously);
            new Thread(() =>
            {
                try
                {
                    done.SetResult(base.RunTestCollectionAsync(bus, collection, tests, cancel).GetAwaiter().GetResult());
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
}
