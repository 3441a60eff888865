namespace Game.Production;

/// <summary>A production whose timeline is a script.</summary>
public sealed class ScriptedProduction : SkillProductionBase
{
    string luaFileName = "";

    public static bool Exists(string file) => false;

    public void SetLuaFilename(string fileName) => luaFileName = fileName;
}
