using Korvid;

namespace Game.Battle.HUD;

/// <summary>The next ten turns. When one is over, all move up by a place; whoever has fallen leaves his places to the others.</summary>
public sealed class BehaviourOrderView : Component
{
    const int Places = 10;

    /// <summary>Of game time.</summary>
    const double Scrolling = 0.5, Closing = 0.4;

    readonly List<Tween> scrolling = [];
    List<int> order = [];
    Routine? moving;

    /// <summary>WF01 to WF10.</summary>
    public SceneNode wf_pos = null!;

    public List<BehaviourOrderItem> Items { get; } = [];

    /// <summary>A face was tapped.</summary>
    public event Action<Character>? Tapped;

    /// <summary>Ends when the strip stands still.</summary>
    public IPending? Moving => moving;

    public void Refresh(BattleController battle)
    {
        var next = battle.GetWaitManager().GetOrderCharaIndexList();
        if (next.Count == 0 || order.SequenceEqual(next))
            return;
        var hasMovedOn = Items.Count > 0 && order[1..].Take(3).SequenceEqual(next.Take(3));
        order = [.. next];
        moving?.Stop();
        moving = StartRoutine(Show(battle, hasMovedOn));
    }

    public void Remove(Character unit)
    {
        foreach (var item in Items.Where(item => item.Target == unit))
            (item.GetComponent<CanvasGroup>() ?? item.Node.AddComponent<CanvasGroup>()).FadeTo(0, Closing);
    }

    IEnumerator Show(BattleController battle, bool scrolls)
    {
        StopScrolling();
        if (scrolls)
        {
            foreach (var item in Items)
                scrolling.Add(item.Transform.MoveBy(new Vector3(-item.Transform.WorldScale.X * 46, 0, 0), Scrolling));
            yield return Delay.Seconds(Scrolling);
            StopScrolling();
        }
        // Whoever has a place keeps his picture, and the signs that still rise over it.
        var before = Items.FindAll(static item => item.GetComponent<CanvasGroup>() == null);
        var gone = Items.Except(before).ToList();
        Items.Clear();
        for (var place = 0; place < Places && place < order.Count; place++)
        {
            var gimmick = battle.GetMapManager().GetGimmickFromCreateIndex(order[place]);
            if ((gimmick?.GetCharacter() ?? battle.GetCharaManager().GetFromCreateIndex(order[place])) is not { } unit)
                continue;
            var holder = wf_pos.Children[Places - 1 - place];
            var item = before.Find(item => item.Target == unit);
            if (item == null)
                item = Template.Create<BehaviourOrderItem>("UI/Battle/Prefabs/BehaviourOrderItem/WF", holder);
            before.Remove(item);
            item.Node.SetParent(holder, keepWorld: false);
            item.Transform.LocalPosition = Vector3.Zero;
            item.Show(unit, gimmick, tapped => Tapped?.Invoke(tapped));
            Items.Add(item);
        }
        foreach (var item in before.Concat(gone))
            item.Node.DestroyNow();
    }

    void StopScrolling()
    {
        scrolling.ForEach(static move => move.Stop());
        scrolling.Clear();
    }
}
