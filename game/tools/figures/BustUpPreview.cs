/*
 * Loads a standing illustration by name and shows it with a chosen face and placement. Both the
 * choice and the typed number lead to Enter, which loads the prefab, replaces the one shown and
 * calls Place to apply the current position. The field shown is null until the first load
 * succeeds, so the face buttons and Place check it.
 */
using Game.Chara;

namespace Game.Tools;

/// <summary>Shows anybody standing, large, with each of their faces, and as each kind of screen places them.</summary>
public sealed class BustUpPreview() : WatchPage(ToolGroup.Figures, "立繪")
{
    const string Folder = "Chara/Prefab";
    const float Size = 0.55f;

    static readonly string[] Faces = ["通常", "微笑", "憤怒", "悲傷", "安心", "驚訝", "固有1", "固有2", "固有3", "固有4"];

    CharaIllustController? shown;
    Text news = null!;
    DropDown place = null!;

    protected override void Start()
    {
        base.Start();
        View.Transform.LocalScale = new Vector3(Size);
        var names = Live.Resources.PathsIn(Folder).Select(path => path[(Folder.Length + 1)..]).ToList();
        // Prefab names serve as keys: phylon 5001, version 1 and attribute 1 give 5001_01_01. A
        // prefab without a unit finds an empty group and is listed without a name.
        var units = DataBaseManagerUtility.GetDBUser().GetAll<Unit>().Values.ToLookup(unit => $"{unit.phylon:0000}_{unit.version:00}_{unit.attribute:00}", unit => unit.name);
        var who = Form.Choice("角色", names.Select(name => $"{name} {units[name].FirstOrDefault()}"), index => Enter(names[index]));
        Form.Field("編號").Ended.Add(name =>
        {
            // A known name goes through the choice, so that both agree; any other text is tried as
            // a prefab name.
            if (names.IndexOf(name) is >= 0 and var index)
                who.Value = index;
            else
                Enter(name);
        });
        place = Form.Choice("位置", Enum.GetNames<CharaIllustController.PositionType>(), _ => Place());
        place.Value = (int)CharaIllustController.PositionType.Detail;
        news = Form.Fact("狀況");
        Form.Menu(Faces.Select((name, face) => (name, (Action)(() =>
        {
            if (shown != null)
                shown.SetFace(face);
            // Face is read back after SetFace: if it differs from the number asked for, the
            // illustration lacks that face.
            news.Value = shown == null ? "請配置欲設定目標的角色。" : shown.Face == face ? name : $"{name}：沒有這個表情";
        }))));
        Enter(names[0]);
    }

    /// <summary>Whoever stands there stays until the other one has come.</summary>
    void Enter(string name)
    {
        if (name == "")
        {
            news.Value = "請輸入ResourceID";
            return;
        }
        ResourceLoader.Instance!.LoadCoroutine<SceneNode>($"{Folder}/{name}", isLoadAssetBundle: true, template =>
        {
            if (Live.Instantiate(template?.GetComponent<CharaIllustController>(), View) is not { } illustration)
            {
                news.Value = $"沒有立繪：{name}";
                return;
            }
            // Reached once the new illustration exists, so a failed load leaves the old one
            // standing.
            if (shown != null)
                shown.Node.Destroy();
            (shown, news.Value) = (illustration, name);
            Place();
        });
    }

    void Place()
    {
        if (shown != null)
            shown.SetIllust((CharaIllustController.PositionType)place.Value, isBassImage: true);
    }
}
