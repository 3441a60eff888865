namespace Game.Framework;

/// <summary>Walks evenly from one vector to another. Each call says how far the earlier ones have led.</summary>
public sealed class FadeVector
{
    Vector4 start;
    Vector4 end;
    float elapsedTime;
    float timeLength;

    /// <summary>Until the end has been told once.</summary>
    public bool Enable { get; private set; }

    public void setupVector4(Vector4 start, Vector4 end, float duration) =>
        (this.start, this.end, timeLength, elapsedTime, Enable) = (start, end, duration, 0, true);

    public Vector4 CalclateVector4(float seconds)
    {
        var share = timeLength <= 0 ? 1 : Math.Min(elapsedTime / timeLength, 1);
        elapsedTime += seconds;
        Enable &= share < 1;
        return Enable ? Vector4.Lerp(start, end, share) : end;
    }
}
