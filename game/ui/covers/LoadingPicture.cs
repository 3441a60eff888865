namespace Game.UI;

/// <summary>Takes the place of the usual picture while the game loads, once: it goes with the cover.</summary>
public abstract class LoadingPicture : Component
{
    /// <summary>Whether everything has come in, so that the scene behind it can change.</summary>
    public abstract bool HasArrived { get; }
}
