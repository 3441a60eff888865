namespace Game.Tools;

/// <summary>The first way to put parties together.</summary>
public sealed class DeckOrganizationTool() : ToolScene(ToolGroup.Prototypes, "隊伍編成", "D_DeckOrganization");

/// <summary>The first list of units.</summary>
public sealed class CharaListTool() : ToolScene(ToolGroup.Prototypes, "角色一覽", "D_Chara");

/// <summary>The window that units had before there was anything in it.</summary>
public sealed class UnitWindowTool() : ToolScene(ToolGroup.Prototypes, "角色視窗", "D_Unit");

/// <summary>The first shop.</summary>
public sealed class ShopTool() : ToolScene(ToolGroup.Prototypes, "商店", "D_Shop");
