/*
 * Posts the name as the caller gives it; PreMembers is the declared change, and Extra comes from
 * TutorialResponse.
 */
namespace Game.Net.Api.Tutoj;

/// <summary>Gives the new player a name.</summary>
public static class InputName
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling, string name) => Post("tutoj/inputName", handling, new { name });
    }

    public sealed class Response() : TutorialResponse(PreMembers);
}
