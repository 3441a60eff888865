namespace Game.Battle;

/// <summary>Warns some squares in its first turn, and strikes them in every one after that.</summary>
public sealed class DamageGimmickWithWarning(CreateGimmickInfo placement, Character body, int createIndex) : GimmickBase(placement, body, createIndex)
{
    const int Targets = 3;

    List<int> squares = [];

    /// <summary>The warned squares.</summary>
    public IReadOnlyList<int> Squares => squares;

    public override Result OnUpdate()
    {
        if (squares.Count > 0)
            return Result.COMMAND;
        var field = Enumerable.Range(0, Map.Count).ToList();
        while (squares.Count < Targets && field.Count > 0)
        {
            var drawn = Dice.Range(0, field.Count);
            squares.Add(field[drawn]);
            field.RemoveAt(drawn);
        }
        return Result.DEFAULT;
    }

    public override bool HasTargettingCommand() => true;

    /// <summary>Whoever stands there by now; also things that can be broken.</summary>
    public override List<Character> GetCommandTargetList() =>
        Map.Battle.GetCharaManager().GetPosIndexTarget(squares, FACTION.PLAYER | FACTION.ENEMY | FACTION.GIMMICK);

    public override BattleLocalSaveData.GimmickInfo Store()
    {
        var record = base.Store();
        record.squares = [.. squares];
        return record;
    }

    public override void Restore(BattleLocalSaveData.GimmickInfo saved)
    {
        base.Restore(saved);
        squares = [.. saved.squares];
    }
}
