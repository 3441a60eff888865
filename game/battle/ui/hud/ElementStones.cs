namespace Game.Battle.UI;

/// <summary>The stones of the elements as battles show them; those without an element have one, too.</summary>
static class ElementStones
{
    static readonly Dictionary<ElementAttribute.Type, string> Names = new()
    {
        [ElementAttribute.Type.Fire] = "fire",
        [ElementAttribute.Type.Water] = "water",
        [ElementAttribute.Type.Tree] = "wood",
        [ElementAttribute.Type.Light] = "light",
        [ElementAttribute.Type.Darkness] = "darkness",
    };

    public static Sprite? Of(Character unit) =>
        Live.Resources.Load<Sprite>($"UI/Common/Atlas/CommonAtlas#element-{Names.GetValueOrDefault(unit.Status.attribute?.GetElementAttributeType() ?? default, "none")}");
}
