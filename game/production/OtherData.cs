namespace Game.Production;

/// <summary>One value that a screen hands to its production; it may change while the production runs.</summary>
public sealed class OtherData(int integer = 0, float number = 0, string text = "", bool flag = false)
{
    public OtherData(Action action) : this() => SetEvent(action);

    public int Integer { get; set; } = integer;

    public float Float { get; set; } = number;

    public string String { get; set; } = text;

    public bool Bool { get; set; } = flag;

    /// <summary>What the production calls back.</summary>
    public Action? Event { get; private set; }

    public void SetEvent(Action action) => Event = action;
}

/// <summary>Values in lists, for productions that show many things of a kind.</summary>
public sealed class OtherArrayData
{
    public int[] Integer { get; set; } = [];

    public float[] Float { get; set; } = [];

    public string[] String { get; set; } = [];

    public bool[] Bool { get; set; } = [];
}
