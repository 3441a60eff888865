using Game.Battle.Scene;

namespace Game.Battle.UI;

/// <summary>The states that somebody is in, with the turns they have left. More than fit take turns.</summary>
public sealed class StateRow : Component
{
    /// <summary>Of real time: it can be read while the battle rests, too.</summary>
    const double PageSeconds = 1.5;
    const int Places = 3;

    readonly List<StateIcon> icons = [];
    List<(StateLook Look, string Count)> states = [];
    int shownPage = -1;

    /// <summary>Counts on as long as the game runs.</summary>
    static int Page => (int)(Live.Clock.UnscaledTime / PageSeconds);

    /// <summary>The dead are in nothing, also while they still fall.</summary>
    public void Show(Character unit)
    {
        List<(StateLook Look, string Count)> now = unit.IsDead ? [] : [.. StateSelector.SelectByGroupToDisplayOnUI(unit.State.GetController())
            .Select(static state => (Look: StateLook.Find(state.GetGroup())!, Count: StateLook.CountOf(state)))
            .Where(static state => state.Look != null)];
        if (now.SequenceEqual(states))
            return;
        (states, shownPage) = (now, -1);
        Turn();
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Places; i++)
        {
            var icon = StateIcon.Create(Node);
            icon.Node.Active = false;
            icons.Add(icon);
        }
    }

    protected override void FrameStep()
    {
        if (states.Count > Places)
            Turn();
    }

    void Turn()
    {
        var page = states.Count <= Places ? 0 : Page % ((states.Count + Places - 1) / Places);
        if (page == shownPage)
            return;
        shownPage = page;
        var (first, count) = (page * Places, Math.Min(Places, states.Count - page * Places));
        for (var i = 0; i < Places; i++)
        {
            icons[i].Node.Active = i < count;
            if (i < count)
                icons[i].Show(states[first + i].Look, states[first + i].Count);
        }
    }
}
