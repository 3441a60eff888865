namespace Game.Data;

/// <summary>For a record whose form in memory differs from its stored one.</summary>
public interface IRecordHooks
{
    void OnBeforeWriting()
    {
    }

    void OnAfterReading()
    {
    }
}
