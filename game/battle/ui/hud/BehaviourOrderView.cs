/*
 * Keeps a strip of at most ten faces in step with the battle's order of turns. Refresh compares
 * the new order with the one kept in order, and starts Show only when they differ; Show scrolls if
 * one turn has just ended, then deals the items out to their places anew. Remove takes a unit out
 * between refreshes and lets the rest close up. The index in items is the place in the strip, and
 * moves holds the running tweens, which EndMoves stops before places are given anew. Hits, states
 * and marks are passed on to the items of the unit concerned.
 */
using Game.Data.Battle.Tactical;

namespace Game.Battle.UI;

/// <summary>The next ten turns. When one is over, all move up by a place; whoever has fallen leaves his places to those behind him.</summary>
public sealed class BehaviourOrderView : Component
{
    const int Places = 10;

    /// <summary>Of game time.</summary>
    const double Scrolling = 0.5, Fading = 0.4, Closing = 0.8;

    readonly List<BehaviourOrderItem> items = [];
    readonly List<Tween> moves = [];
    List<Character> order = [];
    Routine? moving;

    /// <summary>WF01 to WF10.</summary>
    public SceneNode wf_pos = null!;

    /// <summary>A face was tapped.</summary>
    public event Action<Character>? Tapped;

    /// <summary>Ends when the strip stands still.</summary>
    public IPending? Moving => moving;

    public void Refresh(BattleController battle)
    {
        // The ten are taken before those without a unit are dropped, so the strip can be shorter
        // than ten; nobody from farther back fills the gap.
        var next = battle.GetWaitManager().GetOrderCharaIndexList().Take(Places).Select(index => Find(battle, index)).Where(static one => one.Unit != null).ToList();
        var units = next.ConvertAll(static one => one.Unit!);
        if (units.Count == 0 || order.SequenceEqual(units))
            return;
        // Compares the old places two to four with the new first three. A B C D E followed by B C
        // D F scrolls, as B C D agree; B D C does not, and is dealt out without scrolling.
        var hasMovedOn = items.Count > 0 && order.Skip(1).Take(3).SequenceEqual(units.Take(3));
        order = units;
        // Show changes items only after its delay and without a further pause, so stopping it
        // leaves a whole list for the next run.
        moving?.Stop();
        moving = StartRoutine(Show(next, hasMovedOn));
    }

    public void Remove(Character unit)
    {
        // Taken from order as well, so that a refresh with the same remaining units finds nothing
        // new and leaves the closing moves alone.
        order.RemoveAll(one => one == unit);
        // A unit can hold several places. FindAll gives a list of its own, so items may shrink
        // inside the loop.
        foreach (var item in items.FindAll(item => item.Target == unit))
        {
            items.Remove(item);
            item.Node.AddComponent<CanvasGroup>().FadeTo(0, Fading).OnComplete(() => item.Node.Destroy());
        }
        EndMoves();
        foreach (var (place, item) in items.Index())
        {
            item.Node.SetParent(HolderOf(place));
            moves.Add(item.Transform.MoveLocalTo(Vector3.Zero, Closing));
        }
    }

    public void Take(Hit hit)
    {
        foreach (var item in ItemsOf(hit.On))
            item.Take(hit);
    }

    /// <summary>Tells whose values have risen or sunk.</summary>
    public void Tell(Outcome outcome)
    {
        foreach (var item in items)
        {
            var changes = outcome.States.Where(change => change.On == item.Target).Select(static change => change.State.GetGroup())
                .Where(static group => Group.BuffList.Contains(group) || Group.DebuffList.Contains(group))
                .Distinct().ToList();
            if (changes.Count > 0)
                item.StartRoutine(item.Tell(changes));
        }
    }

    /// <summary>Shows whom the executor's command reaches.</summary>
    public void Mark(Character unit, CommandIcon.State state, Character executor)
    {
        foreach (var item in ItemsOf(unit))
            item.Mark(state, executor);
    }

    public void Unmark()
    {
        foreach (var item in items)
            item.Mark(CommandIcon.State.Normal, item.Target);
    }

    static (Character? Unit, GimmickBase? Thing) Find(BattleController battle, int index) => battle.GetMapManager().GetGimmickFromCreateIndex(index) is { } thing
        ? (thing.GetCharacter(), thing)
        : (battle.GetCharaManager().GetFromCreateIndex(index), null);

    IEnumerable<BehaviourOrderItem> ItemsOf(Character unit) => items.Where(item => item.Target == unit);

    /// <summary>
    /// The holders are in reverse: place 0 is child 9 and place 9 is child 0. There must be ten
    /// children.
    /// </summary>
    SceneNode HolderOf(int place) => wf_pos.Children[Places - 1 - place];

    IEnumerator Show(List<(Character? Unit, GimmickBase? Thing)> next, bool scrolls)
    {
        EndMoves();
        if (scrolls)
        {
            foreach (var item in items)
                moves.Add(item.Transform.MoveBy(new Vector3(-item.Transform.WorldScale.X * 46, 0, 0), Scrolling));
            yield return Delay.Seconds(Scrolling);
        }
        // Puts the scrolled items back to zero in their holders; the new order is dealt out in the
        // same step, so the jump back isn't seen.
        EndMoves();
        // Whoever has a place keeps his picture, and the signs that still rise over it.
        var before = items.ToList();
        items.Clear();
        foreach (var (place, (unit, thing)) in next.Index())
        {
            var holder = HolderOf(place);
            var item = before.Find(item => item.Target == unit);
            if (item == null)
                item = Template.Create<BehaviourOrderItem>("UI/Battle/Prefabs/BehaviourOrderItem/WF", holder);
            // Each item is used once. From A B A to B A C, B and the first A are kept, C is made
            // new, and the second A stays in before and is destroyed.
            before.Remove(item);
            item.Node.SetParent(holder, keepWorld: false);
            item.Show(unit!, thing, tapped => Tapped?.Invoke(tapped));
            items.Add(item);
        }
        foreach (var item in before)
            item.Node.DestroyNow();
    }

    /// <summary>Everybody stands in his place at once.</summary>
    void EndMoves()
    {
        moves.ForEach(static move => move.Stop());
        moves.Clear();
        foreach (var item in items)
            item.Transform.LocalPosition = Vector3.Zero;
    }
}
