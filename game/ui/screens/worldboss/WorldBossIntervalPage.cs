/*
 * Shows the wait for the next boss. Each Show resets the mask, then either stops the countdown and
 * lets the messenger speak, or draws the boss, counts down to visit.Turn and draws the mask away.
 */
namespace Game.UI.Screens.WorldBoss;

/// <summary>Between two battles: the mist opens on the next boss, or the raven says that nobody is to be seen yet.</summary>
public sealed class WorldBossIntervalPage : Component
{
    const double OpenSeconds = 1.1;

    public WorldBossFace Face = null!;
    public SceneNode Figure = null!;
    public SceneNode Title = null!;
    public SceneNode bossMask = null!;
    public Countdown leftTimeText = null!;
    public MessengerPebbet messengerPebbet = null!;

    public void Show(WorldBossVisit visit)
    {
        // Takes both a time and an id; with only one of them the boss counts as unknown.
        var isKnown = visit.Turn != null && visit.Id != "";
        Figure.Active = Title.Active = isKnown;
        messengerPebbet.SetVisible(!isKnown);
        // An earlier opening may still be running, or have left the mask flat and inactive, so it
        // starts over from full size.
        Live.Tweens.Stop(bossMask.Transform);
        bossMask.Active = true;
        bossMask.Transform.LocalScale = Vector3.One;
        if (!isKnown)
        {
            // Stopped first, so that a countdown from an earlier Show doesn't write over the
            // dashes.
            leftTimeText.Stop();
            leftTimeText.GetComponent<Text>()!.Value = Frame(TextManager.GetFormat(TextId.WORLDBOSS_INTERVAL_TIME_TEXT_FORMAT_MINUTE, "--"));
            return;
        }
        Face.Show(visit.Boss);
        leftTimeText.RunTo(visit.Turn!.Value, TimeWords.NextWorldBoss, frame: Frame);
        bossMask.Transform.ScaleTo(new Vector3(1, 0, 1), OpenSeconds, Ease.Linear).InRealTime().OnComplete(() => bossMask.Active = false);
    }

    static string Frame(string left) => TextManager.GetFormat(TextId.WORLDBOSS_INTERVAL_TIME_TEXT, left);
}
