using Korvid;

namespace Game.Data;

/// <summary>Keeps what one scene leaves for the next, above all which battle is to be fought.</summary>
public sealed class ShareObjectManager : SingletonBehaviour<ShareObjectManager>
{
    readonly Dictionary<string, ShareObject> dataTable = [];

    public void SetData(ShareObject data) => dataTable[data.GetKey()] = data;

    /// <summary>What is kept under the given object's key.</summary>
    public ShareObject? GetData(ShareObject data) => dataTable.GetValueOrDefault(data.GetKey());
}
