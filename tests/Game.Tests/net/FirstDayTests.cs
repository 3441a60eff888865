/*
 * Plays a new player's first day against a test server and compares the server's SQLite file with
 * the client's tables after nearly every step. Registration comes first, then Start loads the
 * client's lists, and only from then on do both sides have to agree. Ask is Call plus Compare;
 * Compare sets the texts from Held, the server's rows, against those from Known, the client's
 * records. Both sides go through the types in Kinds, so a record type missing there is not
 * compared. The calls build on each other, and their order matters.
 */
using System.Reflection;
using Microsoft.Data.Sqlite;
using Tests;

namespace Game.Net.Api;

/// <summary>A player's first day without pictures. After every call the game knows just what the server holds.</summary>
public sealed class FirstDayTests : IDisposable
{
    const int Coins = 1101;

    /// <summary>Their lists ask for them whenever they open.</summary>
    static readonly string[] AskedWhenShown =
        [ApiResponse.TotalMissions.Key, ApiResponse.DailyMissions.Key, ApiResponse.Presents.Key];

    /// <summary>The types of the player's own records, by the names that both sides give them.</summary>
    static readonly Dictionary<string, Type> Kinds = typeof(ApiResponse).GetFields()
        .Select(field => field.GetValue(null))
        .Where(kind => kind is not Change)
        .Select(kind => (Key: (string)kind!.GetType().GetProperty("Key")!.GetValue(kind)!, Type: kind.GetType().GenericTypeArguments[0]))
        .Where(kind => kind.Key.StartsWith("t_") && !AskedWhenShown.Contains(kind.Key))
        .DistinctBy(kind => kind.Type)
        .ToDictionary();

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_game_knows_what_the_server_holds_all_day_long()
    {
        // Start needs the account this creates: it asks for the member by the id in MemberAccount.
        Assert.True(game.WaitFor<bool>(TemporaryRegistration.Execute));
        Start();

        // The numbers written out in this test are ids of records that registration and the calls
        // before have left behind. Moving, adding or dropping a call can shift them.
        Ask<Deckj.Deckset.Response>(told => Deckj.Deckset.Request.Fetch(told, 1, [1, 2, 3, 7, 8]));
        foreach (var stage in new[] { "10110111", "10110113", "10130111" })
            Win(stage);
        Ask<Gachaj.Lottery.Response>(told => Gachaj.Lottery.Request.Fetch(told, 1, 10));
        Ask<MyCardj.Enh.Response>(told => MyCardj.Enh.Request.Fetch(told, 1, [(1, Coins, 2)]));

        // From here on the server has only what it kept over the restart, so the calls below also
        // show that the first half of the day was really saved.
        game.RestartServer();

        Ask<MyCardj.Eq.Response>(told => MyCardj.Eq.Request.Fetch(told, new() { t_member_card_id = "1", t_member_eq_id = ["1"] }));
        Ask<Deckj.SetEqs.Response>(told => Deckj.SetEqs.Request.Fetch(told, 1));
        Ask<Eqj.UnsetAll.Response>(Eqj.UnsetAll.Request.Fetch);
        Ask<Deckj.ApplyEqs.Response>(told => Deckj.ApplyEqs.Request.Fetch(told, 1));
        Ask<Eqj.Enh.Response>(told => Eqj.Enh.Request.Fetch(told, "4"));
        Ask<Eqj.Sell.Response>(told => Eqj.Sell.Request.Fetch(told, ["6", "7"], []));
        Ask<MyCardj.Sell.Response>(told => MyCardj.Sell.Request.Fetch(told, 13, 1));
        Ask<Shopj.Exchange.Response>(told => Shopj.Exchange.Request.Fetch(told, 201));
        Ask<Battlej.Skip.Response>(told => Battlej.Skip.Request.Fetch(told, "10110111", 1, 1, 1));
        Ask<Questj.Reward.Response>(told => Questj.Reward.Request.Fetch(told, "1"));
        Ask<Memberj.ItemBoost.Response>(told => Memberj.ItemBoost.Request.Fetch(told, 5101));

        Assert.DoesNotContain(game.Stage.LogLines, line => line.Contains("no answer of its own"));
    }

