/*
 * Holds the routines that windows run to use an item, diamonds or a boost. UseItem and UseBoost
 * take the same path: ask, send the request, call whenUsed, then tell the result; a refused
 * question or a failed request ends them before whenUsed. UseMoney neither asks nor tells, and
 * leaves both the request and the callback to Connection.Change. Nothing is kept between calls:
 * points and boost ends are read from the member's data when needed.
 */
using Game.Net.Api.Memberj;

namespace Game.UI.Screens.ActPoints;

/// <summary>
/// Brings action points back and starts boosts, wherever the player asks for it: the question, the request, and what has
/// come of it. Who asks is told as soon as it has worked.
/// </summary>
public static class ActPointCharge
{
    public const int MoneyPrice = 50;
    public const int PointsForMoney = 100;

    /// <summary>Diamonds raise the points no further than this.</summary>
    public const int MostByMoney = 1500;

    /// <summary>
    /// Appears in the question's text alone; it doesn't take part in the reckoning here.
    /// </summary>
    const float BoostRate = 1.5f;
    const int SecondsPerHour = 3600;

    static readonly Dictionary<int, TextId> MoneyRefusals = new() { [ErrorCode.ERROR_CD_ACT_IS_FULL] = TextId.AP_CHARGE_FULL_CHARGED };

    static readonly Dictionary<int, TextId> ItemRefusals = new()
    {
        [ErrorCode.ERROR_CD_ACT_RECOVER_MAX] = TextId.AP_CHARGE_LIMIT,
        [ErrorCode.ERROR_CD_NOT_ENOUGH_ITEM] = TextId.ITEMLIST_USE_ERROR_ITEM_INSUFFICIENT,
    };

    /// <summary>
    /// Asks for the count first; that window also limits it to what is held.
    /// </summary>
    public static IEnumerator UseItem(ItemData item, Action whenUsed)
    {
        var question = ActPointChargeConfirmationByItem.Open(item);
        yield return question;
        if (!question.IsAccepted)
            yield break;
        // The count is read from the question after it has closed, so the window object must still
        // give its number then.
        yield return Connection.Change<ItemRecovery.Response>(
            answer => ItemRecovery.Request.Fetch(answer, item.GetId(), question.UseNum),
            out var used, ItemRefusals);
        if (!used.HasSucceeded)
            yield break;
        // Called before the message, so the caller can show the new state while the player is
        // still reading.
        whenUsed();
        var me = MemberData.CreateMine();
        // Brings the points up to date before the text below reads them. The server's own message
        // is preferred; that text stands in when it is empty.
        me.ReloadActNow();
        yield return MessageDialogCanvas.Tell(used.Response!.extra.message is not "" and var message
            ? message
            : TextManager.GetFormat(TextId.ITEMLIST_ITEM_USE_RECOVERY_FINISH, me.ActNow));
    }

    /// <summary>The player has agreed already.</summary>
    public static IEnumerator UseMoney(Action whenUsed) => Connection.Change<Net.Api.Shopj.Recovery.Response>(Net.Api.Shopj.Recovery.Request.Fetch, whenUsed, MoneyRefusals);

    public static IEnumerator UseBoost(ItemData item, Action whenUsed)
    {
        // Whatever isn't ExpBoostTime gets the evo text, so a further kind of boost would need a
        // case of its own.
        var text = item.memberItem.item_type == (int)ItemData.ItemType.ExpBoostTime
            ? TextId.ITEMLIST_ITEM_USE_BOOST_EXP_CONFIRMATION
            : TextId.ITEMLIST_ITEM_USE_BOOST_EVO_EXP_CONFIRMATION;
        // The item's value is in seconds and is added to the latest end among boosts of this type,
        // or to the present time if that is later. With one running until 14:00, a value of 7200
        // gives 16:00 and is written as 2 hours. Having the present time in the list also means
        // that it is never empty when the maximum is taken.
        var end = EndOfBoosts(item.memberItem.item_type).AddSeconds(item.GetValue());
        var question = MessageDialogCanvas.Ask(
            TextManager.GetFormat(text, item.GetName(), item.GetValue() / SecondsPerHour, BoostRate, Write(end)),
            TextManager.Get(TextId.MESSAGE_DIALOG_USE), TextManager.Get(TextId.MESSAGE_DIALOG_CANCEL));
        yield return question;
        if (!question.IsAccepted)
            yield break;
        yield return Connection.Change<ItemBoost.Response>(answer => ItemBoost.Request.Fetch(answer, item.GetId()), out var used, ItemRefusals);
        if (!used.HasSucceeded)
            yield break;
        whenUsed();
        // The end is read anew from the member's data, not taken from the forecast in the
        // question.
        yield return MessageDialogCanvas.Tell(
            TextManager.GetFormat(TextId.ITEMLIST_ITEM_USE_BOOST_FINISH, item.GetName(), Write(EndOfBoosts(item.memberItem.item_type))));
    }

    /// <summary>One boost follows another of its kind.</summary>
    static DateTime EndOfBoosts(int type) => DatabaseUser.CreateAsMyAccount().GetAll<MemberItemActivation>().Values
        .Where(active => active.item_type == type)
        .Select(active => active.end_date.ToFormattedTime())
        .Append(ServerSyncTime.Instance!.DateTimeNow)
        .Max();

    /// <summary>
    /// Dates are reckoned in Japanese time and turned into the player's local time only here, for
    /// display.
    /// </summary>
    static string Write(DateTime date) =>
        TimeComputer.ConvertJSTtoLocal(date).ToString(TextManager.Get(TextId.OUTPUT_LIMIT_DATE_FORMAT));
}
