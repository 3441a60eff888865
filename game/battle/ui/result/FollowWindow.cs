/*
 * Asks whether to follow the helper and holds the caller's routine until the window is closed. Ask
 * fills the offer and waits for the node to become inactive, which Cancel brings about. Follow
 * runs as a separate routine: success closes the window, while a refusal with known words swaps
 * the offer for a message whose OK button closes it.
 */
using Game.Net.Api.Friendj;
using Game.UI.Screens.Units;

namespace Game.Battle.UI;

/// <summary>Offers to follow the player whose unit has helped.</summary>
public sealed class FollowWindow : Component
{
    public SceneNode FollowWindowObj = null!, MessageWindow = null!;
    public Text Text = null!, MessageText = null!;
    public CharStatusController CharaStatus = null!;
    public Button FollowBtn = null!, CancelBtn = null!, OKBtn = null!;

    /// <summary>Ends when the player has decided, and heard what became of it.</summary>
    public IEnumerator Ask(MemberFriend helper)
    {
        (Node.Active, FollowWindowObj.Active, MessageWindow.Active) = (true, true, false);
        Text.Value = TextManager.GetFormat(TextId.BATTLE_RESULT_FOLLOW_TEXT, helper.t_members.lv, helper.t_members.name);
        CharaStatus.SetData(0, UICharacter.CreateSupportUICharaData(helper));
        CancelBtn.SetButtonOnClick(Cancel);
        OKBtn.SetButtonOnClick(Cancel);
        FollowBtn.SetButtonOnClick(() => StartRoutine(Follow(helper)));
        // Ask itself only watches Node.Active, so the request has to run beside it.
        yield return Delay.Until(() => !Node.Active);
    }

    public void Cancel() => Node.Active = false;

    /// <summary>After a refusal without words of its own the offer stays.</summary>
    IEnumerator Follow(MemberFriend helper)
    {
        yield return Connection.Wait<Follow.Response>(
            answer => Net.Api.Friendj.Follow.Request.Fetch(answer, (int)Ids.Number(helper.GetKey())),
            out var asked);
        // Success closes through Cancel too, so every way out ends the wait in Ask.
        if (asked.HasSucceeded)
            Cancel();
        else if (asked.Response is { } refusal && Friendship.FollowRefusals.TryGetValue(refusal.error_cd, out var words))
        {
            MessageText.Value = TextManager.GetFormat(words, helper.t_members.name);
            (FollowWindowObj.Active, MessageWindow.Active) = (false, true);
        }
    }
}
