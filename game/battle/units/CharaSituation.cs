namespace Game.Battle;

/// <summary>What has happened around a unit in this wave. Enemies that wait for something go by it.</summary>
public sealed class CharaSituation
{
    [Flags]
    public enum SituationType
    {
        None = 0,
        InRangeTarget = 1 << 0,
        ImRecieveAttacked = 1 << 1,
        FriendRrecieveAttacked = 1 << 2,
        ImActed = 1 << 3,
        FriendActed = 1 << 4,
        ProgressTurn = 1 << 5,
    }

    public SituationType Data { get; set; }

    public void Reset() => Data = SituationType.None;
}
