namespace Game.Net;

/// <summary>A developer may have chosen a server that never answers. Wherever the game waits for it, this leads back to the usual one.</summary>
public static class ChosenServer
{
    public const string LeaveLabel = "換回原本的伺服器";

    static Action? leave;

    /// <summary>None for players: they are on the usual one.</summary>
    public static Action? Leave => ServerCompositionSaveData.Chosen == "" ? null : leave;

    /// <param name="way">Of whoever keeps the players of other servers.</param>
    public static void LeaveBy(Action way) => leave = way;
}
