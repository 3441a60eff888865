using Game.Http;

namespace Game.Net.Api;

/// <summary>A request whose failures are looked after by their status.</summary>
public abstract class WebRequest(string identifier, RequestSetting setting, Failures failures = Failures.Standard)
    : Request(identifier, setting)
{
    protected Failures Failures => failures;

    public override bool IsAwaited => failures != Failures.Silent;

    /// <summary>Whether this request has had a fresh log-in already. A server that refuses even that would go on refusing.</summary>
    internal bool HasNewLogIn { get; private set; }

    /// <summary>Puts the token of the present log-in into the request, which may have been made before it.</summary>
    internal void UpdateCertificate()
    {
        HasNewLogIn = true;
        if (Authentication.Instance!.Token is { } token)
            Setting.Header[WebServer.TokenKey] = token;
    }

    protected abstract void HandleSuccess(HttpAnswer answer);

    protected override bool Handle(HttpAnswer answer)
    {
        if (answer is { Status: 200, Error: "" })
        {
            HandleSuccess(answer);
            return true;
        }
        return HandleFailure(answer);
    }

    /// <summary>Returns true when nothing more is to come of the request.</summary>
    protected virtual bool HandleFailure(HttpAnswer answer) =>
        failures == Failures.Silent || StatusErrorHandler.Execute(this, answer, failures);
}
