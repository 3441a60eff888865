using Game.Battle.Scene;
using Game.Chara;
using Game.Production;

namespace Game.Battle.UI;

/// <summary>Shows the numbers that productions ask for, and tells the scene of every share, so that gauges move with them.</summary>
public sealed class HitNumbers : Component
{
    const int Most = 60;
    const float Rise = 14;

    /// <summary>Where so many are hit at once, each of them has one number of a kind, and the next takes its place. Numbers of a crowd are smaller, too.</summary>
    const int Several = 4, Crowd = 8;
    const float SizeInCrowd = 0.75f;

    /// <summary>How far a number goes from its owner to be read, rather upward; and how much of another it would cover for a unit on the way.</summary>
    static readonly Vector2[] Ways =
        [.. from x in Enumerable.Range(-6, 13) from y in Enumerable.Range(-4, 13) select new Vector2(x * 9, y * 8)];
    const float CoverPerUnit = 4, Bearable = 260, Haste = 12;

    /// <summary>What parts two numbers in a row, or they read as one.</summary>
    static readonly Vector2 Gap = new(12, 0);

    readonly List<DamageSprite> numbers = [];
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
        var people = CountStruck();
        if (people >= Several)
            foreach (var before in numbers.Where(other => other.Target == hit.On && other.Kind == hit.Kind))
                before.Node.Active = false;
        // The one that has been there longest goes.
        var number = numbers[0];
        numbers.RemoveAt(0);
        numbers.Add(number);
        var follower = number.GetComponent<HudFollower>()!;
        var isFirst = !numbers.Exists(other => other.Target == hit.On && other.IsPlaying);
        // The star of a critical blow stands once behind a row of numbers; more of them would hide the rest.
        number.Play(hit with { IsCritical = hit.IsCritical && isFirst }, people >= Crowd ? SizeInCrowd : 1);
        follower.Offset = offset + new Vector2(0, Rise);
        follower.Inset = number.Extent / 2;
        var head = ((SpriteModel)view.Model.GetExt()).GetBone("pos-head-top");
        follower.Follow(view.Node, () => head?.Position ?? view.Transform.Position);
        follower.Shift(FindWay(number, numbers.Count - 1));
        number.Node.SiblingIndex = numbers.Count;
    }

    /// <summary>Whoever is hit in this action, or was just now.</summary>
    int CountStruck()
    {
        var struck = (IsActionShown ? stage!.Hits!.Outcome.Hits : []).Select(static hit => hit.On).ToHashSet();
        foreach (var number in numbers)
            if (number is { IsPlaying: true, Target: { } unit })
                struck.Add(unit);
        return struck.Count;
    }

    /// <summary>Their owners and the eye move on: who came later makes way, by and by.</summary>
    protected override void LateStep()
    {
        for (var i = 1; i < numbers.Count; i++)
            if (numbers[i].IsPlaying && CoverOf(numbers[i], i, Vector2.Zero) > Bearable)
                numbers[i].GetComponent<HudFollower>()!.Shift(FindWay(numbers[i], i) * Math.Min(1, Haste * Live.Clock.Delta));
    }

    /// <summary>The shortest way to where a number covers none of those before it, or as little as can be.</summary>
    Vector2 FindWay(DamageSprite number, int before) => Ways.MinBy(way => CoverPerUnit * way.Length() + CoverOf(number, before, way));

    float CoverOf(DamageSprite number, int before, Vector2 way)
    {
        var sum = 0f;
        for (var i = 0; i < before; i++)
            if (numbers[i].IsPlaying)
                sum += Cover(numbers[i], number, way);
        return sum;
    }

    static float Cover(DamageSprite other, DamageSprite number, Vector2 way)
    {
        var room = (other.Extent + number.Extent) / 2 + Gap;
        var apart = Vector2.Abs(number.Middle + way - other.Middle);
        return Math.Max(0, room.X - apart.X) * Math.Max(0, room.Y - apart.Y);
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
