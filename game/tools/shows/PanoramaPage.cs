using Game.Data.Model;
using Game.UI;
using Game.UI.Extensions;

namespace Game.Tools;

/// <summary>Another home than the courtyard: pages side by side in a landscape, which a finger draws along.</summary>
public sealed class PanoramaPage() : ToolPage(ToolGroup.Shows, "捲動背景")
{
    static readonly string[] Places = ["首頁", "轉蛋", "商店", "冒險"];

    protected override void Start()
    {
        var panorama = Live.Instantiate(Live.Resources.Load<SceneNode>("Tools/Panorama"), Form.Space(420))!.GetComponent<Panorama>()!;
        Form.Actions([.. Places.Select((name, page) => ($"到{name}", (Action)(() => panorama.Road.GoTo(page))))]);
        Form.Switch("可以拖動", isOn: true, isOn => panorama.Road.Enabled = isOn);
        var leader = DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values.First().charaData.charaMaster;
        StartRoutine(panorama.Court.Invite([leader]));
    }
}
