/*
 * Runs the save manager's operations on one chosen record and tells how each went. Save and Delete
 * ask whether the record exists before they touch it, since afterwards the message could no longer
 * tell new from overwritten, or deleted from missing.
 */
using Record = Game.Data.LocalSaveDataManager.Type;
using Saves = Game.Data.LocalSaveDataManager;

namespace Game.Tools;

/// <summary>Writes, reads and deletes what the game keeps on this machine, to see how it does without.</summary>
public sealed class SavePage() : ToolPage(ToolGroup.Player, "存檔")
{
    const string Missing = "找不到SaveData 。";

    DropDown record = null!;

    public override bool NeedsPlayer => false;

    static Saves All => Saves.Instance!;

    /// <summary>
    /// Takes the position in the list as the enum's value, which holds as long as the values of
    /// Record run from 0 without gaps.
    /// </summary>
    Record Chosen => (Record)record.Value;

    protected override void Start()
    {
        record = Form.Choice("檔案", Enum.GetNames<Record>());
        record.Value = (int)Record.Battle;
        Form.Actions(("有沒有", () => Tell(All.IsExistData(Chosen) ? "找到SaveData 。" : Missing)), ("寫入", Save));
        Form.Actions(("讀取", () => Tell(All.Load(Chosen) != null ? "讀取了SaveData 。" : Missing)), ("刪除", () => Delete(Chosen)));
        Form.Actions(("全部刪除", () => StartRoutine(DeleteAll())));
    }

    IEnumerator DeleteAll()
    {
        var question = MessageDialogCanvas.Ask("設定、戰鬥、帳號和成就的紀錄\n都會刪除，無法復原。可以嗎？");
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // The four that the question names; other records, such as NetworkAuthenticationAccount,
        // stay. Each gets its own message from Delete.
        foreach (var type in (Record[])[Record.Main, Record.Battle, Record.MemberAccount, Record.MemberAchievement])
            Delete(type);
    }

    void Save()
    {
        var isNew = !All.IsExistData(Chosen);
        All.Save(Chosen);
        Tell(isNew ? "重新生成SaveData 。" : "覆蓋了SaveData 。");
    }

    void Delete(Record type)
    {
        var isThere = All.IsExistData(type);
        All.Delete(type);
        Form.Tell($"{(isThere ? "刪除了SaveData 。" : Missing)} {type}");
    }

    void Tell(string what) => Form.Tell($"{what} {Chosen}");
}
