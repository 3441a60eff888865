/*
 * Saves records to a real folder, then damages, deletes or blocks the files and checks what a new
 * start of the game reads back. Save writes a member's record and returns its path, and Restart
 * puts up a new LocalSaveDataManager so that the next access reads from disk again. The records
 * are reached through static instances, so each test works on shared state that the constructor
 * sets up and Dispose takes down with the stage. A test must therefore call Restart after touching
 * a file, or it would only see what is still in memory.
 */
namespace Tests;

public sealed class SaveFileTests : IDisposable
{
    readonly TestStage stage = new();

    public SaveFileTests() => Restart();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void A_save_killed_at_any_byte_leaves_the_old_record()
    {
        var path = Save("old");
        var old = File.ReadAllBytes(path);
        Save("new");
        var content = File.ReadAllBytes(path);
        File.WriteAllBytes(path, old);
        // Without the copy, the first load has only the file at path to go by.
        File.Delete(path + ".copy");

        // The bound is inclusive: at written == content.Length all bytes are out, but the callback
        // has not returned, so the new record must not count yet.
        for (var written = 0; written <= content.Length; written++)
        {
            Assert.Throws<Killed>(() => WholeFile.Write(path, file =>
            {
                file.Write(content, 0, written);
                throw new Killed();
            }));
            Restart();
            Assert.Equal("old", MemberAccount.Instance.memberId);
        }

        // The same bytes written without an interruption do take effect, so the loop held back
        // whole content and not content that could not be loaded.
        WholeFile.Write(path, file => file.Write(content));
        Restart();
        Assert.Equal("new", MemberAccount.Instance.memberId);
    }

    [Fact]
    public void That_a_battle_cannot_be_kept_is_told_once_until_there_is_room_again()
    {
        var told = 0;
        LocalSaveDataManager.Instance!.SaveFailed += () => told++;
        var path = Path.Combine(Live.Device.DataFolder, BattleLocalSaveData.Instance.GetKey() + ".dat");
        // Returns the running total, not what this one save added. SaveBeside works in the
        // background, so the stage is stepped until nothing is under way.
        int Save()
        {
            BattleLocalSaveData.SaveBeside();
            stage.StepUntil(() => stage.Background.UnderWay == 0);
            return told;
        }

        // A directory of the same name makes writing the file fail.
        Directory.CreateDirectory(path);
        // The tuple is evaluated from left to right: the first failure raises the count to 1 and
        // the second leaves it there.
        Assert.Equal((1, 1), (Save(), Save()));
        Directory.Delete(path);
        // This save succeeds and ends the silence, so the next failure is told again and the total
        // becomes 2.
        Save();
        File.Delete(path);
        Directory.CreateDirectory(path);
        Assert.Equal(2, Save());
    }

    [Fact]
    public void A_damaged_file_is_kept_and_its_copy_takes_its_place()
    {
        var path = Save("player");
        var whole = File.ReadAllBytes(path);
        for (var left = 0; left < whole.Length; left += 7)
        {
            var damaged = whole[..left];
            // One of the two files is damaged at a time. The load must make it whole again from
            // the other, which the next turn then relies on.
            foreach (var file in new[] { path, path + ".copy" })
            {
                File.WriteAllBytes(file, damaged);
                Restart();
                Assert.Equal("player", MemberAccount.Instance.memberId);
                Assert.Equal(whole, File.ReadAllBytes(file));
            }
        }
        Assert.Equal(0, new FileInfo(path + ".damaged").Length);
        // The second round cut the file to 7 bytes. It is kept under the next free name and does
        // not replace the empty one from the first round.
        Assert.Equal(7, new FileInfo(path + ".damaged2").Length);

        // One flipped bit leaves the length as it was, so only a check of the content can notice
        // it. With both files damaged, the record loads empty.
        File.WriteAllBytes(path, [.. whole[..60], (byte)(whole[60] ^ 1), .. whole[61..]]);
        File.WriteAllBytes(path + ".copy", [.. whole[..90], (byte)(whole[90] ^ 1), .. whole[91..]]);
        Restart();
        Assert.Equal("", MemberAccount.Instance.memberId);
        Assert.False(MemberAccount.IsExist());
    }

