using static Game.Data.Model.PassiveSkill;

namespace Game.Battle.Scene;

/// <summary>What heroes call out as they strike, are struck, fall and win.</summary>
public sealed class BattleVoices : BaseBehaviour, IBattleStage
{
    const int Strikes = 3, Struck = 8, Entered = 9, Fallen = 10, Won = 11;

    /// <summary>Many blows may make one action, but nobody cries at each of them.</summary>
    readonly HashSet<Character> hurt = [];

    /// <summary>Whoever explodes cries as he does, and not again when he is gone.</summary>
    Character? burst;

    static BattleScene Scene => BattleScene.Instance!;

    void IBattleStage.Enter(IReadOnlyList<Character> units, Entrance entrance)
    {
        if (entrance == Entrance.FirstParty)
            SoundPlayer.PlayVoiceRandom(units.Select(unit => unit.Status.phylon), Entered);
    }

    void IBattleStage.Play(Outcome outcome)
    {
        hurt.Clear();
        burst = outcome.Passive == EEffectType.DAMAGE_DEPEND_SELF_HP_NO_KILL ? outcome.Executor : null;
        if (burst != null)
            SoundPlayer.PlayVoice(burst.Status.phylon, Fallen);
        else if (outcome is { Passive: EEffectType.DEFAULT, Executor: { } unit })
            SoundPlayer.PlayVoice(unit.Status.phylon, nsRandom.Range(1, 1 + Strikes));
    }

    void IBattleStage.Fall(IReadOnlyList<Character> units) =>
        SoundPlayer.PlayVoiceRandom(units.Where(unit => unit != burst).Select(unit => unit.Status.phylon), Fallen);

    void IBattleStage.Announce(Notice notice)
    {
        if (notice == Notice.StageClear)
            SoundPlayer.PlayVoiceRandom(Scene.Units.All.Where(view => view.Unit.IsPlayer).Select(view => view.Unit.Status.phylon), Won);
    }

    protected override void OnCreated()
    {
        Scene.HitShown += OnHit;
        Scene.Join(this);
    }

    void OnHit(Hit hit)
    {
        if (hit is { Kind: HitKind.Damage, IsMiss: false } && hurt.Add(hit.On))
            SoundPlayer.PlayVoice(hit.On.Status.phylon, Struck);
    }
}
