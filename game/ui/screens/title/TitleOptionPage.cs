/*
 * Wires the buttons of the title's option window, whose actions run outside the page: deleting or
 * reloading data, opening the browser or the succession window, and playing the movie. Deleting,
 * reloading and playback go through Ask first, which runs the action only on OK.
 */
namespace Game.UI.Screens.Title;

/// <summary>What can be put right before the game begins: damaged downloads, questions, an account from elsewhere.</summary>
public sealed class TitleOptionPage : TitlePage
{
    protected override void Start()
    {
        Bind("Button_Cache_Clear", () => Ask(TextId.CACHE_CLEAR_DIALOG_TEXT, MasterDataFile.DeleteAll));
        Bind("Button_Data reacquisition", () => Ask(TextId.REDOWNLOAD_DIALOG_TEXT, () => SceneResourcePreload.Run(FullScreenProgressDisplay.Hide, isAllDownload: true)));
        Bind("Button_Inquiry", () => Browser.Open(KestrowSystem.GetKestrowMemberURL()));
        Bind("Button_Inheritance", TitleSuccessionCodeInputPage.Open);
        Bind("Button_Playback", () => Ask(TextId.TITLE_OPENING_TEXT, PlayMovie));
        Bind("CloseBtn", OnBack);
    }

    /// <summary>
    /// Picture and music stop for the movie, and the finish callback is what brings both back,
    /// after it has destroyed the movie's node.
    /// </summary>
    void PlayMovie()
    {
        Controller.Background.Active = false;
        SoundPlayer.StopBGM();
        var movie = MovieCanvas.Create();
        movie.SetActionOnFinished(() =>
        {
            movie.Node.Destroy();
            Controller.Background.Active = true;
            SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.TITLE);
        });
    }

    static void Ask(TextId question, Action onYes) =>
        MessageDialogCanvas.Create().ShowSelectDialog(TextManager.Get(question), answer =>
        {
            if (answer == MessageDialogCanvas.Answer.OK)
                onYes();
        });
}
