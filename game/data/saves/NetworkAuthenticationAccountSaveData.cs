namespace Game.Data;

/// <summary>With what this device logs in at the gateway.</summary>
public sealed class NetworkAuthenticationAccountSaveData()
    : SaveRecord<NetworkAuthenticationAccountSaveData>("NetworkAuthenticationAccount")
{
    public string uniqueId = "";
    public string password = "";
}
