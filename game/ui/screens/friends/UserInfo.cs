namespace Game.UI.Screens.Friends;

/// <summary>Another player's rank and name, and how far it is to the next rank.</summary>
public sealed class UserInfo : Component
{
    public Text UserRank = null!;
    public Text UserName = null!;
    public LevelGauge UserExpSlider = null!;
    public Text UserExpText = null!;

    public void Init(Data.Model.Member member)
    {
        (UserRank.Value, UserName.Value) = (member.lv.ToString(), member.name);
        var curve = Levels.GetExpTbl(LevelsType.UserExp);
        // Of others only the experience within their rank is known.
        UserExpSlider.Show(LevelsType.UserExp, member.lv, curve[Math.Clamp(member.lv, 1, curve.Count) - 1].param2 + member.exp);
        UserExpText.Value = TextManager.GetFormat(TextId.PERCENT, UserExpSlider.Percent);
    }
}
