namespace Game.UI;

public static class MaterialChangeExtension
{
    /// <summary>Draws pictures with one material and texts with another: those of a node alone, or of all that is below it too.</summary>
    public static void SetMaterial(this SceneNode node, Material? material, Material? textMaterial, bool withChildren)
    {
        foreach (var graphic in withChildren ? node.GetAllInTree<Graphic>(includeInactive: true) : node.Components.OfType<Graphic>())
            graphic.Material = graphic is Text ? textMaterial : material;
    }
}
