using Game.Production;
using Game.UI;

namespace Game.Battle.HUD;

/// <summary>Shows the numbers that productions ask for, and tells the scene of every share, so that gauges move with them.</summary>
public sealed class HitNumbers : Component
{
    const int Most = 60;
    const float Rise = 14;

    /// <summary>What numbers over every second column rise above those beside them, so that long ones don't run together.</summary>
    const float Stagger = 22;

    /// <summary>Where so many are hit at once, each of them has one number, and the next takes its place.</summary>
    const int Crowd = 4;

    /// <summary>Blows that come fast don't hide each other's numbers.</summary>
    static readonly Vector2[] Places = [new(0, 0), new(34, 24), new(-34, 24), new(0, 48), new(34, 72), new(-34, 72)];

    readonly List<DamageSprite> numbers = [];
    readonly HashSet<Character> hitUnits = [];
    int next;
    ProductionObjectManager? stage;

    /// <summary>Otherwise what hurts is no blow.</summary>
    public bool IsActionShown => stage != null && stage.Hits != null;

    static BattleScene Scene => BattleScene.Instance!;

    /// <summary>Shows the hits of its productions.</summary>
    public void Follow(ProductionObjectManager productions)
    {
        stage = productions;
        stage.HitShown += (hit, _, offset) => Show(hit, new Vector2(offset.X / 2, 0));
    }

    /// <summary>Lets a number jump out of somebody at once.</summary>
    public void Show(Hit hit, Vector2 offset = default)
    {
        Scene.ShowHit(hit);
        if (Scene.Units.Of(hit.On) is not { } view)
            return;
        if (IsCrowded())
            Clear(hit.On);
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

    bool IsCrowded()
    {
        hitUnits.Clear();
        foreach (var number in numbers)
            if (number is { IsPlaying: true, Target: { } unit })
                hitUnits.Add(unit);
        return hitUnits.Count >= Crowd;
    }

    void Clear(Character unit)
    {
        foreach (var number in numbers)
            if (number.Target == unit)
                number.Node.Active = false;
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
