namespace Korvid.Asset;

/// <summary>A bundle out of which somebody wants something.</summary>
sealed class Bundle(string path)
{
    public string Path => path;

    public Routine? Loading { get; set; }

    /// <summary>What was loaded; nothing if that failed.</summary>
    public EngineObject? Asset { get; set; }

    /// <summary>Stays when everything unused is let go.</summary>
    public bool IsStationed { get; set; }
}
