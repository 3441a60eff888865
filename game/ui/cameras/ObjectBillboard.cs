namespace Game.UI;

/// <summary>Keeps its node turned to the scene's main camera, while what it hangs on turns as it likes.</summary>
public sealed class ObjectBillboard : Component
{
    static readonly Quaternion HalfTurn = Angles.ToRotation(new Vector3(0, 180, 0));

    /// <summary>Effects are made to be seen from behind, and lean with their parent; all else only turns with it in the picture.</summary>
    public bool isEffect;

    /// <summary>Also to be called by whoever doesn't want to wait for the next frame.</summary>
    public void TurnToCamera()
    {
        if (Live.Find(nameof(MainCamera)) is not { } camera)
            return;
        var parent = Node.Parent?.Transform.WorldAngles ?? Vector3.Zero;
        Transform.Rotation = camera.Transform.Rotation * (isEffect
            ? HalfTurn * Turn(-parent.X, 0, 0) * Turn(0, parent.Y, 0) * Turn(0, 0, -parent.Z)
            : Turn(0, 0, parent.Z));
    }

    protected override void FrameStep() => TurnToCamera();

    static Quaternion Turn(float x, float y, float z) => Angles.ToRotation(new Vector3(x, y, z));
}
