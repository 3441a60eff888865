using Game.Battle;
using Game.Battle.Scene;
using Game.Data.Battle.Tactical;

namespace Game.Tools;

/// <summary>
/// Puts whoever has the turn in the running battle into any state: heads, header and boss gauge then show it. Lines tell what
/// the unit is in then, as some states take the place of others, and what its neighbours spread onto its square. Whoever
/// can't act any more has no way to end the turn but the one here.
/// </summary>
public sealed class StatePage() : ToolPage(ToolGroup.Battle, "狀態")
{
    const int Turns = 3, Value = 10;

    /// <summary>More than any display has room for.</summary>
    static readonly Group.Id[] Many =
        [Group.Id.Poison, Group.Id.Palsy, Group.Id.Sleep, Group.Id.Stone, Group.Id.ATKUp, Group.Id.SPDUp, Group.Id.DEFDown, Group.Id.CRIPDown];

    public override bool NeedsPlayer => false;

    protected override void Start()
    {
        if (BattleScene.Instance?.Battle is not { } battle || battle.GetCharaManager().GetAll().ToList() is not { Count: > 0 } units)
        {
            Form.Tell("現在沒有戰鬥。請在戰鬥中打開這一頁。");
            return;
        }
        var who = Form.Choice("角色", units.Select(unit => unit.Status.name));
        who.Value = Math.Max(0, units.IndexOf(battle.Param.ControlChara!));
        Form.Actions(("很多狀態", () => Give(Many)), ("全部解除", () =>
        {
            units[who.Value].State.ResetAll();
            Show();
        }), ("結束回合", () => Form.Tell(battle.Give(new Order.Wait()) ? "回合結束了。" : "現在不是玩家的回合。")));
        Form.Menu(CommandConverter.GroupIdToEffectTypeTable.Keys.Select(group => ($"{group}", (Action)(() => Give(group)))));

        void Give(params Group.Id[] groups)
        {
            foreach (var type in groups.Select(group => CommandConverter.GroupIdToEffectTypeTable[group]))
                units[who.Value].State.Add(StateFactory.CreateAsAdditionFromCommand(
                    commandId: 0, CharaCommand.Effect.Create(type, CommandEffectTarget.TEKI, per: 100, Turns, Value), units[who.Value])!);
            Show();
        }

        void Show()
        {
            var unit = units[who.Value];
            ((IBattleStage)BattleScene.Instance!).Refresh(Shown.Units | Shown.Order);
            Form.Tell($"{unit.Status.name}：");
            foreach (var state in unit.State.GetController().SelectAll())
                Form.Tell($"{state}");
            foreach (var spread in battle.GetTacticalStateManager().SelectEffectiveToSelfFactionFromGround(unit.Faction, unit.GetPosIndex()))
                Form.Tell($"地面：{(Effect.Id)spread.effect} {spread.GetValue()}");
        }
    }
}
