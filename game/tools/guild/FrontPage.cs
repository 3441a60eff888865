namespace Game.Tools;

/// <summary>Leads to the other pages of its scene.</summary>
public sealed class FrontPage : BasePagePrefab;
