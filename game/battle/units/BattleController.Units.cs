using Game.Battle.Map.Gimmick;
using Korvid.Math;
using static Game.Battle.Character;

namespace Game.Battle;

// Who fights.
public sealed partial class BattleController
{
    /// <summary>Places a unit with all that it brings.</summary>
    /// <param name="createIndex">Who it is, in saves and where units are equally fast.</param>
    public Character SetupChara(int createIndex, CharaSetupInfo info)
    {
        var unit = new Character(this, info, createIndex);
        unit.Setup(info);
        characters.AddManagement(unit);
        return unit;
    }

    /// <summary>The body of a thing that has no unit. Nobody finds it among the others.</summary>
    public Character SetupDummyChara(CharaSetupInfo info) => new(this, info, createIndex: -1);

    /// <summary>Places a thing with its body. Who has no unit of its own is nobody among the units.</summary>
    /// <param name="createIndex">Who its unit is.</param>
    public GimmickBase? SetupGimmick(GimmickBase.CreateGimmickInfo placement, int createIndex)
    {
        var info = CharaSetupInfo.Create(this, FACTION.GIMMICK, placement.HasCharacter ? placement.GetCharacterID() : CharaSetupInfo.INVALID_ID, new Point(placement.m_x, placement.m_y));
        var body = placement.HasCharacter ? SetupChara(createIndex, info) : SetupDummyChara(info);
        return map.AddGimmick(placement, body);
    }

    /// <summary>The farthest first; of two at the same distance the one that came first.</summary>
    public static List<Character> getFarCharaOrder(Character from, IEnumerable<Character> units) =>
        units.OrderByDescending(unit => Point.Distance(from.GetPosPoint(), unit.GetPosPoint())).ToList();
}
