namespace Game.Data.Model;

/// <summary>A table of the master data as its file carries it.</summary>
public sealed class MasterRows<T>
{
    public List<T> master = [];
}
