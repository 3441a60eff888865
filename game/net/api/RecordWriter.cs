using System.Runtime.InteropServices;
using System.Text.Json;

namespace Game.Network.Api;

/// <summary>
/// Writes the records of an answer into the local database. Each element of the answer names the member whose records
/// follow; a key that is missing changes nothing.
/// </summary>
public sealed class RecordWriter
{
    readonly JsonElement[] replace;
    readonly JsonElement[] delete;
    readonly string? owner;

    internal RecordWriter(JsonElement[] replace, JsonElement[] delete, string? owner = null) =>
        (this.replace, this.delete, this.owner) = (replace, delete, owner);

    /// <summary>The same answer, with every record written as the player's own.</summary>
    public RecordWriter AsMyAccount() => new(replace, delete, DatabaseUser.CreateAsMyAccount().GetMemberId());

    /// <summary>The member whom the first element names; empty when there is none.</summary>
    public string FirstMember => replace.Length > 0 ? MemberOf(replace[0]) : "";

    /// <summary>The same answer, with every record written as one member's.</summary>
    public RecordWriter As(string memberId) => new(replace, delete, memberId);

    /// <summary>Stores a list of records.</summary>
    public void List<T>(string key) where T : class, IModel => List<T>(key, _ => "");

    /// <summary>Stores a list of records, each under the member it names itself, if it names one.</summary>
    public void List<T>(string key, Func<T, string> ownerOf) where T : class, IModel
    {
        foreach (var element in replace)
            foreach (var record in Read<List<T>>(element, key, JsonValueKind.Array) ?? [])
                DatabaseUser.CreateAsMember(ownerOf(record) is var named and not ("" or "0") ? named : MemberOf(element)).Register(record);
    }

    /// <summary>Stores a list of records in place of all that the member had of this type.</summary>
    public void Whole<T>(string key) where T : class, IModel
    {
        foreach (var element in replace)
            if (element.TryGetProperty(key, out var list) && list.ValueKind == JsonValueKind.Array)
                DatabaseUser.CreateAsMember(MemberOf(element)).UnregisterAll<T>();
        List<T>(key);
    }

    /// <summary>Stores one record, unless it is empty.</summary>
    public void Single<T>(string key) where T : class, IModel
    {
        foreach (var element in replace)
            if (Read<T>(element, key, JsonValueKind.Object) is { } record && record.GetKey() != "")
                DatabaseUser.CreateAsMember(MemberOf(element)).Register(record);
    }

    /// <summary>Takes records out; the answer lists their keys, or the records themselves.</summary>
    public void Delete<T>(string key) where T : class, IModel
    {
        foreach (var element in delete)
            if (element.TryGetProperty(key, out var list) && list.ValueKind == JsonValueKind.Array)
                foreach (var entry in list.EnumerateArray())
                    DatabaseUser.CreateAsMember(MemberOf(element)).Unregister<T>(
                        entry.ValueKind == JsonValueKind.Object ? Read<T>(entry).GetKey() : entry.ToString());
    }

    /// <summary>Reads a part of the first element only.</summary>
    public T? First<T>(string key) where T : class => replace.Length > 0 && replace[0].TryGetProperty(key, out var value) ? Read<T>(value) : null;

    /// <summary>Reads what an endpoint stores in its own way, element by element.</summary>
    public IEnumerable<(DatabaseUser Member, T Value)> Each<T>(string key) where T : class
    {
        foreach (var element in replace)
            if (element.TryGetProperty(key, out var value) && value.ValueKind is JsonValueKind.Array or JsonValueKind.Object)
                yield return (DatabaseUser.CreateAsMember(MemberOf(element)), Read<T>(value));
    }

    string MemberOf(JsonElement element) =>
        owner ?? (element.TryGetProperty("t_member_id", out var id) ? id.ToString() : DatabaseUser.CreateAsMyAccount().GetMemberId());

    static T? Read<T>(JsonElement element, string key, JsonValueKind kind) where T : class =>
        element.TryGetProperty(key, out var value) && value.ValueKind == kind ? Read<T>(value) : null;

    static T Read<T>(JsonElement value) where T : class => RecordJson.Read<T>(JsonMarshal.GetRawUtf8Value(value));
}
