/*
 * Builds the long-lived services once and hands them out through read-only properties. Accounts,
 * TakeOvers, Players, LastAnswers and MasterVersions all work on the same database, which this
 * class owns and closes in Dispose, so they can't outlive it.
 */
using Server.Accounts;

namespace Server;

/// <summary>What all requests of one running server share.</summary>
sealed class GameServer : IDisposable
{
    readonly Database database;

    public GameServer(ServerOptions options)
    {
        Options = options;
        // The order matters: the clock and the database come before the services that take them,
        // and Master before NewPlayers. Sharing one clock makes log-ins, master versions and new
        // players agree on the time.
        Clock = new ServerClock(options.Clock);
        database = Database.Open(options.DataFolder, options.Log);
        Accounts = new AccountBook(database, Clock, options.TokenLifetime);
        TakeOvers = new TakeOvers(database);
        Players = new Players(database);
        LastAnswers = new LastAnswers(database);
        Master = new MasterData(options.ContentFolder);
        MasterVersions = new MasterVersions(database, options.ContentFolder, Clock);
        NewPlayers = new NewPlayers(options, Master, Clock);
    }

    public ServerOptions Options { get; }
    public ServerClock Clock { get; }
    public AccountBook Accounts { get; }
    public TakeOvers TakeOvers { get; }
    public Players Players { get; }
    public LastAnswers LastAnswers { get; }
    public MasterData Master { get; }
    public MasterVersions MasterVersions { get; }
    public NewPlayers NewPlayers { get; }

    public void Dispose() => database.Dispose();
}
