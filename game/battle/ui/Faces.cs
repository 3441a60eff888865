namespace Game.Battle.UI;

/// <summary>The small pictures by which lists and plates know units and things.</summary>
static class Faces
{
    public static string Of(Character unit) => unit.IsGimmick && unit.Battle.GetMapManager().FindGimmick(unit.GetPosIndex()) is { } thing
        ? $"MapGimmick/Textures/{thing.GetID() / 1000}"
        : Game.PathUtility.GetCharaIconTexturePath(unit.Status.phylon, unit.Status.version, (int)(unit.Status.attribute?.GetElementAttributeType() ?? default));
}
