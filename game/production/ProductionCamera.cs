using Korvid;

namespace Game.Production;

/// <summary>The camera of the battlefield as productions lead it.</summary>
public sealed class ProductionCamera : BaseBehaviour
{
    public static ProductionCamera? Find() => Live.Find("MainCamera")?.GetComponent<ProductionCamera>();
}
