namespace Server.Store;

/// <summary>How answers carry a kind of record.</summary>
[Flags]
enum RecordShape
{
    List = 0,

    /// <summary>The record itself, not in a list.</summary>
    Single = 1,

    /// <summary>The client removes these by numbers, all others by texts.</summary>
    Numbered = 2,

    /// <summary>The server's own notes: not at all.</summary>
    Hidden = 4,
}
