namespace Game.Tools;

/// <summary>Stages of one kind, to be chosen from a list or by their number.</summary>
public sealed class StageChoice : BaseBehaviour
{
    public DropDown Dropdown = null!;
    public InputField Number = null!;
    public Button PlayButton = null!;

    List<(long Id, string Name)> stages = [];

    /// <param name="chosen">The stage that stands there first; the list's first without it.</param>
    public void Fill(IEnumerable<(long Id, string Name)> all, Action<long> onPlay, long? chosen = null)
    {
        stages = [.. all];
        Dropdown.Options = [.. stages.Select(stage => $"{stage.Id} {stage.Name}")];
        Dropdown.Value = Math.Max(0, stages.FindIndex(stage => stage.Id == chosen));
        Dropdown.ShowChoice();
        // A number that no stage has leaves the choice as it is.
        Number.Changed.Add(text =>
        {
            if (long.TryParse(text, out var id) && stages.FindIndex(stage => stage.Id == id) is >= 0 and var index)
                Dropdown.Value = index;
        });
        PlayButton.SetButtonOnClick(() =>
        {
            if (stages.Count > 0)
                onPlay(stages[Dropdown.Value].Id);
        });
    }
}
