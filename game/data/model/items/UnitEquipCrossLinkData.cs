namespace Game.Data.Model;

/// <summary>Leads from a soul equipment to the unit that it belongs to.</summary>
public sealed class UnitEquipCrossLinkData : IModel
{
    public string m_eq_id = "";
    public string m_card_id = "";
    public int piece_num;

    public string GetKey() => m_eq_id;

    /// <summary>Links all units of the master data; to be called whenever it was loaded.</summary>
    public static void CreateAndStore()
    {
        var mine = DatabaseUser.CreateAsMyAccount();
        foreach (var unit in mine.GetAll<Unit>().Values.Where(unit => unit.m_eq_id is not ("" or "0")))
            mine.Register(new UnitEquipCrossLinkData
            {
                m_eq_id = unit.m_eq_id,
                m_card_id = unit.id.ToString(),
                piece_num = unit.piece_num,
            });
    }
}
