namespace Game.UI;

/// <summary>
/// Lets a camera's finished picture fade, grey or take on a colour, one effect at a time. A finished effect stays until
/// another one takes its place, or nothing does.
/// </summary>
public sealed class CameraEffector : BaseBehaviour
{
    Dictionary<int, Material> materials = [];
    CameraEffect? effect;

    public bool CanApply => effect != null;

    /// <summary>Also when there is none.</summary>
    public bool IsFinishedDuration => effect is not { IsFinished: false };

    /// <summary>From now on the materials belong to the camera, and go with it.</summary>
    public void SetMaterialMap(Dictionary<int, Material> map)
    {
        foreach (var material in map.Values)
            material.Name = $"{nameof(CameraEffector)}-{material.Name}";
        materials = map;
    }

    /// <summary>An effect that isn't known shows nothing.</summary>
    public void Apply(int id) => Apply(materials.TryGetValue(id, out var material) ? new CameraEffect(material) : null);

    /// <summary>Another colour of the same effect sets out from the one that is there.</summary>
    public void Apply(int id, Color color, float seconds)
    {
        if (materials.TryGetValue(id, out var material))
        {
            material.Set("_From", effect?.Material == material ? material.Color : Color.White);
            material.Color = color;
            material.Set("_Duration", seconds);
        }
        Apply(id);
    }

    public void Clear() => Apply(null);

    protected override void LateStep() => effect?.Update(Live.Clock.Delta);

    protected override void OnDestroyed()
    {
        Clear();
        foreach (var material in materials.Values)
            material.Destroy();
        materials.Clear();
    }

    void Apply(CameraEffect? next)
    {
        effect = next;
        next?.Update(0);
        GetComponent<Camera>()!.AfterDrawing = next?.Material;
    }
}
