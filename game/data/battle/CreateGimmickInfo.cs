namespace Game.Data;

/// <summary>A thing that a wave places on the field.</summary>
public sealed class CreateGimmickInfo
{
    const int FirstUnit = 1_000_001;
    const int LastUnit = 9_999_999;

    public Data.Model.Gimmick? m_master;
    public GimmickType m_type;
    public int m_x, m_y;
    public int m_param = -1;        // the unit that stands for it
    public int m_phylon = -1;       // its family

    public CreateGimmickInfo()
    {
    }

    public CreateGimmickInfo(Data.Model.Gimmick master, int x, int y)
    {
        m_master = master;
        m_type = (GimmickType)master.gimmick_type;
        (m_x, m_y) = (x, y);
        m_param = master.m_card_id;
        m_phylon = master.id / 1000;
    }

    /// <summary>Whether a unit's model stands for it.</summary>
    public bool HasCharacter => m_param is >= FirstUnit and <= LastUnit;

    /// <summary>Reads placements such as "x=2&amp;y=3&amp;id=5001#x=0&amp;y=4&amp;id=6002". One that can't be read is left out and logged.</summary>
    public static List<CreateGimmickInfo> ReadAll(string text)
    {
        var placements = new List<CreateGimmickInfo>();
        foreach (var entry in text.Split('#').Where(entry => entry.Contains("x=")))
        {
            if (Read(entry) is { } placement)
                placements.Add(placement);
            else
                Log.Warn($"There is no gimmick to place by \"{entry}\".");
        }
        return placements;
    }

    public int GetCharacterID() => m_param;

    static CreateGimmickInfo? Read(string entry)
    {
        var values = entry.Split('&').Select(part => part.Split('=')).ToLookup(part => part[0], part => part[^1]);
        return int.TryParse(values["x"].FirstOrDefault(), out var x) && int.TryParse(values["y"].FirstOrDefault("0"), out var y)
            && long.TryParse(values["id"].FirstOrDefault(), out var id) && DataBaseManagerUtility.GetData<Data.Model.Gimmick>(id) is { } master
            ? new CreateGimmickInfo(master, x, y)
            : null;
    }
}
