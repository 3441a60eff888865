/*
 * Plays short scripts of taps, typing and back keys on the title scene and checks which page,
 * dialog or scene follows. The constructor brings every test to a loaded title; the test then
 * prepares the stored state, such as a registration, a tutorial step or a saved battle, before
 * Play sends the first tap. What the script can't see, such as files that should be gone, is
 * asserted after it has ended.
 */
using Game.Net;
using Server.Http;

namespace Tests;

public sealed class TitleTests : IDisposable
{
    readonly TestGame game = new();

    public TitleTests()
    {
        var title = game.Stage.Scenes.Change(SceneList.TITLE);
        // Without this wait the first tap could come before the scene is there to receive it.
        game.Stage.StepUntil(() => title.IsDone);
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(null, "wait node SignUpPage")]          // nobody has played here
    [InlineData(0, "wait node RegisterNamePage")]
    [InlineData(1, "wait node RegisterNamePage")]
    [InlineData(2, "wait scene MainTutorial")]
    [InlineData(98, "wait scene MainTutorial")]
    [InlineData(99, "wait node FullScreenProgressDisplay")]
    public void A_tap_leads_to_where_the_player_stopped(int? step, string expected)
    {
        // Null leaves the game without a registration, while 0 is a step like the others. Steps 0
        // and 1 lead to the name page, 2 to 98 into the tutorial, and 99 past it.
        if (step is { } reached)
        {
            game.WaitFor<bool>(TemporaryRegistration.Execute);
            MainTutorial.SetLatestStep(reached);
        }

        game.Play($"""
            tap TapToStartButton
            {expected}
            """);
    }

    /// <summary>So it is after a download that was begun on the title, and nothing else.</summary>
    [Fact]
    public void Who_has_a_log_in_and_no_player_signs_up()
    {
        // Only the log in is made, without the registration the other tests add, so the tap must
        // lead to the same page as for somebody new.
        game.WaitFor<bool>(Authentication.Instance!.Execute);

        game.Play("""
            tap TapToStartButton
            wait node SignUpPage
            """);
    }

    [Fact]
    public void An_interrupted_battle_that_nobody_wants_is_gone()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        // Step 99 keeps the tutorial out of the way, so the question about the saved battle is
        // what comes after the tap.
        MainTutorial.SetLatestStep(99);
        BattleLocalSaveData.Save();

        game.Play("""
            tap TapToStartButton
            wait text "TITLE_TO_BATTLE"
            tap CancelButton
            wait node FullScreenProgressDisplay
            """);

        Assert.False(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void A_battle_that_has_waited_too_long_is_over_and_the_player_hears_of_it()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        MainTutorial.SetLatestStep(99);
        BattleLocalSaveData.Save();
        // Dated one day back, the battle is no longer offered: a notice takes the place of the
        // question, and the save is gone once it has been confirmed.
        BattleLocalSaveData.Instance.SaveDateTime = DateTime.Now.AddDays(-1).Ticks;

        game.Play("""
            tap TapToStartButton
            wait text "TITLE_BATTLE_IS_OVER"
            tap OkButton
            wait node FullScreenProgressDisplay
            """);

        Assert.False(BattleLocalSaveData.IsExist());
    }

    /// <summary>
    /// The same point opens the page and, a second later, closes it. The tap six frames after the
    /// first would therefore close it too, if it weren't ignored.
    /// </summary>
    [Fact]
    public void A_second_tap_does_not_close_what_the_first_has_opened()
    {
        game.Play("""
            tap 384,260
            frames 6
            tap 384,260
            seconds 1
            expect node SignUpPage
            tap 384,260
            wait gone SignUpPage
            """);
    }

    /// <summary>
    /// Nothing taps the input field before typing, neither after the refusal nor after the return.
    /// The name outlives the closing of the page while the error doesn't: 諾 typed before and 亞
    /// typed after give 諾亞.
    /// </summary>
    [Fact]
    public void Who_is_refused_or_comes_back_to_the_name_page_can_type_at_once()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        MainTutorial.SetLatestStep(0);

        game.Play("""
            tap TapToStartButton
            tap Button_Send
            expect text "TITLE_REGISTER_NAME_ERROR_RANGE"
            type "諾"
            expect text "諾"
            back
            back
            wait gone RegisterNamePage
            tap TapToStartButton
            expect no "TITLE_REGISTER_NAME_ERROR_RANGE"
            type "亞"
            expect text "諾亞"
            back
            back
            wait gone RegisterNamePage
            """);
    }

    /// <summary>
    /// Each back key may close just the topmost window, so the sign-up page is still expected after
    /// the terms have gone. With no window left, the key asks whether to end the game.
    /// </summary>
    [Fact]
    public void The_back_key_closes_one_window_after_another()
    {
        game.Play("""
            tap TapToStartButton
            tap Button_SignUp
            wait node TermsOfServicePage
            back
            wait gone TermsOfServicePage
            expect node SignUpPage
            back
            wait gone SignUpPage
            back
            wait text "EXIT_GAME_DIALOG_MESSAGE"
            """);
    }

    [Fact]
    public void Who_is_refused_may_try_again()
    {
        // The fault has to be used up by the first request, since the second tap on the same
        // button gets through with nothing changed on the server.
        game.Server.Faults.Set(Fault.Error(800000), "entryj/");

        game.Play("""
            tap TapToStartButton
            tap Button_SignUp
            tap CheckBox
            tap Button_02_Agree
            wait text "ERROR_TEXT_DATA_RECEIVE_FAILED"
            tap OkButton
            tap Button_02_Agree
            wait node RegisterNamePage
            wait gone TermsOfServicePage
            """);
    }

    [Fact]
    public void Clearing_the_cache_deletes_the_downloaded_tables()
    {
        var table = MasterDataFile.GetFilePath(MasterDataFile.M_ITEMS);
        File.WriteAllText(table, "");
        // On Windows a read-only file can't be deleted until the attribute is taken away, so
        // clearing the cache has to deal with that as well.
        File.SetAttributes(table, FileAttributes.ReadOnly);

        game.Play("""
            tap OptionButton
            tap Button_Cache_Clear
            tap YesButton
            wait gone MessageDialogCanvas
            """);

        Assert.False(File.Exists(table));
    }
}
