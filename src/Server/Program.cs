using Server;

// Alone: dotnet run --project src/Server -- CONTENT_FOLDER [PORT] [DATA_FILE] [LANGUAGE]
var server = await GameServer.Start(new ServerOptions
{
    ContentFolder = args.ElementAtOrDefault(0) ?? ".cache/content/server",
    Port = int.Parse(args.ElementAtOrDefault(1) ?? "10080", System.Globalization.CultureInfo.InvariantCulture),
    DataFile = args.ElementAtOrDefault(2) ?? ".cache/server.db",
    English = args.ElementAtOrDefault(3) == "en",
});
Console.WriteLine($"The game server listens at {server.Address}");
await server.WaitForShutdown();
return 0;
