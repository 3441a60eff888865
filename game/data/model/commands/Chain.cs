namespace Game.Data.Model;

/// <summary>A pattern of units that makes a chain attack.</summary>
public sealed class Chain : IModel
{
    public int id;
    public int chain_type;
    public string name = "";
    public int overlap;
    public int target_direction;
    public int need_helper_num;
    public int attack_type;
    public int attack_per;
    public List<Position> position = [];

    public string GetKey() => id.ToString();

    /// <summary>The squares of one part in the pattern: the target's, the attacker's or the helpers'.</summary>
    public List<Position> GetPosition(int type) => position
        .Where(square => square.type >= type && square.type < type + ChainPositionType.CHECK_TYPE_RANGE)
        .ToList();

    public sealed class Position
    {
        public int x, y;
        public int type;

        public Position()
        {
        }

        public Position(int x, int y)
        {
            this.x = x;
            this.y = y;
        }

        public Point GetPoint() => new(x, y);
    }
}
