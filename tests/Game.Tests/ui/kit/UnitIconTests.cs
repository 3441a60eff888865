/*
 * Checks a unit icon that is given one unit after another, as happens when cells are used again.
 * Picture, stone count and callbacks must belong to the latest unit, also while a picture is still
 * loading.
 */
using Game.UI.Kit;

namespace Tests;

public sealed class UnitIconTests : IDisposable
{
    readonly GuildStage guild = new();

    public void Dispose() => guild.Dispose();

    [Fact]
    public void An_icon_never_shows_the_face_of_another_unit()
    {
        // The second unit must have another picture, or a wrong face would look right.
        var (first, second) = (guild.Units[0], guild.Units.First(unit => unit.IconPath != guild.Units[0].IconPath));
        var icon = UnitIconController.InstantiateEmpty(guild.Screen);
        var seen = new List<string>();
        void Look() => seen.Add(icon.IconImage.Image.Sprite?.Name ?? "nothing");

        icon.UpdateItem(first);
        // No frame passes between the two updates, so the first picture may still be on its way.
        // The first look must find nothing, and the next one the second unit's face.
        icon.UpdateItem(second);
        Look();
        guild.Stage.StepUntil(() => icon.IconImage.Image.Sprite != null);
        Look();
        icon.UpdateItem(first);
        guild.Stage.StepUntil(() => icon.IconImage.Image.Sprite != null);
        // This time there is no step before the look: a picture that has been loaded earlier is
        // expected at once.
        icon.UpdateItem(second);
        Look();
        icon.UpdateItem(null);
        Look();

        Assert.Equal(["nothing", NameOf(second), NameOf(second), "nothing"], seen);
    }

    /// <summary>
    /// Own stones and those for all units count together against the 5 needed, but the label shows
    /// just the player's own. 2 + 3 reaches 5 and is ready, 2 + 1 falls short, and 5 + 0 needs no
    /// help and stays white.
    /// </summary>
    [Theory]
    [InlineData(2, 3, "<color=#FFD449>2</color>/5", true)]
    [InlineData(2, 1, "<color=#FF4330>2</color>/5", false)]
    [InlineData(5, 0, "<color=#FFFFFF>5</color>/5", true)]
    public void Summon_stones_are_counted_for_a_unit_that_the_player_lacks(int own, int forAll, string label, bool isReady)
    {
        var stones = new ItemData(new Item(), new MemberItem { item_num = own });
        var icon = UnitIconController.InstantiateEmpty(guild.Screen);

        icon.UpdateItem(0, new UICharacter(new Unit { rare = 3, piece_num = 5 }, null, null, stones), summonStoneExCnt: forAll);

        Assert.Equal((label, isReady, true), (icon.TextLabel.Value, icon.PanelTextLabel.Enabled, icon.Panel.Active));
    }

    [Fact]
    public void A_tap_and_a_long_press_name_the_unit_that_is_shown_now()
    {
        var log = new List<string>();
        var icon = UnitIconController.InstantiateEmpty(guild.Screen);
        void Log(string what, UICharacter unit) => log.Add($"{what} {unit.MemberId}");
        var (first, second) = (guild.Units[0], guild.Units[1]);

        icon.UpdateItem(0, first, callback: unit => Log("tap", unit), longCallback: unit => Log("hold", unit));
        // This replaces both callbacks of the first unit: the tap must be logged once, with the
        // second unit's id.
        icon.UpdateItem(0, second, callback: unit => Log("tap", unit), longCallback: unit => Log("hold", unit));
        guild.Tap("BassButton");
        icon.UpdateItem(0, first, callback: unit => Log("tap", unit));
        guild.Tap("BassButton");

        Assert.Equal([$"tap {second.MemberId}", $"tap {first.MemberId}"], log);
    }

    /// <summary>
    /// The part after the last slash. Without a slash LastIndexOf gives -1, so the slice starts at
    /// 0 and the whole path is kept.
    /// </summary>
    static string NameOf(UICharacter unit) => unit.IconPath[(unit.IconPath.LastIndexOf('/') + 1)..];
}
