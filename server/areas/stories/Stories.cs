namespace Server.Areas;

/// <summary>Hands out the scenes that are played between the battles.</summary>
static class Stories
{
    public static void Tell(Call call)
    {
        // Only a number can name a story, so that the text leads nowhere else.
        var isNumber = int.TryParse(call.Payload.Segment(0), out var number);
        var path = Path.Combine(call.Server.Options.ContentFolder, "master", "stories", $"{number}.json");
        Refusal.If(!isNumber || !File.Exists(path), ErrorCode.NoStory);
        call.Answer.Replace["m_stories"] = JsonNode.Parse(File.ReadAllText(path));
    }
}
