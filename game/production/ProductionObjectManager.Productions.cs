namespace Game.Production;

public sealed partial class ProductionObjectManager
{
    /// <summary>The normal attack of each weapon, for commands that have no production of their own.</summary>
    static readonly Dictionary<AttackType, string> NormalAttacks = new()
    {
        [AttackType.SWORD] = "commonSlash1",
        [AttackType.SPEAR] = "commonStab2",
        [AttackType.AX] = "commonStrike1",
        [AttackType.FIST] = "commonStrike6",
        [AttackType.BOW] = "commonArrow1",
        [AttackType.GUN] = "commonGun1",
        [AttackType.WAND] = "commonMagic1",
        [AttackType.BOOK] = "commonMagic1",
    };

    /// <summary>Makes the production whose class has this name; null if there is none.</summary>
    public SkillProductionBase? Create(string className, string objName) =>
        ComponentTypes.Find(className) is { } type && type.IsAssignableTo(typeof(SkillProductionBase)) ? Create(type, objName) : null;

    /// <summary>Makes a production that a script tells.</summary>
    /// <param name="file">Its path among the scripts of productions.</param>
    public ScriptedProduction CreateScripted(string file, string objName)
    {
        var production = (ScriptedProduction)Create(typeof(ScriptedProduction), objName);
        production.SetLuaFilename(file);
        return production;
    }

    /// <summary>Makes what a script tells or, where there is none, the class that has the script's name.</summary>
    public SkillProductionBase? CreateToldOrWritten(string name) => CreateIfWritten(name, name) ?? Create(name[(name.LastIndexOf('/') + 1)..], name);

    /// <summary>A character's command: as its script tells it, else as its class does, else as the weapon strikes.</summary>
    public SkillProductionBase? CreateUniqueCommand(int phylon, int index, AttackType weapon = AttackType.NONE)
    {
        var name = $"ch{phylon:D4}_command{index}";
        return CreateIfWritten($"Skill/{name}", "UniqueCommand")
            ?? Create(name, "UniqueCommand")
            ?? (NormalAttacks.TryGetValue(weapon, out var attack) ? Create(attack, "UniqueCommand") : null);
    }

    /// <summary>Only a few passive skills are shown by a production.</summary>
    public SkillProductionBase? CreatePassiveCommand(string signature) =>
        CreateIfWritten($"Skill/passive_{signature}", "passive") ?? Create($"passive_{signature}", "passive");

    public SkillProductionBase? CreateChainCommand() => Create("CommonChainAttack", "ChainCommand");

    public SkillProductionBase? CreateAdmissionCommand() => Create("CommonAdmission", "Admission");

    public SkillProductionBase? CreateNextAreaCommand() => Create("CommonNextArea", "NextArea");

    public SkillProductionBase? CreateSkipCommand() => Create("CommonSkipAction", "SkipCommand");

    public SkillProductionBase? CreateDeadCommand(bool isBoss) => Create(isBoss ? "commonBossDead" : "commonDead", "DeadCommand");

    /// <summary>A production that anything else than the class of its own makes, for example one that is watched while it plays.</summary>
    public SkillProductionBase Create(Type type, string objName)
    {
        var production = (SkillProductionBase)new SceneNode(objName).AddComponent(type);
        production.Manager = this;
        m_productions.Add(production);
        return production;
    }

    ScriptedProduction? CreateIfWritten(string file, string objName) => ScriptedProduction.Exists(file) ? CreateScripted(file, objName) : null;
}
