/*
 * Puts everything that is drawn on one scale of plain numbers. The map with its figures and the
 * interface each have their own rising series, and the two overlap: 0, for instance, is both
 * EFFECT_3D and UI_BACKGROUND.
 */
namespace Game.Framework;

/// <summary>The one drawing order of canvases, figures and effects: higher numbers lie on top.</summary>
public static class SortingOrderList
{
    public const int MAP_BG = -1000;
    public const int SKEL_SHADOW = -950;
    public const int PANEL = -900;
    public const int SKEL_CHARA = -800;
    public const int EFFECT_3D = 0;
    public const int UI_HP_GUAGE = 300;
    public const int CIRITICAL_DAMAGE = 310;
    public const int DAMAGE = 320;

    public const int UI_BACKGROUND = 0;
    public const int UI_BG_EFFECT_1 = 100;
    public const int UI_BG_GROUND = 200;
    public const int UI_BG_EFFECT_2 = 300;
    public const int UI_HOME_CHARACTER = 400;
    public const int UI_BG_EFFECT_3 = 450;

    public const int UI_BACK_FADER = 400;
    /// <summary>
    /// From here the layers lie 100 apart, which leaves room between them: 550 is above UI_001 and
    /// below UI_002.
    /// </summary>
    public const int UI_001 = 500;
    public const int UI_002 = 600;
    public const int UI_003 = 700;
    public const int UI_004 = 800;
    public const int UI_005 = 900;
    public const int UI_FOOTER = 1000;
    public const int UI_006 = 1100;
    public const int UI_007 = 1200;
    public const int UI_008 = 1300;
    public const int UI_009 = 1400;
    public const int UI_010 = 1500;
    public const int SYSTEM_DIALOG = 9999;
}
