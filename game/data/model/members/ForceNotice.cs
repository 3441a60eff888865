using System.Text.Json;

namespace Game.Data.Model;

/// <summary>Why the server doesn't let this player in, kept for the scene that tells them.</summary>
public sealed class ForceNotice : IModel
{
    public const string Key = "force_notice_to_user_setting";

    public string message = "";
    public string url = "";

    public string GetKey() => Key;

    /// <summary>Takes the notice out of the body of a refusal; a body without one changes nothing.</summary>
    public static void SettingForAccountBan(byte[] body)
    {
        try
        {
            if (RecordJson.Read<Refusal>(body).data.error is { } notice)
                DatabaseUser.CreateAsMyAccount().Register(notice);
        }
        catch (JsonException error)
        {
            Log.Warn($"The refusal can't be read: {error.Message}");
        }
    }

    sealed class Refusal
    {
        public Data data = new();
    }

    sealed class Data
    {
        public ForceNotice? error = null;
    }
}
