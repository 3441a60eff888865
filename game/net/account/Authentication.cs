using Game.Http;

namespace Game.Net;

/// <summary>
/// Signs this machine up at the gateway and logs it in. One log-in runs at a time; everybody who asks in the meantime
/// hears of it.
/// </summary>
public sealed class Authentication : SingletonBehaviour<Authentication>
{
    const int FailureLimit = 5;
    const int Refused = 401, IdIsTaken = 409;

    readonly List<Action<bool>> waiting = [];
    int failedCount;

    /// <summary>Goes with every request while a log-in holds; never saved.</summary>
    public string? Token { get; private set; }

    /// <summary>Whether this machine has no account yet.</summary>
    public bool ShouldSignUp => !AccountStorage.IsExistData;

    /// <summary>Logs in, after signing up if need be, and says whether it worked.</summary>
    public void Execute(Action<bool> onCompleted)
    {
        waiting.Add(onCompleted);
        if (waiting.Count > 1)
            return;
        failedCount = 0;
        if (AccountStorage.Load() is { } account)
            LogIn(account);
        else
            SignUp();
    }

    public void ForgetAccount()
    {
        AccountStorage.Delete();
        ForgetLogIn();
    }

    /// <summary>The next request logs in anew.</summary>
    public void ForgetLogIn() => Token = null;

    void SignUp()
    {
        var account = Account.CreateNew();
        Send("api/signup", account, _ =>
        {
            failedCount = 0;
            AccountStorage.Save(account);
            LogIn(account);
        }, (IdIsTaken, () => TryAgain(SignUp)));
    }

    void LogIn(Account account)
    {
        Token = null;
        Send("api/login", account, answer =>
        {
            if (answer.Headers.TryGetValue(WebServer.TokenKey, out var token) && token != "")
            {
                Token = token;
                End(true);
            }
            else
                TryAgain(() => LogIn(account));
        });
    }

    void TryAgain(Action step)
    {
        if (++failedCount < FailureLimit)
            step();
        else
            GiveUp(TextManager.Get(TextId.CONNECTION_LOG_IN_FAILED));
    }

    void GiveUp(string reason)
    {
        Recovery.ToTitleAfter($"{TextManager.Get(TextId.CONNECTION_TROUBLE_TO_TITLE)}\n{reason}");
        End(false);
    }

    void End(bool hasSucceeded)
    {
        var told = waiting.ToArray();
        waiting.Clear();
        foreach (var onCompleted in told)
            Guard.Run(this, () => onCompleted(hasSucceeded));
    }

    /// <summary>Others may hold every connection while they wait for this log-in, so it doesn't queue.</summary>
    void Send(string path, Account account, Action<HttpAnswer> onSucceeded, params (int Status, Action Handling)[] refusals) =>
        Http.Http.Instance!.SendNow(new GatewayRequest(path, account, onSucceeded,
            refusals.Append((Refused, () => GiveUp($"({TextManager.Get(TextId.CONNECTION_LOG_IN_REFUSED)}:{Refused})"))).ToDictionary(), onLost: () => End(false)));
}
