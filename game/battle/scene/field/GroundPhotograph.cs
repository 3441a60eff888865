namespace Game.Battle.Scene;

/// <summary>
/// Puts a picture of the ground in its place while shows are skipped: then the camera rests, and one picture is less to draw
/// than a landscape. Whenever the camera moves, the ground itself is there.
/// </summary>
public sealed class GroundPhotograph : Component
{
    const string Layer = "MapObjectLayer";

    SceneNode? ground;
    RenderTarget? picture;
    Matrix4x4 taken, seen;

    /// <summary>Behind everything.</summary>
    public RawImage MapBG = null!;

    /// <param name="next">Null where the ground is always to be seen itself.</param>
    public void Follow(SceneNode? next)
    {
        if (ground != null)
            ground.Active = true;
        MapBG.Node.Active = false;
        (ground, taken) = (next, default);
        if (next != null)
            next.SetLayerRecursively(Layer);
    }

    protected override void LateStep()
    {
        if (ground == null || Live.Find(nameof(MainCamera))?.GetComponent<Camera>() is not { } camera)
            return;
        var view = camera.View * camera.Projection;
        var isWanted = view == seen && BattleScene.Instance!.Battle!.GetBattleSettings().IsSkipProduction;
        seen = view;
        if (isWanted && taken != view)
            Take(camera);
        (ground.Active, MapBG.Node.Active) = (!isWanted, isWanted);
    }

    protected override void OnDestroyed()
    {
        if (picture != null)
            picture.Destroy();
    }

    void Take(Camera eye)
    {
        if (picture != null)
            picture.Destroy();
        var size = Live.Stage.Screen.Pixels;
        MapBG.Texture = picture = new RenderTarget((int)size.X, (int)size.Y);
        ground!.Active = true;
        var studio = new SceneNode("SSCamera");
        studio.SetParent(eye.Node, keepWorld: false);
        var camera = studio.AddComponent<Camera>();
        (camera.Enabled, camera.Mask, camera.Background, camera.ColorTarget) = (false, LayerMask.Of(Layer), eye.Background, picture);
        (camera.FieldOfView, camera.Near, camera.Far) = (eye.FieldOfView, eye.Near, eye.Far);
        Live.Stage.Cameras.DrawNow(camera);
        studio.DestroyNow();
        taken = seen;
    }
}
