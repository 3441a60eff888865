using Korvid;

namespace Game.UI;

/// <summary>Shows a picture that is loaded when it is named. Until it is there, nothing is seen.</summary>
public sealed class PictureSlot : Component
{
    Routine? loading;

    /// <summary>Another picture may be named before the last one has come.</summary>
    public void Show(string path)
    {
        loading?.Stop();
        Put(null);
        loading = ResourceLoader.Instance!.LoadCoroutine<Sprite>(path, isLoadAssetBundle: true, Put);
    }

    protected override void OnCreated() => Put(null);

    protected override void OnDestroyed() => loading?.Stop();

    void Put(Sprite? picture)
    {
        var image = GetComponent<Image>()!;
        (image.Sprite, image.Enabled) = (picture, picture != null);
    }
}
