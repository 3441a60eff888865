namespace Game.Data.Model;

/// <summary>The elements as soul equipment counts them; elsewhere the one without an element is 0.</summary>
public enum AttributeType
{
    Fire = 1,
    Water = 2,
    Tree = 3,
    Light = 4,
    Darkness = 5,
    Normal = 6,
}
