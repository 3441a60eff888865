/*
 * Switches the game between servers and checks that each keeps its own player, with the files of
 * those not in play lying in an archive inside the data folder. Add gives a server a name, and
 * SwitchTo takes that name and exchanges the live files for the archived ones; Keep archives the
 * current player without switching. The constructor registers a player at home and remembers the
 * account, against which later states are compared. Register talks to the test server, while
 * Become writes a player's records directly, for addresses where nobody answers. The live records
 * are static, so the order of switches, saves and restarts within a test matters.
 */
using Game.Http;
using Game.Net;
using Game.Net.Api;
using Game.Net.Api.Maintenancej;
using Game.Tools;
using Server.Http;

namespace Tests;

public sealed class PlayEnvironmentTests : IDisposable
{
    /// <summary>
    /// The .test ending is reserved, so no real host is reached by accident.
    /// </summary>
    const string Elsewhere = "http://elsewhere.test:81/game";

    readonly TestGame game = new();
    readonly string account;

    public PlayEnvironmentTests()
    {
        // The account only gets its id by registering, so this must come before it is read.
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

        // ShouldSignUp shows that the player from home was not taken along to the new server.
        Assert.Equal(("elsewhere.test", "http://elsewhere.test:81/game/x", true),
            (PlayEnvironments.Current, ServerCompositor.ComposeOfWeb.CreateUrl("x"), Authentication.Instance!.ShouldSignUp));

        // A new object must find out from what was stored where the player is and which servers
        // there are.
        new PlayEnvironments().SwitchTo(PlayEnvironments.Home);
        game.Restart();

        Assert.Equal((PlayEnvironments.Home, account), (PlayEnvironments.Current, Account()));
        Assert.True(Register());
    }

    [Fact]
    public void Whoever_has_changed_servers_plays_there_at_once_and_then_goes_on_at_home()
    {
        var environments = new PlayEnvironments();

        // Server names come from the host, so localhost counts as another server although the same
        // one answers. That allows a real registration on both sides.
        environments.SwitchTo(environments.Add(game.Server.Address.ToString().Replace("127.0.0.1", "localhost")));
        // There is no restart between switching and registering: the change has to work in the
        // running game.
        Assert.True(Register());
        var other = Account();
        environments.SwitchTo(PlayEnvironments.Home);

        Assert.True(Register());
        Assert.NotEqual(other, account);
        Assert.Equal(account, Account());
    }

    [Fact]
    public void Whoever_waits_for_a_chosen_server_that_never_answers_can_go_home()
    {
        var environments = new PlayEnvironments();
        environments.SwitchTo(environments.Add(game.Server.Address.ToString().Replace("127.0.0.1", "localhost")));
        // Only requests to maintenancej/ are delayed, so the way home is not held up by the fault.
        game.Server.Faults.Set(Fault.Delay(TimeSpan.FromHours(1)), "maintenancej/");
        Check.Request.Fetch(ResponseHandling<Check.Response>.Create(_ => { }, _ => { }));
        game.Stage.Step(frames: 3);
        // Eleven seconds of stage time are enough for the question about the slow server to
        // appear, which is then answered.
        game.Stage.Step(seconds: 11);

        game.Answer(nameof(TextId.SERVER_IS_SLOW));

        game.Stage.StepUntil(() => game.Stage.Scenes.ActiveName == SceneList.TITLE && PlayEnvironments.Current == PlayEnvironments.Home);
        Assert.Equal(account, Account());
    }

    [Fact]
    public void Two_servers_on_one_host_have_a_player_each_and_may_change_their_ports()
    {
        var environments = new PlayEnvironments();
        var first = environments.Add(Elsewhere);
        environments.SwitchTo(first);
        Become("first");

        // Same host, other port: this must become a server of its own and not open the first one's
        // player.
        environments.SwitchTo(environments.Add("http://elsewhere.test:82/game"));
        Assert.True(Authentication.Instance!.ShouldSignUp);
        // Moving changes the address behind the name but leaves the name and its player, which is
        // why switching to first still works.
        environments.Move(first, "http://elsewhere.test:83/game");
        environments.SwitchTo(first);

        Assert.Equal(("first", "http://elsewhere.test:83/game/x"), (Account(), ServerCompositor.ComposeOfWeb.CreateUrl("x")));
        // An address that is already known gives back the existing name and adds no second entry.
        Assert.Equal(first, environments.Add("http://elsewhere.test:83/game"));
        Assert.Throws<FormatException>(() => environments.Move(PlayEnvironments.Home, Elsewhere));
    }

