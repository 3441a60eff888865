namespace Server.Master;

/// <summary>What the game does with a thing.</summary>
static class ItemType
{
    /// <summary>Anything that is only counted.</summary>
    public const int Other = 0;

    public const int Coins = 11;
    public const int Mana = 12;
    public const int PaidDiamonds = 13;
    public const int FreeDiamonds = 14;
    public const int Unit = 18;
    public const int Equipment = 19;
    public const int SummonStone = 27;
    public const int UnitExpBoost = 50;
    public const int EvolutionExpBoost = 51;
    public const int ActionPoints = 60;
    public const int UnitExp = 80;
    public const int EvolutionExp = 81;

    // Opened when they are taken out of the present box.
    public const int Invitation = 1001;
    public const int Parcel = 1002;
    public const int LuckyBag = 1003;
}
