/*
 * Gets the offers as extra data and declares no record changes, so the caller reads gachas and
 * bonuses from the response, where both lists start empty.
 */
namespace Game.Net.Api.Gachaj;

/// <summary>Asks for the gachas on offer.</summary>
public static class Index
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("gachaj/index", handling);
    }

    public sealed class Response() : ApiResponse<Extra>();

    public sealed class Extra
    {
        public List<Gachas> m_gachas = [];
        public List<GachasBonus> m_gacha_bonus = [];
    }
}
