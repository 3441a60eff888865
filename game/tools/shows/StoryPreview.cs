/*
 * Builds a page with three ways to a story: a number known from the stages, a scenario file in the
 * resources, or a draft fetched from a server. All three play through DemoScriptPlayer, but files
 * and drafts are loaded for and shown with a separate test member as owner. Where no story comes
 * out, Miss tells it in the form.
 */
using Game.Story;
using StoryDraft = Game.Net.Api.Storyj.Debug.Start;

namespace Game.Tools;

/// <summary>Plays any story: those of the stages, out of a file that came with the game, or a draft from a server.</summary>
public sealed class StoryPreview() : ToolPage(ToolGroup.Shows, "故事")
{
    const string Files = "TextData/Tutorial";

    static DatabaseUser Tester => DatabaseUser.CreateAsMember(StoryDraft.Tester);

    protected override void Start()
    {
        var number = Form.Pick("故事", "編號", FindStories());
        Form.Actions(("播放", () => ShowAlone(PlayKnown(number.Value))));
        Form.Section("遊戲附帶的檔案");
        // The label is the path below the folder, and the extra 1 drops the slash:
        // TextData/Tutorial/a is shown as a.
        var file = Form.Pick("檔案", "路徑", [.. Live.Resources.PathsIn(Files).Order().Select(path => (path, path[(Files.Length + 1)..]))]);
        Form.Actions(("播放檔案", () => PlayFile(file.Value)));
        Form.Section("伺服器上的草稿");
        var url = Form.Field("API", "storyj/start");
        // The number is that of the first picker, read when the button is pressed.
        Form.Actions(("播放草稿", () => StartRoutine(PlayDraft(url.Value, number.Value))));
    }

    /// <summary>By the stages that they stand before or after. What else is told only the server knows.</summary>
    static List<(string Number, string Label)> FindStories()
    {
        var master = DataBaseManagerUtility.GetDBUser();
        // Of several entries with one number the first stays, so stages win over event stages, and
        // （前） over （後） of the same stage. Empty numbers are dropped.
        return
        [
            .. master.GetAll<Stage>().Values.Select(stage => (stage.name, Start: stage.GetStoryNoOfStart(), End: stage.GetStoryNoOfEnd()))
                .Concat(master.GetAll<EventStage>().Values.Select(stage => (stage.name, Start: stage.GetStoryNoOfStart(), End: stage.GetStoryNoOfEnd())))
                .SelectMany(stage => new[] { (Number: stage.Start, Label: $"{stage.Start} {stage.name}（前）"), (Number: stage.End, Label: $"{stage.End} {stage.name}（後）") })
                .Where(story => story.Number != "").DistinctBy(story => story.Number),
        ];
    }

    IEnumerator PlayKnown(string number)
    {
        yield return DemoScriptPlayer.Show(number);
        // Checked only once the show is over. A missing row and one without speaks both count as
        // no story.
        if (DatabaseUser.CreateAsMyAccount().GetOrNull<Data.Model.Story>(number) is not { speaks.Count: > 0 })
            Miss(number);
    }

    void PlayFile(string path)
    {
        var stories = Live.Resources.Exists(path) ? DemoExecutor.LoadScenarioFileToDB(path, Tester) : [];
        if (stories is [var first, ..])
            ShowAlone(DemoScriptPlayer.Show(first, owner: Tester));
        else
            Miss(path);
    }

    /// <summary>The server's newest, even if the game knows the story already.</summary>
    IEnumerator PlayDraft(string url, string number)
    {
        var asked = new ResponseHandling<StoryDraft.Response>();
        StoryDraft.Request.Fetch(asked, url, number);
        yield return Delay.Until(() => asked.IsOver);
        // A missing response and an empty list both lead to Miss. What plays is the number that
        // the first draft carries, not the one asked for.
        if (asked.Response?.Get(ApiResponse.Stories) is [var draft, ..])
            ShowAlone(DemoScriptPlayer.Show(draft.story_no, owner: Tester));
        else
            Miss($"{url}/{number}");
    }

    void Miss(string story) => Form.Tell($"沒有故事：{story}");
}
