/*
 * Plays the banner of a lost arena battle at normal speed and then waits for a touch or the back
 * button, both of which end in Leave.
 */
using Game.Production;

namespace Game.Battle.UI;

/// <summary>The opponent in the arena was stronger. When that has been said, a touch leads back.</summary>
public sealed class ArenaLoseCanvas : OneShotBanner
{
    public Button animSkipButton = null!;

    public static ArenaLoseCanvas Open() => Create<ArenaLoseCanvas>("UI/BattleResult/Prefabs/ArenaLoseCanvas");

    protected override IEnumerator? StartSteps()
    {
        BattleHelper.ResetTimeScale();
        BackButtonControllerUtility.AddAction(Leave);
        Stays = true;
        yield return Play();
        animSkipButton.Node.Active = true;
        animSkipButton.SetButtonOnClick(Leave);
    }

    protected override void OnDestroyed()
    {
        BackButtonControllerUtility.RemoveAction(Leave);
        base.OnDestroyed();
    }

    void Leave()
    {
        // The button's own state is the gate: back does nothing while it is inactive, and
        // whichever comes first switches it off, so the arena is entered once.
        if (!animSkipButton.Node.Active)
            return;
        animSkipButton.Node.Active = false;
        BattleKeeper.GoToArena();
    }
}
