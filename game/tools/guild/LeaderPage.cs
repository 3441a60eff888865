/*
 * Lists the player's units with the leader marked and asks the server to change the leader. Start
 * binds the cells, StartScene fills the list, and picking an icon runs Choose: question, request,
 * then redraw.
 */
using Game.Net.Api.MyCardj;

namespace Game.Tools;

/// <summary>Lets the player choose who leads the guild: a list, a question and a request, as most pages have them.</summary>
public sealed class LeaderPage : BasePagePrefab
{
    public InfiniteScrollCustom Units = null!;

    List<UICharacter> units = [];

    /// <summary>
    /// Read anew for every cell, so a refill shows the current leader.
    /// </summary>
    static int? Leader => MemberData.CreateMine().Member?.t_member_card_id;

    protected override IEnumerator? StartScene()
    {
        units = [.. DataStorageWhenChangeScenePrefab.Instance!.HaveUnitList.Values];
        Units.Count = units.Count;
        Units.Reload(keepPosition: true);
        return null;
    }

    protected override void Start() => Units.Bind<UnitIconController>((index, icon) =>
        icon.UpdateItem(index, units[index], favoriteFlg: units[index].MemberId == Leader, callback: unit => StartRoutine(Choose(unit))));

    IEnumerator Choose(UICharacter unit)
    {
        var question = MessageDialogCanvas.Ask($"要讓{unit.StatusData.name}帶領公會嗎？");
        yield return question;
        // A refusal ends here, before a request is sent.
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Ask<Fav.Response>(answer => Fav.Request.Fetch(answer, unit.MemberId), out _);
        Units.Refill();
    }
}
