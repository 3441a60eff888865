using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using Server.Records;

namespace Server.Store;

/// <summary>All records of one player.</summary>
public sealed class Player
{
    readonly List<IRecordTable> tables = [];

    public Player(long id)
    {
        Id = id;
        Members = Table<Member>("t_members", isSingle: true);
        Accounts = Table<MemberAccount>("t_member_accounts", isSingle: true);
        PreMembers = Table<PreMember>("t_pre_member");
    }

    public long Id { get; }

    public RecordTable<Member> Members { get; }
    public RecordTable<MemberAccount> Accounts { get; }
    public RecordTable<PreMember> PreMembers { get; }

    public Member Member => Members.Only!;
    public PreMember PreMember => PreMembers.Only!;

    public IReadOnlyList<IRecordTable> Tables => tables;

    RecordTable<T> Table<T>(string kind, bool isSingle = false, bool hasNumbers = false) where T : class, IRecord
    {
        var type = (JsonTypeInfo<T>)RecordJson.Default.GetTypeInfo(typeof(T))!;
        var table = new RecordTable<T>(kind, type, isSingle, hasNumbers);
        tables.Add(table);
        return table;
    }
}
