namespace Game.UI;

/// <summary>The camera that a scene looks at its world with. It hangs on a pivot, which moves and turns it.</summary>
public sealed class MainCamera : SceneCamera
{
    /// <summary>The nearest active node of that name, from the camera upwards.</summary>
    public SceneNode? getPivotObject { get; private set; }

    /// <summary>
    /// Moves the camera away, by stretching its pivot, until a place no longer lies beyond the right edge of the picture;
    /// false when the limit was reached first.
    /// </summary>
    public static bool ScaleToIncludeCameraView(SceneNode pivot, Camera camera, Vector3 position, float interval, float limit)
    {
        while (camera.ToViewport(position).X > 1)
        {
            pivot.Transform.LocalScale += new Vector3(0, 0, interval);
            if (pivot.Transform.LocalScale.Z >= limit)
                return false;
        }
        return true;
    }

    protected override void OnCreated()
    {
        getPivotObject = Node;
        while (getPivotObject != null && !(getPivotObject.Name == "CameraPivot" && getPivotObject.ActiveInHierarchy))
            getPivotObject = getPivotObject.Parent;
    }
}
