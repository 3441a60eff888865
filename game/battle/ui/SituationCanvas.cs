using Game.UI;
using Korvid;

namespace Game.Battle.UI;

/// <summary>What is going on, in short plates: the own side's come from the right, the enemy's from the left, one below the other.</summary>
public sealed class SituationCanvas : BaseCanvas
{
    /// <summary>Of game time: so long a passive skill can be read, at least.</summary>
    const double Readable = 2;
    const float Height = 40, HeightWithWords = 56;

    readonly List<Shown> shown = [];

    public SceneNode root = null!, left_plate = null!, right_plate = null!;

    /// <summary>Whether something new is still to be read.</summary>
    public bool IsBeingRead => shown.Exists(static plate => plate.Kind == PlateKind.Passive && Live.Clock.Time < plate.Since + Readable);

    public void Show(PlateKind kind, IReadOnlyList<Plate> plates)
    {
        Remove(plate => plate.Kind == kind);
        foreach (var plate in plates)
        {
            var top = shown.Sum(static one => one.Height);
            var isOwn = plate.Executor.IsPlayer;
            var node = Live.Instantiate(isOwn ? right_plate : left_plate, root)!;
            node.Active = true;
            node.Transform.LocalPosition -= new Vector3(0, top, 0);
            node.Find("name_txt")!.GetComponent<Text>()!.Value = plate.Name;
            var words = node.Find("description_s")!.GetComponent<Text>()!;
            words.Value = plate.Description is "0" ? "" : plate.Description;
            if (Color.TryParse("#" + plate.Colour, out var colour) && colour != Color.Black)
                words.Color = colour;
            node.Find("situation_chara_icon")!.AddComponent<PictureSlot>().Show(Faces.Of(plate.Units.FirstOrDefault() ?? plate.Executor));
            node.GetComponent<ClipPlayer>()!.Play(isOwn ? "situation_right_plate_in" : "situation_left_plate_in");
            shown.Add(new Shown(kind, node, isOwn, Live.Clock.Time, words.Value == "" ? Height : HeightWithWords));
        }
    }

    protected override void Start() => left_plate.Active = right_plate.Active = false;

    protected override void FrameStep()
    {
        if (shown.Exists(HasBeenRead))
            Remove(HasBeenRead);
    }

    static bool HasBeenRead(Shown plate) => plate.Kind == PlateKind.Passive && Live.Clock.Time >= plate.Since + Readable;

    void Remove(Predicate<Shown> goes)
    {
        foreach (var plate in shown.FindAll(goes))
        {
            shown.Remove(plate);
            StartRoutine(Leave(plate));
        }
    }

    static IEnumerator Leave(Shown plate)
    {
        var clip = plate.Node.GetComponent<ClipPlayer>()!;
        clip.Play(plate.IsOwn ? "situation_right_plate_out" : "situation_left_plate_out");
        yield return Delay.Until(() => !clip.IsPlaying);
        plate.Node.Destroy();
    }

    sealed record Shown(PlateKind Kind, SceneNode Node, bool IsOwn, double Since, float Height);
}
