namespace Game.UI;

/// <summary>
/// Shows a picture by its path. One that is loaded is there at once; any other comes in softly as soon as it is, unless
/// another one was named meanwhile. Until then nothing is seen.
/// </summary>
public sealed class PictureSlot : Component
{
    const double FadeSeconds = 0.12;

    Image? image;
    Routine? loading;
    Tween? fade;
    string path = "";

    /// <summary>For grounds: the last picture stays until the next one is there, so that nothing shines through.</summary>
    public bool StaysForNext;

    /// <summary>"" for no picture. Samples in templates name theirs here.</summary>
    [Setting]
    public string Path
    {
        get => path;
        set
        {
            path = value;
            if (Node.IsLive)
                Load();
        }
    }

    public Image Image => image == null ? image = GetComponent<Image>()! : image;

    /// <summary>Another picture may be named before the last one has come.</summary>
    public void Show(string path) => Path = path;

    /// <summary>Shows one that the caller has at hand.</summary>
    public void Show(Sprite? picture)
    {
        Path = "";
        Image.Sprite = picture;
    }

    public void Clear() => Path = "";

    protected override void OnCreated()
    {
        Image.NeedsSprite = true;
        if (path != "")
            Load();
    }

    protected override void OnDestroyed() => loading?.Stop();

    void Load()
    {
        loading?.Stop();
        loading = null;
        fade?.Complete();
        var loader = ResourceLoader.Instance!;
        var loaded = path == "" ? null : loader.GetAsset<Sprite>(path, isLoadAssetBundle: true);
        if (loaded != null || path == "" || !StaysForNext)
            Image.Sprite = loaded;
        // What can't be had isn't asked for again with every row that scrolls in.
        if (path != "" && !loader.IsLoadEnd(path, isLoadAssetBundle: true))
            loading = loader.LoadCoroutine<Sprite>(path, isLoadAssetBundle: true, Put);
    }

    void Put(Sprite? picture)
    {
        if (picture == null)
            return;
        var isFirst = Image.Sprite == null;
        Image.Sprite = picture;
        if (!isFirst)
            return;
        var full = Image.Color.A;
        SetAlpha(0);
        fade = Live.Tweens.To(this, () => Image.Color.A, SetAlpha, full, FadeSeconds).InRealTime();
    }

    void SetAlpha(float alpha) => Image.Color = Image.Color with { A = alpha };
}
