namespace Game.Data;

/// <summary>A record that the game keeps on the device between runs.</summary>
public abstract class BaseLocalSaveData
{
    /// <summary>Whether the record counts as it is, and no file need be looked for. It does also where none could be written.</summary>
    public bool isLoad;

    /// <summary>Its file was looked for in vain: until it is saved, nobody looks again.</summary>
    internal bool isMissing;

    /// <summary>Ticks of the device's clock at the last save.</summary>
    public long SaveDateTime;

    /// <summary>The name of the record's file. A new version gets a new file, and the old one is never read again.</summary>
    public abstract string GetKey();

    /// <summary>Runs when the record's file is deleted.</summary>
    public virtual void Clear()
    {
        isLoad = false;
        SaveDateTime = 0;
    }

    public virtual bool IsValid() => true;
}
