namespace Game.Data;

/// <summary>How near a unit is to its next turn.</summary>
public sealed class Wait
{
    public float m_wait;

    public float Get() => m_wait;

    public void Set(float value) => m_wait = value;

    public void Reset() => m_wait = 0;
}
