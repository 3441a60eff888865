namespace Game.Data;

/// <summary>Another server than the one that the start has named. Only developers choose one.</summary>
public sealed class ServerCompositionSaveData() : SaveRecord<ServerCompositionSaveData>("NetworkServerComposition")
{
    /// <summary>Who plays there, by the name of the archive's folder.</summary>
    public string environment = "";

    public string address = "";

    /// <summary>The service that knows the maker's accounts; empty where the game's server does.</summary>
    public string parrowId = "";

    /// <summary>Empty, as for every player, where the start decides.</summary>
    public static string Chosen => LocalSaveDataManager.Instance != null && IsExist() ? Instance.address : "";

    public static string ChosenParrowId => LocalSaveDataManager.Instance != null && IsExist() ? Instance.parrowId : "";

    public override void Clear()
    {
        base.Clear();
        environment = address = parrowId = "";
    }
}
