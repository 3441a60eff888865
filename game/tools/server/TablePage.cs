/*
 * Reads the chosen table either from its saved file or from the server, and both ways end in Take.
 * Download first waits for the file and turns it into a reading, and Take waits for that reading
 * and runs its action.
 */
using Game.Http;

namespace Game.Tools;

/// <summary>Reads one table of the game's data anew: whoever has just changed it needs no new start.</summary>
public sealed class TablePage() : ToolPage(ToolGroup.Server, "資料表")
{
    DropDown chosen = null!;

    /// <summary>
    /// Looked up at each use, so a button takes the present choice; the routines get the table
    /// handed over and keep it if the choice changes meanwhile.
    /// </summary>
    MasterTable Table => MasterTables.All[chosen.Value];

    protected override void Start()
    {
        chosen = Form.Choice("資料表", MasterTables.All.Select(table => $"{table.Id} {table.RowType.Name}"));
        Form.Actions(("從存檔讀取", () => StartRoutine(Take(Table, Table.ReadFile()))), ("從伺服器讀取", () => StartRoutine(Download(Table))));
    }

    IEnumerator Download(MasterTable table)
    {
        HttpAnswer? answer = null;
        FileRequest.Fetch($"master/data{table.Id}.json", ended => answer = ended);
        yield return Delay.Until(() => answer != null);
        // Any status but 200 becomes a reading without result, which Take reports as nothing read.
        yield return Take(table, answer!.Status == 200 ? table.Read(answer.Body) : Pending<Action?>.Of(null));
    }

    IEnumerator Take(MasterTable table, Pending<Action?> reading)
    {
        yield return reading;
        reading.Result?.Invoke();
        Form.Tell(reading.Result != null ? $"讀取了 {table.RowType.Name}：{table.Count}" : $"沒有讀到 {table.RowType.Name}。");
    }
}
