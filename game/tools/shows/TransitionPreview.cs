/*
 * Lists the transition prefabs found in the resources as a menu, and adds a button that shatters
 * the screen. A chosen prefab is instantiated below the page's node and driven by its
 * TransitionImageAnimator, whose OnFinished leads on to Uncover.
 */
namespace Game.Tools;

/// <summary>Covers the screen and uncovers it again, in each way that there is, or breaks it.</summary>
public sealed class TransitionPreview() : ToolPage(ToolGroup.Shows, "轉場")
{
    const string Folder = "UI/TransitionImage/Prefabs", Ways = Folder + "/transition-";
    const float CoverSeconds = 0.5f, UncoverSeconds = 1;

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        // Only what follows the prefix becomes the label: transition-a is listed as a.
        Form.Menu(Live.Resources.PathsIn(Folder).Where(path => path.StartsWith(Ways)).Select(path => (path[Ways.Length..], (Action)(() => Play(path)))));
        Form.Section("特效");
        Form.Actions(("打碎畫面", () => StartRoutine(ShatteredScreenEffect.Play())));
    }

    void Play(string path)
    {
        var cover = Live.Instantiate(Live.Resources.Load<SceneNode>(path), Node)!.GetInTree<TransitionImageAnimator>()!;
        (cover.Suicide, cover.Reverse, cover.OnFinished) = (false, false, Uncover);
        // Play hands Reverse to the material as soon as it is called, so the settings have to come
        // first.
        cover.Play(CoverSeconds);
    }

    static void Uncover(TransitionImageAnimator cover)
    {
        (cover.Suicide, cover.Reverse, cover.OnFinished) = (true, true, null);
        cover.Play(UncoverSeconds);
    }
}
