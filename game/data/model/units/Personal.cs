namespace Game.Data.Model;

/// <summary>How a computer player weighs its choices: each number is added to the score of a choice that fits.</summary>
public sealed class Personal : IModel
{
    public long id;
    public string name = "";
    public int move_near, move_wait, move_far;
    public int atk_damage;
    public int atk_hp, atk_target_num, good_attribute, atk_short;
    public int cure_hp_low, cure_target_num, cure_per;
    public int buff_target_num, buff_overlap;
    public int debuff_target_num, debuff_overlap;
    public int regene_target_num, regene_overlap;
    public int status_atk_target_num, status_atk_overlap;
    public int status_cure_target_num;

    // These decide between choices of equal score.
    public int situation_aite_command_distance, situation_nakama_rinsetu, situation_rinsetu_buff;
    public int situation_rinsetu_debuff, situation_field_plus, situation_field_minus;

    public string GetKey() => id.ToString();
}
