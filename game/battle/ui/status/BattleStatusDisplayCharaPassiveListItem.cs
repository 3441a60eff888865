/*
 * Fills a list row with a passive's skill, effect values and owner, and makes its button open the
 * detail window for that same passive.
 */
namespace Game.Battle.UI;

/// <summary>A passive effect in three lines; a tap tells all of it.</summary>
public sealed class BattleStatusDisplayCharaPassiveListItem : Component
{
    public Button OpenDetailButton = null!;
    public Text Text1 = null!, Text2 = null!, Text3 = null!;

    public void Show(EnchantedPassive passive)
    {
        var (skill, effect, level) = (passive.Effect.Skill, passive.Effect.Effect, passive.Effect.Level);
        var gain = effect.levelDependParams[level];
        // The stored level counts from zero, so Level 4 reads as Lv.5, while its values come from
        // index 4 of the level table.
        Text1.Value = $"<color=#00FFFF>[{skill.id}] Lv.{level + 1}/{skill.lv_max} {skill.name}</color> | {skill.description_s}";
        Text2.Value = $"{effect.executeTiming} | {effect.effectType} | {gain.m_value} | {gain.m_percent}%";
        Text3.Value = $"發動: {BattleStatusDisplayCharaPassiveDetail.SideOf(passive.Effect.Owner)}-{passive.Effect.Owner.Status.name}";
        OpenDetailButton.SetButtonOnClick(() => BattleStatusDisplayCharaPassiveDetail.Open(passive));
    }
}
