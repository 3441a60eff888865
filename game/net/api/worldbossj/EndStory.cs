namespace Game.Net.Api.Worldbossj;

/// <summary>Tells that the player has seen the boss's story, if it has one.</summary>
public static class EndStory
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(string storyNo)
        {
            if (storyNo != "")
                PostSilently("worldbossj/end_story", new { story_no = storyNo });
        }
    }

    public sealed class Response() : ApiResponse();
}
