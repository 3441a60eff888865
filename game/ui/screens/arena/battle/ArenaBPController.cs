/*
 * Draws the player's battle points as a row of pictures: StaminaDisplay gets the count, the
 * maximum and the wait from Read, and is asked to reload once BPChargePage tells of a charge.
 */
using Game.UI.Screens.ActPoints;

namespace Game.UI.Screens.Arena;

/// <summary>The player's battle points, one picture each.</summary>
public sealed class ArenaBPController : StaminaDisplay
{
    public Sprite EnableBpSprite = null!;
    public Sprite DisableBpSprite = null!;
    public List<Image> BpImages = [];

    protected override (int Now, int Max, TimeSpan Next) Read(MemberData me, DateTime time)
    {
        me.ReloadBpNow();
        return (me.BpNow, me.BpMax, me.MakeNextBpTimeSpan(time));
    }

    protected override void Show(int now, int max)
    {
        // With 3 points and 5 pictures, indexes 0 to 2 are lit, 3 and 4 dark.
        for (var i = 0; i < BpImages.Count; i++)
            BpImages[i].Sprite = i < now ? EnableBpSprite : DisableBpSprite;
    }

    protected override void OpenCharge() => BPChargePage.Open().Charged.Add(Reload);
}