    [Fact]
    public void A_development_server_has_its_test_servers_beside_it_and_a_service_of_its_own_for_accounts()
    {
        var environments = new PlayEnvironments();
        environments.AddTests();
        // At home there are no test servers to add, so the list stays empty.
        Assert.Empty(environments.Names);

        environments.SwitchTo(environments.Add("http://game-dev.test:81/game"));
        environments.AddTests();
        // The second call must add nothing, as the list of names below has no doubles.
        environments.AddTests();
        environments.MoveParrowId(PlayEnvironments.Current, "http://id.test");
        environments.Move(PlayEnvironments.Current, "http://game-dev.test:82/game");

        Assert.Equal([PlayEnvironments.Home, "game-dev.test", "game-test.test", "game-test2.test"], environments.Names);
        Assert.Equal(("http://id.test/x", "http://game-dev.test:82/game/x"), (ServerCompositor.ComposeOfParrowId.CreateUrl("x"), ServerCompositor.ComposeOfWeb.CreateUrl("x")));
        environments.SwitchTo("game-test.test");
        // Without an address of its own, the account service is sought at the server itself. The
        // port is 81, as the development server had it when its test servers were added; the later
        // move to 82 doesn't reach them.
        Assert.Equal("http://game-test.test:81/game/x", ServerCompositor.ComposeOfParrowId.CreateUrl("x"));
    }

