namespace Game.Data.Model;

/// <summary>A new player on the way through the tutorial.</summary>
public sealed class PreMember : IModel
{
    public string id = "";
    public string t_member_id = "";
    public int state;
    public string unit_id = "";             // the first party, joined by ","
    public List<string> partyIdList = [];   // a party that the client has chosen itself

    public string GetKey() => id;

    public void SetPartyIdList(List<string> ids) => partyIdList = ids;

    /// <summary>The first party as the server gives it; false without one.</summary>
    public bool MakeUnitIdList(out string[] ids)
    {
        ids = unit_id == "" ? [] : unit_id.Split(',');
        return ids.Length > 0;
    }

    /// <summary>The party that the client has chosen; false without one.</summary>
    public bool MakeUnitIdListWithPartyData(out string[] ids)
    {
        ids = [.. partyIdList];
        return ids.Length > 0;
    }
}
