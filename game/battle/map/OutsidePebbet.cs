namespace Game.Battle;

/// <summary>Walks along the edge of the field and throws bombs onto the column before it.</summary>
public sealed class OutsidePebbet(CreateGimmickInfo placement, Character body, int createIndex) : GimmickBase(placement, body, createIndex)
{
    int? column;
    bool facesRight = true;

    public int Column => column ??= Map.Columns - 1;

    public bool FacesRight => facesRight;

    /// <summary>Where the last bomb has landed.</summary>
    public Point Thrown { get; private set; }

    /// <summary>Throws if there is a free square, and goes on if there is none.</summary>
    public override Result OnUpdate()
    {
        var free = Enumerable.Range(0, Map.Rows).Select(row => new Point(Column, row)).Where(Map.IsCanMovePoint).ToList();
        if (free.Count == 0)
        {
            facesRight = Column == 0 || (Column < Map.Columns - 1 && Dice.Range(0, 2) == 1);
            column = Column + (facesRight ? 1 : -1);
            return Result.DEFAULT;
        }
        Thrown = free[Dice.Range(0, free.Count)];
        return Result.ADD_GIMMICK;
    }

    public override BattleLocalSaveData.GimmickInfo Store()
    {
        var record = base.Store();
        (record.column, record.facesRight) = (Column, facesRight);
        return record;
    }

    public override void Restore(BattleLocalSaveData.GimmickInfo saved)
    {
        base.Restore(saved);
        (column, facesRight) = (saved.column, saved.facesRight);
    }
}
