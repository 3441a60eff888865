namespace Game.Battle.UI;

/// <summary>What the battle's screens say about it.</summary>
static class BattleWords
{
    public static string WhenLost(BattleController battle) => TextManager.GetFormat(TextId.BATTLE_MISSION_LOSE_CONDITION_WAVE, battle.GetBehaviourCountController().GetRemainingCount());
}
