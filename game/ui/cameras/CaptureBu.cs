namespace Game.UI;

/// <summary>Draws a unit's illustration into a picture of its own, for productions that cut it up or let it fly past.</summary>
public static class CaptureBu
{
    const int Width = 512;
    const int Height = 1024;
    const string Layer = "Capture";

    /// <summary>Illustrations are so high, in units of the world.</summary>
    const float IllustrationHeight = 9.6f;

    /// <summary>The picture belongs to the caller; there is none for a unit that nobody knows.</summary>
    public static Texture? Run(int unitId)
    {
        if (DataBaseManagerUtility.GetData<Unit>(unitId) is not { } unit
            || Live.Resources.Load<Sprite>($"Chara/Illust/{unit.phylon:D4}_{unit.version:D2}_{unit.attribute:D2}", "body") is not { } body)
            return null;
        var picture = new RenderTarget(Width, Height);
        var studio = new SceneNode(nameof(CaptureBu));
        var camera = studio.AddComponent<Camera>();
        (camera.Enabled, camera.Mask, camera.Background, camera.ColorTarget) = (false, LayerMask.Of(Layer), Color.Clear, picture);
        camera.FlatWidth = IllustrationHeight * Width / Height;
        Place(body, studio);
        Live.Stage.Cameras.DrawNow(camera);
        studio.DestroyNow();
        return picture;
    }

    static void Place(Sprite body, SceneNode studio)
    {
        var model = new SceneNode("Illustration") { Layer = Layers.Number(Layer) };
        model.SetParent(studio, keepWorld: false);
        model.Transform.LocalPosition = new Vector3(-body.Size.X / 200, -IllustrationHeight / 2, 1);
        model.AddComponent<SpriteRenderer>().Sprite = body;
    }
}
