using System.Reflection;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestFramework(typeof(Kelu.Tests.SharedOutFramework))]

namespace Kelu.Tests;

/// <summary>
/// The game's state is static, so a process runs one test at a time. <c>./test</c> starts several processes instead, and tells
/// each its share: with <c>KELU_SHARE=2/8</c> this one runs the second of every eight cases.
/// </summary>
public sealed class SharedOutFramework : XunitTestFramework
{
    const string ShareVariable = "KELU_SHARE";

    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) =>
        new Executor(new XunitTestAssembly(assembly, configFilePath: null));

    sealed class Executor(IXunitTestAssembly assembly) : XunitTestFrameworkExecutor(assembly)
    {
        public override ValueTask RunTestCases(IReadOnlyCollection<IXunitTestCase> cases, IMessageSink sink,
            ITestFrameworkExecutionOptions options, CancellationToken cancellation)
        {
            int[] share = [.. (Environment.GetEnvironmentVariable(ShareVariable) ?? "1/1").Split('/').Select(int.Parse)];

            // Neighbours by name cost about the same, so dealing them out in turn gives even shares.
            var ours = cases
                .OrderBy(test => test.TestCaseDisplayName, StringComparer.Ordinal)
                .ThenBy(test => test.UniqueID, StringComparer.Ordinal)
                .Where((_, place) => place % share[1] == share[0] - 1);
            return base.RunTestCases([.. ours], sink, options, cancellation);
        }
    }
}
