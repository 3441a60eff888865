/*
 * Plays short stories made in the tests through DemoScriptPlayer and checks paging, the ending and
 * what is left behind afterwards. Begin registers a story in the user database, starts it and
 * steps the stage until it is visible; from then on the tests tap through the executor's Director.
 * Nothing moves unless the stage is stepped, so each tap is followed by steps or by TurnTo, which
 * taps until a page is reached. Once a story is over its Executor is null, so the Director has to
 * be fetched while it plays.
 */
using System.Numerics;
using Game.Story;
using Game.UI;

namespace Tests;

public sealed class StoryTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Forty_pages_with_everything_in_them_are_played_forwards_and_backwards()
    {
        var ends = 0;
        var player = Begin(new Story { speaks = [.. Enumerable.Range(0, 40).Select(PageWithEverything)] }, () => ends++);
        var director = player.Executor!.Director;

        for (var page = 1; page < 40; page++)
            TurnTo(page, director.OnClickedNext, director);
        // The player stands on page 39 here, so the way back starts at 38.
        for (var page = 38; page >= 0; page--)
            TurnTo(page, director.OnClickedPrevious, director);
        game.Stage.Step(120);
        // To the last page and, with a second tap on the way there, to the end.
        director.OnClickedSkip();
        game.Stage.Step(1);
        director.OnClickedSkip();
        game.Stage.StepUntil(() => ends > 0);
        // The extra steps give a second call of the end callback time to show up in the count.
        game.Stage.Step(10);

        Assert.Equal(1, ends);
        Assert.Null(player.Executor);
    }

    [Fact]
    public void Whoever_is_leaving_stands_there_again_on_the_page_before()
    {
        const int Away = 5;
        // Both pages have the same character in the same place and differ only in the movement, so
        // going back must undo the leaving.
        Story.Speak Page(int movement) => new() { chars = [new() { id = "5001011", pos = 2, effect = movement }] };
        var player = Begin(new Story { speaks = [Page(0), Page(Away)] }, () => { });
        var director = player.Executor!.Director;

        TurnTo(1, director.OnClickedNext, director);
        // TurnTo returns as soon as the page number changes, which can be before the character has
        // come to rest; the 60 steps after it leave time for that.
        TurnTo(0, director.OnClickedPrevious, director);
        game.Stage.Step(60);

        var character = player.Node.GetInTree<CharacterCore>()!;
        Assert.Equal(character.BasePosition, character.Transform.LocalPosition);
    }

    [Fact]
    public void The_screen_is_free_after_a_story_also_if_the_page_that_played_it_has_gone()
    {
        DatabaseUser.CreateAsMyAccount().Register(new Story { story_no = "900", speaks = [new() { body = "嘎。" }] });
        var page = new SceneNode("Page").AddComponent<Image>();
        // The routine belongs to the page and goes with it two lines on, so the end of the story
        // can't depend on the code that waits for it.
        page.StartRoutine(DemoScriptPlayer.Show("900"));
        var player = Live.Find(nameof(DemoScriptPlayer))!.GetComponent<DemoScriptPlayer>()!;
        page.Node.DestroyNow();
        game.Stage.StepUntil(() => player.Executor!.IsVisible);

        game.Stage.StepUntil(() =>
        {
            // The Executor can be gone before the player is, hence the question mark.
            player.Executor?.Director.OnClickedNext();
            // The variable is never reassigned; the comparison turns true once the player has been
            // destroyed.
            return player == null;
        });
        game.Stage.Step(60);

        Assert.False(NowLoading.Instance!.IsRunning);
    }

    [Fact]
    public void Whoever_leaves_the_scene_in_the_middle_of_a_story_sees_the_next_one()
    {
        var player = Begin(new Story { speaks = [new() { body = "嘎。" }] }, () => { });
        // A playing story raises the floor above int.MinValue. It has to fall back although the
        // story is cut off and never reaches its last page.
        game.Stage.StepUntil(() => Live.Stage.Interface.Floor > int.MinValue);

        game.Stage.Scenes.Change(SceneList.TITLE);
        game.Stage.StepUntil(() => player == null);

        Assert.Equal(int.MinValue, Live.Stage.Interface.Floor);
    }

    [Fact]
    public void After_pages_without_words_the_next_line_has_its_window_again()
    {
        var player = Begin(new Story { speaks = [new(), new(), new() { body = "嘎。" }] }, () => { });
        var director = player.Executor!.Director;

        TurnTo(1, director.OnClickedNext, director);
        TurnTo(2, director.OnClickedNext, director);
        game.Stage.Step(60);

        Assert.True(player.Node.GetInTree<SubtitleDisplay>()!.WindowMotion.IsIn("Shown"));
    }

    [Fact]
    public void Each_tap_leads_the_ending_on_by_a_picture_and_the_last_one_ends_the_story()
    {
        var hasEnded = false;
        var player = Begin(new Story { speaks = [new() { anims = [new() { path = "UI/2DDemo/Prefabs/Animation/Ending", wait = 1 }] }] }, () => hasEnded = true);
        var director = player.Executor!.Director;
        game.Stage.StepUntil(() => director.IsDirecting);
        var ending = player.Node.GetInTree<EndingAnimation>()!;
        var animator = ending.Node.GetComponent<Animator>()!;

        // The order matters: each tap must lead to exactly the next state. Nine states take nine
        // taps, and only the one given in Loop may end the story.
        string[] states = ["Dark", "Chosen", "Light", "Town", "Colossus", "Reunion", "Islands", "People", "Loop"];
        foreach (var state in states)
        {
            game.Stage.Step(2);
            Assert.True(animator.IsIn(state), state);
            Assert.False(hasEnded);
            director.OnClickedNext();
        }
        game.Stage.StepUntil(() => hasEnded);
    }

    /// <summary>
    /// The larger of the two ratios decides, so that no edge stays bare: for 1280 x 720 that is
    /// 1280/1136 = 1.127, which makes the height 721.1. For 1136 x 900 it is 900/640 = 1.406, which
    /// makes the width 1597.5. For 800 x 600 the larger ratio is 0.94, but pictures are not made
    /// smaller than 1136 x 640.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1280, 721.1f)]
    [InlineData(1136, 900, 1597.5f, 900)]
    [InlineData(800, 600, 1136, 640)]
    public void Pictures_of_the_ending_cover_screens_of_all_shapes(float width, float height, float coveringWidth, float coveringHeight)
    {
        var (room, pictures) = (new SceneNode("Room").AddRect(), new SceneNode("Pictures").AddRect());
        (room.Size, pictures.Size) = (new Vector2(width, height), new Vector2(1136, 640));

        EndingAnimation.Cover(room, pictures);

        Assert.Equal(coveringWidth, pictures.Width, 0.1f);
        Assert.Equal(coveringHeight, pictures.Height, 0.1f);
    }

    /// <summary>Each number of everything that a page can name, also those that name nothing.</summary>
    static Story.Speak PageWithEverything(int page) => new()
    {
        body = page % 7 == 0 ? "" : "燈還亮著",
        body_size = page % 16,
        background_id = page % 9 - 1,
        effect_no = page % 30,
        screen_color = page % 3 == 0 ? "ff0000#0.2" : "",
        se_no = 131,
        shake = "BG,CHA,STI,NO/0.1/5,5/10/90/0/1/-1&short",
        chars =
        [
            new() { id = "5001011", pos = 1, on = 1, effect = page % 14, feeling = page % 14, face = page % 8 },
            new() { id = page % 2 == 0 ? "1001011" : "123", pos = 9, effect = page % 5 },
        ],
        imgs = page % 2 == 0 ? [new() { type = page % 8 / 2 + 1, name = page % 3 == 0 ? "missing" : "letter" }] : [],
        anims = [new() { path = "missing", wait = 1 }, new() { path = "UI/2DDemo/Prefabs/Emotion/emotion_mark003", layer = 1, wait = 1 }],
    };

    /// <summary>
    /// Overwrites the story's number with 900, the one it is played by. The callback is assigned
    /// before Play so that no end can be missed, and on return the Executor is there and visible.
    /// </summary>
    DemoScriptPlayer Begin(Story story, Action onEnd)
    {
        story.story_no = "900";
        DatabaseUser.CreateAsMyAccount().Register(story);
        var player = DemoScriptPlayer.Create();
        player.AssignCallback(_ => onEnd());
        player.Play("900");
        game.Stage.StepUntil(() => player.Executor!.IsVisible);
        return player;
    }

    /// <summary>
    /// Taps again each time the condition is asked, since one tap need not turn the page. The page
    /// is compared before tapping, so no tap is spent once it is reached.
    /// </summary>
    void TurnTo(int page, Action tap, Director director) => game.Stage.StepUntil(() =>
    {
        if (director.PageIndex != page)
            tap();
        return director.PageIndex == page;
    });
}
