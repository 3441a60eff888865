namespace Game.Data.Model;

/// <summary>What the player has drawn, or found elsewhere, and not yet looked at.</summary>
public sealed class GachaReconfirm : IModel
{
    public List<GachaResults>? gacha_results;
    public List<MemberItem>? gacha_bonus;

    /// <summary>What came without a draw.</summary>
    public List<MemberItem> things = [];

    /// <summary>The last result among these.</summary>
    public int result_no;

    public string GetKey() => "0";

    public bool IsAvailable() => gacha_results != null && gacha_bonus != null;
}
