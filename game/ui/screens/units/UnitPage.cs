using static Game.UI.ChangeScenePrefabController;

namespace Game.UI;

/// <summary>
/// Base of the pages about one unit. Arrows lead on to the player's other units, in the order of the last list; the way
/// back leads to the one that was seen last.
/// </summary>
public abstract class UnitPage : BasePagePrefab<UICharacter>
{
    UICharacter unit = null!;

    public PictureSlot Ground = null!;
    public UnitCharacterImage unitImage = null!;
    public WrapPager Arrows = null!;

    protected static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    /// <summary>As the page cache knows it now.</summary>
    protected UICharacter Unit
    {
        get => unit.IsOwnerYourself ? Home.HaveUnitList.GetValueOrDefault(unit.MemberId, unit) : unit;
        private set => unit = value;
    }

    /// <summary>Whom the arrows lead to.</summary>
    protected virtual IReadOnlyList<int> Order => Home.OrderOfUnitIdList;

    protected override IEnumerator? StartScene(UICharacter given)
    {
        Unit = given;
        SetArrows();
        if (given.IsOwnerYourself && !Home.HaveUnitList.ContainsKey(given.MemberId))
            StartRoutine(LeaveNobody());
        else
            Show();
        return null;
    }

    protected void Show()
    {
        Ground.Show(Unit.GroundPath);
        ShowUnit();
    }

    protected abstract void ShowUnit();

    protected void SetArrows() =>
        Arrows.Setup(Unit.IsOwnerYourself ? Order.Count : 0, Math.Max(0, Order.ToList().IndexOf(Unit.MemberId)), place => Turn(Home.HaveUnitList[Order[place]]));

    protected virtual void Turn(UICharacter next)
    {
        Unit = next;
        Show();
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true, Pages.BackTarget == ScenePrefab.CharDetaill ? Unit : null);

    /// <summary>The unit is gone since the page was last seen.</summary>
    IEnumerator LeaveNobody()
    {
        yield return Delay.Until(() => Pages.IsEnableSceneControl);
        Pages.BackScene(deleteFlg: true);
    }
}
