using static Game.Data.Model.Event;

namespace Game.Data;

/// <summary>What a page of event dungeons opens with. Each of the two has its own tabs and title.</summary>
public sealed class DungeonSetting(DungeonMode mode)
{
    static readonly Dictionary<DungeonMode, (TextId Title, DisplayDivision[] Tabs)> Modes = new()
    {
        [DungeonMode.SPQuest] = (TextId.QUEST_HEADER_TITLE_EVENT_DUNGEON, [DisplayDivision.Event, DisplayDivision.CharaEpisode, DisplayDivision.PastEvent]),
        [DungeonMode.Enhancement] = (TextId.QUEST_HEADER_TITLE_ENHANCEMENT_DUNGEON, [DisplayDivision.Enhancement, DisplayDivision.Equipment, DisplayDivision.NotDisplay]),
    };

    public DungeonMode Mode => mode;

    public string HeaderTitle { get; } = TextManager.Get(Modes[mode].Title);

    /// <summary>One a tab. That of past events is hidden as long as there are none.</summary>
    public List<DisplayDivision> DivisionList { get; } = Modes[mode].Tabs
        .Select(tab => tab == DisplayDivision.PastEvent && !HasPastEvents() ? DisplayDivision.NotDisplay : tab)
        .ToList();

    /// <summary>The mode that shows a division.</summary>
    public static DungeonMode FindMode(DisplayDivision division) =>
        Modes[DungeonMode.Enhancement].Tabs.Contains(division) ? DungeonMode.Enhancement : DungeonMode.SPQuest;

    /// <summary>The tab that shows a division.</summary>
    public static int ConvertDivisionToTabNumber(DisplayDivision division) =>
        Math.Max(0, Array.IndexOf(Modes[FindMode(division)].Tabs, division));

    static bool HasPastEvents() => DatabaseUser.CreateAsMyAccount()
        .Find<Data.Model.Event>(one => one.IsEqualDisplayDivision(DisplayDivision.PastEvent)) != null;
}