    [Fact]
    public void A_battle_that_is_still_being_written_stays_with_whoever_fights_it()
    {
        var environments = new PlayEnvironments();
        var other = environments.Add(Elsewhere);
        // A million numbers make the file large enough for the write to be still under way when
        // the switch begins.
        BattleLocalSaveData.Instance.breakGimmickInfo = [.. Enumerable.Range(0, 1_000_000)];
        BattleLocalSaveData.SaveBeside();

        environments.SwitchTo(other);
        Assert.False(BattleLocalSaveData.IsExist());
        environments.SwitchTo(PlayEnvironments.Home);

        Assert.True(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void A_damaged_account_does_not_take_the_place_of_the_one_in_the_archive()
    {
        var environments = new PlayEnvironments();
        environments.Keep();
        // The pattern also takes in a copy lying beside the record, so nothing whole is left to
        // restore the account from.
        foreach (var file in Directory.GetFiles(Live.Device.DataFolder, "NetworkAuthentication*"))
            File.WriteAllText(file, "");

        environments.SwitchTo(environments.Add(Elsewhere));

        Assert.Contains(account, Players(environments).Select(player => player.Item1));
    }

    [Fact]
    public void A_change_that_fails_at_any_file_changes_nothing()
    {
        var environments = new PlayEnvironments();
        var other = environments.Add(Elsewhere);
        environments.SwitchTo(other);
        Become("other");
        environments.SwitchTo(PlayEnvironments.Home);

        foreach (var file in Directory.GetFiles(Path.Combine(Archive, other)))
        {
            // The file is held open without sharing, so the switch fails on reaching it. The using
            // covers only the assertion, so the file is free again before the restart.
            using (File.Open(file, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
                Assert.Throws<IOException>(() => environments.SwitchTo(other));
            game.Restart();
            // Checked after each failure, which also means that the next round starts from home
            // again.
            Assert.Equal((PlayEnvironments.Home, account), (PlayEnvironments.Current, Account()));
        }
    }

    [Fact]
    public void A_change_that_breaks_off_between_two_files_loses_nobody()
    {
        var environments = new PlayEnvironments();
        var other = environments.Add(Elsewhere);
        environments.SwitchTo(other);
        Become("other");
        // Gives the other player a battle file, so that the switch runs into the directory that is
        // put in its place below.
        BattleLocalSaveData.Save();
        environments.SwitchTo(PlayEnvironments.Home);
        var before = Players(environments);
        var inTheWay = Directory.CreateDirectory(Path.Combine(Live.Device.DataFolder, BattleLocalSaveData.Instance.GetKey() + ".dat"));

        Assert.ThrowsAny<Exception>(() => environments.SwitchTo(other));
        inTheWay.Delete();
        // As if the game had been killed before all were replaced.
        foreach (var file in Directory.GetFiles(Path.Combine(Archive, other), "MemberAccount*"))
            File.Copy(file, Path.Combine(Live.Device.DataFolder, Path.GetFileName(file)), overwrite: true);
        game.Restart();
        environments = new PlayEnvironments();
        // Archives whatever mixture of files the broken change has left, which must not overwrite
        // either player.
        environments.Keep();

        Assert.Equal(2, before.Length);
        // The first set is the larger one: all players from before must still be there, while
        // further entries are allowed.
        Assert.Subset(Players(environments).ToHashSet(), before.ToHashSet());
    }

    [Fact]
    public void A_battle_that_has_ended_does_not_come_back()
    {
        var environments = new PlayEnvironments();
        BattleLocalSaveData.Save();
        // Puts the battle into the archive. Once it is deleted from the live files, the next
        // switch must remove it there too, or it would return with the way home.
        environments.Keep();
        BattleLocalSaveData.Delete();

        environments.SwitchTo(environments.Add(Elsewhere));
        environments.SwitchTo(PlayEnvironments.Home);

        Assert.False(BattleLocalSaveData.IsExist());
    }

    [Fact]
    public void Whoever_begins_anew_finds_the_old_account_in_the_archive_as_it_was()
    {
        var environments = new PlayEnvironments();
        MemberAchievement.Instance.SetPlayedEndingStoryNo("16");
        MemberAchievement.Save();
        environments.Keep();
        Authentication.Instance!.ForgetAccount();
        MemberAccount.Delete();
        MemberAchievement.Delete();
        // Deleting removes the file; the reset clears what memory still holds, so that the new
        // player doesn't inherit the story number.
        MemberAchievement.Reset();
        // There is no account at this moment, and keeping that state must not replace the archived
        // one.
        environments.Keep();
        Register();

        environments.Keep();

        Assert.Equal([(account, "16"), (Account(), "")], environments.Names
            .Select(name => (environments.Read<NetworkAuthenticationAccountSaveData>(name)!.uniqueId, environments.Read<MemberAchievement>(name)!.playedEndingStoryNo))
            .OrderBy(player => player.uniqueId != account));
    }

    /// <summary>
    /// The name serves as a folder in the archive, so only the host may go into it: the last
    /// address loses its port and its dots. Addresses without a usable host or scheme give null.
    /// </summary>
    [Theory]
    [InlineData("http://..", null)]
    [InlineData("file:///etc", null)]
    [InlineData("elsewhere", null)]
    [InlineData("", null)]
    [InlineData("https://a.test:8080/../../x", "a.test")]
    public void Only_a_server_has_a_folder(string address, string? name) => Assert.Equal(name, PlayEnvironments.NameOf(address));

    static string Account() => NetworkAuthenticationAccountSaveData.Instance.uniqueId;

    /// <summary>
    /// Gives null for a record that can't be read, so a damaged entry shows up as a pair with null
    /// and doesn't break the test.
    /// </summary>
    static (string?, string?)[] Players(PlayEnvironments environments) => [.. environments.Names.Select(name =>
        (environments.Read<NetworkAuthenticationAccountSaveData>(name)?.uniqueId, environments.Read<MemberAccount>(name)?.memberId))];

    /// <summary>
    /// Makes the current player recognisable by one id in both the account and the member record,
    /// and writes the files that a later switch has to carry.
    /// </summary>
    static void Become(string id)
    {
        NetworkAuthenticationAccountSaveData.Instance.uniqueId = id;
        NetworkAuthenticationAccountSaveData.Save();
        MemberAccount.Reset(id);
        MemberAchievement.Save();
    }

    /// <summary>
    /// Runs the game until the registration calls back and returns whether it succeeded.
    /// </summary>
    bool Register() => game.WaitFor<bool>(TemporaryRegistration.Execute);
}
