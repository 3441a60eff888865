namespace Game.UI;

/// <summary>One effect on a whole picture: a material that changes with the time that has passed.</summary>
public sealed class CameraEffect(Material material)
{
    const string Duration = "_Duration", ElapsedTime = "_ElapsedTime";

    public Material Material => material;

    /// <summary>Seconds of game time.</summary>
    public float Elapsed { get; private set; }

    /// <summary>One that names no duration is there at once, and stays.</summary>
    public bool IsFinished => Elapsed >= (material.Has(Duration) ? material.GetFloat(Duration) : 0);

    public void Update(float seconds)
    {
        Elapsed += seconds;
        if (material.Has(ElapsedTime))
            material.Set(ElapsedTime, Elapsed);
    }
}
