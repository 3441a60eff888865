namespace Game.Battle;

/// <summary>The commands of one unit by slot: which one is chosen, and what each of them waits for.</summary>
/// <remarks>A slot that the unit doesn't have reads as nothing, and writing to it does nothing.</remarks>
public sealed partial class CharaCommandController(Character unit)
{
    readonly List<Character_command> m_commandList = [];
    PreparetionData m_preparetionData = new();

    int Current => m_preparetionData.currentCommandIndex;

    /// <summary>Gives the unit the commands of its card, each as it stands in the game's data.</summary>
    public void setup()
    {
        m_commandList.Clear();
        foreach (var skill in unit.Status.characterData?.ActiveSkillList.Values ?? Enumerable.Empty<Skill>())
        {
            var command = new Character_command(skill);
            var description = skill.ActiveParam.SplitDescription;
            command.SetDescription(description.ElementAtOrDefault(1) ?? description[0]);
            m_commandList.Add(command);
        }
        setCommandIndex(0);
    }

    public void addCommand(Character_command command) => m_commandList.Add(command);

    public List<Character_command> getCommandList() => m_commandList;

    public int getCommandNum() => m_commandList.Count;

    public int getCommandIndex() => Current;

    /// <summary>Chooses a command. A unit that prepares one stays with it.</summary>
    public void setCommandIndex(int slot)
    {
        if (isPreparation() || slot == Current)
            return;
        m_preparetionData.currentCommandIndex = slot;
        getCommand()?.UpdateRangeIndex(unit.Battle.Dice);
    }

    public Character_command? getCommand() => getCommand(Current);

    public Character_command? getCommand(int slot) => m_commandList.ElementAtOrDefault(slot);

    /// <summary>As long as the command is being prepared, the preparation's.</summary>
    public string getCurrentCommandName() => getCommand() switch
    {
        null => "",
        { } command when command.getNeedTurn() > 0 => command.GetPreparationName(),
        { } command => command.GetName(),
    };

    public void resetCommand() => resetCommand(Current);

    /// <summary>The command has been used. The turn of its use ends too, so that one counts besides.</summary>
    public void resetCommand(int slot)
    {
        if (getCommand(slot) is { } command)
            command.setCoolTime(command.GetInitCoolTime() + 1);
    }

    /// <summary>Brings a command nearer to being ready or delays it, at most to its whole cool time.</summary>
    public void addCoolTime(int slot, int turns)
    {
        if (getCommand(slot) is { } command)
            command.setCoolTime(Math.Min(command.GetInitCoolTime(), command.getCoolTime() + turns));
    }

    /// <summary>One turn of the unit has gone by.</summary>
    public void updateCoolTimeAll() => CureCoolTime(1);

    /// <summary>Brings all commands nearer to being ready.</summary>
    public void CureCoolTime(int turns)
    {
        foreach (var command in m_commandList)
            command.setCoolTime(command.getCoolTime() - turns);
    }

    public bool isPreparation() => getCommand()?.isPreparation() ?? false;

    /// <summary>One turn of preparation has gone by. A command that has acted is no longer prepared.</summary>
    public void updateNeedTurnAll()
    {
        foreach (var command in m_commandList.Where(command => command.isPreparation()))
        {
            if (command.getNeedTurn() > 0)
                command.setNeedTurn(command.getNeedTurn() - 1);
            else
                EndPreparation(command);
        }
    }

    /// <summary>Gives up what is being prepared: the squares at which it was aimed are no longer there.</summary>
    public void StopPreparation()
    {
        foreach (var command in m_commandList.Where(command => command.isPreparation()))
            EndPreparation(command);
    }

    /// <summary>Whether the unit can use the command now.</summary>
    public bool IsCommandOK(int slot) => getCommand(slot) is { } command && command.getCoolTime() == 0 && !IsSealed(slot);

    public static FACTION GetTargetFaction(Character unit, Character_command command) => command.initModel.GetMainEffect().Target switch
    {
        CommandEffectTarget.TEKI => unit.GetEnemyFaction() | FACTION.GIMMICK,
        CommandEffectTarget.MIKATA => unit.Faction,
        CommandEffectTarget.ALL => unit.Faction | unit.GetEnemyFaction() | FACTION.GIMMICK,
        _ => FACTION.INVALID,
    };

    /// <summary>The square at which the command is aimed; -1 for none.</summary>
    public int getBasePoint() => m_preparetionData.commandBasePoint;

    public void setBasePoint(int square) => m_preparetionData.commandBasePoint = square;

    public PreparetionData getPreparetionData() => m_preparetionData;

    public void setPreparetionData(PreparetionData saved) => m_preparetionData = saved.Clone();

    /// <summary>Keeps the squares that a command will hit when it has been prepared. From here on it counts where the unit is pushed.</summary>
    public void savePreparetionData()
    {
        m_preparetionData.commandEffectRangeTarget = unit.Battle.GetMapManager().GetRange(MapStatusData.State.CommandEffectRangeTarget);
        unit.SetPosIndex(unit.GetPosIndex());
    }

    static void EndPreparation(Character_command command)
    {
        command.setPreparation(false);
        command.setNeedTurn(command.initModel.need_turn);
    }

    // States name the slots that they seal from 1 on.
    bool IsSealed(int slot) => StateSelector.SelectSealTarget(unit.State.GetController()).Contains(slot + 1);
}
