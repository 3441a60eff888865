/*
 * Harms the files of a game between two starts and checks that the player is still the same.
 * Damage picks a file and a way to harm it, Restart runs it while the game is down, and Describe
 * asks the server for everything about the player as one text to compare with the text from
 * before. The rounds of the first test share one game, so each start has to cope with what the
 * earlier ones left.
 */
using Game.Net;

namespace Tests;

/// <summary>Disks fail, and people tidy up: whichever file is hit, the player is still there at the next start.</summary>
public sealed class DamageTests : IDisposable
{
    const int Damages = 30;
    const string Name = "渡鴉";

    /// <summary>
    /// Null stands for a deleted file. The others empty it, cut it off at a random length,
    /// overwrite one byte or blank out up to 4096 bytes.
    /// </summary>
    static readonly Func<byte[], Random, byte[]?>[] Kinds =
    [
        (_, _) => null,
        (_, _) => [],
        (file, dice) => file[..dice.Next(file.Length)],
        (file, dice) => Change(file, dice, length: 1, with: (byte)dice.Next(256)),
        (file, dice) => Change(file, dice, length: 4096, with: 0),
    ];

    readonly TestGame game = new();
    /// <summary>
    /// The seed is fixed so that the same files lead to the same choices in the next run.
    /// </summary>
    readonly Random dice = new(16);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Any_damage_of_one_file_between_two_starts_leaves_the_player_whole()
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        game.Ask<Game.Net.Api.Tutoj.InputName.Response>(handling => Game.Net.Api.Tutoj.InputName.Request.Fetch(handling, Name));
        var before = Describe();
        // Makes sure that the description really shows the player; otherwise the rounds below
        // could compare texts that say nothing.
        Assert.Contains(Name, before);

        for (var i = 0; i < Damages; i++)
        {
            var damage = "";
            game.Restart(meanwhile: () => damage = Damage());
            // As the title does for a device that has an account.
            if (MemberAccount.Instance.GetMemberId() == "" && !Authentication.Instance!.ShouldSignUp)
                game.WaitFor<bool>(TemporaryRegistration.Execute);
            // Round and damage stand on both sides just so that a failure names them.
            Assert.Equal((i, damage, before), (i, damage, Describe()));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_sudden_end_and_a_lost_database_leave_the_player_of_the_last_start(bool isEmptied)
    {
        game.WaitFor<bool>(TemporaryRegistration.Execute);
        var before = Describe();

        game.Restart(meanwhile: () =>
        {
            // The journal no longer fits any database. The file itself is then gone or, with
            // isEmptied, there with a length of zero.
            File.WriteAllText(game.ServerFile + "-wal", "A killed game leaves its journal.");
            File.Delete(game.ServerFile);
            if (isEmptied)
                File.Create(game.ServerFile).Dispose();
        });

        Assert.Equal(before, Describe());
    }

    string Damage()
    {
        string[] folders = [game.Stage.Device.DataFolder, Path.GetDirectoryName(game.ServerFile)!];
        // Files with .damaged in their path are left out. Sorting matters because the order of a
        // directory listing isn't guaranteed, and the dice choose by index.
        var files = folders.SelectMany(folder => Directory.GetFiles(folder, "*", SearchOption.AllDirectories)).Where(file => !file.Contains(".damaged")).Order().ToList();
        var (path, kind) = (files[dice.Next(files.Count)], dice.Next(Kinds.Length));
        if (Kinds[kind](File.ReadAllBytes(path), dice) is { } left)
            File.WriteAllBytes(path, left);
        else
            File.Delete(path);
        return $"{Path.GetFileName(path)} {kind}";
    }

    static byte[] Change(byte[] file, Random dice, int length, byte with)
    {
        // The stretch is clipped at the end of the file: from byte 90 of 100, a length of 4096
        // changes 10 bytes. An empty file gives start 0 and length 0 and stays as it is.
        var start = dice.Next(file.Length);
        file.AsSpan(start, int.Min(length, file.Length - start)).Fill(with);
        return file;
    }

    /// <summary>Name, units and possessions, as the server tells them.</summary>
    string Describe()
    {
        // The answers have to be in before the records are read below, or the text would show an
        // older state.
        game.Ask<Game.Net.Api.Memberj.Index.Response>(handling => Game.Net.Api.Memberj.Index.Request.Fetch(handling, MemberAccount.Instance.GetMemberId()));
        game.Ask<Game.Net.Api.MyCardj.Index.Response>(handling => Game.Net.Api.MyCardj.Index.Request.Fetch(handling, -1));
        game.Ask<Game.Net.Api.Itemj.Index.Response>(handling => Game.Net.Api.Itemj.Index.Request.Fetch(handling, -1));
        game.Ask<Game.Net.Api.Eqj.Index.Response>(Game.Net.Api.Eqj.Index.Request.Fetch);
        var mine = DatabaseUser.CreateAsMyAccount();
        return $"{string.Join(' ', mine.GetAll<Member>().Values.Select(member => $"{member.id} {member.name}"))}: {Write<MemberCard>()} {Write<MemberItem>()} {Write<MemberEquip>()}";

        // Sorted as text, so that a different order of records after a restart doesn't count as a
        // difference.
        string Write<T>() where T : class, IModel => string.Join(' ', mine.GetAll<T>().Values.Select(RecordJson.Write).Order());
    }
}
