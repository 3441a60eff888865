namespace Game.Data.Model;

/// <summary>What the player has drawn and not yet looked at.</summary>
public sealed class GachaReconfirm : IModel
{
    public List<GachaResults>? gacha_results;
    public List<MemberItem>? gacha_bonus;

    public string GetKey() => "0";

    public bool IsAvailable() => gacha_results != null && gacha_bonus != null;
}
