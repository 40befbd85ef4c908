using Bench;
using Tests;

if (args is [Buyer.COMMAND, .. var words])      // one of those that a benchmark kills
{
    Buyer.Run(words);
    return 0;
}

// [NAME]: the figures whose name begins so
var wanted = args.Length > 0 ? args[0] : "";
var (found, failures) = (false, 0);
foreach (var benchmark in Benchmark.All)
{
    if (!benchmark.Names.Any(name => name.StartsWith(wanted, StringComparison.Ordinal)))
    {
        continue;
    }
    found = true;
    try
    {
        foreach (var figure in benchmark.Run())
        {
            if (figure.Name.StartsWith(wanted, StringComparison.Ordinal))
            {
                Console.WriteLine(FormattableString.Invariant($"{figure.Name} {figure.Value:0.###} {figure.Unit}"));
            }
        }
    }
    catch (Exception error)     // the others are still worth knowing
    {
        failures++;
        Console.Error.WriteLine($"{benchmark.Names[0]}: {error}");
    }
}
if (!found)
{
    Console.Error.WriteLine($"No such benchmark. There are: {string.Join(' ', Benchmark.All.SelectMany(benchmark => benchmark.Names))}");
}
return !found ? 2 : failures > 0 ? 1 : 0;