    [Fact]
    public void Files_are_enciphered_with_a_key_of_the_player_s_own()
    {
        var path = Save("the-member");
        var first = File.ReadAllText(path);
        Save("the-member");

        // The same record saved twice gives different text, so equal content can't be recognised
        // by comparing files.
        Assert.NotEqual(first, File.ReadAllText(path));
        Assert.DoesNotContain("the-member", first);
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(InFolder("save.key")));

        // A key of an earlier version has no checksum: it counts, and opens nothing here.
        File.WriteAllText(InFolder("save.key"), new string('x', 32));
        Restart();
        Assert.Equal("", MemberAccount.Instance.memberId);
    }

    [Fact]
    public void A_record_is_loaded_when_it_is_first_asked_for()
    {
        Assert.Equal(0, CharaSortLocalSaveData.Instance.SortType);
        CharaSortLocalSaveData.SetData(orderType: 1, sortType: 2);
        Restart();
        Assert.Equal((1, 2), (CharaSortLocalSaveData.Instance.OrderType, CharaSortLocalSaveData.Instance.SortType));

        // Deleting a file keeps what is in memory until the next load; without a file it does nothing at all.
        CharaSortLocalSaveData.Delete();
        Assert.Equal((2, false), (CharaSortLocalSaveData.Instance.SortType, CharaSortLocalSaveData.Instance.isLoad));
        Assert.False(CharaSortLocalSaveData.IsExist());
    }

    [Fact]
    public void Every_type_of_record_has_a_file_of_its_own()
    {
        var manager = LocalSaveDataManager.Instance!;
        var types = Enum.GetValues<LocalSaveDataManager.Type>();
        foreach (var type in types)
            manager.Save(type);

        // Equal counts mean that no two types share a file name, which would make one overwrite
        // the other.
        Assert.Equal(types.Length, Directory.GetFiles(stage.Device.DataFolder, "*.dat").Length);
        Assert.True(File.Exists(InFolder("Battle_v120.dat")));
        Assert.All(types, type => Assert.IsType(manager.GetSaveData(type).GetType(), manager.Load(type)));
    }

    /// <summary>
    /// The limit is 86,400 seconds either way. 86,390 leaves ten seconds for the test to run, and
    /// -86,410 is a time more than a day ahead, with the same margin.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(86_390, true)]
    [InlineData(86_401, false)]
    [InlineData(-86_410, false)]
    public void An_interrupted_battle_waits_for_a_day(int secondsAgo, bool valid) =>
        Assert.Equal(valid, new BattleLocalSaveData { SaveDateTime = DateTime.Now.AddSeconds(-secondsAgo).Ticks }.IsValid());

    [Fact]
    public void The_three_ways_to_repeat_a_battle_are_told_apart()
    {
        var main = new MainLocalSaveData();
        // 3 is set after each type and must not displace it. 0 comes last, after a 2, so it has to
        // be stored to be returned.
        foreach (var type in new[] { 1, 2, 0 })
        {
            main.SetBattleRepeatType(type);
            main.SetBattleRepeatType(3);
            Assert.Equal(type, main.GetBattleRepeatType());
        }
    }

    [Fact]
    public void What_a_player_has_chosen_on_the_first_day_holds()
    {
        var main = MainLocalSaveData.Instance;
        main.Init();
        main.option_etc_power_saving = false;
        MainLocalSaveData.Save();
        Restart();

        MainLocalSaveData.Load()!.ForceInitialize();

        Assert.False(MainLocalSaveData.Instance.option_etc_power_saving);
    }

    string Save(string memberId)
    {
        MemberAccount.Reset(memberId);
        return InFolder("MemberAccount_v100.dat");
    }

    string InFolder(string name) => Path.Combine(stage.Device.DataFolder, name);

    static void Restart() => new SceneNode("saves").AddComponent<LocalSaveDataManager>();

    /// <summary>
    /// Assert.Throws wants this exact type, so a genuine I/O error can't pass for the staged
    /// interruption.
    /// </summary>
    sealed class Killed : Exception;
}
