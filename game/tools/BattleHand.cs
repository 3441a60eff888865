using Game.Battle;
using Game.Battle.Scene;

namespace Game.Tools;

/// <summary>
/// A player's finger that needs no player: it fights the running battle to its end by touching the screen, for scripts and
/// tests. It strikes the nearest enemy if he can be reached, else it goes towards him.
/// </summary>
public sealed class BattleHand : Component
{
    const int FramesBetweenTouches = 2;

    Func<Character, IEnumerator> lead = null!;

    static BattleScene Scene => BattleScene.Instance!;

    static BattleController Battle => Scene.Battle!;

    static MapManager Map => Battle.GetMapManager();

    static bool IsAsked => Battle.Asks == Question.Turn;

    /// <param name="how">
    /// "taps", "draws" for a hand that takes units and draws them to their places, or "loses" for one that lets a party
    /// without strength stand about.
    /// </param>
    public static void Fight(string how)
    {
        var hand = Scene.Node.GetComponent<BattleHand>() ?? Scene.Node.AddComponent<BattleHand>();
        hand.lead = how switch
        {
            "taps" => unit => Strike(unit, draws: false),
            "draws" => unit => Strike(unit, draws: true),
            "loses" => _ => Lose(),
            _ => throw new FormatException($"Nobody fights like \"{how}\"."),
        };
    }

    protected override void Start() => StartRoutine(Steps());

    IEnumerator Steps()
    {
        while (true)
        {
            yield return Delay.Until(static () => Scene.Battle != null && IsAsked && !Scene.IsBusy && Live.Clock.Scale > 0);
            yield return lead(Battle.getControlChara()!);
        }
    }

    static IEnumerator Strike(Character unit, bool draws)
    {
        var enemies = Battle.GetCharaManager().GetByFaction(FACTION.ENEMY).OrderBy(enemy => Steps(enemy.GetPosIndex(), unit.GetPosIndex())).ToList();
        if (draws)
            yield return Touch(unit.GetPosIndex(), FindPlaceNear(enemies[0]));
        foreach (var enemy in enemies)
            for (var tap = 0; tap < 2 && IsAsked; tap++)
                yield return Touch(enemy.GetPosIndex(), enemy.GetPosIndex());
        if (!IsAsked)
            yield break;
        var place = FindPlaceNear(enemies[0]);
        yield return Touch(place, place);
        if (IsAsked)
            yield return Rest();
    }

    static IEnumerator Lose()
    {
        foreach (var unit in Battle.GetCharaManager().GetByFaction(FACTION.PLAYER))
            unit.Status.hp = 1;
        yield return Rest();
    }

    static IEnumerator Rest()
    {
        Live.Events.Click(Live.Find("waitButton")!);
        yield return null;
    }

    static int FindPlaceNear(Character enemy) => Map.GetRange(MapStatusData.State.MoveRange).MinBy(square => Steps(square, enemy.GetPosIndex()));

    static int Steps(int from, int to)
    {
        var (start, end) = (Map.GetCalcPointFromIndex(from), Map.GetCalcPointFromIndex(to));
        return Math.Abs(start.x - end.x) + Math.Abs(start.y - end.y);
    }

    static IEnumerator Touch(int from, int to)
    {
        foreach (var (kind, square) in ((RawInputKind, int)[])[(RawInputKind.PointerDown, from), (RawInputKind.PointerMoved, to), (RawInputKind.PointerUp, to)])
        {
            Live.Stage.Input.Add(new RawInput(kind) { Position = Live.Find("MainCamera")!.GetComponent<Camera>()!.ToScreen(Scene.Field.PositionOf(square)) });
            yield return null;
        }
        for (var i = 0; i < FramesBetweenTouches; i++)
            yield return null;
    }
}
