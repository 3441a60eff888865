namespace Game.Net.Api.Friendj;

/// <summary>An answer that also tells how many likes the player may still give today.</summary>
public abstract class LikeResponse<TExtra>(params Change[] changes) : ApiResponse<TExtra>(changes) where TExtra : LikeExtra, new()
{
    protected override void OnReceived() => DatabaseUser.CreateAsMyAccount().Register(extra.like);
}

public class LikeExtra
{
    public LikeData? like;
}
