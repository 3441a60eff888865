/// <summary>Names of the scenes.</summary>
public static class SceneList
{
    public const string BOOT = "Boot";
    public const string LOGO = "Logo";
    public const string STARTUP = "Startup";
    public const string TITLE = "Title";
    public const string HOME = "Home";
    public const string GACHA = "Gacha";
    public const string BATTLESCENE = "BattleNew";
    public const string MAIN_TUTORIAL = "MainTutorial";
    public const string MAINTENANCE = "Maintenance";
    public const string FORCE_NOTICE_TO_USER = "ForceNoticeToUser";
    public const string DEBUG = "Debug";
    public const string CLIPTEST = "ClipTest";
    public const string D_SKELPREVIEW = "D_SkelPreview";
    public const string D_BUPREVIEW = "D_BUPreview";
    public const string CHAIN_PREVIEW = "ChainPreview";
    public const string SERVER_COMPOSITION_EDIT = "ServerCompositionEdit";
    public const string PLAY_ENV_SETTING = "PlayEnvSetting";
}
