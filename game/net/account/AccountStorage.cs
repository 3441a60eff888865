/*
 * Copies the account between an Account and the one shared save record, whose existence tells
 * Authentication whether this machine must still sign up.
 */
namespace Game.Net;

/// <summary>Keeps the gateway account in its own saved record.</summary>
static class AccountStorage
{
    public static bool IsExistData => NetworkAuthenticationAccountSaveData.IsExist();

    public static void Save(Account account)
    {
        var record = NetworkAuthenticationAccountSaveData.Instance;
        (record.uniqueId, record.password) = (account.UniqueId, account.Password);
        NetworkAuthenticationAccountSaveData.Save();
    }

    /// <summary>
    /// An empty uniqueId counts as no account, so Authentication.Execute signs up anew.
    /// </summary>
    public static Account? Load() =>
        IsExistData && NetworkAuthenticationAccountSaveData.Instance is { uniqueId: not "" } record ? new Account(record.uniqueId, record.password) : null;

    public static void Delete() => NetworkAuthenticationAccountSaveData.Delete();
}
