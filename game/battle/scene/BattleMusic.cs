namespace Game.Battle.Scene;

/// <summary>The stage's music from the first entrance on, or from that with which a battle goes on, and that of its boss as soon as he is there.</summary>
public sealed class BattleMusic : BaseBehaviour, IBattleStage
{
    static BattleController Battle => BattleScene.Instance!.Battle!;

    static StageInfo? Stage => Battle.Data.Stage;

    static bool HasBoss => Battle.GetCharaManager().GetBossMonster().Count > 0;

    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        var isFirst = entrance is Entrance.AtOnce or Entrance.FirstParty or Entrance.Party && SoundPlayer.GetPlayingBGMInfo().IsNone;
        if (isFirst && !HasBoss && Stage is { } stage)
            SoundPlayer.PlayBGM(stage.bgm_id);
    }

    /// <summary>The wave begins when everybody stands there.</summary>
    void IBattleStage.Announce(Notice notice)
    {
        if (notice == Notice.Boss)
            SoundPlayer.StopBGM();
        else if (notice == Notice.Wave && HasBoss && Stage is { } stage)
            SoundPlayer.PlayBGMIfNeeded(stage.boss_bgm_id);
    }

    protected override void OnCreated()
    {
        SoundPlayer.StopBGM();
        BattleScene.Instance!.Join(this);
    }
}
