namespace Game.Tools;

/// <summary>Starts a battle on any stage.</summary>
public sealed class BattleTool() : ToolScene(ToolGroup.Battle, "關卡", "BattlePreview");

/// <summary>Tries anybody's commands, and chains, on a real field.</summary>
public sealed class CommandTool() : ToolScene(ToolGroup.Battle, "技能連鎖", SceneList.CLIPTEST);

/// <summary>Plays any production on a bare stage.</summary>
public sealed class ProductionTool() : ToolScene(ToolGroup.Battle, "演出", "Productions");
