/*
 * Fills one row of the battle log from a fighter's record and the colours in the log's config.
 * Setup does all of it in one call and writes over what the row showed before.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>One of the party: place, face, how he fared, and his part in the damage.</summary>
public sealed class WorldBossBattleLogRanker : Component
{
    public WorldBossBattleLogUnitIcon Icon = null!;
    public Text Ranking = null!;
    public Text Text01 = null!;
    public Text Text02 = null!;
    public GuageSlider Gauge = null!;
    public Image GaugeBGImage = null!;
    public Image GaugeBarImage = null!;

    public void Setup(WorldBossBattleLog.CharaLog unit, WorldBossBattleLog.Config config)
    {
        Icon.Setup((int)Ids.Number(unit.m_card_id), unit.rare, isDown: unit.left_alive != 1);
        Ranking.Value = unit.ranking_name;
        (Text01.Value, Text02.Value) = (unit.left_alive_text, unit.contribution_text);
        (GaugeBGImage.Color, GaugeBarImage.Color) = (Utility.ToColor(config.gauge_bg_color), Utility.ToColor(unit.contribution_color));
        Gauge.SetValue(unit.relative_per / 100);
        // Ranks 1 to 3 have a setting each, and any other number takes the last one. The text is
        // cut at its dashes: "a-b" gives a as first colour and b as second, while one without a
        // dash makes both white.
        var ends = (unit.ranking switch
        {
            1 => config.ranking_grd_1,
            2 => config.ranking_grd_2,
            3 => config.ranking_grd_3,
            _ => config.ranking_grd_n,
        }).Split('-');
        if (Ranking.GetComponent<GradientColor>() is { } gradient)
            (gradient.firstColor, gradient.secondColor) = ends.Length > 1 ? (Utility.ToColor(ends[0]), Utility.ToColor(ends[1])) : (Color.White, Color.White);
    }
}
