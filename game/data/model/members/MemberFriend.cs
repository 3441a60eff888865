/*
 * Pairs another player's data with the relation to them, keyed by that player's id, so t_members
 * must be filled before the record is stored.
 */
namespace Game.Data.Model;

/// <summary>Another player, and who of the two follows the other.</summary>
public sealed class MemberFriend : IModel
{
    public int relation;
    public int is_done_like;
    public Member t_members = new();

    public string GetKey() => t_members.id;

    /// <summary>
    /// Relation 1 or 3 gives true; 2, where only the other player follows, gives false.
    /// </summary>
    public bool isFollow() => (RelationType)relation is RelationType.Follow or RelationType.Murual;

    public bool IsDoneLike() => is_done_like > 0;

    public enum RelationType
    {
        None = 0,
        Follow = 1,
        Follower = 2,
        Murual = 3,
    }

    public enum LikeStatus
    {
        NotDone = 0,
        Done = 1,
    }
}
