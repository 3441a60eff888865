namespace Game.Chara.Skel.Command;

/// <summary>What a character's commands work on.</summary>
public sealed class DataSet(SkelModel model) : Korvid.CommandProcess.DataSet
{
    public SkelModel Model => model;
}
