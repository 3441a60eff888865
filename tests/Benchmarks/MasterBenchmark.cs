/*
 * Compares the game's loading of its master tables with a plain JsonSerializer run over the same
 * bytes. MakeTexts enlarges the built tables, and Run reads each into the game and writes its
 * file. Load then clears the database and reads those files back, while Parse only deserializes
 * the texts in memory. Afterwards the loaded data serves to time single lookups.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using System.Text.Json.Serialization;
using Game.App;
using Stage = Engine.Stage;

namespace Benchmarks;

/// <summary>The master data of a large game: the built one, with each row many times over. Beside it, the same text read into the same records.</summary>
public sealed class MasterBenchmark : Benchmark
{
    /// <summary>
    /// The aim for all tables together. Each table's share is rounded up, so the total can be
    /// slightly higher.
    /// </summary>
    const int Rows = 30_000;

    static readonly JsonSerializerOptions Plain = new() { IncludeFields = true, IgnoreReadOnlyProperties = true, NumberHandling = JsonNumberHandling.AllowReadingFromString };

    public override string Name => "master";

    public override void Run()
    {
        var folder = Directory.CreateTempSubdirectory("korvid-master-").FullName;
        using var stage = new Stage(new HeadlessDevice(folder));
        try
        {
            SharedObject.Init();
            MemberAccount.Save();
            var texts = MakeTexts();
            foreach (var table in MasterTables.All)
            {
                // Read results in a delegate, which has to be called before the table is written.
                // Load depends on the files written here.
                Wait(stage, table.Read(texts[table]))!();
                Wait(stage, table.WriteFile());
            }
            var (load, plain) = (Median(() => Load(stage), calls: 15), Median(() => Parse(texts), calls: 15));
            Print("ms", load, "ms");
            Print("plain_ms", plain, "ms");
            Print("ratio", load / plain, "");

            var unit = (long)DatabaseUser.CreateAsMyAccount().GetAll<Unit>().Values.Last().id;
            void LookUp() => DatabaseUser.CreateAsMyAccount().GetOrNull<Unit>(unit);
            // A sample is 1000 lookups in milliseconds, so a thousandth of it in nanoseconds is
            // the same number times 1000: 0.2 ms means 200 ns a lookup.
            Print("lookup_ns", Median(() => { for (var i = 0; i < 1000; i++) LookUp(); }) * 1000, "ns");
            Print("allocated", Allocated(LookUp), "bytes");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static void Load(Stage stage)
    {
        DatabaseManager.Instance!.Clear();
        // ToArray starts every read before the first wait. Without it, each file would be started
        // only after the one before was finished.
        foreach (var file in MasterTables.All.Select(table => table.ReadFile()).ToArray())
            Wait(stage, file)!();
    }

    static void Parse(Dictionary<MasterTable, byte[]> texts)
    {
        // The row type comes from the table's own generic argument, so the runtime type of each
        // table must itself be generic.
        foreach (var (table, text) in texts)
            JsonSerializer.Deserialize(text, typeof(MasterRows<>).MakeGenericType(table.GetType().GetGenericArguments()), Plain);
    }

    static T? Wait<T>(Stage stage, Pending<T> work)
    {
        while (!work.IsDone)
            stage.Step(1.0 / 60);
        return work.Result;
    }

    static Dictionary<MasterTable, byte[]> MakeTexts()
    {
        var built = MasterTables.All.ToDictionary(table => table, table => (JsonArray)JsonNode.Parse(File.ReadAllText(Path.Combine(ContentFolder, "master", $"data{table.Id}.json")))!["master"]!);
        // One factor for all tables keeps their proportions: with 12,000 built rows it is 2.5, and
        // a table of 7 rows grows to 18.
        var times = Rows / (double)built.Values.Sum(rows => rows.Count);
        return built.ToDictionary(table => table.Key, table => Repeat(table.Value, (int)Math.Ceiling(table.Value.Count * times)));
    }

    static byte[] Repeat(JsonArray rows, int count)
    {
        var many = new JsonArray();
        for (var i = 0; i < count; i++)
        {
            // A JsonNode can have only one parent, so the row must be cloned before it is added to
            // another array.
            var row = rows[i % rows.Count]!.DeepClone();
            // New ids keep the copies apart, and a string id stays a string, as the record's field
            // may need it.
            row["id"] = row["id"]!.GetValueKind() == JsonValueKind.String ? $"{1_000_000 + i}" : 1_000_000 + i;
            many.Add(row);
        }
        return JsonSerializer.SerializeToUtf8Bytes(new JsonObject { ["master"] = many });
    }
}
