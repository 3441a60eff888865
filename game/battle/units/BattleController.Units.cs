namespace Game.Battle;

// Who fights, and what stands on the field besides.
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

    /// <summary>Places a thing with its body. Those that can be hit are units like others; the rest only act.</summary>
    /// <param name="createIndex">Who its unit is.</param>
    public GimmickBase? SetupGimmick(CreateGimmickInfo placement, int createIndex)
    {
        var info = CharaSetupInfo.Create(this, FACTION.GIMMICK, placement.HasCharacter ? placement.GetCharacterID() : CharaSetupInfo.INVALID_ID, new Point(placement.m_x, placement.m_y));
        var body = new Character(this, info, placement.HasCharacter ? createIndex : -1);
        if (placement.HasCharacter)
            body.Setup(info);
        if (placement is { m_type: >= GimmickType.BREAKABLE_PLAYER_BLOCK and <= GimmickType.TRASURE, m_master: { } master })
            StatusBuilder.Set(body.Status, master);
        if (placement.m_type == GimmickType.TRASURE && IsFull(placement.m_master))
            body.Status.dropDataList.Add(new BattleReady.DropItem());
        if (map.AddGimmick(placement, body) is not { } gimmick)
            return null;
        if (placement.HasCharacter && gimmick.CanBeHit)
            characters.AddManagement(body);
        return gimmick;
    }

    /// <summary>A bomb lands where it was thrown; gives its body.</summary>
    public Character? AddGimmick(GimmickBase thrower)
    {
        var bomb = DataBaseManagerUtility.GetDBUser().GetAll<Gimmick>().Values.FirstOrDefault(master => master.gimmick_type == (int)GimmickType.BOMB);
        if (bomb == null || thrower is not OutsidePebbet { Thrown: var square })
            return null;
        var thrown = SetupGimmick(new CreateGimmickInfo(bomb, square.x, square.y), processor.GetParam().CreateCharaIndex++);
        map.UpdateCharaPosition();
        return thrown?.GetCharacter();
    }

    /// <summary>Makes the things of a wave what a saved battle says: some are gone, and others were thrown since.</summary>
    internal void RestoreGimmicks(List<BattleLocalSaveData.GimmickInfo> saved)
    {
        map.KeepGimmicks(saved.Select(one => one.createIndex));
        foreach (var one in saved)
        {
            var gimmick = map.GetGimmickFromCreateIndex(one.createIndex);
            if (gimmick == null && DataBaseManagerUtility.GetData<Gimmick>(one.masterId) is { } master)
                gimmick = SetupGimmick(new CreateGimmickInfo(master, one.x, one.y), one.createIndex);
            gimmick?.Restore(one);
        }
    }

    bool IsFull(Gimmick? chest)
    {
        var param = processor.GetParam();
        return chest != null && param.BattleData.Waves.ElementAtOrDefault(param.CurrentWaveNum)?.drop_gimmick_ids.Contains(chest.id) == true;
    }
}
