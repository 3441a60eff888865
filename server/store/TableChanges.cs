namespace Server.Store;

/// <summary>What a request changed in one kind of a player's records.</summary>
/// <param name="Written">The rows by their keys, as they stand now.</param>
/// <param name="Removed">The keys of rows that are gone.</param>
sealed record TableChanges(IRecordTable Table, Dictionary<string, byte[]> Written, List<string> Removed)
{
    public bool Any => Written.Count > 0 || Removed.Count > 0;
}
