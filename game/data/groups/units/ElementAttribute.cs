using static Game.Data.ElementAttribute.Type;

namespace Game.Data;

/// <summary>The element of a unit, and how its attacks fare against others.</summary>
public sealed class ElementAttribute
{
    // In percent of the damage.
    public const float EffectNothing = 0;
    public const float EffectWeak = -20;
    public const float EffectStronger = 20;

    static readonly HashSet<(Type Stronger, Type Weaker)> Advantages =
        [(Fire, Tree), (Tree, Water), (Water, Fire), (Light, Darkness), (Darkness, Light)];

    readonly Type type;

    ElementAttribute(Type type) => this.type = type;

    public enum Type
    {
        Normal = 0,
        Fire = 1,
        Water = 2,
        Tree = 3,
        Light = 4,
        Darkness = 5,
    }

    /// <summary>A number that is no element gives the normal one.</summary>
    public static ElementAttribute Create(Type type) => new(Enum.IsDefined(type) ? type : Normal);

    /// <summary>The element's name; none for the normal one.</summary>
    public static string GetAttributeString(Type type) => type switch
    {
        Fire => TextManager.Get(TextId.ATTRIBUTE_FIRE),
        Water => TextManager.Get(TextId.ATTRIBUTE_WATER),
        Tree => TextManager.Get(TextId.ATTRIBUTE_WOOD),
        Light => TextManager.Get(TextId.ATTRIBUTE_LIGHT),
        Darkness => TextManager.Get(TextId.ATTRIBUTE_DARKNESS),
        _ => "",
    };

    public Type GetElementAttributeType() => type;

    public float GetEffect(Type target)
    {
        // Light and darkness hurt each other, so the advantage comes first.
        if (Advantages.Contains((type, target)))
            return EffectStronger;
        return Advantages.Contains((target, type)) ? EffectWeak : EffectNothing;
    }

    public float GetEffect(ElementAttribute target) => GetEffect(target.type);
}
