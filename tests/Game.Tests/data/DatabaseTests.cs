/*
 * These tests fix how records are kept in the shared DatabaseManager, which DatabaseUser reaches
 * by member, record type and key. The constructor puts the services into the scene first, since
 * every access relies on them.
 */
namespace Tests;

public sealed class DatabaseTests : IDisposable
{
    readonly TestStage stage = new();

    public DatabaseTests()
    {
        var services = new SceneNode("services");
        services.AddComponent<LocalSaveDataManager>();
        services.AddComponent<DatabaseManager>();
    }

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Records_stand_under_their_member_type_and_key()
    {
        var member = DatabaseUser.CreateAsMember("7");
        // The second item with id 1 replaces the first but keeps its place in the key order.
        // Integer and string keys reach the same stored object, so the sort set through GetAll is
        // seen by GetOrNull.
        member.Register<Item>([new Item { id = 1, name = "first" }, new Item { id = 2 }, new Item { id = 1, name = "second" }]);
        member.GetAll<Item>()["1"].sort = 5;

        Assert.Equal(["1", "2"], member.GetAll<Item>().Keys);
        Assert.Equal(("second", 5), (member.GetOrNull<Item>(1)!.name, member.GetOrNull<Item>("1")!.sort));
        // Results follow the order of the request, and the unknown key 3 is skipped.
        Assert.Equal([2, 1], member.Get<Item>(["2", "3", "1"]).Select(item => item.id));
        Assert.Null(DatabaseUser.CreateAsMember("8").GetOrNull<Item>(1));

        Assert.True(member.Unregister<Item>("1"));
        Assert.False(member.Unregister<Item>("1"));
        member.UnregisterAll<Item>();
        Assert.Empty(member.GetAll<Item>());
    }

    [Fact]
    public void A_type_is_known_once_it_was_stored_or_asked_for()
    {
        var member = DatabaseUser.CreateAsMember("7");
        member.UnregisterAll<Unit>();
        Assert.False(member.Unregister<Unit>("1"));
        Assert.Empty(member.GetAll<Unit>());
        Assert.False(member.IsData<Unit>());

        // Removing and listing leave the type unknown, but this lookup makes it known although it
        // finds nothing. The order of the calls is thus part of the test.
        Assert.Null(member.GetOrNull<Unit>("1"));
        Assert.True(member.IsData<Unit>());
    }

    [Fact]
    public void Whoever_plays_is_nobody_until_there_is_an_account()
    {
        DataBaseManagerUtility.GetDBUser().Register(new Item { id = 1 });
        Assert.True(DataBaseManagerUtility.IsExistData<Item>(1));

        MemberAccount.Reset("7");
        Assert.Equal("7", DataBaseManagerUtility.GetMemberId());
        // The record was stored before there was an account, so it does not pass to member 7.
        Assert.False(DataBaseManagerUtility.IsExistData<Item>(1));

        DatabaseUser.CreateAsMyAccount().Register(new Item { id = 2 });
        DatabaseUser.CreateAsMember("8").Register(new Item { id = 3 });
        DatabaseManager.Instance!.UnregisterExceptMe();
        Assert.True(DataBaseManagerUtility.IsExistData<Item>(2));
        Assert.False(DatabaseUser.CreateAsMember("8").IsData<Item>());
    }
}
