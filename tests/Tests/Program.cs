using Tests.Assets;

// Run as a program, the tests play the part of one that gets killed.
if (args is ["install", var server, var folder])
{
    AssetClient.InstallForever(server, folder);
}
