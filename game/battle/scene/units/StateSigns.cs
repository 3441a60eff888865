using Game.Chara;
using static Game.Data.Battle.Tactical.Group;

namespace Game.Battle.Scene;

/// <summary>
/// The states that somebody is in, as his figure shows them. He takes on their colours, one after another. The effects of
/// those that keep him from acting take turns as well; all others play together.
/// </summary>
public sealed class StateSigns : Component
{
    /// <summary>How long one colour or effect has its turn, in game time.</summary>
    const double Turn = 3;

    /// <summary>A target flares up and fades, so often a second of game time.</summary>
    const double FlaresPerSecond = 1.2;

    /// <summary>Whatever colour he takes on, he can be told from others.</summary>
    const float Strongest = 0.6f;

    const float Size = 0.6f, TowardsViewer = 0.5f;

    static readonly int Layer = Layers.Number("CharaStateEffect");

    readonly List<Sign> signs = [];
    SkeletonRenderer figure = null!;
    SpriteModel skeleton = null!;
    bool isColoured;

    /// <summary>The colour of a command that would hit him; it hides those of his states.</summary>
    public Color? Aimed { get; set; }

    /// <summary>The effects stand on a node of their own: productions give figures to other cameras.</summary>
    public static StateSigns Create(CharaSprite model, SceneNode parent)
    {
        var node = new SceneNode(nameof(StateSigns));
        node.SetParent(parent, keepWorld: false);
        var signs = node.AddComponent<StateSigns>();
        (signs.figure, signs.skeleton) = (model.GetSkeletonAnimation(), (SpriteModel)model.GetExt());
        return signs;
    }

    /// <summary>Takes over what the unit is in now; the dead are in nothing. What it was in before goes on as it was.</summary>
    public void Show(Character unit)
    {
        foreach (var gone in signs.Where(sign => !IsIn(sign.Group)).ToList())
        {
            gone.Effect?.Destroy();
            signs.Remove(gone);
        }
        foreach (var (group, look) in StateLook.OnFigures)
            if (IsIn(group) && !signs.Exists(sign => sign.Group == group))
                signs.Add(new Sign(group, look.Color, CreateEffect(look), skeleton.GetBone(look.Bone)));

        bool IsIn(Id group) => !unit.IsDead && unit.State.HasState(group);
    }

    protected override void LateStep()
    {
        var time = Live.Clock.Time;
        Paint(time);
        if (signs.Count == 0)
            return;
        var isSeen = figure.Enabled && figure.Node.ActiveInHierarchy;
        var (idle, number) = (0, 0);
        foreach (var sign in signs)
            idle += sign.TakesTurns ? 1 : 0;
        foreach (var sign in signs)
        {
            if (sign.Effect == null)
                continue;
            var hasTurn = !sign.TakesTurns || (int)(time / Turn) % idle == number++;
            sign.Effect.Active = isSeen && hasTurn && Aimed == null;
            Place(sign);
        }
    }

    protected override void OnDisabled()
    {
        foreach (var sign in signs)
            if (sign.Effect != null)
                sign.Effect.Active = false;
        Tint(Color.White);
    }

    void Place(Sign sign)
    {
        if (sign.Bone is null)
            return;
        var isMirrored = figure.Transform.WorldScale.X < 0;
        sign.Effect!.Transform.LocalScale = new Vector3(isMirrored ? -Size : Size, Size, Size);
        sign.Effect.Transform.Position = sign.Bone.Position + Vector3.Transform(new Vector3(0, 0, -TowardsViewer), figure.Transform.Rotation);
    }

    void Paint(double time)
    {
        if (Aimed is { } aimed)
            Tint(Color.Lerp(Color.White, aimed, Strongest * Swing(time * FlaresPerSecond)));
        else if (signs.Count > 0)
            Tint(Color.Lerp(Color.White, signs[(int)(time / Turn) % signs.Count].Color, Strongest * Swing(time / Turn)));
        else if (isColoured)
            Tint(Color.White);
    }

    /// <summary>Productions decide on how clearly he is seen.</summary>
    void Tint(Color color)
    {
        isColoured = color != Color.White;
        if (figure.Skeleton is { } shown)
            shown.Tint = color.WithAlpha(shown.Tint.A);
    }

    /// <summary>From 0 to 1 and back within a whole number.</summary>
    static float Swing(double time) => 1 - MathF.Abs((float)(time % 1) * 2 - 1);

    SceneNode? CreateEffect(StateLook look)
    {
        var effect = Live.Instantiate(Live.Resources.Load<SceneNode>(look.Effect), Node);
        foreach (var renderer in effect?.GetAllInTree<Renderer>(includeInactive: true) ?? [])
            (renderer.Node.Layer, renderer.SortingOrder) = (Layer, SortingOrderList.SKEL_CHARA);
        return effect;
    }

    sealed record Sign(Id Group, Color Color, SceneNode? Effect, Bone? Bone)
    {
        public bool TakesTurns { get; } = CanNotActionList.Contains(Group);
    }
}