    /// <summary>What the game asks for before it shows the guild hall.</summary>
    void Start()
    {
        // Call rather than Ask: until the last list is loaded the client knows only part of what
        // the server holds, and Compare would fail.
        Call<MyCardj.Index.Response>(told => MyCardj.Index.Request.Fetch(told, -1));
        Call<Eqj.Index.Response>(Eqj.Index.Request.Fetch);
        Call<Itemj.Index.Response>(told => Itemj.Index.Request.Fetch(told, -1));
        Call<Deckj.Index.Response>(told => Deckj.Index.Request.Fetch(told, -1));
        Call<Formationj.Index.Response>(told => Formationj.Index.Request.Fetch(told, -1));
        Call<Accountj.CheckLinked.Response>(Accountj.CheckLinked.Request.Fetch);
        Call<Shopj.Items.Response>(Shopj.Items.Request.Fetch);
        Call<Homej.EventBg.Response>(Homej.EventBg.Request.Fetch);
        Call<Shopj.Index.Response>(Shopj.Index.Request.Fetch);
        Call<Questj.Index.Response>(Questj.Index.Request.Fetch);
        Call<Questj.Sp.Response>(Questj.Sp.Request.Fetch);
        Call<Memberj.Index.Response>(told => Memberj.Index.Request.Fetch(told, MemberAccount.Instance.GetMemberId()));
        // With this answer the loading is complete, so the first comparison happens here.
        Ask<Homej.PreLoad.Response>(Homej.PreLoad.Request.Fetch);
    }

    void Win(string stage)
    {
        // The server picks the battle's id and monsters, so both later calls take them from this
        // answer.
        var battle = Ask<Battlej.Ready.Response>(told => Battlej.Ready.Request.Fetch(told,
            new() { stage_id = stage, category = "1", deck_no = "1", t_member_formation_id = "1" })).Setup!.battle;
        Ask<Battlej.Start.Response>(told => Battlej.Start.Request.Fetch(told, battle.battle_id.ToString()));
        // Reports each monster of each wave as killed. The ids arrive as text and the result wants
        // numbers; long.Parse throws on anything else.
        var kills = battle.waves.SelectMany(wave => wave.monsters).Select(monster => long.Parse(monster.id)).ToList();
        Ask<Battlej.Result.Response>(told => Battlej.Result.Request.Fetch(told,
            new() { battle_id = battle.battle_id, result = ServerConst.BATTLE_RESULT_WIN, kills = kills }));
    }

    /// <summary>One call, and a look at both sides after it.</summary>
    T Ask<T>(Action<ResponseHandling<T>> fetch) where T : ApiResponse
    {
        var answer = Call(fetch);
        Compare();
        return answer;
    }

    T Call<T>(Action<ResponseHandling<T>> fetch) where T : ApiResponse
    {
        var answer = game.Ask(fetch);
        // Checks the exact type as well as the code, as one pair, so that a failure shows both.
        Assert.Equal((typeof(T), ErrorCode.ERROR_CD_OK), (answer.GetType(), answer.error_cd));
        return answer;
    }

    void Compare()
    {
        // Sets ignore the order in which the sides list their records. Taking the difference both
        // ways names the side that has a record, or a version of it, that the other lacks.
        var (held, known) = (Held().ToHashSet(), Known().ToHashSet());
        Assert.Equal([], held.Except(known).Select(record => $"server: {record}"));
        Assert.Equal([], known.Except(held).Select(record => $"game: {record}"));
    }

    IEnumerable<string> Held()
    {
        // Without pooling the connection lets go of the file when disposed, instead of keeping it
        // open behind the server's back.
        using var file = new SqliteConnection($"Data Source={game.ServerFile};Pooling=False");
        file.Open();
        using var records = file.CreateCommand();
        records.CommandText = "SELECT kind, json FROM records";
        using var row = records.ExecuteReader();
        // Rows of kinds outside Kinds are skipped. The rest are read into the client's type and
        // written by the same RecordJson.Write that Describe uses, so the layout of the stored
        // JSON cannot make a difference.
        while (row.Read())
            if (Kinds.TryGetValue(row.GetString(0), out var type))
                yield return $"{type.Name} {RecordJson.Write(RecordJson.Read(type, (byte[])row[1]))}";
    }

    /// <summary>
    /// GetAll needs its type at compile time while Kinds has it only at run time, hence the detour
    /// through reflection.
    /// </summary>
    static IEnumerable<string> Known() =>
        Kinds.Values.SelectMany(type => (IEnumerable<string>)KnownOf.MakeGenericMethod(type).Invoke(null, [])!);

    static readonly MethodInfo KnownOf = typeof(FirstDayTests).GetMethod(nameof(Describe), BindingFlags.NonPublic | BindingFlags.Static)!;

    /// <summary>
    /// MakeGenericMethod throws for a type that breaks these constraints, so each type in Kinds has
    /// to be a class and an IModel.
    /// </summary>
    static IEnumerable<string> Describe<T>() where T : class, IModel =>
        DatabaseUser.CreateAsMyAccount().GetAll<T>().Values.Select(record => $"{typeof(T).Name} {RecordJson.Write(record)}");
}
