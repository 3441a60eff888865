using Game.Production;

namespace Game.Battle.UI;

/// <summary>What is going on, in short plates: the own side's come from the right, the enemy's from the left, one below the other.</summary>
public sealed class SituationCanvas : BaseCanvas
{
    /// <summary>So long a passive skill can be read, at least. Faster battles count it faster than they run.</summary>
    const double Readable = 2;
    const float Height = 35, HeightWithWords = 53, FaceWidth = 32, BesideName = 10;

    readonly List<Shown> shown = [];
    float room;

    public SceneNode root = null!, left_plate = null!, right_plate = null!;

    /// <summary>Whether something new is still to be read.</summary>
    public bool IsBeingRead => shown.Exists(static plate => plate.IsPassive && plate.Age < Readable);

    /// <summary>A passive skill's plate goes when it has been read. Others stand there until something else is said of their kind.</summary>
    public void Show(PlateKind kind, IReadOnlyList<Plate> plates)
    {
        if (kind != PlateKind.Passive)
        {
            var before = shown.FindAll(one => one.Kind == kind);
            if (before.Count == plates.Count && before.Zip(plates).All(static pair => IsSame(pair.First.Plate, pair.Second)))
                return;
            Remove(before.Contains);
        }
        foreach (var plate in plates)
        {
            var offset = shown.Select(static one => one.Offset + one.Height).DefaultIfEmpty(0).Max();
            var isOwn = plate.Executor.IsPlayer;
            var node = Live.Instantiate(isOwn ? right_plate : left_plate, root)!;
            node.Active = true;
            node.Transform.LocalPosition -= new Vector3(0, offset, 0);
            var (name, words) = (node.Find("name_txt")!.GetComponent<Text>()!, node.Find("description_s")!.GetComponent<Text>()!);
            (name.Value, words.Value) = (plate.Name, plate.Description is "0" ? "" : plate.Description);
            if (Color.TryParse("#" + plate.Colour, out var colour) && colour != Color.Black)
                words.Color = colour;
            if (words.Value != "")
                Enlarge(node.Find("battle_chain_base")!.Transform.Rect!);
            ShowFaces(node, plate, name, words, isOwn);
            node.GetComponent<ClipPlayer>()!.Play(isOwn ? "situation_right_plate_in" : "situation_left_plate_in");
            shown.Add(new Shown(kind, plate, node, offset, words.Value == "" ? Height : HeightWithWords));
        }
    }

    /// <summary>Plates begin below what stands at the top of the screen.</summary>
    public void Lower(float height)
    {
        if (height == room)
            return;
        root.Transform.LocalPosition -= new Vector3(0, height - room, 0);
        room = height;
    }

    protected override void Start() => left_plate.Active = right_plate.Active = false;

    protected override void FrameStep()
    {
        foreach (var plate in shown)
            plate.Age += Live.Clock.Delta * BattleHelper.GetBattleSpeed();
        if (shown.Exists(HasBeenRead))
            Remove(HasBeenRead);
    }

    static bool HasBeenRead(Shown plate) => plate.IsPassive && plate.Age >= Readable;

    static bool IsSame(Plate one, Plate other) => one with { Units = other.Units } == other && one.Units.SequenceEqual(other.Units);

    static void Enlarge(UiRect cloth)
    {
        cloth.Anchored -= new Vector2(0, (HeightWithWords - Height) / 2);
        cloth.Extent += new Vector2(0, HeightWithWords - Height);
    }

    /// <summary>Everybody who has part in it stands between the words and the middle of the screen, or the edge.</summary>
    static void ShowFaces(SceneNode node, Plate plate, Text name, Text words, bool isOwn)
    {
        var (pattern, width) = (node.Find("situation_chara_icon")!, plate.Units.Count * FaceWidth);
        var first = isOwn ? -Math.Max(name.PreferredWidth, words.PreferredWidth) - 2 * BesideName - width : BesideName;
        foreach (var (i, unit) in plate.Units.Index())
        {
            var face = Live.Instantiate(pattern, node)!;
            face.Transform.Rect!.Anchored = new Vector2(first + i * FaceWidth, 0);
            face.AddComponent<PictureSlot>().Show(Faces.Of(unit));
        }
        pattern.Active = false;
        if (isOwn)
            return;
        name.Transform.Rect!.Anchored += new Vector2(width, 0);
        words.Transform.Rect!.Anchored += new Vector2(width, 0);
    }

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
        clip.Play(plate.Plate.Executor.IsPlayer ? "situation_right_plate_out" : "situation_left_plate_out");
        yield return Delay.Until(() => !clip.IsPlaying);
        plate.Node.Destroy();
    }

    sealed record Shown(PlateKind Kind, Plate Plate, SceneNode Node, float Offset, float Height)
    {
        public bool IsPassive => Kind == PlateKind.Passive;

        public double Age { get; set; }
    }
}
