namespace Game.Data;

public sealed partial class Equip
{
    /// <summary>What the screens show of a piece, taken from its master record and the player's.</summary>
    public struct Parameter()
    {
        public string MasterID = "";
        public string MemberID = "";
        public CATEGORY Eq_category;
        public TYPE Eq_type;
        public int Eq_kind;
        public int Rare;
        public string Name = "";
        public RANK Rank;
        public int SalePrice;
        public int LockStatus;
        public string EquippedCharacterId = "";     // who wears it
        public int BuildUpNum;                      // of soul equipment: its level
        public int BuildUpCost;                     // of soul equipment: in pieces
        public string BuildUpSuccessRate = "";
        public string BuildUpPremiumRate = "";
        public int EnchantLimit;
        public int EnchantBase;                     // what a mana stone raises, as an enchantment type
        public DateTime CreationDateTime;
    }
}
