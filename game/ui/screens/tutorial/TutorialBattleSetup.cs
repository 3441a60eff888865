using System.Globalization;
using Game.Battle;
using Game.Net.Api.Tutoj;
using Game.UI.Screens.Title;

namespace Game.UI.Screens.Tutorial;

/// <summary>Leads into one of the first day's battles, always to its beginning. <see cref="TutorialBattlePlayer"/> leads on from there.</summary>
public static class TutorialBattleSetup
{
    /// <summary>In which the guild shows what it can do.</summary>
    public const long FirstBattle = 1;

    /// <summary>In which the player leads those who have answered.</summary>
    public const long OwnBattle = 3;

    public static IEnumerator Play(long stage)
    {
        var battle = BattleSetupInfo.Create(stage, BattleSetupInfo.INVALID_ID);
        if (stage == OwnBattle)
        {
            yield return MainTutorialCanvas.Ask<Party.Response>(Party.Request.Fetch, out var told);
            battle.party = told.Response!.extra.party.ConvertAll(static id => int.Parse(id, CultureInfo.InvariantCulture));
            if (battle.party.Count == 0)
                yield return DatabaseSetup.GiveUp();
        }
        BattleLocalSaveData.Delete();
        ShareObjectManager.Instance!.SetData(battle);
        yield return SceneLoader.Instance!.ChangeScene(SceneList.BATTLESCENE);
    }
}
