/*
 * Run builds the message, waits for the headers only, then reads the body under the same
 * cancellation token. The body is unpacked and, on status 200 alone, handed to the caller's
 * reader. Failures return as answers too: status 0 if no headers came, otherwise the server's
 * status with an empty body and the error text.
 */
using System.Text;

namespace Game.Http;

/// <summary>Sends one attempt of a request. Runs beside the game; whatever goes wrong becomes part of the answer.</summary>
static class Transfer
{
    /// <summary>
    /// Redirects are not followed, so a 3xx status comes back as the answer itself.
    /// </summary>
    static readonly HttpClient Client = new(new SocketsHttpHandler { AllowAutoRedirect = false })
    {
        // The game watches the time itself, on its own clock.
        Timeout = System.Threading.Timeout.InfiniteTimeSpan,
    };

    public static async Task<HttpAnswer> Run(RequestSetting setting, Func<byte[], object?> read, CancellationToken cancelled)
    {
        HttpResponseMessage response;
        try
        {
            using var message = Write(setting);
            // Returning at the headers lets the stated length be checked before memory is taken
            // for the body.
            response = await Client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, cancelled).ConfigureAwait(false);
        }
        catch (Exception error)
        {
            return HttpAnswer.None(error.Message);
        }
        using (response)
            return await Read(response, read, cancelled).ConfigureAwait(false);
    }

    static HttpRequestMessage Write(RequestSetting setting)
    {
        var message = new HttpRequestMessage(setting.Verb == Verb.Post ? HttpMethod.Post : HttpMethod.Get, setting.Url);
        // A header that belongs to the content, such as Content-Type, is turned down here without
        // an exception and isn't sent.
        foreach (var (name, value) in setting.Header)
            message.Headers.TryAddWithoutValidation(name, value);
        if (setting.Verb == Verb.Post)
            message.Content = setting.Json is { } json ? new StringContent(json, Encoding.UTF8, "application/json") : new FormUrlEncodedContent(setting.FormParam);
        return message;
    }

    static async Task<HttpAnswer> Read(HttpResponseMessage response, Func<byte[], object?> read, CancellationToken cancelled)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (name, values) in response.Headers)
            headers[name] = string.Join(',', values);
        var status = (int)response.StatusCode;
        try
        {
            // If unpacking or the reader throws on a 200, the answer still says 200; only Error
            // tells it from a good one.
            var body = HttpAnswer.Unpack(await Read(response.Content, cancelled).ConfigureAwait(false));
            return new HttpAnswer(status, body, headers) { Content = status == 200 ? read(body) : null };
        }
        catch (Exception error)
        {
            return new HttpAnswer(status, [], headers, error.Message);
        }
    }

    // The client's own way to bytes takes the memory twice.
    static async Task<byte[]> Read(HttpContent content, CancellationToken cancelled)
    {
        // Without a stated length the limit is enforced while buffering, which throws once the
        // body exceeds it.
        if (content.Headers.ContentLength is not { } length)
        {
            await content.LoadIntoBufferAsync(HttpAnswer.MostBytes, cancelled).ConfigureAwait(false);
            return await content.ReadAsByteArrayAsync(cancelled).ConfigureAwait(false);
        }
        if (length > HttpAnswer.MostBytes)
            throw new InvalidDataException("The answer is too long.");
        var body = new byte[length];
        using var stream = await content.ReadAsStreamAsync(cancelled).ConfigureAwait(false);
        // Throws if the stream ends before the stated length, so a cut-off body never passes as
        // whole.
        await stream.ReadExactlyAsync(body, cancelled).ConfigureAwait(false);
        return body;
    }
}
