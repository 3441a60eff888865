namespace Game.Assets;

/// <summary>A bundle out of which somebody wants something.</summary>
sealed class Bundle(string path) : ILoad
{
    public string Path => path;

    public Routine? Loading { get; set; }

    /// <summary>What was loaded; nothing if that failed.</summary>
    public EngineObject? Asset { get; set; }

    /// <summary>Stays when everything unused is let go.</summary>
    public bool IsStationed { get; set; }

    public bool IsDone => Loading is { IsDone: true };

    public T? Get<T>() where T : EngineObject => Asset == null ? null : Asset as T ?? Live.Resources.Load<T>(path);
}
