namespace Game.UI;

/// <summary>The units that a page leafs through, and the one it shows.</summary>
sealed class UnitPaging
{
    List<int> ids = [];
    int shown;

    public void SetOrder(IEnumerable<UICharacter> units) => ids = units.Select(unit => unit.MemberId).ToList();

    public void Show(int id) => shown = ids.IndexOf(id);

    /// <summary>The unit some steps on, round and round; 0 without any. It is shown from now on if so wished.</summary>
    public int Turn(int steps, bool move)
    {
        if (ids.Count == 0)
            return 0;
        var next = shown + steps;
        next = next < 0 ? ids.Count - 1 : next < ids.Count ? next : 0;
        if (move)
            shown = next;
        return ids[next];
    }
}
