namespace Game.Battle.UI;

/// <summary>The small pictures by which lists and plates know units and things.</summary>
static class Faces
{
    public static string Of(Character unit) => unit.IsGimmick && unit.Battle.GetMapManager().FindGimmick(unit) is { } thing
        ? $"MapGimmick/Textures/{thing.GetID() / 1000}"
        : PathOf("chara_icon", unit);

    /// <summary>Head and shoulders, beside the commands.</summary>
    public static string Portrait(Character unit) => PathOf("chara_battle", unit);

    /// <summary>How a thing is known in the order of turns.</summary>
    public static string InOrder(GimmickType thing) => "MapGimmick/Textures/timelineIcon" + thing switch
    {
        GimmickType.BOMB => "_Bomb",
        GimmickType.DAMAGE_WITH_WARNING => "_DamageWithWarn",
        GimmickType.OUTSIDE_PEBBET => "_OutsidePebbet",
        _ => "000",
    };

    static string PathOf(string kind, Character unit) =>
        PathUtility.GetCharaImageTexturePath(kind, unit.Status.phylon, unit.Status.version, (int)(unit.Status.attribute?.GetElementAttributeType() ?? default));
}
