namespace Game.Tools;

/// <summary>Another home than the courtyard: pages side by side in a landscape, which a finger draws along.</summary>
public sealed class BackGroundScrollPage() : ToolPage(ToolGroup.Prototypes, "捲動背景")
{
    const string Pictures = "UI/2ddemo/textures/background/";

    static readonly string[] Places = ["首頁", "轉蛋", "商店", "冒險"];

    protected override void Start()
    {
        var panorama = Live.Instantiate(Live.Resources.Load<SceneNode>("Prototypes/Panorama"), Form.Space(420))!.GetComponent<Panorama>()!;
        Form.Actions([.. Places.Select((name, page) => ($"到{name}", (Action)(() => panorama.Road.GoTo(page))))]);
        Form.Switch("可以拖動", isOn: true, isOn => panorama.Road.Enabled = isOn);
        var picture = Form.Field("背景圖片", "stage_image_0001");
        Form.Actions(("換上圖片", () => panorama.BgImage.Show(Pictures + picture.Value)), ("換回風景", panorama.BgImage.Clear));
        // Over the title nobody has joined yet.
        if (DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values.FirstOrDefault() is { } unit)
            StartRoutine(panorama.Character2D.Enter(unit.charaData.charaMaster.id));
    }
}
