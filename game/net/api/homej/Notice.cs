/*
 * Gets the news and lets HomeResponse register the common state before it puts in the new
 * HomeInfo. The stories stay in Extra for the caller to play.
 */
namespace Game.Net.Api.Homej;

/// <summary>Asks what is new on the home screen.</summary>
public static class Notice
{
    public sealed class Request : Endpoint<Response>
    {
        public static void Fetch(ResponseHandling<Response> handling) => Get("homej/notice", handling);
    }

    public sealed class Response() : HomeResponse<Extra>(
        Notices, LoginBonuses, new Records<RookieBonus>("rookie_bonus").ReplaceAll, HomeBanners.ReplaceAll,
        Passports, PremiumPassports, ItemActivations)
    {
        protected override void OnReceived()
        {
            base.OnReceived();
            var mine = DatabaseUser.CreateAsMyAccount();
            // Taken out first, so that the former HomeInfo doesn't outlast an answer that brings
            // none.
            mine.Unregister<HomeInfo>(HomeInfo.Key);
            mine.Register(extra.home_info);
        }
    }

    public sealed class Extra : HomeExtra
    {
        public HomeInfo? home_info;
        public List<int> home_story = [];       // to be played in this order
    }
}
