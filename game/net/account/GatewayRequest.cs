using Game.Http;

namespace Game.Net;

/// <summary>Sign-up and log-in at the gateway: the account travels in the header, and the answer's header holds the token.</summary>
/// <param name="refusals">What to do where the gateway says no, by status.</param>
/// <param name="onLost">Runs when nothing comes of the request.</param>
sealed class GatewayRequest(
    string path, Account account, Action<HttpAnswer> onSucceeded, IReadOnlyDictionary<int, Action> refusals, Action onLost)
    : WebRequest(path, new RequestSetting(Verb.Post, ServerCompositor.ComposeOfWeb.CreateUrl(path))
    {
        Header = { ["X-UUID"] = account.UniqueId, ["X-PASSWORD"] = account.Password },
        FormParam = { ["form"] = "nothing" },
    })
{
    public override void Abort()
    {
        if (IsFinish)
            return;
        base.Abort();
        onLost();
    }

    protected override void HandleSuccess(HttpAnswer answer) => onSucceeded(answer);

    protected override bool HandleFailure(HttpAnswer answer)
    {
        if (refusals.TryGetValue(answer.Status, out var onRefused))
            onRefused();
        else if (base.HandleFailure(answer))
            Abort();
        else
            return false;
        return true;
    }
}
