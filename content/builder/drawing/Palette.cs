/*
 * Holds the shared base colours and turns elements and colour names into colours. Named tries the
 * names of Element first, in any case, and then its own table, which wants exact lower case; an
 * unknown name throws.
 */
namespace Builder.Drawing;

/// <summary>
/// The member names are colour names for Named too, so a member called like an entry of its table
/// would take that entry's place.
/// </summary>
public enum Element { None, Fire, Water, Wood, Light, Darkness }

/// <summary>The colours that everything shares.</summary>
public static class Palette
{
    public static readonly SKColor Ink = SKColor.Parse("#1d2238");
    public static readonly SKColor Night = SKColor.Parse("#232b4d");
    public static readonly SKColor Paper = SKColor.Parse("#fbf3e2");
    /// <summary>
    /// Named spells out the same values for gold, teal and coral, so a change belongs in both
    /// places.
    /// </summary>
    public static readonly SKColor Gold = SKColor.Parse("#f0b64a");
    public static readonly SKColor Teal = SKColor.Parse("#2fa8a0");
    public static readonly SKColor Coral = SKColor.Parse("#ee6a56");

    /// <summary>
    /// None, like a value without a line of its own, gets the grey.
    /// </summary>
    public static SKColor Of(Element element) => SKColor.Parse(element switch
    {
        Element.Fire => "#f0603f",
        Element.Water => "#3f8fe8",
        Element.Wood => "#4fb457",
        Element.Light => "#f5c84b",
        Element.Darkness => "#8a5bd0",
        _ => "#9aa3b5",
    });

    /// <summary>The colours that tables of pictures name: elements, money, materials.</summary>
    public static SKColor Named(string name) => Enum.TryParse<Element>(name, true, out var element) ? Of(element) : SKColor.Parse(name switch
    {
        "gold" => "#f0b64a",
        "teal" => "#2fa8a0",
        "coral" => "#ee6a56",
        "orange" => "#f08a3c",
        "rose" => "#f0608e",
        "health" => "#5fcf80",
        "mana" => "#b07cf0",
        "diamond" => "#7fd4ff",
        "feather" => "#8fa3ea",
        "white" => "#e8ebf4",
        "steel" => "#c9d3e4",
        "leather" => "#b97a4c",
        "night" => "#50609f",
        _ => throw new ArgumentException($"There is no colour {name}."),
    });
}
