/*
 * Runs the title scene and decides where a tap on the start leads. Setup wires the buttons, and
 * StartGame then chooses by how far the player has come: not registered, in a stopped battle, done
 * with the tutorial, still without a name, or partway through the tutorial. An unregistered player
 * goes through FindPlayer and ComeBack, which can call StartGame again once registration has
 * succeeded. The ways to home and battle pass through Load, which hides the picture and hands the
 * next step to the preload.
 */
using Game.Battle.Scene;
using Game.Net.Api.Maintenancej;
using Game.Story;

namespace Game.UI.Screens.Title;

/// <summary>Leads the title: which windows lie over its picture, and where a tap on the start leads.</summary>
public sealed class TitleController : BaseScene
{
    public SceneNode Background = null!;
    public SceneNode TopPage = null!;
    public Button TapToStartButton = null!;
    public Button OptionButton = null!;
    public Text AppVerText = null!;
    public TitlePage OptionPage = null!;
    public TitlePage SignUpPage = null!;
    public TitlePage TermsOfServicePage = null!;
    public TitlePage RegisterNamePage = null!;

    /// <summary>Back to the picture alone, with its start.</summary>
    public void ShowTop()
    {
        CloseAll();
        TopPage.Active = true;
    }

    /// <summary>Asks for the player's name; until there is one, nothing else is to be done here.</summary>
    public void AskForName()
    {
        // Closing comes first: the name page is in the same tree, so closing after opening it
        // would fade it away too.
        CloseAll();
        TopPage.Active = false;
        RegisterNamePage.Open();
    }

    protected override IEnumerator Setup()
    {
        TapToStartButton.SetButtonOnClick(StartGame);
        OptionButton.SetButtonOnClick(OptionPage.Open);
        AppVerText.Value = $"Ver : {WebServer.AppVersion}";
        SoundPlayer.PlayBGM(SoundPlayer.BGM_ID.TITLE);
        NowLoading.Instance!.EndLoading();
        HomeAPIChecker.Instance!.InitializeLastAPITime();
        yield break;
    }

    /// <summary>Goes on wherever this player has stopped.</summary>
    void StartGame()
    {
        // The order matters: a finished tutorial with a saved battle also fits the plain way home,
        // so the battle has to be tested before it.
        if (!MemberAccount.IsRegistered)
            FindPlayer();
        else if (MainTutorial.IsCompleted && BattleLocalSaveData.IsExist())
            StartRoutine(AskForBattle());
        else if (MainTutorial.IsCompleted)
            Load(then: GoHome);
        else if (MainTutorial.ShouldPlay(MainTutorial.StepOnRegisterName))
            AskForName();
        else
            NowLoading.Instance!.LeaveFor(SceneList.MAIN_TUTORIAL);
    }

    /// <summary>Whoever has signed up may have a player at the server, even if nothing here knows of it any more; or has none yet.</summary>
    void FindPlayer()
    {
        if (Authentication.Instance!.ShouldSignUp)
        {
            SignUpPage.Open();
            return;
        }
        MinimumProgressDisplay.ShowAsConnection();
        Authentication.Instance.Execute(hasSucceeded =>
        {
            // On success the connection display stays up, because ComeBack may still have a
            // registration to wait for; it hides the display on both of its paths.
            if (hasSucceeded)
                Check.Request.Fetch(ResponseHandling<Check.Response>.Create(ComeBack, static _ => MinimumProgressDisplay.Hide()));
            else
                MinimumProgressDisplay.Hide();
        });
    }

    void ComeBack(Check.Response known)
    {
        if (known.Get(ApiResponse.Members).Count == 0)
        {
            MinimumProgressDisplay.Hide();
            SignUpPage.Open();
            return;
        }
        TemporaryRegistration.Execute(hasSucceeded =>
        {
            MinimumProgressDisplay.Hide();
            // Being registered is checked as well, since StartGame would otherwise lead straight
            // back to FindPlayer and ask the server over and over.
            if (hasSucceeded && MemberAccount.IsRegistered)
                StartGame();
        });
    }

    IEnumerator AskForBattle()
    {
        if (!BattleLocalSaveData.Instance.IsValid())
        {
            BattleLocalSaveData.Delete();
            yield return MessageDialogCanvas.Tell(TextId.TITLE_BATTLE_IS_OVER);
            Load(then: GoHome);
            yield break;
        }
        MessageDialogCanvas.Create(Node).ShowSelectDialog(TextManager.Get(TextId.TITLE_TO_BATTLE), answer =>
        {
            if (answer == MessageDialogCanvas.Answer.OK)
            {
                // The saved battle is kept on this path, because GoToBattle reads it after the
                // preload; any other answer deletes it and leads home.
                Load(then: () => StartRoutine(GoToBattle()));
                return;
            }
            BattleLocalSaveData.Delete();
            Load(then: GoHome);
        }, isPause: true);
    }

    void Load(Action then)
    {
        Background.Active = false;
        TopPage.Active = false;
        SceneResourcePreload.Run(then);
    }

    static void GoHome() => NowLoading.Instance!.LeaveFor(SceneList.HOME);

    IEnumerator GoToBattle()
    {
        var way = new BattleReturn();
        yield return way.Run();
        // CanGoOn has three states: false leads home, true goes on to the battle, and null matches
        // neither branch, so no scene is changed from here.
        if (way.CanGoOn == false)
            GoHome();
        else if (way.CanGoOn == true)
        {
            QuestProgressMapper.MapAll();
            var battle = BattleLocalSaveData.Instance;
            // Whoever stopped in the scene before the battle hears it from its beginning.
            if (battle.charaInfoList.Count == 0 && battle.responseType_.StoryBefore != "")
            {
                FullScreenProgressDisplay.Hide();
                yield return DemoScriptPlayer.Show(battle.responseType_.StoryBefore, staysCovered: true);
            }
            SceneLoader.Instance!.ChangeScene(SceneList.BATTLESCENE);
        }
    }

    void CloseAll()
    {
        foreach (var page in Node.GetAllInTree<TitlePage>())
            page.Close();
    }
}
