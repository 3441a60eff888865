namespace Game.Data.Model;

/// <summary>Features that the server keeps closed.</summary>
public sealed class SealedData : IModel
{
    const string SEALED_KEY = "sealed";

    public int SealedRebirth;
    public int SealedSoulEquip;
    public int SealedSoulEquipEnhItem;

    // Closed as long as the server has said nothing.
    public static bool ShouledSealeSoulEquip() => Mine is not { SealedSoulEquip: not 1 };

    public static bool IsSealedSoulEquipEnhItem() => Mine is not { SealedSoulEquipEnhItem: not 1 };

    static SealedData? Mine => DatabaseUser.CreateAsMyAccount().GetOrNull<SealedData>(SEALED_KEY);

    public string GetKey() => SEALED_KEY;
}
