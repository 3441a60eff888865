namespace Game.Data.Model;

/// <summary>A player as the server knows them: oneself, or somebody on a list.</summary>
public sealed class Member : IModel
{
    public string id = "";
    public string name = "";
    public int os_type;
    public int lv;
    public int exp;
    public int exp_sum;
    public string act_max_date = "";        // when the action points are full again
    public int act_max;
    public int act_overflow;
    public int friend_now, friend_max, friend_num;
    public int card_num;
    public int eq_max, eq_num;
    public int m_quest_stage_id;
    public int t_member_card_id, m_card_id, t_member_card_lv;   // the leader
    public int deck_no;
    public int bp_max;
    public string bp_max_date = "";
    public string last_login_date = "";
    public string last_login_present_date = "";
    public int continue_login_count;
    public int login_sheet;
    public int login_days;
    public string info_conf_date = "";
    public int mission_beginner_clear_flg;
    public int identity;
    public string info_date = "";
    public int admin_flg;
    public string created = "";
    public string modified = "";
    public int actNow, bpNow;               // as this device last worked them out

    public string GetKey() => id;

    public int GetActNow() => actNow;

    public void SetActNow(int value) => actNow = value;

    public int GetBpNow() => bpNow;

    public void SetBpNow(int value) => bpNow = value;
}
