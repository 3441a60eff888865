using Game.Data.Local;
using Game.Member;
using Game.Network;
using Game.Network.Trellis;
using Game.Tools;

namespace Tests;

public sealed class PlayEnvironmentTests : IDisposable
{
    const string Elsewhere = "http://elsewhere.test:81/game";

    readonly TestGame game = new();
    readonly string account;

    public PlayEnvironmentTests()
    {
        Register();
        account = Account();
    }

    static string Archive => Path.Combine(Live.Device.DataFolder, "EnvArchive");

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_server_has_its_own_player()
    {
        var environments = new PlayEnvironments();

        environments.SwitchTo(environments.Add(Elsewhere));
        game.Restart();

        Assert.Equal(("elsewhere.test", "http://elsewhere.test:81/game/x", true),
            (PlayEnvironments.Current, ServerCompositor.ComposeOfWeb.CreateUrl("x"), Authentication.Instance!.ShouldSignUp));

        new PlayEnvironments().SwitchTo(PlayEnvironments.Home);
        game.Restart();

        Assert.Equal((PlayEnvironments.Home, account), (PlayEnvironments.Current, Account()));
        Assert.True(Register());
    }

    [Fact]
    public void A_change_that_fails_at_any_file_changes_nothing()
    {
        var environments = new PlayEnvironments();
        var other = environments.Add(Elsewhere);
        environments.SwitchTo(other);
        NetworkAuthenticationAccountSaveData.Instance.uniqueId = "other";
        NetworkAuthenticationAccountSaveData.Save();
        MemberAchievement.Save();
        environments.SwitchTo(PlayEnvironments.Home);

        foreach (var file in Directory.GetFiles(Path.Combine(Archive, other)))
        {
            using (File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
                Assert.Throws<IOException>(() => environments.SwitchTo(other));
            game.Restart();
            Assert.Equal((PlayEnvironments.Home, account), (PlayEnvironments.Current, Account()));
        }
    }

    [Fact]
    public void Whoever_begins_anew_finds_the_old_account_in_the_archive()
    {
        var environments = new PlayEnvironments();
        environments.Keep();
        Authentication.Instance!.ForgetAccount();
        MemberAccount.Delete();
        Register();

        environments.Keep();

        Assert.Equal([account, Account()], environments.Names.Select(name => environments.Read<NetworkAuthenticationAccountSaveData>(name)!.uniqueId).Order().OrderBy(id => id != account));
    }

    [Theory]
    [InlineData("http://..", null)]
    [InlineData("file:///etc", null)]
    [InlineData("elsewhere", null)]
    [InlineData("", null)]
    [InlineData("https://a.test:8080/../../x", "a.test")]
    public void Only_a_server_has_a_folder(string address, string? name) => Assert.Equal(name, PlayEnvironments.NameOf(address));

    static string Account() => NetworkAuthenticationAccountSaveData.Instance.uniqueId;

    bool Register() => game.WaitFor<bool>(TemporaryRegistration.Execute);
}
