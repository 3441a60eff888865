using Game.Net.Api.App;
using Game.UI.Screens.Account;
using Accountj = Game.Net.Api.Accountj;

namespace Game.UI.Screens.Title;

/// <summary>Goes on here with a game that was played on another machine.</summary>
public sealed class TitleSuccessionCodeInputPage : SuccessionWindow
{
    const string TemplatePath = "UI/Title/SuccessionPage";
    const int TutorialDone = 99;

    protected override TakeOver.Purpose Purpose => TakeOver.Purpose.GoOn;

    public static void Open() => Open<TitleSuccessionCodeInputPage>(TemplatePath);

    protected override IEnumerator Check()
    {
        // On a new machine nobody has logged in yet.
        if (Authentication.Instance!.Token == null)
        {
            bool? isIn = null;
            Authentication.Instance.Execute(hasSucceeded => isIn = hasSucceeded);
            yield return Delay.Until(() => isIn != null);
            if (isIn == false)
                yield break;
        }
        yield return Connection.Ask<Accountj.TakeOver.Response>(answer => Accountj.TakeOver.Request.Fetch(answer, Token, takeOver: 0), out var found, Refusals);
        if (found.HasSucceeded)
            ShowFound(found.Response!.extra);
    }

    protected override IEnumerator Confirm()
    {
        yield return Connection.Ask<Accountj.TakeOver.Response>(answer => Accountj.TakeOver.Request.Fetch(answer, Token, takeOver: 1), out var taken, Refusals);
        if (!taken.HasSucceeded)
            yield break;
        Replace(taken.Response!.extra);
        yield return MessageDialogCanvas.Tell(TextManager.Get(TextId.SUCCESSION_COMPLETE_MESSAGE_1), TextManager.Get(TextId.SUCCESSION_GO_TO_TITLE));
        NowLoading.Instance!.LeaveFor(SceneList.TITLE);
    }

    /// <summary>Nothing of the game that was played here before stays.</summary>
    static void Replace(Accountj.TakeOver.Extra found)
    {
        MainLocalSaveData.Delete();
        BattleLocalSaveData.Delete();
        MemberAccount.Delete();
        MemberAchievement.Delete();
        // Beside the tables, which come anew anyway, lies the list of equipment that the other player hasn't looked at.
        MasterDataFile.DeleteAll();
        MemberAccount.Reset(found.t_member_id);
        MainTutorial.SetLatestStep(found.t_pre_member.Count > 0 ? found.t_pre_member[0].state : TutorialDone);
    }
}
