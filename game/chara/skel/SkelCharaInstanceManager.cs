namespace Game.Chara;

/// <summary>
/// Keeps what characters' models are built from. Whoever wants to show some requests them, waits until all have loaded,
/// and makes its models then.
/// </summary>
public sealed class SkelCharaInstanceManager : SingletonBehaviour<SkelCharaInstanceManager>
{
    const int CACHE_MAX_CNT = 55;
    const int DELETE_CNT = 5;

    /// <summary>Who was used last stands last.</summary>
    readonly List<SkelCharaData> m_CharaDataList = [];

    /// <summary>Whether nothing is loading, whoever asked for it.</summary>
    public bool IsLoadEnd => m_CharaDataList.TrueForAll(character => character.IsLoadEnd);

    protected override void OnCreated()
    {
        base.OnCreated();
        SceneLoader.Instance?.Cleared += () => UnloadAll(isForceUnload: true);
    }

    /// <summary>Places that nobody stands on have negative ids.</summary>
    public void LoadRequest(IEnumerable<long> charaIds)
    {
        foreach (var id in charaIds.Where(id => id >= 0))
            LoadRequest(id);
    }

    public void LoadRequestForGimmick(IEnumerable<long> gimmickIds)
    {
        foreach (var id in gimmickIds.Where(id => id >= 0))
            LoadRequest(SetupInfo.CreateForGimmick((int)id));
    }

    public void LoadRequest(long charaId)
    {
        var unit = DataBaseManagerUtility.GetData<Unit>(charaId);
        if (unit is null)
            Log.Warn($"There is no unit {charaId}.");
        LoadRequest(unit is null ? SetupInfo.Default with { CharaId = charaId } : SetupInfo.Create(unit));
    }

    public void LoadRequest(SetupInfo setupInfo)
    {
        var character = GetCharaData(setupInfo.CharaId, useFlg: true) ?? Add(setupInfo);
        character.RefCnt++;
    }

    /// <summary>The character, if it was requested; <paramref name="useFlg"/> says that somebody uses it now.</summary>
    public SkelCharaData? GetCharaData(long charaId, bool useFlg)
    {
        var found = m_CharaDataList.Find(character => character.GetCharaID() == charaId);
        if (found is not null && useFlg)
        {
            m_CharaDataList.Remove(found);
            m_CharaDataList.Add(found);
        }
        return found;
    }

    /// <summary>Lets go of one request, or by force of them all. Models that are there already stay.</summary>
    public void Unload(long charaId, bool isForceUnload)
    {
        if (GetCharaData(charaId, useFlg: false) is { } character)
            Unload(character, isForceUnload);
    }

    public void UnloadAll(bool isForceUnload)
    {
        foreach (var character in m_CharaDataList.ToArray())
            Unload(character, isForceUnload);
    }

    void Unload(SkelCharaData character, bool isForceUnload)
    {
        if (--character.RefCnt > 0 && !isForceUnload)
            return;
        m_CharaDataList.Remove(character);
        character.Node.Destroy();
        if (!m_CharaDataList.Exists(other => other.Pack.Path == character.Pack.Path))
            character.Pack.Unload();
    }

    SkelCharaData Add(SetupInfo setupInfo)
    {
        var node = new SceneNode($"CharaData_{setupInfo.CharaId}");
        node.SetParent(Node, keepWorld: false);
        var character = node.AddComponent<SkelCharaData>();
        character.LoadRequest(setupInfo);
        m_CharaDataList.Add(character);
        if (m_CharaDataList.Count > CACHE_MAX_CNT)
            MakeRoom();
        return character;
    }

    void MakeRoom()
    {
        foreach (var character in m_CharaDataList.Take(DELETE_CNT).ToArray())
            Unload(character, isForceUnload: true);
        Live.Resources.UnloadUnused();
    }
}
