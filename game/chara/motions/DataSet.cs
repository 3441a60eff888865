namespace Game.Chara;

/// <summary>What a character's commands work on.</summary>
public sealed class DataSet(SkelModel model) : Framework.DataSet
{
    public SkelModel Model => model;
}
