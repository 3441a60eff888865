namespace Game.UI;

/// <summary>A button with a badge that says how much waits behind it.</summary>
public class BatchButton : TextAndButton
{
    const int Most = 99;

    public SceneNode BatchRoot = null!;
    public Text BatchNumText = null!;

    public void SetBatchNum(int num)
    {
        BatchRoot.Active = num > 0;
        BatchNumText.Value = Math.Min(num, Most).ToString();
    }

    /// <summary>Shows that there is something, without a number.</summary>
    public void SetBatchMark(bool isShown) => SetBatchText(isShown ? "!" : "");

    /// <summary>Shows a word; none for "".</summary>
    public void SetBatchText(string word)
    {
        BatchRoot.Active = word != "";
        BatchNumText.Value = word;
    }
}
