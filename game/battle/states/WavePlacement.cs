namespace Game.Battle;

/// <summary>Puts units and things on the squares that their formation or their wave gives them.</summary>
static class WavePlacement
{
    public static void PlaceParty(BattleController battle) => Place(battle, PartyOf(battle));

    /// <summary>The enemies of the current wave, then its gimmicks.</summary>
    public static void PlaceWave(BattleController battle)
    {
        battle.WaveCreateIndex = battle.Param.CreateCharaIndex;
        Place(battle, EnemiesOf(battle));
        foreach (var gimmick in battle.Data.GetWaveData(battle.Param.CurrentWaveNum).gimmicks)
            battle.SetupGimmick(gimmick, NextIndex(battle));
        battle.GetMapManager().UpdateCharaPosition();

        // Nobody has a lead over the others.
        battle.GetCharaManager().Reset();
    }

    /// <summary>Everybody who has fought on a side in this wave, in the order of their places; the fallen, too.</summary>
    public static List<Character> RollOf(BattleController battle, FACTION side)
    {
        var (placed, first) = side == FACTION.PLAYER ? (PartyOf(battle), 0) : (EnemiesOf(battle), battle.WaveCreateIndex);
        return [.. placed.Select((info, place) => battle.GetCharaManager().GetFromCreateIndex(first + place) ?? MakeFallen(battle, info))];
    }

    /// <summary>An empty place in the deck keeps its square.</summary>
    static IEnumerable<CharaSetupInfo> PartyOf(BattleController battle) =>
        from place in battle.Data.MakeBattleMemberList().Zip(battle.GetFormationController().GetPositions(FACTION.PLAYER))
        where place.First != null
        select CharaSetupInfo.Create(battle, FACTION.PLAYER, place.First.m_card_id, place.Second);

    static IEnumerable<CharaSetupInfo> EnemiesOf(BattleController battle)
    {
        var (data, wave) = (battle.Data, battle.Param.CurrentWaveNum);
        var squares = data.IsArena ? battle.GetFormationController().GetPositions(FACTION.ENEMY) : data.GetMonsterPosisionList(wave);
        var monsters = data.GetWaveData(wave).monsters;
        return data.GetMonsterCardIdList(wave).Zip(squares)
            .Select((one, place) => CharaSetupInfo.Create(battle, FACTION.ENEMY, one.First, one.Second, monsters.ElementAtOrDefault(place)));
    }

    static void Place(BattleController battle, IEnumerable<CharaSetupInfo> units)
    {
        foreach (var info in units)
            battle.SetupChara(NextIndex(battle), info);
    }

    // The battle has forgotten it: this one is only looked at.
    static Character MakeFallen(BattleController battle, CharaSetupInfo info)
    {
        var unit = new Character(battle, info, createIndex: -1);
        unit.Setup(info);
        unit.Damage(unit.Status.HP);
        return unit;
    }

    static int NextIndex(BattleController battle) => battle.Param.CreateCharaIndex++;
}
