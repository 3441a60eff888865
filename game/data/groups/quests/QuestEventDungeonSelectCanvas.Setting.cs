using Game.Data.DataGroup;
using static Game.Data.Model.Event;

namespace Game.UI;

// The page has two modes, each with its own tabs and title.
public partial class QuestEventDungeonSelectCanvas
{
    static readonly Dictionary<Mode, (TextId Title, DisplayDivision[] Tabs)> Modes = new()
    {
        [Mode.SPQuest] = (TextId.QUEST_HEADER_TITLE_EVENT_DUNGEON, [DisplayDivision.Event, DisplayDivision.CharaEpisode, DisplayDivision.PastEvent]),
        [Mode.Enhancement] = (TextId.QUEST_HEADER_TITLE_ENHANCEMENT_DUNGEON, [DisplayDivision.Enhancement, DisplayDivision.Equipment, DisplayDivision.NotDisplay]),
    };

    public enum Mode
    {
        Enhancement = 0,
        SPQuest = 1,
    }

    /// <summary>The mode that shows a division.</summary>
    public static Mode FindMode(DisplayDivision division) => Modes[Mode.Enhancement].Tabs.Contains(division) ? Mode.Enhancement : Mode.SPQuest;

    /// <summary>The tab that shows a division.</summary>
    public static int ConvertDivisionToTabNumber(DisplayDivision division) =>
        Math.Max(0, Array.IndexOf(Modes[FindMode(division)].Tabs, division));

    /// <summary>What the page opens with.</summary>
    public sealed class Setting(Mode mode)
    {
        public Mode Mode => mode;

        public string HeaderTitle { get; } = TextManager.Get(Modes[mode].Title);

        /// <summary>One a tab. That of past events is hidden as long as there are none.</summary>
        public List<DisplayDivision> DivisionList { get; } = Modes[mode].Tabs
            .Select(tab => tab == DisplayDivision.PastEvent && !HasPastEvents() ? DisplayDivision.NotDisplay : tab)
            .ToList();

        static bool HasPastEvents() => DatabaseUser.CreateAsMyAccount()
            .Find<Data.Model.Event>(one => one.IsEqualDisplayDivision(DisplayDivision.PastEvent)) != null;
    }
}
