using Bench;

// [NAME]: the figures whose name begins so
var wanted = args.Length > 0 ? args[0] : "";
var found = false;
foreach (var benchmark in Benchmark.All)
{
    if (!benchmark.Names.Any(name => name.StartsWith(wanted, StringComparison.Ordinal)))
    {
        continue;
    }
    found = true;
    foreach (var figure in benchmark.Run())
    {
        if (figure.Name.StartsWith(wanted, StringComparison.Ordinal))
        {
            Console.WriteLine(FormattableString.Invariant($"{figure.Name} {figure.Value:0.###} {figure.Unit}"));
        }
    }
}
if (!found)
{
    Console.Error.WriteLine($"No such benchmark. There are: {string.Join(' ', Benchmark.All.SelectMany(benchmark => benchmark.Names))}");
}
return found ? 0 : 2;
