namespace Game.Data;

/// <summary>The player at the game's server, and the versions of what was last downloaded.</summary>
public sealed class MemberAccount() : SaveRecord<MemberAccount>("MemberAccount")
{
    const string InitialVersion = "00.00.00";
    public const string InitialMasterDataVersion = "00000000000000";
    const int UnreadableResourceVersion = 10000;

    public string memberId = "";
    public string ResourceVersion = InitialVersion;
    public string MasterDataVersion = InitialMasterDataVersion;
    public string GameVersion = InitialVersion;

    /// <summary>Whether anybody plays here. Who was forgotten is still in memory.</summary>
    public static bool IsRegistered => IsExist() && Instance.memberId != "";

    /// <summary>Whether the server has said what there is to download, for this player.</summary>
    public bool KnowsResources => ResourceVersion is not ("" or InitialVersion);

    /// <summary>Begins anew with another member: everything is to be downloaded again.</summary>
    public static MemberAccount Reset(string memberId)
    {
        var account = Instance;
        account.memberId = memberId;
        account.ResourceVersion = InitialVersion;
        account.MasterDataVersion = InitialMasterDataVersion;
        account.GameVersion = InitialVersion;
        Save();
        return Load() ?? account;
    }

    /// <summary>Whether a record's owner is whoever plays: their own records often name none.</summary>
    public static bool IsMe(string memberId) => memberId is "" or "0" || memberId == Instance.memberId;

    public string GetMemberId() => memberId;

    public string GetResourceVersion() => ResourceVersion;

    public void SetResourceVersion(string value) => ResourceVersion = value;

    public int GetResourceVersionNo() =>
        int.TryParse(ResourceVersion.Replace(".", ""), out var number) ? number : UnreadableResourceVersion;

    public string GetMasterDataVersion() => MasterDataVersion;

    public void SetMasterDataVersion(string value) => MasterDataVersion = value;

    public string GetGameVersions() => GameVersion;
}
