/*
 * Offers scenes as buttons that have SceneLoader change to them. Start reads the names below the
 * folder and splits them three ways: the game's fixed scenes, those that begin with the Look
 * prefix behind one choice, and the rest except the debug scene.
 */
namespace Game.Tools;

/// <summary>Goes to any scene: those of the game, and those that show pieces, whole screens and effects with samples.</summary>
public sealed class ScenePage() : ToolPage(ToolGroup.Checks, "場景")
{
    const string Folder = "Scenes", Looks = "Look";

    static readonly string[] OfTheGame = [SceneList.LOGO, SceneList.TITLE, SceneList.HOME];

    protected override void Start()
    {
        var all = Live.Resources.PathsIn(Folder).Select(path => path[(Folder.Length + 1)..]).ToList();
        Form.Menu(OfTheGame.Select(Lead));
        Form.Section("完整的畫面");
        var looks = all.FindAll(scene => scene.StartsWith(Looks));
        var look = Form.Choice("畫面", looks.Select(scene => scene[Looks.Length..]));
        // The labels lack the prefix, so the full name is fetched by index from looks, whose order
        // they share.
        Form.Actions(("前往", () => SceneLoader.Instance!.ChangeScene(looks[look.Value])));
        Form.Section("其他");
        Form.Menu(all.Where(scene => !looks.Contains(scene) && !OfTheGame.Contains(scene) && scene != SceneList.DEBUG).Select(Lead));
    }

    static (string Name, Action Run) Lead(string scene) => (scene, () => SceneLoader.Instance!.ChangeScene(scene));
}
