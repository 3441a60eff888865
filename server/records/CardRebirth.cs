/*
 * Holds a unit's rebirth points and the steps they went into, one field a status. Steps maps a
 * status's name to its field, so that a caller with only the name can read or raise it.
 */
namespace Server.Records;

/// <summary>What a unit has gained by being reborn, and where its points went.</summary>
sealed class CardRebirth : IRecord
{
    public int id;
    public string t_member_id = "";
    public int rebirth_num;
    public int enh_pt_max;
    public int enh_pt_now;
    public int enh_item_pt_max;
    public int enh_item_pt_now;
    public int enh_hp;
    public int enh_atk;
    public int enh_def;
    public int enh_spd;
    public int enh_cri_per;
    public int enh_cri_damage;
    public int enh_move;
    public int enh_ct;

    public string GetKey() => id.ToString();

    /// <summary>The steps that a status has been raised by.</summary>
    public ref int Steps(string status)
    {
        // Returns the field itself, not its value: Steps("enh_hp") += 2 changes enh_hp, while a
        // copy in a plain int wouldn't. Names must match exactly; any other throws.
        switch (status)
        {
            case "enh_hp": return ref enh_hp;
            case "enh_atk": return ref enh_atk;
            case "enh_def": return ref enh_def;
            case "enh_spd": return ref enh_spd;
            case "enh_cri_per": return ref enh_cri_per;
            case "enh_cri_damage": return ref enh_cri_damage;
            case "enh_move": return ref enh_move;
            case "enh_ct": return ref enh_ct;
            default: throw new ArgumentOutOfRangeException(nameof(status), status, "no such status");
        }
    }
}
