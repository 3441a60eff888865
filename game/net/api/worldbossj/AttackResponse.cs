namespace Game.Net.Api.Worldbossj;

/// <summary>What an attack on a world boss has brought: the server has fought it already.</summary>
public abstract class AttackResponse(params Change[] changes) : ApiResponse<AttackResponse.Extra>(changes)
{
    protected override void OnReceived()
    {
        if (extra.battle_log?.IsAvailable() == true)
            DatabaseUser.CreateAsMyAccount().Register(new WorldBossBattleLogInstant { log = extra.battle_log });
    }

    public sealed class Extra
    {
        public List<WorldBossAttackResult> attack_result = [];
        public List<WorldBossAttackProduction> attack_production = [];
        public WorldBossBattleLog? battle_log;
    }
}
