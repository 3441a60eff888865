using Korvid;

namespace Game.Battle;

/// <summary>The stage's music from the first entrance on, and that of its boss as soon as he is there.</summary>
public sealed class BattleMusic : BaseBehaviour, IBattleStage
{
    static BattleController Battle => BattleScene.Instance!.Battle!;

    static StageInfo? Stage => Battle.GetBattleStateProcessor().GetParam().BattleData.Stage;

    static bool HasBoss => Battle.GetCharaManager().GetBossMonster().Count > 0;

    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        if (Stage is not { } stage)
            return;
        if (entrance == Entrance.Bosses || (entrance == Entrance.AtOnce && HasBoss))
            SoundPlayer.PlayBGM(stage.boss_bgm_id);
        else if (entrance == Entrance.AtOnce || (entrance == Entrance.FirstParty && !HasBoss))
            SoundPlayer.PlayBGM(stage.bgm_id);
    }

    void IBattleStage.Announce(Notice notice)
    {
        if (notice == Notice.Boss)
            SoundPlayer.StopBGM();
    }

    protected override void OnCreated()
    {
        SoundPlayer.StopBGM();
        BattleScene.Instance!.Join(this);
    }
}
