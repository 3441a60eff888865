namespace Engine;

/// <summary>
/// A component that is seen: pictures, texts, figures, particles. Disabled it is hidden and takes no touches, but moves on,
/// so that whoever waits for the end of its movement goes on too.
/// </summary>
public interface IVisible
{
    bool Enabled { get; set; }
}
