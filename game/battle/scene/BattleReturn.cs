using static Game.Net.ErrorCode;

namespace Game.Battle.Scene;

/// <summary>
/// Asks whether a stored battle can go on. The game may have ended just before the server heard of the battle's beginning, or
/// just after it had heard of its end: so it is told of the beginning once more, which costs nothing if it knows.
/// </summary>
public sealed class BattleReturn
{
    static readonly int[] Over = [ERROR_CD_BATTLE_CANNOT_START, ERROR_CD_BATTLEEND_NOT_BATTLE_ID];

    /// <summary>False for a battle that is over, which is forgotten then; null as long as nobody has answered.</summary>
    public bool? CanGoOn { get; private set; }

    public IEnumerator Run()
    {
        var battle = BattleLocalSaveData.Instance.responseType_.battle;
        return battle.category == (int)BattleData.StageType.Arena
            ? Ask<Net.Api.Arenaj.Start.Response>(told => Net.Api.Arenaj.Start.Request.Fetch(told, $"{battle.battle_id}"))
            : Ask<Net.Api.Battlej.Start.Response>(told => Net.Api.Battlej.Start.Request.Fetch(told, $"{battle.battle_id}"));
    }

    IEnumerator Ask<T>(Action<ResponseHandling<T>> begin) where T : ApiResponse
    {
        yield return Connection.Wait<T>(begin, out var asked);
        if (asked.Response is not { } answer)
            yield break;
        if (Over.Contains(answer.error_cd))
        {
            BattleLocalSaveData.Delete();
            yield return MessageDialogCanvas.Tell(TextId.TITLE_BATTLE_IS_OVER);
        }
        CanGoOn = BattleLocalSaveData.IsExist();
    }
}
