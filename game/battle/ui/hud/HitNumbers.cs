using Game.Production;
using Game.UI;

namespace Game.Battle.HUD;

/// <summary>Shows the numbers that productions ask for, and tells the scene of every share, so that gauges move with them.</summary>
public sealed class HitNumbers : Component, IHitDisplay
{
    const int Most = 60;
    const float Rise = 14;

    /// <summary>What numbers over every second column rise above those beside them, so that long ones don't run together.</summary>
    const float Stagger = 22;

    /// <summary>Blows that come fast don't hide each other's numbers.</summary>
    static readonly Vector2[] Places = [new(0, 0), new(34, 24), new(-34, 24), new(0, 48), new(34, 72), new(-34, 72)];

    readonly List<DamageSprite> numbers = [];
    int next;
    Outcome? shown;

    /// <summary>How much of each hit, by its number, is left to be shown, and how many percent were asked for.</summary>
    readonly Dictionary<int, (long Left, int Percent)> rest = [];

    /// <summary>Otherwise what hurts is no blow.</summary>
    public bool IsActionShown => shown != null;

    static BattleScene Scene => BattleScene.Instance!;

    /// <summary>From now on productions mean the hits of this action.</summary>
    public void Expect(Outcome outcome)
    {
        shown = outcome;
        rest.Clear();
    }

    /// <summary>What no production has shown is told all the same: gauges must come to the truth.</summary>
    public void Finish()
    {
        foreach (var (number, hit) in (shown?.Hits ?? []).Index())
            if (!hit.IsMiss && rest.GetValueOrDefault(number, (hit.Amount, 0)) is var (left, percent) && (left > 0 || percent == 0))
                Scene.ShowHit(hit with { Amount = left });
        shown = null;
    }

    public void DisplayDamage(ObjectListID attacker, int index, int percent, Vector3 offset)
    {
        if (shown == null || HitPlaces.FindIndex(shown, attacker, index) is not { } number)
            return;
        var hit = shown.Hits[number];
        var (left, asked) = rest.GetValueOrDefault(number, (hit.Amount, 0));
        if (asked >= 100 && !hit.IsMiss)
            return;
        var share = asked + percent >= 100 ? left : hit.Amount * percent / 100;
        rest[number] = (left - share, asked + percent);
        // Of a few points many blows have no whole one: the last brings them. What does nothing says so once.
        if (share == 0 && !hit.IsMiss && (hit.Amount > 0 || asked > 0 || hit.Kind == HitKind.CoolTime))
            return;
        Show(hit with { Amount = share }, new Vector2(offset.X / 2, 0));
    }

    /// <summary>Lets a number jump out of somebody at once.</summary>
    public void Show(Hit hit, Vector2 offset = default)
    {
        Scene.ShowHit(hit);
        if (Scene.Units.Of(hit.On) is not { } view)
            return;
        var before = CountOn(hit.On) % Places.Length;
        var number = numbers[next++ % Most];
        var follower = number.GetComponent<HudFollower>()!;
        follower.Offset = offset + new Vector2(0, Rise + Stagger * (hit.On.GetPosPoint().x & 1)) + Places[before];
        var head = ((SkelExt.SpriteModel)view.Model.GetExt()).GetBone("pos-head-top");
        follower.Follow(view.Node, () => head?.Position ?? view.Transform.Position);
        number.Node.SiblingIndex = numbers.Count;
        // The star of a critical blow stands once behind a row of numbers; more of them would hide the rest.
        number.Play(hit with { IsCritical = hit.IsCritical && before == 0 });
    }

    int CountOn(Character unit)
    {
        var count = 0;
        foreach (var number in numbers)
            if (number.Target == unit && number.IsPlaying)
                count++;
        return count;
    }

    protected override void OnCreated()
    {
        var template = Live.Resources.Load<SceneNode>("UI/Battle/Prefabs/DamageCanvasEX")!;
        var canvas = Live.Instantiate(template, Node)!;
        // Copies of one that lives already would have its digits beside their own.
        var pattern = template.GetInTree<DamageSprite>(includeInactive: true);
        for (var i = 0; i < Most; i++)
        {
            var number = i == 0 ? canvas.GetInTree<DamageSprite>(includeInactive: true)! : Live.Instantiate(pattern, canvas)!;
            number.Node.AddComponent<HudFollower>();
            number.Node.Active = false;
            numbers.Add(number);
        }
    }
}
