namespace Tests;

/// <summary>Tests that draw or step frames share one window-less host and the framework's statics: they run one after the other.</summary>
[CollectionDefinition("Host")]
public sealed class HostCollection;
