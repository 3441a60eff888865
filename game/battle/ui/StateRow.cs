using Game.TacticalState;

namespace Game.Battle.UI;

/// <summary>The states that somebody is in, with the turns they have left. More than fit take turns.</summary>
public sealed class StateRow : Component
{
    const int Places = 3;

    /// <summary>Of real time: it can be read while the battle rests, too.</summary>
    const double PageSeconds = 1.5;

    readonly List<StateIcon> icons = [];
    string shown = "";

    /// <summary>Counts on as long as the game runs.</summary>
    public static int Page => (int)(Live.Clock.UnscaledTime / PageSeconds);

    public void Show(Character unit)
    {
        var states = StateSelector.SelectByGroupToDisplayOnUI(unit.State.GetController()).FindAll(static state => StateLook.Find(state.GetGroup()) != null);
        var page = states.Count <= Places ? 0 : Page % ((states.Count + Places - 1) / Places);
        var visible = states.Skip(page * Places).Take(Places).Select(static state => (Look: StateLook.Find(state.GetGroup())!, Count: StateLook.CountOf(state))).ToList();
        if (string.Join(' ', visible) is var now && now == shown)
            return;
        shown = now;
        for (var i = 0; i < Places; i++)
        {
            icons[i].Node.Active = i < visible.Count;
            if (i < visible.Count)
                icons[i].Show(visible[i].Look, visible[i].Count);
        }
    }

    protected override void OnCreated()
    {
        for (var i = 0; i < Places; i++)
        {
            var icon = StateIcon.Create(Node);
            icon.Transform.LocalPosition += new Vector3((i - 1) * 33, 0, 0);
            icon.Node.Active = false;
            icons.Add(icon);
        }
    }
}
