namespace Game.Assets;

/// <summary>Something on its way. Whoever holds on to it gets it, even if others have let go of it by then.</summary>
public interface ILoad : IPending
{
    /// <summary>What has come; nothing before the end, and for another type.</summary>
    T? Get<T>() where T : EngineObject;
}
