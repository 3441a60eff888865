using static Game.UI.Kit.ChangeScenePrefabController;

namespace Game.UI.Screens.Units;

/// <summary>Base of the pages about a unit that need to know nothing else.</summary>
public abstract class UnitPage : UnitPage<UICharacter>
{
    protected sealed override UICharacter UnitOf(UICharacter given) => given;

    /// <summary>The player comes back to the unit that was seen last, not to the one with which the page was opened.</summary>
    protected override IEnumerator? StartScene() => StartScene(Unit);
}

/// <summary>
/// Base of the pages about one unit. Arrows lead on to the player's other units, in the order of the last list; the way
/// back leads to the one that was seen last.
/// </summary>
public abstract class UnitPage<T> : BasePagePrefab<T> where T : notnull
{
    UICharacter unit = null!;

    /// <summary>Where the unit's element lies behind it.</summary>
    public PictureSlot? Ground;

    public UnitCharacterImage unitImage = null!;
    public WrapPager Arrows = null!;

    protected static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>As the page cache knows it now.</summary>
    protected UICharacter Unit
    {
        get => unit.IsOwnerYourself ? Home.HaveUnitList.GetValueOrDefault(unit.MemberId, unit) : unit;
        private set => unit = value;
    }

    /// <summary>Whom the arrows lead to: all, if the last list was one of others.</summary>
    protected virtual IReadOnlyList<int> Order =>
        Home.OrderOfUnitIdList.Contains(Unit.MemberId) ? Home.OrderOfUnitIdList : [.. Home.HaveUnitList.Keys];

    protected abstract UICharacter UnitOf(T given);

    protected override IEnumerator? StartScene(T given)
    {
        Unit = UnitOf(given);
        SetArrows();
        if (Unit.IsOwnerYourself && !Home.HaveUnitList.ContainsKey(Unit.MemberId))
            StartRoutine(LeaveWhatIsGone());
        else
            Show();
        return null;
    }

    protected void Show()
    {
        if (Ground != null)
            Ground.Show(Unit.GroundPath);
        ShowUnit();
    }

    protected abstract void ShowUnit();

    protected void SetArrows()
    {
        // Kept: a unit that grows may change its place in the next list.
        var order = Order.ToList();
        Arrows.Setup(Unit.IsOwnerYourself ? order.Count : 0, Math.Max(0, order.IndexOf(Unit.MemberId)), place => Turn(Home.HaveUnitList[order[place]]));
    }

    protected virtual void Turn(UICharacter next)
    {
        Unit = next;
        Show();
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true, Pages.BackTarget == ScenePrefab.CharDetaill ? Unit : null);
}
