namespace Engine;

/// <summary>
/// The control that is lit up: the one under the resting mouse, or the one to which the tab key has come, which the enter
/// key taps.
/// </summary>
sealed class Choice(Stage stage)
{
    /// <summary>Screen points within which controls stand in one row.</summary>
    const float RowHeight = 24;

    readonly ScreenView view = new(stage);
    Control? chosen;
    bool isByKey;

    public void Hover(Vector2 position)
    {
        var under = stage.Events.IsOn ? stage.Events.TopAt(position)?.GetUpward<Control>() : null;
        Choose(under is { IsAwake: true, Interactable: true } ? under : null, byKey: false);
        stage.Input.PointerLook = chosen switch { null => PointerLook.Arrow, InputField => PointerLook.Text, _ => PointerLook.Hand };
    }

    public void Leave() => Choose(null, byKey: false);

    public void Take(Key key, bool isShifted)
    {
        switch (key)
        {
            case Key.Tab:
                GoOn(isShifted ? -1 : 1);
                break;
            case Key.Enter or Key.Space when isByKey && chosen is not (null or InputField) && CanReach(chosen):
                stage.Events.Click(chosen.Node);
                break;
            case Key.Enter when view.Alive<Button>().Where(button => button.Confirms && CanReach(button)).Take(2).ToList() is [var button]:
                stage.Events.Click(button.Node);
                break;
        }
    }

    /// <summary>To the next control in reading order, or the one before; a field listens at once.</summary>
    void GoOn(int step)
    {
        var all = view.Alive<Control>().Where(CanReach).Select(control => (Control: control, Place: view.PlaceOf(control.Node)))
            .OrderByDescending(entry => MathF.Round(entry.Place.Y / RowHeight)).ThenBy(entry => entry.Place.X).Select(entry => entry.Control).ToList();
        if (all.Count == 0)
            return;
        var from = all.IndexOf(stage.Interface.Focused ?? chosen!);
        stage.Interface.Focused?.End();
        Choose(all[from < 0 && step < 0 ? ^1 : (from + step + all.Count) % all.Count], byKey: true);
        (chosen as InputField)?.Focus();
    }

    bool CanReach(Control control) => view.WhyNot(control.Node) is null;

    void Choose(Control? control, bool byKey)
    {
        isByKey = byKey;
        if (ReferenceEquals(chosen, control))
            return;
        if (chosen != null)
            chosen.IsChosen = false;
        chosen = control;
        if (control != null)
            control.IsChosen = true;
    }
}
