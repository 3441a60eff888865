using Game.Chara;

namespace Game.UI.Screens.Units;

/// <summary>Holds a unit standing, large. The figure comes when it is loaded, unless another one was named meanwhile.</summary>
public sealed class IllustrationSlot : Component
{
    Routine? loading;
    string shown = "";

    public CharaIllustController? IllustImage { get; private set; }

    /// <summary>A unit that stands here already stays.</summary>
    /// <param name="isBassImage">With what stands behind and before the unit.</param>
    public void Show(UICharacter unit, CharaIllustController.PositionType type, bool isBassImage)
    {
        if (shown == unit.IllustPrefabPath)
            return;
        Clear();
        shown = unit.IllustPrefabPath;
        loading = ResourceLoader.Instance!.LoadCoroutine<SceneNode>(shown, isLoadAssetBundle: true, template =>
        {
            IllustImage = Live.Instantiate(template?.GetComponent<CharaIllustController>(), Node);
            if (IllustImage != null)
                IllustImage.SetIllust(type, isBassImage);
        });
    }

    public void Clear()
    {
        loading?.Stop();
        (shown, IllustImage) = ("", null);
        Node.DestroyChildren();
    }

    protected override void OnDestroyed() => loading?.Stop();
}
