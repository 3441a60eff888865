namespace Game.UI.Kit;

// The sizes that icons of units, equipment and things have.
public sealed partial class CommonIcon
{
    /// <summary>The factor of each size.</summary>
    public static readonly IReadOnlyList<float> ScaleList = [1, 0.59375f, 0.5f, 0.44f, 0.34375f, 0.3125f, 0.3f, 0.1953125f];

    public static Vector3 ScaleOf(ScaleType type) => new(new Vector2(ScaleList[(int)type]), 1);

    public enum ScaleType
    {
        E_128PX = 0,
        E_76PX = 1,
        E_64PX = 2,
        E_51PX = 3,
        E_44PX = 4,
        E_40PX = 5,
        E_38PX = 6,
        E_25PX = 7,
    }
}
