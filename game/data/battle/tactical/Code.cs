namespace Game.Data.Battle.Tactical;

/// <summary>A code as the battle save writes it: <c>{"id": 3}</c>. Everywhere else it is its enumeration's member.</summary>
public record struct Code<T> where T : struct, Enum
{
    public T id;

    public static implicit operator Code<T>(T id) => new() { id = id };

    public static implicit operator T(Code<T> code) => code.id;
}
