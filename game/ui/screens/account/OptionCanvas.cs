/*
 * Ties each row of the options window to a field of the local save data. Start gives the rows
 * their stored values and a callback each, which writes the new choice to that data and, for
 * sound, notifications and frame rate, also applies it. The data is saved in OnDestroyed, so
 * changes are held in memory until then. The voice volume has a longer callback, ChangeVoice,
 * which plays a test line; the voice field keeps that sound so that it can be ended later.
 */
using Game.Battle.Scene;
using Game.Net.Api.Settingj;

namespace Game.UI.Screens.Account;

/// <summary>The player's options. Each takes effect at once; they are written down when the window closes.</summary>
public sealed class OptionCanvas : GameWindow
{
    const string TemplatePath = "UI/Option/Prefabs/OptionCanvas";
    const int TestLine = 20;

    /// <summary>
    /// The test line played last; null until the voice volume is first changed.
    /// </summary>
    SoundSource? voice;

    public Button CloseButton = null!;
    public OptionSoundItem Bgm = null!;
    public OptionSoundItem Se = null!;
    public OptionSoundItem Voice = null!;
    public OptionItem ActPoints = null!;
    public OptionItem Info = null!;
    public OptionValueItem BattleSpeedItem = null!;
    public OptionItem Auto = null!;
    public OptionItem Production = null!;
    public OptionItem FrameRate = null!;
    public OptionItem Graphics = null!;

    static MainLocalSaveData Options => MainLocalSaveData.Instance;

    /// <param name="order">Its place in the drawing order; over a battle it is another one than over the menu.</param>
    public static OptionCanvas Open(int order = TemplateOrder) => Open<OptionCanvas>(TemplatePath, order: order);

    protected override void Start()
    {
        CloseButton.SetButtonOnClick(Close, SoundPlayer.SE_CANCEL);
        Bgm.Init(Options.option_bgm_volume, volume =>
        {
            Options.option_bgm_volume = volume;
            SoundPlayer.SetVolumeBGM();
        });
        Se.Init(Options.option_se_volume, volume =>
        {
            Options.option_se_volume = volume;
            SoundPlayer.SetVolumeSE();
        });
        // The buttons of this row make no sound of their own, since ChangeVoice answers a tap with
        // a spoken line.
        Voice.Init(Options.option_voice_volume, ChangeVoice, seId: ButtonExtensions.NoSound);
        ActPoints.Init(Options.option_etc_push_notification_ap, isOn => Options.option_etc_push_notification_ap = isOn);
        Info.Init(Options.option_etc_push_notification, isOn =>
        {
            Options.option_etc_push_notification = isOn;
            // The server is told the reverse of the switch: on sends suspend as false, off as
            // true.
            PushApply.Request.Fetch(suspend: !isOn);
        });
        // Steps run from 1 to BATTLE_SPEED_MAX. The step is what gets stored; the word shows the
        // factor that belongs to it.
        BattleSpeedItem.Init(Options.option_battle_speed, 1, MainLocalSaveData.BATTLE_SPEED_MAX, speed => $"×{StoredSettings.FactorOf(speed)}", speed => Options.option_battle_speed = speed);
        Auto.Init(Options.option_battle_auto, isOn => Options.option_battle_auto = isOn);
        // The stored flag means skipping, the row means showing, so it is turned round both ways:
        // a stored true appears as off, and choosing on stores false.
        Production.Init(!Options.option_battle_production_skip, isOn => Options.option_battle_production_skip = !isOn);
        // True stands for the high frame rate here, whatever the name of the stored option
        // suggests. Keep the two uses in step.
        FrameRate.Init(Options.option_etc_power_saving, isHigh =>
        {
            Options.option_etc_power_saving = isHigh;
            ApplicationManager.SetFPS(isHigh ? ApplicationManager.FPS.HIGH : ApplicationManager.FPS.LOW);
        });
        Graphics.Init(Options.option_etc_graphics, isNormal => Options.option_etc_graphics = isNormal);
    }

    protected override void OnDestroyed()
    {
        // Saving here doesn't depend on which way the window was closed. A test line that is still
        // playing fades out over 0.3 seconds.
        MainLocalSaveData.Save();
        SoundPlayer.SetVolumeSEFade(voice, 0, 0.3);
        base.OnDestroyed();
    }

    /// <summary>One hears how loud it is.</summary>
    void ChangeVoice(float volume)
    {
        // The volume is stored before SetVolumeVoice, which isn't handed the value. The last line
        // is stopped first so that quick taps don't make voices overlap.
        Options.option_voice_volume = volume;
        SoundPlayer.SetVolumeVoice();
        SoundPlayer.StopSE(voice);
        voice = SoundPlayer.PlayVoice(SorrelVoiceId.SORREL_PHYLON, TestLine);
    }
}
