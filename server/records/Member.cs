/*
 * Holds the figures that belong to the player as a whole; Player keeps this record in Members,
 * under the key that GetKey gives.
 */
namespace Server.Records;

/// <summary>The player's own figures. Dates are those of the server's wall clock.</summary>
sealed class Member : IRecord
{
    /// <summary>
    /// The player's number as text. It is also the key, so it is set before the record goes into
    /// its table.
    /// </summary>
    public string id = "";
    public string name = "";
    public int lv = 1;
    public int exp;
    public int exp_sum;
    /// <summary>
    /// Begins at the moment of creation, as do bp_max_date, created and modified.
    /// </summary>
    public string act_max_date = "";
    public int act_max;
    public int act_overflow;
    public int friend_now;
    public int friend_max;
    public int friend_num;
    public int card_num;
    public int eq_max;
    public int eq_num;
    public int m_quest_stage_id;
    public int t_member_card_id;
    public int m_card_id;
    public int t_member_card_lv;
    public int deck_no = 1;
    public int bp_max;
    public string bp_max_date = "";
    public string last_login_date = "";
    public string last_login_present_date = "";
    public int continue_login_count;
    public int login_sheet;
    public int login_days;
    public string created = "";
    public string modified = "";

    public string GetKey() => id;
}
