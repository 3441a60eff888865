/*
 * Puts a moving figure into the world and shows the page over it. Setup builds the figure, has
 * Sign follow it and binds the button to a production; StartScene stops the camera from clearing
 * so the world shows through, and EndScene restores it. HopProduction moves the figure that the
 * page put in as attacker.
 */
using Game.Production;

namespace Game.Tools;

/// <summary>Shows what lies over the world: a sign that stays above somebody's head, and a production that is watched.</summary>
public sealed class FieldPage : BasePagePrefab
{
    const string Figure = "CharaSD-5001-01-01";
    const float HeadHeight = 2.2f;

    public HudFollower Sign = null!;
    public Button PlayButton = null!;

    SceneNode figure = null!;

    public override IEnumerator? Setup()
    {
        figure = new SceneNode(Figure) { Layer = Layers.Number("CharaLayer") };
        figure.SetParent(Live.Find("World"));
        figure.Transform.LocalPosition = new Vector3(1, 0, 0);
        figure.Transform.LocalScale = new Vector3(IStageFigure.Size);
        var skeleton = figure.AddComponent<SkeletonRenderer>();
        skeleton.Plan = Live.Resources.Load<SkeletonPlan>($"SkelModel/{Figure}/{Figure}");
        skeleton.Tracks!.Set(0, "base-idling", loops: true);
        Sign.Follow(figure, new Vector3(0, HeadHeight, 0));
        // The production is asked for by its class name and gets the figure as ATTACKER; the
        // button is hidden through the screen.
        PlayButton.SetButtonOnClick(() => ScreenProduction.Play(null, nameof(HopProduction), screen =>
        {
            screen.Put(ObjectListID.ATTACKER, figure);
            screen.Hide(PlayButton.Node);
        }));
        return null;
    }

    protected override IEnumerator? StartScene()
    {
        // The field is seen through the page.
        UICamera.Instance?.setClearFlags(ClearMode.Nothing);
        return null;
    }

    public override void EndScene() => UICamera.Instance?.restoreClearFlags();
}

/// <summary>Somebody hops to and fro.</summary>
public sealed class HopProduction : SkillProductionBase
{
    protected override IEnumerator Action()
    {
        foreach (var way in new[] { -2, 2 })
        {
            Move(attackerID, new Vector3(way, 0, 0), Frame(30), isJump: true, jumpHeight: 1);
            // The wait of 40 frames outlasts the 30 of the move, which leaves ten at rest before
            // the next hop or the end.
            yield return WaitFrame(40);
        }
        Exit();
    }
}
