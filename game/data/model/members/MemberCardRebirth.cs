/*
 * Records the rebirths of one owned unit, the points left and the points given to each status.
 * GetEnhCnt and SetPartsData translate the key names of RebirthConfig into fields, so a new status
 * needs a case in both.
 */
using Account = Game.Data.MemberAccount;

namespace Game.Data.Model;

/// <summary>What a unit has gained by rebirth, and where its points went.</summary>
public sealed class MemberCardRebirth : IModel
{
    public int id;                                  // the owned unit's
    public string t_member_id = "";
    public int rebirth_num;
    public int enh_pt_max, enh_pt_now;              // points from rebirths
    public int enh_item_pt_max, enh_item_pt_now;    // points from items
    public int enh_hp, enh_atk, enh_def, enh_spd, enh_cri_per, enh_cri_damage, enh_move, enh_ct;

    /// <summary>
    /// Adds the two separate pools: 3 points from rebirths and 2 from items give 5.
    /// </summary>
    public int GetTotalNowPoint => enh_pt_now + enh_item_pt_now;

    public string GetKey() => id.ToString();

    /// <summary>
    /// A shallow copy is enough while the fields are numbers and an immutable string; an array or
    /// list would need copying of its own.
    /// </summary>
    public MemberCardRebirth Clone() => (MemberCardRebirth)MemberwiseClone();

    public bool IsOwnerYourself() => Account.IsMe(t_member_id);

    /// <summary>Points given to a status, named as in <see cref="RebirthConfig"/>.</summary>
    public int GetEnhCnt(string? key) => key switch
    {
        RebirthConfig.TypeHP => enh_hp,
        RebirthConfig.TypeATK => enh_atk,
        RebirthConfig.TypeDEF => enh_def,
        RebirthConfig.TypeSPD => enh_spd,
        RebirthConfig.TypeCRI_PER => enh_cri_per,
        RebirthConfig.TypeCRI_DMG => enh_cri_damage,
        RebirthConfig.TypeMOVE => enh_move,
        RebirthConfig.TypeCT => enh_ct,
        _ => 0,
    };

    /// <summary>
    /// Replaces the count instead of adding to it, and leaves the point pools alone, so the caller
    /// has to settle those. An unknown or null type changes nothing, just as GetEnhCnt answers 0
    /// for it.
    /// </summary>
    public void SetPartsData(string? type, int value)
    {
        switch (type)
        {
            case RebirthConfig.TypeHP: enh_hp = value; break;
            case RebirthConfig.TypeATK: enh_atk = value; break;
            case RebirthConfig.TypeDEF: enh_def = value; break;
            case RebirthConfig.TypeSPD: enh_spd = value; break;
            case RebirthConfig.TypeCRI_PER: enh_cri_per = value; break;
            case RebirthConfig.TypeCRI_DMG: enh_cri_damage = value; break;
            case RebirthConfig.TypeMOVE: enh_move = value; break;
            case RebirthConfig.TypeCT: enh_ct = value; break;
        }
    }
}
