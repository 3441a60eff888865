namespace Game.Net;

/// <summary>Error codes that leave the player no choice: a newer version is there, or the account is gone.</summary>
static class ForcedWay
{
    static readonly Dictionary<int, Action<ApiResponse>> Table = new()
    {
        [ErrorCode.ERROR_CD_RES_VER_UP] = _ => Recovery.ToTitleAfter(TextManager.Get(TextId.NEW_RESOURCES)),
        [ErrorCode.ERROR_CD_DATA_VER_UP] = _ => Recovery.ToTitleAfter(TextManager.Get(TextId.NEW_DATA)),
        [ErrorCode.ERROR_CD_APP_VER_UP] = GoToStore,
        [ErrorCode.ERROR_CD_PRE_MEMBER_NOT_FOUND] = _ => LoseAccount(),
    };

    /// <summary>Whether the code had its own way; then nobody else is told.</summary>
    public static bool Take(ApiResponse response)
    {
        if (!Table.TryGetValue(response.error_cd, out var way))
            return false;
        way(response);
        return true;
    }

    static void GoToStore(ApiResponse response) =>
        Recovery.TellOnce(TextManager.Get(TextId.NEW_GAME_VERSION), () =>
            Browser.Open(response.StoreUrl, then: () => Recovery.LeaveFor(SceneList.TITLE)));

    /// <summary>The server doesn't know this player any more: forget the account and begin anew. The first answer that says so is enough.</summary>
    static void LoseAccount()
    {
        if (Authentication.Instance!.ShouldSignUp)
            return;
        Authentication.Instance.ForgetAccount();
        MemberAccount.Delete();
        MemberAchievement.Delete();
        BattleLocalSaveData.Delete();
        Recovery.ToTitleAfter(TextManager.Get(TextId.SUCCESSION_ERROR_PRE_MEMBER_NOT_FOUND), TextManager.Get(TextId.SUCCESSION_GO_TO_TITLE));
    }
}
