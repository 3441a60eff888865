using Game.Battle.Map.Gimmick;
using Korvid;

namespace Game.Battle.HUD;

/// <summary>The next ten turns. When one is over, all move up by a place; whoever has fallen leaves his places to those behind him.</summary>
public sealed class BehaviourOrderView : Component
{
    const int Places = 10;

    /// <summary>Of game time.</summary>
    const double Scrolling = 0.5, Fading = 0.4, Closing = 0.8;

    readonly List<Tween> moves = [];
    List<Character> order = [];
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
        var next = battle.GetWaitManager().GetOrderCharaIndexList().Take(Places).Select(index => Find(battle, index)).Where(static one => one.Unit != null).ToList();
        var units = next.ConvertAll(static one => one.Unit!);
        if (units.Count == 0 || order.SequenceEqual(units))
            return;
        var hasMovedOn = Items.Count > 0 && order.Skip(1).Take(3).SequenceEqual(units.Take(3));
        order = units;
        moving?.Stop();
        moving = StartRoutine(Show(next, hasMovedOn));
    }

    public void Remove(Character unit)
    {
        order.RemoveAll(one => one == unit);
        foreach (var item in Items.FindAll(item => item.Target == unit))
        {
            Items.Remove(item);
            item.Node.AddComponent<CanvasGroup>().FadeTo(0, Fading).OnComplete(() => item.Node.Destroy());
        }
        EndMoves();
        foreach (var (place, item) in Items.Index())
        {
            item.Node.SetParent(HolderOf(place));
            moves.Add(item.Transform.MoveLocalTo(Vector3.Zero, Closing));
        }
    }

    static (Character? Unit, GimmickBase? Thing) Find(BattleController battle, int index) => battle.GetMapManager().GetGimmickFromCreateIndex(index) is { } thing
        ? (thing.GetCharacter(), thing)
        : (battle.GetCharaManager().GetFromCreateIndex(index), null);

    SceneNode HolderOf(int place) => wf_pos.Children[Places - 1 - place];

    IEnumerator Show(List<(Character? Unit, GimmickBase? Thing)> next, bool scrolls)
    {
        EndMoves();
        if (scrolls)
        {
            foreach (var item in Items)
                moves.Add(item.Transform.MoveBy(new Vector3(-item.Transform.WorldScale.X * 46, 0, 0), Scrolling));
            yield return Delay.Seconds(Scrolling);
        }
        EndMoves();
        // Whoever has a place keeps his picture, and the signs that still rise over it.
        var before = Items.ToList();
        Items.Clear();
        foreach (var (place, (unit, thing)) in next.Index())
        {
            var holder = HolderOf(place);
            var item = before.Find(item => item.Target == unit);
            if (item == null)
                item = Template.Create<BehaviourOrderItem>("UI/Battle/Prefabs/BehaviourOrderItem/WF", holder);
            before.Remove(item);
            item.Node.SetParent(holder, keepWorld: false);
            item.Show(unit!, thing, tapped => Tapped?.Invoke(tapped));
            Items.Add(item);
        }
        foreach (var item in before)
            item.Node.DestroyNow();
    }

    /// <summary>Everybody stands in his place at once.</summary>
    void EndMoves()
    {
        moves.ForEach(static move => move.Stop());
        moves.Clear();
        foreach (var item in Items)
            item.Transform.LocalPosition = Vector3.Zero;
    }
}
