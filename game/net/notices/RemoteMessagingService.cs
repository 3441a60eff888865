namespace Game.Net;

/// <summary>Keeps the address of this device for push messages until the server has been told.</summary>
public sealed class RemoteMessagingService
{
    [ThreadStatic] static RemoteMessagingService? instance;

    string toldToken = "";

    public static RemoteMessagingService Instance => instance ??= new RemoteMessagingService();

    /// <summary>Whether push messages reach this device at all.</summary>
    public bool IsReady => Live.Device.PushToken != "";

    /// <summary>Empty once the server knows it.</summary>
    public string GetDeviceToken() => Live.Device.PushToken == toldToken ? "" : Live.Device.PushToken;

    public void ClearKeepingDeviceToken() => toldToken = Live.Device.PushToken;
}
