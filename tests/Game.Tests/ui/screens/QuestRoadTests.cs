/*
 * Plays the way from the title through guild and map to the deck selection, with a server that
 * refuses requests at set points. Helpers bring the player to a known place, and Refuse plays one
 * failing step and answers its message. The tests check that the player can go on afterwards, that
 * the guide on the map follows the latest choice, and that event plays are renewed in time.
 */
using Game.Net;
using Game.Net.Api;
using Game.UI.Screens.Quests;
using Server.Http;
using static Game.Net.ErrorCode;

namespace Tests;

/// <summary>The way from the guild to a battle, when the server doesn't agree.</summary>
public sealed class QuestRoadTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Whatever_is_refused_the_player_reads_why_and_goes_on()
    {
        EnterGuild();
        Refuse("friendj/index", ERROR_CD_PARAMS_INVALID, TextId.FRIEND_ERROR_FOLLOW_LIST, "tap FollowButton");
        // The refused list still opens its window, which says that the list hasn't arrived and
        // shows "-" for the count. The first back key closes the tips, the second leaves.
        game.Play("""
            wait node TutorialTipsCanvas
            seconds 1
            back
            wait text "清單沒有送到"
            expect text "-/100"
            back
            wait gone FollowController
            """);
        GoToFirstStage();

        // These refusals leave the player at the deck selection, so each can start where the one
        // before ended.
        Refuse("battlej/ready", ERROR_CD_MEMBER_NOT_FOUND, TextId.QUEST_DECK_SELECT_NOT_HELP_DATA, "tap StartButton");
        Refuse("battlej/ready", ERROR_CD_DECK_MISSMATCHED_STAGE, TextId.EVEMT_DECK_MISSMATCHED_STAGE, "tap StartButton");
        Refuse("battlej/skip", ERROR_CD_PARAMS_INVALID, TextId.ERROR_TEXT_DATA_RECEIVE_FAILED, """
            tap BattleSkipButton
            wait node BattleSkipWindow
            seconds 1
            tap OkBtn
            """);
        // The deed ends with the back key. Once the message is answered, the window must be gone
        // and the selection still there.
        Refuse("battlej/setting_auto_sale", ERROR_CD_PARAMS_INVALID, TextId.ERROR_TEXT_DATA_RECEIVE_FAILED, """
            seconds 1
            tap AutoSaleButton
            wait node AutoSaleWindow
            seconds 1
            tap "★1"
            back
            """);
        game.Play("""
            wait gone AutoSaleWindow
            expect node QuestDeckSelectCanvas
            """);

        // What the player knows of the quest is out of date: home brings the news.
        Refuse("battlej/start", ERROR_CD_QUEST_STAGE_IS_NOT_OPENED, TextId.QUEST_DECK_SELECT_NOT_OPENED, "tap StartButton");
        // Unlike the refusals before, this one closes the deck selection, so the way from the map
        // has to be walked again.
        game.Play("wait gone QuestDeckSelectCanvas");
        // A refused start must not leave a saved battle behind.
        Assert.False(BattleLocalSaveData.IsExist());
        GoToFirstStage();
        game.Play("""
            tap StartButton
            wait scene BattleNew
            """);
    }

    [Fact]
    public void The_guide_on_the_map_ends_up_where_she_was_sent_last()
    {
        EnterGuild();
        GoToMap();
        // The player taps the first episode, then the second, and after just 8 frames the first
        // again, while the guide is still under way. She must end at the first and not at the one
        // she had set out for.
        game.Play("""
            tap "沒有拆開的信"
            seconds 3
            tap "跟著燈走"
            frames 8
            tap "沒有拆開的信"
            seconds 3
            """);

        var page = Live.Find(nameof(QuestEpisodeSelectCanvas))!.GetComponent<QuestEpisodeSelectCanvas>()!;
        var first = page.ItemGroupObject.GetInTree<QuestEpisodeSelectItem>()!;
        // Heights are compared with a tolerance of 0.05, as her place is the result of a movement.
        Assert.Equal(first.StandPointObj.Transform.Position.Y, page.GuideCharacter.Transform.Position.Y, 0.05f);
    }

    [Fact]
    public void A_new_day_opens_events_again_also_for_whoever_has_stood_at_home_since_or_looks_at_them()
    {
        EnterGuild();
        // Uses up the plays in the local record, not on the server. If 3 is shown afterwards, it
        // must have come with a new answer.
        UseAllPlays();
        HomeAPIChecker.Instance!.InitializeLastAPITime();

        game.Play("""
            tap questButton
            seconds 1
            tap spDungeonButton
            wait text "還可挑戰3次"
            """);

        UseAllPlays();
        // Changing tabs brings no new answer: the local 0 stays, in the list and in the window
        // that opens from it.
        game.Play("""
            tap "角色故事"
            tap "活動"
            wait text "還可挑戰0次"
            tap SelectButtonInClosed
            wait text "0 → "
            """);
        var clock = ServerSyncTime.Instance!;
        // The clock is put forward by a day while that window is open. Window and list must both
        // get their 3 without another tap.
        clock.SyncWithTimeStamp(clock.UnixTimeNow + (long)TimeSpan.FromDays(1).TotalSeconds);
        game.Play("""
            wait text "3 → "
            expect text "還可挑戰3次"
            """);

        // A machine that has slept, and a server that can't say how late it is.
        game.Server.Faults.Set(Fault.Status(500), "questj/sp", times: 2);
        game.Stage.Step(seconds: 70);
        game.Stage.StepUntil(() => game.Dialog is { IsOpen: true });
        game.Stage.Step();
        game.Stage.StepUntil(() => !Game.UI.MinimumProgressDisplay.IsRunning);
        // A fault that is left over shows that the game doesn't ask again by itself while the
        // dialog is open.
        Assert.False(game.Server.Faults.AreSpent);

        static void UseAllPlays() => DatabaseUser.CreateAsMyAccount().Find<MemberEventStage>(one => one.m_event_id == "2")!.base_cnt = 0;
    }

    /// <summary>Does something that the server won't have, and answers what the player is told.</summary>
    void Refuse(string path, int code, TextId text, string deed)
    {
        // The fault has to be set before the deed, which sends the request. The answer then checks
        // the text and closes the message.
        game.Server.Faults.Set(Fault.Error(code), path);
        game.Play(deed);
        game.Answer(TextManager.Get(text));
    }

    void EnterGuild()
    {
        // Texts must be loaded before the title is entered, since the scripts find their way by
        // the words on the screen.
        var texts = game.Stage.Run(TextManager.Instance!.Setup(TextManager.LANGUAGE.JAPANESE));
        game.Stage.StepUntil(() => texts.IsDone);
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        MainTutorial.SetLatestStep(99);
        var title = game.Stage.Scenes.Change(SceneList.TITLE);
        game.Stage.StepUntil(() => title.IsDone);
        // Clears away all that greets a new player: the notice about game data, two talks to skip,
        // the tips and a production. Whatever stayed open would lie over the buttons that the
        // tests tap next.
        game.Play("""
            tap TapToStartButton
            wait text "遊戲資料"
            tap OkButton
            wait node HomeController
            wait node SkipButton
            seconds 2
            tap SkipButton
            seconds 1
            tap SkipButton
            wait node TutorialTipsCanvas
            seconds 1
            back
            wait node ScreenProduction
            seconds 3
            tap 384,640
            wait gone ScreenProduction
            """);
    }

    /// <summary>
    /// Each wait for a node is followed by a second, so that the page has come to rest before the
    /// next tap.
    /// </summary>
    void GoToMap() => game.Play("""
        tap questButton
        seconds 1
        tap mainStoryButton
        wait node QuestChapterSelectItem0
        seconds 1
        tap QuestChapterSelectItem0
        wait node EpisodeSelectableItem(Clone)
        seconds 1
        """);

    void GoToFirstStage()
    {
        GoToMap();
        // The episode is tapped twice: the first tap chooses it, the second goes in. It ends with
        // StartButton on the screen but not yet tapped, as each test decides what the server says
        // to it.
        game.Play("""
            tap "沒有拆開的信"
            seconds 1
            tap "沒有拆開的信"
            wait node QuestStorySelectItem0
            seconds 1
            tap QuestStorySelectItem0
            wait node StartButton
            seconds 1
            """);
    }
}
