using Server.Accounts;
using Server.Store;

namespace Server.Http;

/// <summary>Answers one kind of request. What it changes in the player's records is kept and sent back by itself.</summary>
public delegate void Handler(Call call);

/// <summary>One request to the game API.</summary>
public sealed class Call(GameServer server, AccountBook.LogIn? logIn, Player? player, Payload payload, string masterVersion)
{
    Player? player = player;

    public GameServer Server => server;

    public AccountBook.LogIn? LogIn => logIn;

    /// <summary>Whose records the handler may change: never a number from the request, always the one who logged in.</summary>
    public Player Player => player ?? throw new Refusal(ErrorCode.PlayerNotFound);

    /// <summary>The device that asks begins to play this player.</summary>
    public void Enter(Player newPlayer) => player = newPlayer;

    public bool HasPlayer => player != null;

    public Payload Payload => payload;

    /// <summary>Of the master data that the asking game holds.</summary>
    public string MasterVersion => masterVersion;

    public Answer Answer { get; } = new();
}
