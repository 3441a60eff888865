/*
 * Gets the first state of the home screen, with Failures.Standard unless the caller chooses
 * another policy. HomeResponse registers the common part, and the response adds a draw that is
 * still to be confirmed.
 */
namespace Game.Net.Api.Homej;

/// <summary>Asks for what the home screen needs from its first moment on.</summary>
public static class PreLoad
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Fetch(handling, Failures.Standard);

        public static void Fetch(ResponseHandling<Response> handling, Failures failures) => Get("homej/pre_load", handling, failures);
    }

    public sealed class Response() : HomeResponse<Extra>(
        Notices, HomeBanners.ReplaceAll, Passports, PremiumPassports, ItemActivations, AutoSale, WorldBossDecks)
    {
        protected override void OnReceived()
        {
            base.OnReceived();
            // A missing or unavailable draw is passed over, which leaves a GachaReconfirm
            // registered earlier in place.
            if (extra.gacha_reconfirm is { } drawn && drawn.IsAvailable())
                DatabaseUser.CreateAsMyAccount().Register(drawn);
        }
    }

    public sealed class Extra : HomeExtra
    {
        public GachaReconfirm? gacha_reconfirm;
    }
}
