/*
 * Turns HTML into scene nodes. The public Write parses the page, refuses it if it needs a browser,
 * then walks the body from top to bottom. WriteAll and the private Write call each other down the
 * tree: known tags become instances of templates under the given place, others are only passed
 * through to their children. Taps hand the raw href or onclick text to the callbacks, which decide
 * what it means.
 */
using System.Text.RegularExpressions;
using AngleSharp.Dom;
using AngleSharp.Html.Parser;

namespace Game.UI.Kit;

/// <summary>
/// Writes a web page with the game's own letters and frames: headings, text, lists, tables, pictures, links and buttons.
/// </summary>
/// <param name="call">Does what the page wants where the player taps.</param>
/// <param name="callUnasked">Does what it wants as soon as it is there.</param>
sealed partial class DocumentWriter(Action<string> follow, Action<string> call, Action<string> callUnasked)
{
    const string Parts = "UI/WebView/Document/";
    const string Foreign = "iframe, video, audio, canvas, form, object, embed";

    /// <summary>Returns false, and writes nothing, when the page has parts that only a browser can show.</summary>
    public bool Write(string page, SceneNode place)
    {
        var document = new HtmlParser().ParseDocument(page);
        // Checked over the whole body before the first node is made, so a refused page leaves
        // nothing half written.
        if (document.Body is not { } body || body.QuerySelector(Foreign) != null)
            return false;
        WriteAll(body, place);
        // Comes after the writing, so that what the page asks for on loading finds its nodes in
        // place.
        callUnasked(body.GetAttribute("onload") ?? "");
        return true;
    }

    void WriteAll(IElement parent, SceneNode place)
    {
        // White space between tags cleans to nothing and adds no node.
        foreach (var child in parent.ChildNodes)
            if (child is IElement element)
                Write(element, place);
            else if (child is IText text && Clean(text.Data) is { Length: > 0 } words)
                Add("text", place, words);
    }

    void Write(IElement element, SceneNode place)
    {
        switch (element.LocalName)
        {
            case "section" or "article":
                WriteAll(element, Add("section", place));
                break;
            case "h1" or "h2":
                Add("title", place, Read(element));
                break;
            case "h3" or "h4" or "h5" or "h6":
                Add("subtitle", place, Read(element));
                break;
            // A paragraph with a link, picture or button goes to the default case instead, because
            // Read would flatten these to words. "See", a link and "now" then become three nodes:
            // text, link, text.
            case "p" when element.QuerySelector("a, img, button") == null:
                Add("text", place, Read(element));
                break;
            case "ul" or "ol":
                WriteList(element, place);
                break;
            case "table":
                WriteTable(element, Add("table", place));
                break;
            case "img":
                Add(element.ClassList.Contains("portrait") ? "portrait" : "picture", place).Find("Picture")!.AddComponentWithCheck<PictureSlot>().Show(element.GetAttribute("src") ?? "");
                break;
            case "a":
                WriteButton("link", element, place, () => follow(element.GetAttribute("href") ?? ""));
                break;
            case "button":
                WriteButton("button", element, place, () => call(element.GetAttribute("onclick") ?? ""));
                break;
            // Without this case the default would write scripts and style rules out as text.
            case "script" or "style" or "head":
                break;
            default:
                WriteAll(element, place);
                break;
        }
    }

    static void WriteList(IElement list, SceneNode place)
    {
        // Index counts from 0, so the first entry of an "ol" gets "1."; a "ul" keeps the mark of
        // the template.
        foreach (var (number, entry) in list.Children.Index())
        {
            var item = Add("item", place, Read(entry));
            if (list.LocalName == "ol")
                item.Find("Mark")!.GetComponent<Text>()!.Value = $"{number + 1}.";
        }
    }

    static void WriteTable(IElement table, SceneNode place)
    {
        // Searches at any depth, since the parser puts a tbody between the table and its rows.
        foreach (var line in table.QuerySelectorAll("tr"))
        {
            var row = Add("table-row", place);
            foreach (var cell in line.Children)
            {
                var text = Add("cell", row, Read(cell)).GetComponent<Text>()!;
                if (cell.LocalName == "th")
                    text.Weight = FontWeight.Black;
                // Figures such as "1,200" or "35%" go to the right; "-5" and "3 days" don't match
                // and stay as the template has them.
                if (Number().IsMatch(text.Value))
                    text.Align = Alignment.Right;
            }
        }
    }

    static void WriteButton(string part, IElement element, SceneNode place, Action action) =>
        Add(part, place, Read(element)).GetInTree<Button>()!.SetButtonOnClick(action);

    static SceneNode Add(string part, SceneNode place, string words = "")
    {
        // Without words the template's Text isn't looked for, so parts that only hold others need
        // none.
        var node = Live.Instantiate(Live.Resources.Load<SceneNode>(Parts + part)!, place)!;
        if (words != "")
            node.GetInTree<Text>()!.Value = words;
        return node;
    }

    /// <summary>The element's words; only its own line breaks part them.</summary>
    static string Read(IElement element)
    {
        // TextContent gives nothing for a br, so each gets a vertical tab, which marks where to
        // split. Line breaks of the source become blanks in Clean: "a", a source break, "b", a br
        // and "c" give "a b" above "c". This changes the parsed document.
        foreach (var end in element.QuerySelectorAll("br"))
            end.TextContent = "\v";
        return string.Join('\n', element.TextContent.Split('\v').Select(Clean));
    }

    static string Clean(string text) => Space().Replace(text, " ").Trim();

    /// <summary>
    /// Lists its characters instead of using \s, so that no-break spaces between words survive.
    /// </summary>
    [GeneratedRegex(@"[ \t\r\n\f]+")]
    private static partial Regex Space();

    [GeneratedRegex(@"^[\d.,]+%?$")]
    private static partial Regex Number();
}
