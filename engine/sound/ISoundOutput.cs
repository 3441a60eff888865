namespace Engine;

/// <summary>Where the mix goes. An output asks <see cref="Sound"/> for samples whenever it needs them.</summary>
public interface ISoundOutput : IDisposable
{
    void Start(Sound sound);

    /// <summary>Real time went by. Only an output without a clock of its own cares.</summary>
    void Advance(double seconds);
}
