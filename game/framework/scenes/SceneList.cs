/*
 * Gives callers constant strings to hand to SceneLoader, whose IsSceneName compares them with the
 * active scene's name exactly, including case.
 */
namespace Game.Framework;

/// <summary>Names of the scenes.</summary>
public static class SceneList
{
    public const string BOOT = "Boot";
    public const string LOGO = "Logo";
    public const string STARTUP = "Startup";
    public const string TITLE = "Title";
    public const string HOME = "Home";
    /// <summary>
    /// Here the text differs from the constant's own name, so search for both when renaming.
    /// </summary>
    public const string BATTLESCENE = "BattleNew";
    public const string MAIN_TUTORIAL = "MainTutorial";
    public const string MAINTENANCE = "Maintenance";
    public const string FORCE_NOTICE_TO_USER = "ForceNoticeToUser";
    public const string DEBUG = "Debug";
    public const string CLIPTEST = "ClipTest";
}
