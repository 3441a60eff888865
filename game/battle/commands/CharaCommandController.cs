using Game.Battle.Map;
using Game.Data.Model;
using Game.TacticalState;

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
        foreach (var skill in unit.Status.characterData?.ActiveSkillList.Values ?? Enumerable.Empty<Data.DataGroup.Skill>())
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

    public string getCommandName() => getCommandName(Current);

    public string getCommandName(int slot) => getCommand(slot)?.GetName() ?? "";

    public string getPreparationName() => getPreparationName(Current);

    public string getPreparationName(int slot) => getCommand(slot)?.GetPreparationName() ?? "";

    /// <summary>As long as the command is being prepared, the preparation's.</summary>
    public string getCurrentCommandName() => getCommandNeedTurn() < 1 ? getCommandName() : getPreparationName();

    public string getDescription() => getDescription(Current);

    public string getDescription(int slot) => getCommand(slot)?.GetDescription() ?? "";

    public int GetRangeUis() => GetRangeUis(Current);

    public int GetRangeUis(int slot) => getCommand(slot)?.GetRangeUis() ?? 0;

    public int GetRotationFlag() => GetRotationFlag(Current);

    public int GetRotationFlag(int slot) => getCommand(slot)?.GetRotationFlag() ?? 0;

    public int GetIconPictureId() => GetIconPictureId(Current);

    public int GetIconPictureId(int slot) => getCommand(slot)?.GetIconPictureId() ?? 0;

    public bool isSpecialCommand() => isSpecialCommand(Current);

    public bool isSpecialCommand(int slot) => getCommand(slot)?.isSpecialCommand() ?? false;

    public Direction getCommandDirection() => getCommandDirection(Current);

    public Direction getCommandDirection(int slot) => getCommand(slot)?.getDirection() ?? Direction.Left;

    public void setCommandDirection(int slot, Direction direction) => getCommand(slot)?.setDirection(direction);

    public int GetInitCoolTime(int slot) => getCommand(slot)?.GetInitCoolTime() ?? 0;

    public int getCommandCoolTime(int slot) => getCommand(slot)?.getCoolTime() ?? 0;

    public void resetCommand() => resetCommand(Current);

    /// <summary>The command has been used. The turn of its use ends too, so that one counts besides.</summary>
    public void resetCommand(int slot) => getCommand(slot)?.setCoolTime(GetInitCoolTime(slot) + 1);

    /// <summary>Brings a command nearer to being ready or delays it, at most to its whole cool time.</summary>
    public void addCoolTime(int slot, int turns) =>
        getCommand(slot)?.setCoolTime(Math.Min(GetInitCoolTime(slot), getCommandCoolTime(slot) + turns));

    /// <summary>One turn of the unit has gone by.</summary>
    public void updateCoolTimeAll() => CureCoolTime(1);

    /// <summary>Brings all commands nearer to being ready.</summary>
    public void CureCoolTime(int turns)
    {
        foreach (var command in m_commandList)
            command.setCoolTime(command.getCoolTime() - turns);
    }

    public int getCommandNeedTurn() => getCommandNeedTurn(Current);

    public int getCommandNeedTurn(int slot) => getCommand(slot)?.getNeedTurn() ?? 0;

    public void setCommandNeedTurn(int slot, int turns) => getCommand(slot)?.setNeedTurn(turns);

    public void resetNeedTurn(int slot) => setCommandNeedTurn(slot, getCommand(slot)?.initModel.need_turn ?? 0);

    public bool isPreparation() => isPreparation(Current);

    public bool isPreparation(int slot) => getCommand(slot)?.isPreparation() ?? false;

    public void setPreparation(int slot, bool on) => getCommand(slot)?.setPreparation(on);

    /// <summary>One turn of preparation has gone by. A command that has acted is no longer prepared.</summary>
    public void updateNeedTurnAll()
    {
        foreach (var command in m_commandList.Where(command => command.isPreparation()))
        {
            if (command.getNeedTurn() > 0)
            {
                command.setNeedTurn(command.getNeedTurn() - 1);
                continue;
            }
            command.setPreparation(false);
            command.setNeedTurn(command.initModel.need_turn);
        }
    }

    /// <summary>Whether the unit can use the command now.</summary>
    public bool IsCommandOK(int slot) => getCommand(slot) is { } command && command.getCoolTime() == 0 && !IsSealed(slot);

    /// <summary>The sides that the chosen command may hit.</summary>
    public FACTION getTargetFaction() => getTargetFaction(Current);

    public FACTION getTargetFaction(int slot) => getCommand(slot) is { } command ? GetTargetFaction(unit, command) : FACTION.INVALID;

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

    /// <summary>Keeps the squares that a command will hit when it has been prepared.</summary>
    public void savePreparetionData() =>
        m_preparetionData.commandEffectRangeTarget = unit.Battle.GetMapManager().GetRange(MapStatusData.State.CommandEffectRangeTarget);

    // States name the slots that they seal from 1 on.
    bool IsSealed(int slot) => StateSelector.SelectSealTarget(unit.State.GetController()).Contains(slot + 1);
}
