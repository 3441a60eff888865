namespace Game.Battle;

// What the unit brings into the battle.
public sealed partial class Character
{
    /// <summary>Gives the unit its values, its commands and its passive skills.</summary>
    public void Setup(CharaSetupInfo info)
    {
        new BattleStatus(Status, info, Battle).Fill();
        Commands.setup();
        SetLevels(info);
        Enhanced.UpdateState();
        Status.wait.Set(Status.spd);
    }

    void SetLevels(CharaSetupInfo info)
    {
        var levels = Status.commandLevel;
        foreach (var (slot, command) in Commands.getCommandList().Index())
        {
            command.ApplyLevel(levels.CommandLevelList.ElementAtOrDefault(slot));
            command.ApplyRateToAttackValue(info.SkillAttackValueRate);
            if (info.Monster != null)
                command.GetCommandInfo().ApplyEffectToDescription();
        }

        // Units with a card know theirs already.
        if (info.Monster != null && Status.characterData is { } data)
            foreach (var (passive, level) in data.PassiveSkillList.Values.Zip(levels.PassiveLevelList))
                passive.UpdateWithLv(level);
    }
}
