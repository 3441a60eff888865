namespace Game.Battle.UI;

/// <summary>The small pictures by which lists and plates know units and things.</summary>
static class Faces
{
    public static string Of(Character unit) => unit.IsGimmick && unit.Battle.GetMapManager().FindGimmick(unit) is { } thing
        ? $"MapGimmick/Textures/{thing.GetID() / 1000}"
        : PathUtility.GetCharaIconTexturePath(unit.Status.phylon, unit.Status.version, (int)(unit.Status.attribute?.GetElementAttributeType() ?? default));

    /// <summary>How a thing is known in the order of turns.</summary>
    public static string InOrder(GimmickType thing) => "MapGimmick/Textures/timelineIcon" + thing switch
    {
        GimmickType.BOMB => "_Bomb",
        GimmickType.DAMAGE_WITH_WARNING => "_DamageWithWarn",
        GimmickType.OUTSIDE_PEBBET => "_OutsidePebbet",
        _ => "000",
    };
}
