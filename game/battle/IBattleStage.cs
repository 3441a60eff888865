namespace Game.Battle;

/// <summary>Shows a battle. The rules tell it what has happened and stand still while it is busy. They ask it nothing else.</summary>
public interface IBattleStage
{
    bool IsBusy => false;

    /// <summary>The field and everybody's models; nobody is seen yet.</summary>
    void Build(int wave) { }

    void Enter(IReadOnlyList<Character> units, Entrance entrance) { }

    /// <summary>The party goes on to the next wave.</summary>
    void Leave(IReadOnlyList<Character> party) { }

    void Announce(Notice notice) { }

    void Turn(Character? unit, GimmickBase? gimmick) { }

    /// <summary>Draw it anew when it suits. May come several times a step.</summary>
    void Refresh(Shown what) { }

    /// <summary>The unit stands on its new square already.</summary>
    void Move(Character unit, int from) { }

    /// <summary>A state that acts as a turn begins, or a passive skill's cure.</summary>
    void Ail(Character unit, State state, Hit? hit) { }

    void Play(Outcome outcome) { }

    /// <summary>They may rise again.</summary>
    void Fall(IReadOnlyList<Character> units) { }

    /// <summary>A gimmick walks, warns of its squares, or throws a new bomb.</summary>
    void Act(GimmickBase gimmick, Character? thrown) { }

    /// <summary>Chains, passive skills, the ground under a unit. An empty list takes the plates away.</summary>
    void Say(PlateKind kind, IReadOnlyList<Plate> plates) { }

    /// <summary>The moment to keep the battle: <see cref="BattleController.Save"/> fills the record.</summary>
    void Save() { }

    void End(BattleWinLose result) { }
}

public enum Entrance
{
    AtOnce,
    FirstParty,
    Party,
    Enemies,
    Bosses,
}

public enum Notice
{
    Wave,
    Boss,
    WaveWon,
    StageClear,
}

public enum PlateKind
{
    Chain,
    Passive,
    Gimmick,
}

[Flags]
public enum Shown
{
    Ranges = 1,
    Order = 2,
    Units = 4,
}

/// <summary>One plate that tells why something happens.</summary>
public sealed record Plate(Character Executor, string Name, string Description, string Colour, IReadOnlyList<Character> Units);
