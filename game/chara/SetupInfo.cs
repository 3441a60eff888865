namespace Game.Chara;

/// <summary>Which look a character has.</summary>
public sealed record SetupInfo(long CharaId, int Phylon, int Version, int Attribute)
{
    /// <summary>Who stands in where a look is missing.</summary>
    public static readonly SetupInfo Default = new(-1, 6006, 1, 2);

    public static SetupInfo Create(Unit unit) => new(unit.id, unit.phylon, unit.version, unit.attribute);

    /// <summary>Things on the map carry their look in their number: 12345 is version 34 of look 12, in element 5.</summary>
    public static SetupInfo CreateForGimmick(int gimmickId) => new(gimmickId, gimmickId / 1000, gimmickId % 1000 / 10, gimmickId % 10);

    /// <summary>The look's name among the resources.</summary>
    public string CreateSDTextureName() => $"CharaSD-{Phylon:000}-{Version:00}-{Attribute:00}";
}
