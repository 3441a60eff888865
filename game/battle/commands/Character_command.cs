namespace Game.Battle;

/// <summary>A command as one unit knows it: at its level, with what it waits for and where it is turned to.</summary>
public sealed partial class Character_command
{
    // By direction. Rows grow downwards.
    static readonly Point[] m_dirPos = [new(-1, 0), new(0, -1), new(1, 0), new(0, 1)];

    /// <summary>The command as the game's data has it. Shared by all who know it.</summary>
    public readonly CharaCommand initModel;

    CommandInfo commandInfo_;

    public Character_command(CharaCommand model)
    {
        initModel = model;
        commandInfo_ = new CommandInfo(model);
        ApplyLevel(1);
    }

    public Character_command(Skill skill) : this(skill.activeSkill) => m_Skill = skill;

    /// <summary>None for a command that belongs to nobody's card.</summary>
    public Skill? m_Skill { get; }

    public CharaCommand GetModel() => initModel;

    public CommandInfo GetCommandInfo() => commandInfo_;

    /// <summary>Goes on with what a saved battle knows of the command.</summary>
    public void SetCommandInfo(CommandInfo saved) => commandInfo_ = new CommandInfo(saved);

    public string GetName() => commandInfo_.commandName;

    public string GetPreparationName() => commandInfo_.commandPreparationName;

    public string GetDescription() => commandInfo_.description;

    public void SetDescription(string text) => commandInfo_.description = text;

    public int GetID() => commandInfo_.model.id;

    public int GetDistance() => commandInfo_.model.distance;

    public int GetRangeUis() => commandInfo_.model.m_command_range_ui_id;

    public int GetRotationFlag() => commandInfo_.model.rotetion_flg;

    public int GetIconPictureId() => commandInfo_.model.icon_pic_id;

    /// <summary>What it is charged with after use.</summary>
    public int GetInitCoolTime() => commandInfo_.initCoolTime;

    /// <summary>Turns until it is ready.</summary>
    public int getCoolTime() => commandInfo_.model.cool_time;

    public void setCoolTime(int turns) => commandInfo_.model.cool_time = Math.Max(0, turns);

    /// <summary>Turns of preparation still to come.</summary>
    public int getNeedTurn() => commandInfo_.model.need_turn;

    public void setNeedTurn(int turns) => commandInfo_.model.need_turn = Math.Max(0, turns);

    public bool isPreparation() => commandInfo_.isPreparation;

    public void setPreparation(bool on) => commandInfo_.isPreparation = on;

    /// <summary>A command that has a cool time is a special one.</summary>
    public bool isSpecialCommand() => commandInfo_.initCoolTime > 0;

    /// <summary>The effects at the unit's level.</summary>
    public List<CharaCommand.Effect> GetEnhancedEffectList() => commandInfo_.effectList;

    /// <summary>The squares of the chosen range, seen from where it is aimed, turned to the left.</summary>
    public List<Point> GetRangeList() => commandInfo_.rangeList[commandInfo_.rangeIndex].ranges;

    /// <summary>The same squares as they are turned now; none before the first turn.</summary>
    public List<Point> GetCalcRangeList() => commandInfo_.m_calcRangeList;

    public Direction getDirection() => commandInfo_.direction;

    public Point getDirectionPos() => m_dirPos[(int)commandInfo_.direction];

    public void setDirection(Direction direction)
    {
        commandInfo_.direction = direction;
        commandInfo_.m_calcRangeList = GetRangeList().ConvertAll(square => GridGeometry.Turn(square, (int)direction));
    }

    /// <summary>Draws one of the command's ranges.</summary>
    public void UpdateRangeIndex(Dice dice) => commandInfo_.rangeIndex = dice.Range(0, commandInfo_.rangeList.Count);

    /// <summary>Brings the effects to a level.</summary>
    public void ApplyLevel(int level) => (commandInfo_.effectList, commandInfo_.initCoolTime) = initModel.AtLevel(level);

    /// <summary>Some battles make every attack stronger or weaker.</summary>
    public void ApplyRateToAttackValue(float rate)
    {
        if (!IsAttackEffect())
            return;
        foreach (var effect in commandInfo_.effectList.Where(effect => effect.Type == CommandEffectType.ATTACK))
            effect.value = (int)MathF.Floor(effect.value * rate);
    }
}
