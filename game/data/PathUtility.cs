/*
 * Builds resource paths by text alone, without checking that anything exists there. Folder names,
 * prefixes and zero padding must match the resources exactly.
 */
namespace Game.Data;

/// <summary>Resource paths of the pictures that screens show.</summary>
public static class PathUtility
{
    /// <summary>
    /// Number 12 gives "skill_icon_12" when active and "passive_icon_12" otherwise.
    /// </summary>
    public static string GetSkillIconName(int picId, bool activeFlg) => $"{(activeFlg ? "skill" : "passive")}_icon_{picId}";

    /// <summary>
    /// The flag picks the folder as well as the file's prefix, so both change together.
    /// </summary>
    public static string GetSkillIconPath(int picId, bool activeFlg) =>
        $"UI/Common/Textures/CommandIcon/{(activeFlg ? "Active" : "Passive")}/{GetSkillIconName(picId, activeFlg)}";

    public static string GetBustupCharaTexturePath(int phylon, int version, int attribute) =>
        GetCharaImageTexturePath("chara_battle", phylon, version, attribute);

    public static string GetCharaIconTexturePath(int phylon, int version, int attribute) =>
        GetCharaImageTexturePath("chara_icon", phylon, version, attribute);

    /// <summary>
    /// The first name serves as folder and as file prefix: "chara_icon" with 12, 1, 3 gives
    /// "Chara/Textures/chara_icon/chara_icon_0012_01_03".
    /// </summary>
    public static string GetCharaImageTexturePath(string firstName, int phylon, int version, int attribute) =>
        $"Chara/Textures/{firstName}/{firstName}{UnitKey(phylon, version, attribute)}";

    /// <summary>The unit's illustration as a template.</summary>
    public static string GetCharaIllustPrefabPath(int phylon, int version, int attribute) => $"Chara/Prefab/{phylon:D4}_{version:D2}_{attribute:D2}";

    /// <summary>
    /// Pads to two digits: 7 becomes "07", while 123 stays "123". Item icons are not padded.
    /// </summary>
    public static string GetEquipIconPath(int picId) => $"UI/Equip/Textures/Icon/icon_equip_type{picId:D2}";

    public static string GetItemIconPath(int picId) => $"UI/Item/Textures/Icon/item_icon{picId}";

    public static string GetBannerPath(int picId) => $"Banner/Textures/banner{picId}";

    public static string GetHomeCustomBGPath(string theme) => $"Event/{theme}/HomeBG";

    public static string GetWorldBossPath(string worldBossId) => $"UI/WorldBoss/Textures/Boss/worldboss_{worldBossId}";

    public static string GetSoulEquipPath(string picId) => $"UI/SoulEquip/Textures/Icon/icon_soul_equip_{picId}";

    /// <summary>
    /// Starts with an underscore because it follows a prefix; the illustration path writes the same
    /// digits without it.
    /// </summary>
    static string UnitKey(int phylon, int version, int attribute) => $"_{phylon:D4}_{version:D2}_{attribute:D2}";
}
