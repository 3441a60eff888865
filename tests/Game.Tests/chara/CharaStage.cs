/*
 * Builds a stage in memory on which characters can be loaded without real asset files. The
 * constructor fills the store, starts a TestStage on it and then sets up the services that loading
 * needs. A test may add more files or looks, and calls Load, which steps the stage until the
 * characters are there.
 */
using Game.App;
using Game.Assets;
using Game.Chara;

namespace Tests;

/// <summary>The game's services, and looks whose small figure lifts an arm.</summary>
sealed class CharaStage : IDisposable
{
    /// <summary>
    /// It is a constant because AddLook uses it as a default argument.
    /// </summary>
    const string Skeleton = """
        {
          "bones": [ { "name": "root" }, { "name": "arm", "parent": "root", "y": 100 } ],
          "slots": [ { "name": "arm", "bone": "arm", "picture": "arm" } ],
          "skins": [ { "name": "base", "pictures": [ { "slot": "arm", "name": "arm", "region": "arm", "x": 0, "y": 0 } ] }, { "name": "own", "pictures": [] } ],
          "motions": [
            { "name": "base-idling", "seconds": 1, "bones": { "arm": { "turn": [0, 5, 0, 0] } } },
            { "name": "base-walk", "seconds": 0.5, "bones": { "arm": { "turn": [0, 20, 0, 0] } } },
            { "name": "attack1", "seconds": 0.5, "bones": { "arm": { "turn": [0, 90, 0, 0] } } },
            { "name": "attack2", "seconds": 0.3, "bones": { "arm": { "turn": [0, 45, 0, 0] } } },
            { "name": "blend-flutter", "seconds": 1, "bones": { "arm": { "y": [0, 110, 0, 0] } } }
          ]
        }
        """;

    const string Atlas = """{ "sprites": [ { "name": "arm", "x": 0, "y": 0, "w": 4, "h": 4 } ] }""";

    /// <summary>
    /// 64 bytes are 4 * 4 pixels of 4 bytes each, the size the atlas gives for the arm.
    /// </summary>
    static readonly byte[] Drawing = PngWriter.Write(new Texture(4, 4, new byte[64]));

    readonly MemoryStore store = new();

    public CharaStage()
    {
        AddFile("Scenes/Next.xml", "<scene/>");
        AddFile("Prefabs/character.xml", """<node name="character"><node name="charClip"/></node>""");
        AddLook(SetupInfo.Default);
        Stage = new TestStage(store);
        var services = new SceneNode("Services");
        ServiceGroup.Setup("Chara", [typeof(ResourceManager), typeof(SceneLoader), typeof(SubdivisionABManager), typeof(AssetBundleLoadManager), typeof(ResourceLoader), typeof(DatabaseManager), typeof(LocalSaveDataManager), typeof(SkelCharaInstanceManager)], services);
        // The node with the services is handed to the scenes to keep, so that it outlasts a change
        // of scene.
        Live.Scenes.Keep(services);
    }

    public TestStage Stage { get; }

    public SkelCharaInstanceManager Characters => SkelCharaInstanceManager.Instance!;

    public void AddFile(string file, string text) => store.Add(file, text);

    /// <summary>
    /// The name made from the look is both folder and file name, so the three files are found
    /// together. A drawing of null stands for the shared one, since an array cannot be a default
    /// argument. The look has to be added before it is requested.
    /// </summary>
    public void AddLook(SetupInfo look, string skeleton = Skeleton, byte[]? drawing = null)
    {
        var name = look.CreateSDTextureName();
        store.Add($"SkelModel/{name}/{name}.skel.json", skeleton).Add($"SkelModel/{name}/{name}.atlas.json", Atlas).Add($"SkelModel/{name}/{name}.png", drawing ?? Drawing);
    }

    /// <summary>Requests characters and waits until they are there.</summary>
    public void Load(params SetupInfo[] characters)
    {
        // All requests go in first, then one wait covers them together.
        foreach (var character in characters)
            Characters.LoadRequest(character);
        Stage.StepUntil(() => Characters.IsLoadEnd);
    }

    public void Dispose() => Stage.Dispose();
}
