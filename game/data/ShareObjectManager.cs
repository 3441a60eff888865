namespace Game.Data;

/// <summary>
/// Keeps what one scene leaves for the next: which battle is to be fought, which quest the player comes back from. At most one
/// object of each type waits.
/// </summary>
public sealed class ShareObjectManager : SingletonBehaviour<ShareObjectManager>
{
    readonly Dictionary<Type, object> dataTable = [];

    public void SetData<T>(T data) where T : class => dataTable[typeof(T)] = data;

    public T? GetData<T>() where T : class => (T?)dataTable.GetValueOrDefault(typeof(T));

    public void RemoveData<T>() where T : class => dataTable.Remove(typeof(T));

    /// <summary>For another player, or a new beginning.</summary>
    public void Clear() => dataTable.Clear();
}
