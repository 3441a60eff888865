using Server.Accounts;
using Server.Areas;

namespace Server.Http;

/// <summary>Answers one kind of request. What it changes in the player's records is kept and sent back by itself.</summary>
delegate void Handler(Call call);

/// <summary>One request to the game API.</summary>
sealed class Call(GameServer server, AccountBook.LogIn? logIn, Player? player, Payload payload, string masterVersion)
{
    Player? player = player;
    People? people;

    public AccountBook.LogIn? LogIn => logIn;

    public bool HasPlayer => player != null;

    /// <summary>Whose records the handler may change: never a number from the request, always the one who logged in.</summary>
    public Player Player => player ?? throw new Refusal(ErrorCode.PlayerNotFound);

    public Payload Payload => payload;

    /// <summary>Of the master data that the asking game holds.</summary>
    public string MasterVersion => masterVersion;

    public Answer Answer { get; } = new();

    public GameServer Server => server;
    public MasterData Master => server.Master;
    public ServerClock Clock => server.Clock;
    public Random Random => server.Options.Random;

    // The player's affairs, each with its own rules.
    public Goods Goods => new(server, Player);
    public Counters Counters => new(Player.Counters, Clock);
    public StoryProgress Story => new(Player, Master);
    public EventProgress Events => new(Player, Master, Clock);
    public Campaigns Campaigns => new(Clock);
    public People People => people ??= new(Player, Master, Clock);

    /// <summary>The device that asks begins to play this player.</summary>
    public void Enter(Player newPlayer) => (player, people) = (newPlayer, null);
}
