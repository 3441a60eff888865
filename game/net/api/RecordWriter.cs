namespace Game.Net.Api;

/// <summary>What an answer does to the local database with one kind of record.</summary>
public delegate void Change(RecordWriter writer);

/// <summary>An answer on its way into the local database: its entries, and to whom their records go.</summary>
public sealed record RecordWriter(List<AnswerEntry> Replace, List<AnswerEntry> Delete)
{
    /// <summary>Gets every record, whomever the entries name.</summary>
    public string? Member { get; init; }

    /// <summary>Whether a record that names its owner goes to them.</summary>
    public bool IsByOwner { get; init; }

    public DatabaseUser MemberOf(AnswerEntry entry, string owner = "") => DatabaseUser.CreateAsMember(
        IsByOwner && owner is not ("" or "0") ? owner : Member ?? entry.Member ?? DatabaseUser.CreateAsMyAccount().GetMemberId());
}
