/*
 * Posts without parameters; PreMembers is the declared change, and TutorialResponse supplies the
 * Extra with gacha_num.
 */
namespace Game.Net.Api.Tutoj;

/// <summary>Draws the player's first units.</summary>
public static class Gacha
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Post("tutoj/gacha", handling);
    }

    public sealed class Response() : TutorialResponse(Mine(PreMembers));
}
