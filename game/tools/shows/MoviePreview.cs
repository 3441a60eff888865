namespace Game.Tools;

/// <summary>Plays the opening film; it goes by itself when it is over.</summary>
public sealed class MoviePreview() : ToolPage(ToolGroup.Shows, "影片")
{
    public override bool NeedsPlayer => false;

    protected override void Start() => Form.Actions(("播放片頭影片", Play));

    void Play()
    {
        var movie = MovieCanvas.Create();
        movie.SetActionOnFinished(() => movie.Node.Destroy());
        ShowAlone(Delay.Until(() => movie == null));
    }
}
