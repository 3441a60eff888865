namespace Game.UI.Screens.Arena;

/// <summary>Base of the arena's pages. They share what the entrance was told, and their music.</summary>
public abstract class ArenaPage : BasePagePrefab
{
    protected static readonly IReadOnlyDictionary<int, TextId> Refusals = new Dictionary<int, TextId> { [ErrorCode.ERROR_CD_NOT_OPENED_ARENA] = TextId.ARENA_ERROR_GO_TOP };

    protected static DataStorageWhenChangeScenePrefab Home => DataStorageWhenChangeScenePrefab.Instance!;

    protected static ArenaData Arena => Home.Arena;

    public override IEnumerator? DidShow()
    {
        SoundPlayer.PlayBGMIfNeeded(SoundPlayer.BGM_ID.ARINA);
        return null;
    }

    protected override void OnBack() => Pages.BackScene(deleteFlg: true);

    /// <summary>For a page that has nothing to show. It may still be on its way in.</summary>
    protected IEnumerator Leave()
    {
        yield return Delay.Until(() => Pages.IsEnableSceneControl);
        OnBack();
    }
}
