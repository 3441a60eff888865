/*
 * Lists a unit's passive effects in a scroll view, sorted by skill and then by effect type. Open
 * sets the unit that Start reads.
 */
namespace Game.Battle.UI;

/// <summary>Every passive effect that lies on a unit, for developers.</summary>
public sealed class BattleStatusDisplayCharaPassive : GameWindow
{
    Character unit = null!;

    public Button CloseButton = null!;
    public Text CharaName = null!;
    public InfiniteScrollCustom Scroll = null!;

    public static void Open(Character unit) =>
        Open<BattleStatusDisplayCharaPassive>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayCharaPassive").unit = unit;

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        CharaName.Value = unit.Status.characterData?.status.fullName ?? unit.Status.name;
        // Sorted into a list of its own, so the indices the scroll view asks for stay valid even
        // if the unit's effects change while the window is open.
        var effects = unit.EnchantedPassives.OrderBy(static one => one.Effect.Skill.id).ThenBy(static one => one.Effect.Effect.effectType).ToList();
        Scroll.Bind<BattleStatusDisplayCharaPassiveListItem>((index, line) => line.Show(effects[index]));
        Scroll.Count = effects.Count;
        Scroll.Reload();
    }
}
