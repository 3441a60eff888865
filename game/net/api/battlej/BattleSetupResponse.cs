namespace Game.Net.Api.Battlej;

/// <summary>An answer that holds a battle.</summary>
public abstract class BattleSetupResponse(params Change[] changes) : ApiResponse<BattleSetupResponse.Extra>(changes)
{
    /// <summary>All that the battle scene needs; null if there is no battle.</summary>
    public BattleSetup? Setup { get; private set; }

    protected override void OnReceived()
    {
        Setup = First?.ReadAs<BattleSetup>();
        if (Setup is null)
            return;
        Setup.battle = Get(Battles).FirstOrDefault(Setup.battle);
        Setup.t_member_items = extra.t_member_items;
    }

    public sealed class Extra
    {
        public List<MemberItem> t_member_items = [];
    }
}
