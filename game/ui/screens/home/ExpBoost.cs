/*
 * Counts down the two boosts from the player's activations, and hides each when its time is up.
 * FrameStep does its work only when the server's clock has reached another second, which
 * shownSecond remembers. The boost for levels is shown first, because the place of the other
 * depends on whether it is visible.
 */
namespace Game.UI.Screens.Home;

/// <summary>How long what lets units learn faster still works: the one for levels, and the one for evolution.</summary>
public sealed class ExpBoost : Component
{
    /// <summary>Below the other one, if both work.</summary>
    const float First = 15, Second = -15;

    long shownSecond;

    public SceneNode m_expBoostDispRoot = null!, m_evoBoostDispRoot = null!;
    public Text m_expBoostLimitText = null!, m_evoBoostLimitText = null!;

    protected override void FrameStep()
    {
        var now = ServerSyncTime.Instance!.DateTimeNow;
        // Whole division drops the fraction: 10.2 and 10.9 seconds both give 10, and the texts
        // change again at 11.
        if (now.Ticks / TimeSpan.TicksPerSecond == shownSecond)
            return;
        shownSecond = now.Ticks / TimeSpan.TicksPerSecond;
        var active = DatabaseUser.CreateAsMyAccount().GetAll<MemberItemActivation>().Values;
        Show(ServerConst.ITEM_TYPE_EXP_BOOST, m_expBoostDispRoot, m_expBoostLimitText);
        Show(ServerConst.ITEM_TYPE_EVO_EXP_BOOST, m_evoBoostDispRoot, m_evoBoostLimitText);
        m_evoBoostDispRoot.AddRect().Anchored = new Vector2(0, m_expBoostDispRoot.Active ? Second : First);

        void Show(int type, SceneNode root, Text text)
        {
            // The last activation of this type counts; without one, zero time is left and the
            // display is hidden.
            var left = active.LastOrDefault(boost => boost.item_type == type) is { } boost ? boost.end_date.ToFormattedTime() - now : TimeSpan.Zero;
            root.Active = left > TimeSpan.Zero;
            // Total hours keep whole days in the number: 1 day and 2 hours are written as 26
            // hours.
            text.Value = TextManager.GetFormat(TextId.HOME_BOOST_ITEM_LIMIT, (int)left.TotalHours, left.Minutes, left.Seconds);
        }
    }
}
