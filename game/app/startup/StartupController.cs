namespace Game.App;

/// <summary>Gets ready whatever the title needs: texts, a place to save in, and the player's options.</summary>
public sealed class StartupController : BaseScene
{
    const double FadeSeconds = 0.5;

    /// <summary>What a player's own things take at first.</summary>
    const int RoomNeeded = 1 << 18;

    FaderCanvas m_faderCanvas = null!;

    protected override void OnCreated()
    {
        m_faderCanvas = FaderCanvas.Create();
        m_faderCanvas.ChangeSortingOrder(SortingOrderList.UI_007);
        m_faderCanvas.StartFadeColor(Color.Clear, FadeSeconds, Ease.Linear);
    }

    protected override IEnumerator Setup()
    {
        yield return TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE);
        yield return Delay.Until(() => m_faderCanvas.IsFadeEnd);
        m_faderCanvas.Node.DestroyNow();
        CheckPermission();
    }

    /// <summary>Without a place to save in there is no game: the player is asked until there is one.</summary>
    void CheckPermission()
    {
        if (!MaySave())
        {
            MessageDialogCanvas.Create(Node).ShowSubmitDialog(TextManager.Get(TextId.NO_ROOM_TO_SAVE), _ => CheckPermission(), isPause: true);
            return;
        }
        SetupSaveData();
        SceneLoader.Instance!.ChangeScene(SceneList.TITLE);
    }

    static bool MaySave()
    {
        try
        {
            var trial = Path.Combine(Live.Device.DataFolder, "trial");
            try
            {
                File.WriteAllBytes(trial, new byte[RoomNeeded]);
            }
            finally
            {
                File.Delete(trial);
            }
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warn($"Nothing can be saved: {error.Message}");
            return false;
        }
    }

    static void SetupSaveData()
    {
        if (MainLocalSaveData.Load() is { } options)
            options.ForceInitialize();
        else
        {
            MainLocalSaveData.Instance.Init();
            MainLocalSaveData.Save();
        }
        ApplicationManager.SetFPS(MainLocalSaveData.Instance.option_etc_power_saving ? ApplicationManager.FPS.HIGH : ApplicationManager.FPS.LOW);
        SoundPlayer.SetVolumes();
    }
}
