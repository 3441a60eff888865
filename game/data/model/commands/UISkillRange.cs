namespace Game.Data.Model;

/// <summary>The little grid that the screens draw for a skill's range.</summary>
public sealed class UISkillRange : IModel
{
    public int id;
    public List<Position> range = [];

    public string GetKey() => id.ToString();

    public sealed class Position
    {
        public int x, y, type;
    }
}
