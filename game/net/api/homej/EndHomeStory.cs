namespace Game.Net.Api.Homej;

/// <summary>Tells that the player has seen a story of the home screen.</summary>
public static class EndHomeStory
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(int storyNo) => PostSilently("homej/end_home_story", new { story_no = storyNo });
    }

    public sealed class Response() : ApiResponse();
}
