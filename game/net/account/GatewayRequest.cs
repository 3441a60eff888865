using Korvid.Network.Http;
using Korvid.Network.Trellis;

namespace Game.Network.Trellis;

/// <summary>Sign-up and log-in at the gateway: the account travels in the header, and the answer's header holds the token.</summary>
sealed class GatewayRequest(string path, Account account, Action<HttpAnswer> onSucceeded, int refusal, Action onRefused)
    : Http.WebRequest(path, new RequestSetting(Verb.Post, ServerCompositor.ComposeOfWeb.CreateUrl(path))
    {
        Header = { ["X-UUID"] = account.UniqueId, ["X-PASSWORD"] = account.Password },
        FormParam = { ["form"] = "nothing" },
    })
{
    protected override void HandleSuccess(HttpAnswer answer) => onSucceeded(answer);

    protected override bool HandleFailure(HttpAnswer answer)
    {
        if (answer.Status != refusal)
            return base.HandleFailure(answer);
        onRefused();
        return true;
    }
}
