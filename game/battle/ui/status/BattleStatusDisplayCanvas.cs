using Game.Production;

namespace Game.Battle.UI;

/// <summary>How everybody stands: health, skills and states, each explained by a tap. The battle waits meanwhile.</summary>
public sealed class BattleStatusDisplayCanvas : GameWindow
{
    static readonly FACTION[] Sides = [FACTION.PLAYER, FACTION.ENEMY];

    BattleController battle = null!;

    public Button CloseButton = null!;
    public SceneNode FactionToggleGroup = null!, FactionMemberPrefab = null!, FactionMemberGroup = null!;
    public List<Toggle> FactionToggleList = [];

    /// <summary>Ends when the player goes back to the battle. Whoever reads is not hurried by a fast one.</summary>
    public static IEnumerator Show(BattleController battle)
    {
        var speed = BattleHelper.GetBattleSpeed();
        BattleHelper.UseBattleSpeed(1);
        var display = Open<BattleStatusDisplayCanvas>("UI/Battle/Prefabs/StatusDisplay/BattleStatusDisplayCanvas");
        display.battle = battle;
        yield return display;
        BattleHelper.UseBattleSpeed(speed);
    }

    /// <summary>Players see their own side alone.</summary>
    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close);
        FactionToggleGroup.Active = battle.GetBattleSettings().IsDebugable;
        foreach (var (side, toggle) in Sides.Zip(FactionToggleList).Take(FactionToggleGroup.Active ? Sides.Length : 1))
        {
            var list = Live.Instantiate(FactionMemberPrefab, FactionMemberGroup)!;
            Fill(list.GetComponent<ScrollView>()!.Content!, WavePlacement.RollOf(battle, side));
            list.Active = toggle.IsOn;
            toggle.Changed.Add(isOn => list.Active = isOn);
        }
    }

    static void Fill(SceneNode list, List<Character> members)
    {
        foreach (var unit in members)
            BattleStatusDisplayCharaItem.Create(list).Show(unit, isLast: unit == members[^1]);
    }
}
