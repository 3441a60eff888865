using System.Text;
using Game.Http;

namespace Game.UI.Kit;

/// <summary>Fetches a document.</summary>
sealed class PageRequest(string url) : Request(nameof(PageRequest), new RequestSetting(Verb.Get, url))
{
    /// <summary>Absent until it is there, and for good when it can't be had.</summary>
    public string? Text { get; private set; }

    protected override bool Handle(HttpAnswer answer)
    {
        if (answer is { Status: 200, Error: "" })
            Text = Encoding.UTF8.GetString(answer.Body);
        return true;
    }
}
