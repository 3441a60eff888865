namespace Game.Chara;

/// <summary>One character whose models can be built once it has loaded.</summary>
public sealed class SkelCharaData : BaseBehaviour
{
    /// <summary>A character of the battlefield, with a place for its model. All of them share it.</summary>
    const string CharacterPath = "Prefabs/character";

    SetupInfo m_setupInfo = null!;

    /// <summary>How many have asked for it.</summary>
    public int RefCnt { get; set; }

    public bool IsLoadEnd { get; private set; }

    public Pack Pack { get; private set; } = null!;

    public long GetCharaID() => m_setupInfo.CharaId;

    public void LoadRequest(SetupInfo setupInfo)
    {
        (m_setupInfo, Pack) = (setupInfo, new Pack(setupInfo));
        StartRoutine(Load());
    }

    /// <summary>Makes a character of the battlefield that has no model yet.</summary>
    public static SceneNode CreateCharacter(SceneNode parent) =>
        Live.Instantiate(ResourceManager.Instance!.GetAsset<SceneNode>(CharacterPath), parent)!;

    protected override void OnDestroyed() => ResourceManager.Instance?.UnloadAsset(CharacterPath);

    IEnumerator Load()
    {
        var character = ResourceManager.Instance!.LoadRequest<SceneNode>(CharacterPath);
        yield return Pack.Load();
        yield return character;
        IsLoadEnd = true;
    }
}
