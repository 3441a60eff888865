/*
 * Shows the board in one coroutine: title, board, seven day fields one by one, then a stamp on
 * each day up to dayIndex, and at last everything is deleted and the production exits. Fields,
 * icons and stamps take their ids by adding the day to the first id of a block. Stamps are
 * parented to their fields and fields to the board, so what moves the board moves them all.
 */
namespace Productions;

/// <summary>How gifts for coming back are shown until the script has come that knows them: a week of seven, on its fourth day.</summary>
public sealed class LoginBonusProduction : SkillProductionBase
{
    const string LOGINBONUS_UI_DIR = "LoginBonus/Prefabs/", ITEM_UI_DIR = "Item/Prefabs/";
    const int Days = 7, Columns = 4;

    readonly ObjectListID ef_board_0 = EFFECT, ef_title_base_0 = EFFECT + 1, ef_title_0 = EFFECT + 2, ef_special_icon_0 = EFFECT + 9,
        ef_daily_0 = EFFECT + 10, ef_icon_0 = EFFECT + 20, ef_shoot_0 = EFFECT + 30;

    /// <summary>Today's place, which is stamped last.</summary>
    readonly int dayIndex = 3;

    protected override void setupProductionCharacter() { }

    protected override void Preparation_Camera() => SetupUICamera();

    protected override IEnumerator Action()
    {
        CreateUIEffect(ef_title_base_0, LOGINBONUS_UI_DIR + "BonusTitleBase", pos: V(0, 250, 0), scale: V(0, 1, 1));
        ScaleAbs(ef_title_base_0, S(1), F(8), Up30);
        yield return WaitFrame(10);
        CreateUIEffect(ef_title_0, LOGINBONUS_UI_DIR + "BonusTitle", pos: V(0, 250, 0), scale: S(0.8f), alpha: 0.8f);
        ScaleAbs(ef_title_0, S(1), F(10), Down90);
        SetUIEffectColorA(ef_title_0, 1, F(3));
        yield return WaitFrame(10);
        CreateUIEffect(ef_board_0, LOGINBONUS_UI_DIR + "BaseBoard", alpha: 0);
        // Kept as a handle so that the fade runs beside the bounce, while the fields wait until
        // the bounce has ended, 22 frames later.
        var bounce = StartSubCoroutine(ScaleBounce(ef_board_0));
        SetUIEffectColorA(ef_board_0, 1, F(10));
        yield return bounce;

        CreateUIEffect(ef_special_icon_0, ITEM_UI_DIR + "ItemIcon", pos: V(130, -125.5f, 0), alpha: 0);
        SetParent(ef_special_icon_0, ef_board_0);
        for (var i = 0; i < Days; i++)
        {
            var (column, row) = (i % Columns, i / Columns);
            // Day 0 starts at x -140, y 80.5; day 4, the first of the second row, at x -94, y -36.
            // The shift of 46 is half a column and centres three fields under four. The Move below
            // lifts each by 30.
            CreateUIEffect(ef_daily_0 + i, LOGINBONUS_UI_DIR + "DailyBoard", pos: V(92 * column + 46 * row - 140, 80.5f - 116.5f * row, 0), alpha: 0);
            SetParent(ef_daily_0 + i, ef_board_0);
            Move(ef_daily_0 + i, V(0, 30, 0), F(10), Down30);
            SetUIEffectColorA(ef_daily_0 + i, 1, F(10));
            CreateUIEffect(ef_icon_0 + i, ITEM_UI_DIR + "ItemIcon");
            SetParent(ef_icon_0 + i, ef_daily_0 + i);
            SetPosition(ef_icon_0 + i, V(0, -12, 0));
            yield return WaitFrame(3);
        }
        yield return WaitFrame(30);

        // Days 0 to 2 are stamped 3 frames apart; today's follows after a pause.
        for (var day = 0; day < dayIndex; day++)
        {
            ShootEffect(day);
            yield return WaitFrame(3);
        }
        yield return WaitFrame(30);
        ShootEffect(dayIndex);
        yield return WaitFrame(3);
        yield return WaitFrame(150);
        DeleteAllEffects();
        Exit();
    }

    IEnumerator ScaleBounce(ObjectListID id)
    {
        foreach (var (scale, frames, wait) in new[] { (1.1f, 10, 10), (0.95f, 3, 3), (1.025f, 2, 2), (0.975f, 2, 2), (1f, 1, 5) })
        {
            ScaleAbs(id, S(scale), F(frames), Down30);
            yield return WaitFrame(wait);
        }
    }

    /// <summary>The seal falls, and the whole board jolts.</summary>
    void ShootEffect(int day)
    {
        CreateUIEffect(ef_shoot_0 + day, LOGINBONUS_UI_DIR + "Stamp", duration: F(600));
        SetParent(ef_shoot_0 + day, ef_daily_0 + day);
        SetPosition(ef_shoot_0 + day, V(0, 0, 0));
        // Not waited for: the jolt comes 5 frames later, while the caller goes on to the next
        // stamp.
        StartSubCoroutine(Jolt());

        IEnumerator Jolt()
        {
            yield return WaitFrame(5);
            ObjectMoveShake(ef_board_0, V(0, 5, 0), F(1));
        }
    }
}
