using Game.Network.Http;

namespace Game.Network.Api.Tutoj;

/// <summary>Gives the new player a name.</summary>
public static class InputName
{
    public sealed class Request : Endpoint<Response>
    {
        public sealed class PostParameter
        {
            public string name = "";
        }

        public static void Fetch(ResponseHandling<Response> handling, string name) =>
            Post("tutoj/inputName", new PostParameter { name = name }, handling);
    }

    public sealed class Response : TutorialResponse;
}
