/*
 * Read parses a good body beside the game, and HandleSuccess later syncs the server time, passes
 * the messages on and has Deliver store the records and call back. Failed attempts go to the
 * caller, if it asked for them and the body parses, or to the base class.
 */
using System.Text.Json;
using Game.Http;

namespace Game.Net.Api;

/// <summary>One call of an endpoint, from the queue to the callbacks.</summary>
sealed class ApiRequest<TResponse>(string identifier, RequestSetting setting, ResponseHandling<TResponse> handling, Failures failures)
    : WebRequest(identifier, setting, failures) where TResponse : ApiResponse, new()
{
    public override void Abort()
    {
        base.Abort();
        handling.GiveUp();
    }

    /// <summary>
    /// An exception here is caught in Transfer.Run and becomes the answer's Error.
    /// </summary>
    protected override object Read(byte[] body)
    {
        var response = new TResponse();
        response.Read(body);
        return response;
    }

    protected override void HandleSuccess(HttpAnswer answer)
    {
        var response = (TResponse)answer.Content!;
        if (response.Timestamp != "")
            ServerSyncTime.Instance!.SyncWithTimeStamp(response.Timestamp);
        ServerMessages.Show(response.Messages, () => Deliver(response));
    }

    protected override bool HandleFailure(HttpAnswer answer)
    {
        if (Failures == Failures.ToCaller && TryRead(answer.Body, out var refusal))
        {
            handling.Call(refusal, hasSucceeded: false);
            return true;
        }
        // False means the request stays parked and may be sent again, so the caller isn't given up
        // yet.
        var isOver = base.HandleFailure(answer);
        if (isOver)
            handling.GiveUp();
        return isOver;
    }

    static bool TryRead(byte[] body, out TResponse response)
    {
        response = new TResponse();
        try
        {
            response.Read(body);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    void Deliver(TResponse response)
    {
        // Records that can't be stored must not leave the screen waiting.
        Guard.Run(response, response.Store);
        // Storing comes first, whatever the error code, so callbacks find the records already
        // stored. An error that ForcedWay takes ends in GiveUp; other errors reach the caller as a
        // failure.
        if (response.error_cd == ErrorCode.ERROR_CD_OK)
            handling.Call(response, hasSucceeded: true);
        else if (ForcedWay.Take(response))
            handling.GiveUp();
        else
            handling.Call(response, hasSucceeded: false);
    }
}
