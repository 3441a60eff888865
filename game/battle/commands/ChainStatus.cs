namespace Game.Battle;

/// <summary>The chain attacks in which a unit takes part, and those that strike it.</summary>
public sealed class ChainStatus
{
    int m_chainType, m_recieveType;

    /// <summary>The patterns, in the order of the game's data.</summary>
    public enum ChainType
    {
        PINCER_ATTACK = 0,
        SIEGE_EXTERMINATION = 1,
        TRIANGLE = 2,
        ENTIRE_CHARGE = 3,
        FRONTAL_BREAKTHROUGH = 4,
        PHALANX = 5,
        COVERING_FIRE = 6,
        CROSS_FIRE = 7,
        SALVO = 8,
        BACK_ATTACK = 9,
        CHAIN_TYPE_MAX = 10,
    }

    public bool IsType(ChainType type) => (m_chainType & Bit(type)) != 0;

    public void SetType(ChainType type) => m_chainType |= Bit(type);

    public void RemoveType(ChainType type) => m_chainType &= ~Bit(type);

    public bool IsRecieveType(ChainType type) => (m_recieveType & Bit(type)) != 0;

    public void SetRecieveType(ChainType type) => m_recieveType |= Bit(type);

    public void RemoveRecieveType(ChainType type) => m_recieveType &= ~Bit(type);

    public void ClearTypes() => m_chainType = m_recieveType = 0;

    static int Bit(ChainType type) => 1 << (int)type;
}
