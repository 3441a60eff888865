using Game.Data.Model;
using Game.DemoScript;
using Game.Network.Api;
using Game.UI;
using StoryDraft = Game.Network.Api.Storyj.Debug.Start;

namespace Game.Tools;

/// <summary>Plays any story: by its number, out of a file that came with the game, or a draft from a server.</summary>
public sealed class StoryPreview() : ToolPage(ToolGroup.Shows, "故事")
{
    protected override void Start()
    {
        var number = Form.Field("編號", "111");
        Form.Actions(("播放", () => StartRoutine(DemoScriptPlayer.Show(number.Value))));
        Form.Section("遊戲附帶的檔案");
        var file = Form.Field("路徑", "TextData/Tutorial/story_no_11");
        Form.Actions(("播放檔案", () => StartRoutine(PlayFile(file.Value))));
        Form.Section("伺服器上的草稿");
        var url = Form.Field("API", "storyj/start");
        Form.Actions(("播放草稿", () => StartRoutine(PlayDraft(url.Value, number.Value))));
    }

    IEnumerator PlayFile(string path)
    {
        var stories = Live.Resources.Exists(path) ? DemoExecutor.LoadScenarioFileToDB(path, DatabaseUser.CreateAsMyAccount()) : [];
        if (stories is [var first, ..])
            yield return DemoScriptPlayer.Show(first);
        else
            Form.Tell($"沒有故事：{path}");
    }

    /// <summary>The server's newest, even if the game knows the story already.</summary>
    IEnumerator PlayDraft(string url, string number)
    {
        if (number == "")
            yield break;
        yield return Connection.Ask<StoryDraft.Response>(answer => StoryDraft.Request.Fetch(answer, url, number), out var asked);
        if (!asked.HasSucceeded)
            yield break;
        DatabaseUser.CreateAsMyAccount().Register(asked.Response!.Get(ApiResponse.Stories));
        yield return DemoScriptPlayer.Show(number);
    }
}
