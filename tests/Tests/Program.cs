using Tests;
using Tests.Assets;

// Run as a program, the tests play the part of one that gets killed.
switch (args)
{
    case ["install", var server, var folder]:
        AssetClient.InstallForever(server, folder);
        break;
    case [Buyer.COMMAND, .. var words]:
        Buyer.Run(words);
        break;
}
