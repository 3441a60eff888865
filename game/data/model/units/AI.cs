namespace Game.Data.Model;

/// <summary>When a computer-controlled unit wakes up, and which of its commands it tries.</summary>
public sealed class AI : IModel
{
    public long id;
    public string name = "";
    public int personal_id;

    // What wakes it: from the start, a foe in range, an attack on it or an ally, an ally's action, its n-th turn.
    public int first, in_range, atk_receive, mikata_receive, mikata_action, turn;

    public int skill_priority;      // command slots as digits, the first choice first
    public int skill1_per, skill2_per, skill3_per, skill4_per, skill5_per;
    public int cure_use_hp;
    public int skill1_stand_by_pt_hp;

    public string GetKey() => id.ToString();
}
