namespace Game.Data.Model;

/// <summary>A stage whose battle the player may skip.</summary>
public sealed class MemberSkipStage : IModel
{
    public string id = "";
    public string stage_id = "";
    public int category;

    public string GetKey() => id;
}
