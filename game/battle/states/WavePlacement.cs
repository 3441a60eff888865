using static Game.Battle.Character;

namespace Game.Battle.StateMachine;

/// <summary>Puts units and things on the squares that their formation or their wave gives them.</summary>
static class WavePlacement
{
    /// <summary>An empty place in the deck keeps its square.</summary>
    public static void PlaceParty(BattleController battle)
    {
        var data = DataOf(battle);
        var squares = battle.GetFormationController().GetPositions(FACTION.PLAYER);
        foreach (var (place, card) in data.MakeBattleMemberList().Index())
            if (card != null && place < squares.Count)
                battle.SetupChara(NextIndex(battle), CharaSetupInfo.Create(battle, FACTION.PLAYER, card.m_card_id, squares[place]));
    }

    /// <summary>The enemies of the current wave, then its gimmicks.</summary>
    public static void PlaceWave(BattleController battle)
    {
        var (data, wave) = (DataOf(battle), battle.GetBattleStateProcessor().GetParam().CurrentWaveNum);
        battle.WaveCreateIndex = battle.GetBattleStateProcessor().GetParam().CreateCharaIndex;
        var squares = data.IsArena ? battle.GetFormationController().GetPositions(FACTION.ENEMY) : data.GetMonsterPosisionList(wave);
        var monsters = data.GetWaveData(wave).monsters;
        foreach (var (place, id) in data.GetMonsterCardIdList(wave).Index())
            if (place < squares.Count)
                battle.SetupChara(NextIndex(battle), CharaSetupInfo.Create(battle, FACTION.ENEMY, id, squares[place]) with { Monster = monsters.ElementAtOrDefault(place) });
        foreach (var gimmick in data.GetWaveData(wave).gimmicks)
            battle.SetupGimmick(gimmick, NextIndex(battle));
        battle.GetMapManager().UpdateCharaPosition();

        // Nobody has a lead over the others.
        battle.GetCharaManager().Reset();
    }

    static BattleData DataOf(BattleController battle) => battle.GetBattleStateProcessor().GetParam().BattleData;

    static int NextIndex(BattleController battle) => battle.GetBattleStateProcessor().GetParam().CreateCharaIndex++;
}
