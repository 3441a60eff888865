/*
 * Draws one hit as a row of digit sprites, as a miss, or as a shortened cool-down, and switches
 * itself off when its clips have ended. OnCreated prepares a fixed set of places and gathers the
 * clips; Play then fills as many places as the text has characters and starts their clips afresh.
 * Play also works out Extent, which together with Middle lets HitNumbers keep numbers apart.
 * OnCreated has to run before Play, which reads the places by index.
 */
namespace Game.Battle.UI;

/// <summary>A number that jumps out of somebody, or the word that he was missed. It is used again and again.</summary>
public sealed class DamageSprite : Component
{
    const float Size = 150;
    const float Space = 0.16f, BigSpace = 0.2f, BigScale = 0.5f, UnitScale = 1.2f;
    const float LetterHeight = 0.2f, StarWidth = 0.6f, StarHeight = 0.36f;
    const float CriticalScale = 1.2f, StrongScale = 1.1f, WeakScale = 0.9f, CoolTimeScale = 0.65f;

    static readonly Color Strong = new(1, 0.92f, 0.02f), Weak = new(0.69f, 0.69f, 0.69f), Cure = new(0.4f, 1, 0.45f), CoolTime = new(0.5f, 0.85f, 1);

    readonly List<SceneNode> places = [];
    readonly List<ClipPlayer> clips = [];

    public SceneNode Critical = null!, Miss = null!, Number = null!;

    /// <summary>Stands before the turns by which a cool-down became shorter.</summary>
    public SceneNode CoolTimeSign = null!;

    public List<Sprite> DamageNumSpriteList = [], DamageNumSpriteForBigValue = [];
    public Sprite ThousandSprite = null!, HundredMillionSprite = null!;

    /// <summary>Whom it has jumped out of last.</summary>
    public Character? Target { get; private set; }

    public HitKind Kind { get; private set; }

    /// <summary>Until its clips have played.</summary>
    public bool IsPlaying => Node.Active && clips.Exists(static clip => clip.IsPlaying);

    /// <summary>How much room it takes, in canvas units.</summary>
    public Vector2 Extent { get; private set; }

    public Vector2 Middle => new(Transform.LocalPosition.X, Transform.LocalPosition.Y);

    /// <param name="size">Below 1 where there are many.</param>
    public void Play(Hit hit, float size = 1)
    {
        (Node.Active, Target, Kind) = (true, hit.On, hit.Kind);
        // A miss has no text, so every place is switched off below.
        var text = hit.IsMiss ? "" : NumberLayout.Write(hit.Amount);
        var isBig = text != "" && NumberLayout.IsBig(text);
        // The first that applies wins, they don't multiply: a critical blow that is also strong
        // gets 1.2, not 1.32.
        var scale = hit.IsCritical ? CriticalScale : hit.IsStrong ? StrongScale : hit.IsWeak ? WeakScale : hit.Kind == HitKind.CoolTime ? CoolTimeScale : 1;
        Transform.LocalScale = new Vector3(new Vector2(Size * scale * size), 1);
        // For plain numbers the scale widens the step too, on top of the scale of the whole node;
        // for those with a unit sign the step stays 0.2.
        var (step, color) = ((isBig ? BigSpace : Space) * (isBig ? 1 : scale), ColorOf(hit));
        // At least two characters wide, which gives a miss some room as well. A plain 123 without
        // any extra has 3 * 0.16 = 0.48 by 0.2, so its Extent is 72 by 30.
        var (width, height) = (step * Math.Max(text.Length, 2), hit.IsCritical ? StarHeight : LetterHeight);
        Extent = new Vector2(hit.IsCritical ? Math.Max(width, StarWidth) : width, height) * Size * scale * size;
        for (var i = 0; i < NumberLayout.Places; i++)
        {
            var place = places[i];
            place.Active = i < text.Length;
            if (i >= text.Length)
                continue;
            var isUnit = !char.IsDigit(text[i]);
            // Centres the row on the node: three characters at a step of 0.16 stand at -0.16, 0
            // and 0.16.
            place.Transform.LocalPosition = new Vector3(step * (i - (text.Length - 1) * 0.5f), 0, 0);
            place.Transform.LocalScale = Number.Transform.LocalScale * new Vector3(new Vector2((isBig ? BigScale : 1) * (isUnit ? UnitScale : 1)), 1);
            var picture = place.GetInTree<SpriteRenderer>(includeInactive: true)!;
            // The digit is the index, so both lists need their sprites in the order 0 to 9.
            picture.Sprite = isUnit ? (text[i] == NumberLayout.TenThousand ? ThousandSprite : HundredMillionSprite) : (isBig ? DamageNumSpriteForBigValue : DamageNumSpriteList)[text[i] - '0'];
            picture.Color = isUnit ? Color.White : color;
            Restart(place);
        }
        Critical.Active = hit is { IsCritical: true, IsMiss: false };
        Miss.Active = hit.IsMiss;
        CoolTimeSign.Active = hit is { Kind: HitKind.CoolTime, IsMiss: false };
        // Only after the signs were switched on or off, since Restart passes over inactive nodes.
        Restart(Critical);
        Restart(Miss);
        Restart(CoolTimeSign);
    }

    protected override void OnCreated()
    {
        // A copy of one that is ready has its places.
        places.AddRange(Node.Children.Except([Critical, Miss, CoolTimeSign, Number]));
        while (places.Count < NumberLayout.Places)
            places.Add(Live.Instantiate(Number, Node)!);
        // Number is only the pattern from here on; Play still reads its scale.
        Number.Active = false;
        // After the places are made, or IsPlaying would not know of the clips of their digits.
        clips.AddRange(Node.GetAllInTree<ClipPlayer>(includeInactive: true));
    }

    protected override void LateStep()
    {
        if (!IsPlaying)
            Node.Active = false;
    }

    static Color ColorOf(Hit hit) =>
        hit.Kind == HitKind.Cure ? Cure : hit.Kind == HitKind.CoolTime ? CoolTime : hit.IsStrong ? Strong : hit.IsWeak ? Weak : Color.White;

    static void Restart(SceneNode node)
    {
        if (!node.Active || node.GetInTree<ClipPlayer>() is not { } clip)
            return;
        clip.Stop();
        clip.Play();
    }
}
