namespace Game.UI.Kit;

/// <summary>A word that jumps out of something and goes again, when its animator comes to the state "End".</summary>
public sealed class PassingWord : BaseBehaviour
{
    public Text Word = null!;

    /// <summary>Begins anew when it is still there from before.</summary>
    public void Show(string words)
    {
        Hide();
        Word.Value = words;
        Node.Active = true;
    }

    public void Hide() => Node.Active = false;

    protected override void OnCreated() => GetComponent<Animator>()!.WhenEntered("End", Hide);
}
