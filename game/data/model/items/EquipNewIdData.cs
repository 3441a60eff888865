/*
 * Remembers the ids of equipment not yet looked at, in one list for ordinary pieces and one for
 * soul equipment. LoadData has to register the record before others can fetch it from the
 * database. The public overloads of AddId and RemoveId all end in Change, which edits the chosen
 * list and writes the whole record back to its file.
 */
namespace Game.Data.Model;

/// <summary>The equipment that the player owns and has not looked at yet.</summary>
public sealed class EquipNewIdData : IModel
{
    public List<string> NewEquipIdList = [];
    public List<string> NewSoulEquipIdList = [];

    static string FilePath => MasterDataFile.GetFilePath(MasterDataFile.EXTRA_EQUIP_NEW_IDS);

    public string GetKey() => "0";

    /// <summary>Takes the record from its file into the database; to be called whenever the master data was loaded.</summary>
    public static void LoadData() =>
        DatabaseUser.CreateAsMyAccount().Register(LocalSaveLoad.ReadEncryptedFile<EquipNewIdData>(FilePath) ?? new());

    public bool IsIdCheck(EquipData piece) => IsIdCheck(piece.IsSoulEquip, piece.MemberId);

    public bool IsIdCheck(bool isSoulEquip, string id) => ListOf(isSoulEquip).Contains(id);

    public void AddId(List<MemberEquip> equips) => AddId(isSoulEquip: false, equips.Select(equip => equip.id));

    public void AddId(List<MemberSoulEquip> equips) => AddId(isSoulEquip: true, equips.Select(equip => equip.id));

    /// <summary>
    /// Blank and "0" ids stand for no piece and are dropped here, so a batch of only such ids
    /// leaves the count alone and writes nothing.
    /// </summary>
    public void AddId(bool isSoulEquip, IEnumerable<string> ids) =>
        Change(isSoulEquip, list => list.AddRange(ids.Where(id => id is not ("" or "0"))));

    public void RemoveId(EquipData piece) => RemoveId(piece.IsSoulEquip, piece.MemberId);

    public void RemoveId(bool isSoulEquip, params IEnumerable<string> ids) => Change(isSoulEquip, list =>
    {
        foreach (var id in ids)
            list.Remove(id);
    });

    /// <summary>
    /// Compares only the count before and after, which is enough while a change either adds or
    /// removes; one that swapped ids would not be saved.
    /// </summary>
    void Change(bool isSoulEquip, Action<List<string>> change)
    {
        var list = ListOf(isSoulEquip);
        var before = list.Count;
        change(list);
        if (list.Count != before)
            WholeFile.Try(FilePath, () => LocalSaveLoad.WriteFile(FilePath, this));
    }

    /// <summary>
    /// Hands out the list itself, not a copy, because Change edits it in place.
    /// </summary>
    List<string> ListOf(bool isSoulEquip) => isSoulEquip ? NewSoulEquipIdList : NewEquipIdList;
}
