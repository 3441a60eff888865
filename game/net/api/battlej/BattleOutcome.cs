namespace Game.Net.Api.Battlej;

/// <summary>What every battle brings, and how the player stood before it: the result screens count up from there.</summary>
public abstract class BattleOutcome
{
    public int deck_no;
    public int t_member_formation_id;
    public Data.Model.Member before_member = new();
    public List<MemberCard> before_cards = [];
    public int get_card_exp;
    public int get_card_evo_exp;
    public List<RewardItem> drop_reward_items = [];
    public List<string> message = [];
    public List<string> level_up_message = [];
}
