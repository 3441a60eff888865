/*
 * Checks the texts shown for a held state: name, effect, and what is left out of how much. The
 * texts must have finished loading before a StateDescription is made.
 */
using Game.Battle;
using Game.Battle.UI;
using static Game.Data.Model.CommandEffectType;

namespace Tests.Battles;

public sealed class StateDescriptionTests
{
    [Fact]
    public void A_state_says_what_it_does_and_what_is_left_of_it()
    {
        var frame = new FrameStage();
        // The field takes over the frame as its services, so disposing the field disposes the
        // frame as well.
        using var battle = new UnitField(frame);
        var texts = frame.Stage.Run(TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE));
        frame.Stage.StepUntil(() => texts.IsDone);
        var unit = battle.Add();
        unit.Status.turn = 4;

        Assert.Equal("攻擊下降: 攻擊下降20%。 2/2回合", Describe(DEBUFF_ATK, 20));
        Assert.Equal("護盾: 還能抵擋500點傷害。 500/500體力", Describe(SHIELD, 500));
        Assert.Equal("屏障: 受到攻擊時，傷害變為0。 3/3次", Describe(BARRIER, 3));
        Assert.Equal("中毒: 回合開始時因中毒受到傷害。 2/2回合", Describe(POISON, 10));

        string Describe(CommandEffectType type, int value)
        {
            // CreateState takes a signed value, so a decrease of 20 goes in as -20 and is shown as
            // 20. The last argument is a count of uses for a barrier and of turns for the others.
            var text = new StateDescription(StateFactory.CreateState(type, unit, 100, type == DEBUFF_ATK ? -value : value, 0, type == BARRIER ? value : 2));
            return $"{text.name}: {text.effect} {text.remain}/{text.limit}{text.limitUnit}";
        }
    }
}
