/*
 * Gives names to the item ids that rules refer to. They are ids, not types: coins are 1101 here,
 * but 11 in ItemType.
 */
namespace Server.Master;

/// <summary>Things that rules name.</summary>
static class ItemId
{
    public const int Coins = 1101;
    public const int Mana = 1201;
    public const int Diamonds = 1300;
    /// <summary>
    /// Paid and free diamonds have separate ids, as they have separate types in ItemType; 1300 is a
    /// third id beside them.
    /// </summary>
    public const int PaidDiamonds = 1301;
    public const int FreeDiamonds = 1401;
    public const int FriendPoints = 1501;
    public const int Medals = 1601;
    public const int NameTicket = 2301;
    public const int AwakeningBook = 2501;
    public const int SmallRainbowStone = 2702;
    public const int LargeRainbowStone = 2703;
    public const int EventKey = 6201;
    public const int SkipTicket = 6301;
    public const int MonumentOfHealth = 9001;
    public const int MonumentOfAttack = 9002;
    public const int MonumentOfDefence = 9003;

    /// <summary>Those of the other elements follow.</summary>
    public const int MonumentOfFire = 9006;
}
