/*
 * Turns script lines into pointer, key and text input, and checks what ScreenView reports. The
 * constructor registers Step with the stage; Step drives a stack of iterators, with Play at the
 * bottom, the present line's step above it and helpers such as Reach, Touch and Pass on top. An
 * iterator yields null to let a frame go by, and yields another iterator to have that one run to
 * its end first. A StepFailure ends the play and is kept in Failure, while a ScriptException
 * leaves Step uncaught.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Plays a script against the running game, as a player would: only what a finger reaches can be tapped. It ends with
/// the last line, or with the first that doesn't hold.
/// </summary>
public sealed class ScriptPlayer
{
    /// <summary>Seconds, unscaled.</summary>
    const double LongestWait = 30;
    const double LongestMaybe = 5;
    const double Patience = 2;

    const int FramesOfATap = 3;

    readonly Stage stage;
    readonly ScreenView view;
    readonly string pictures;
    /// <summary>
    /// The innermost iterator lies on top and those below wait for it; an empty stack means the
    /// play is over.
    /// </summary>
    readonly Stack<IEnumerator> running = new();
    readonly Dictionary<string, Func<string[], IEnumerator>> steps;
    /// <summary>
    /// Play sets it before it makes a step, because the messages of Word, Number and Step read its
    /// number.
    /// </summary>
    ScriptLine? line;

    /// <param name="orders">Steps that whoever runs the game adds, each with what it does with the words after its name; it refuses those that it can't read with a <see cref="FormatException"/>.</param>
    public ScriptPlayer(Stage stage, Script script, string pictures, params IEnumerable<(string Name, Action<string> Follow)> orders)
    {
        (this.stage, this.pictures) = (stage, pictures);
        view = new ScreenView(stage);
        steps = new Dictionary<string, Func<string[], IEnumerator>>
        {
            ["wait"] = Wait,
            ["tap"] = words => Tap(Word(words, 0), seconds: 0),
            ["double"] = Double,
            ["maybe"] = Maybe,
            ["hold"] = words => Tap(Word(words, 0), Number(words, 1)),
            ["drag"] = Drag,
            ["type"] = Type,
            ["back"] = _ => Press(Key.Escape),
            ["frames"] = words => Pass((int)Number(words, 0)),
            ["seconds"] = words => Pass((int)(Number(words, 0) * stage.Clock.TargetRate)),
            ["picture"] = Picture,
            ["expect"] = Expect,
            ["print"] = Print,
        };
        // Comes after the built-in steps, so an order with the name of one replaces it.
        foreach (var (name, follow) in orders)
            steps[name] = words => Order(follow, words);
        Prints["nodes"] = view.Tree;
        Prints["time"] = () => string.Create(CultureInfo.InvariantCulture, $"{stage.Clock.UnscaledTime:0.0} s");
        // Unknown steps are refused before anything is registered or played; missing words and bad
        // numbers come to light when their line is reached.
        foreach (var entry in script.Lines)
            if (!steps.ContainsKey(entry.Words[0]))
                throw new ScriptException($"line {entry.Number}: there is no step \"{entry.Words[0]}\"");
        running.Push(Play(script));
        stage.During(Phase.Clocks, Step);
    }

    /// <summary>What "print" can show, by name.</summary>
    public Dictionary<string, Func<string>> Prints { get; } = [];

    /// <summary>
    /// True after a failure too; Failure tells the two endings apart.
    /// </summary>
    public bool IsDone => running.Count == 0;

    /// <summary>The line that didn't hold, and what was on screen instead.</summary>
    public string? Failure { get; private set; }

    void Step()
    {
        try
        {
            // Goes on within one call until an iterator yields null, so an "expect" and the
            // "print" after it can run in the same frame.
            while (running.TryPeek(out var top))
            {
                if (!top.MoveNext())
                    running.Pop();
                else if (top.Current is IEnumerator inner)
                    running.Push(inner);
                else
                    return;
            }
        }
        catch (StepFailure failure)
        {
            Failure = $"line {line!.Number}: {line.Text}\n  {failure.Message}\n  on screen: {view.Describe()}";
            // Drops the waiting iterators along with the failed one, so that no later line is
            // played.
            running.Clear();
        }
    }

    IEnumerator Play(Script script)
    {
        foreach (var entry in script.Lines)
        {
            line = entry;
            yield return steps[entry.Words[0]](entry.Words[1..]);
        }
    }

    IEnumerator Wait(string[] words)
    {
        // In "node Shop within 5" the index is 2: 5 becomes the limit and "node Shop" the
        // condition.
        var within = Array.IndexOf(words, "within");
        var seconds = within < 0 ? LongestWait : Number(words, within + 1);
        var holds = Condition(within < 0 ? words : words[..within]);
        // The condition is tested before the time, so one that holds already costs no frame, and a
        // limit of 0 still gets one test.
        for (var end = Now + seconds; !holds();)
        {
            if (Now > end)
                throw new StepFailure($"not within {seconds} s");
            yield return null;
        }
    }

    /// <summary>
    /// Checks the words once; the function it returns looks at the stage afresh at each call.
    /// "node" and "text" share a case because the quotes kept in the word tell Find which is meant.
    /// </summary>
    Func<bool> Condition(string[] words)
    {
        var what = Word(words, 1);
        return words[0] switch
        {
            "scene" => () => stage.Scenes.ActiveName == what,
            "node" or "text" => () => view.Find(what) is not null,
            "gone" => () => view.Find(what) is null,
            var other => throw new ScriptException($"line {line!.Number}: nobody can wait for a \"{other}\""),
        };
    }

    IEnumerator Maybe(string[] words)
    {
        var what = Word(words, 1);
        // Running out of time just ends the loop, and the script goes on.
        for (var end = Now + LongestMaybe; Now < end; )
        {
            if (view.Find(what) is { } node && view.WhyNot(node) is null)
            {
                // Tap goes through Reach, so from here on the step can fail after all.
                yield return Tap(what, seconds: 0);
                yield break;
            }
            yield return null;
        }
    }

    /// <summary>A player waits a moment for what is just opening; what stays out of reach is a failure.</summary>
    IEnumerator Reach(string what)
    {
        for (var end = Now + Patience; ;)
        {
            var hindrance = view.Find(what) is { } node ? view.WhyNot(node) ?? WhyNotYet(node) : "it isn't there";
            if (hindrance is null)
                yield break;
            if (Now > end)
                throw new StepFailure(hindrance);
            yield return null;
        }
    }

    /// <summary>Who means what the last tap has brought there looks first. A tap on a bare point doesn't, as in a double one.</summary>
    string? WhyNotYet(SceneNode node) => stage.Events.IsStray(view.PlaceOf(node)) ? "the tap before has only just brought it there" : null;

    IEnumerator Tap(string what, double seconds)
    {
        // "120,300" is touched as a bare point, whatever lies there; a name has to pass Reach
        // first.
        if (ReadPoint(what) is not { } place)
        {
            yield return Reach(what);
            // Step resumes this in the same call in which Reach ends, so the node just found can
            // be looked up again.
            place = view.PlaceOf(view.Find(what)!);
        }
        yield return Touch(place, seconds);
    }

    /// <summary>The second tap comes whatever the first has done.</summary>
    IEnumerator Double(string[] words)
    {
        yield return Reach(Word(words, 0));
        var place = view.PlaceOf(view.Find(words[0])!);
        yield return Touch(place, seconds: 0);
        yield return Touch(place, seconds: 0);
    }

    IEnumerator Touch(Vector2 place, double seconds)
    {
        Point(RawInputKind.PointerMoved, place);
        Point(RawInputKind.PointerDown, place);
        // At a target rate of 60, holding for 0.5 s gives 30 frames; a plain tap gives 0 and is
        // raised to the minimum of 3.
        yield return Pass(Math.Max(FramesOfATap, (int)(seconds * stage.Clock.TargetRate)));
        Point(RawInputKind.PointerUp, place);
        yield return Pass(FramesOfATap);
    }

    IEnumerator Drag(string[] words)
    {
        const int frames = 20;
        yield return Reach(Word(words, 0));
        var from = view.PlaceOf(view.Find(words[0])!);
        // The target may be a point, and a named one need only be found, not be within reach.
        var to = ReadPoint(Word(words, 2)) ?? view.PlaceOf(view.Find(words[2]) ?? throw new StepFailure($"{words[2]} isn't there"));
        Point(RawInputKind.PointerMoved, from);
        Point(RawInputKind.PointerDown, from);
        // Counts from 1, so the moves go from 1/20 of the way to 20/20, the target itself.
        for (var i = 1; i <= frames; i++)
        {
            yield return null;
            Point(RawInputKind.PointerMoved, Vector2.Lerp(from, to, (float)i / frames));
        }
        // Gives the last move a frame before the finger lifts.
        yield return null;
        // "drag A to B picture NAME" shows it before the finger lets go.
        if (words.ElementAtOrDefault(3) == "picture")
        {
            yield return Pass(frames);
            yield return Picture(words[4..]);
        }
        Point(RawInputKind.PointerUp, to);
        yield return Pass(FramesOfATap);
    }

    IEnumerator Type(string[] words)
    {
        if (stage.Input.TextArea is null)
            throw new StepFailure("no field is open to type into");
        stage.Input.Add(new RawInput(RawInputKind.Text) { Text = Word(words, 0).Trim('"') });
        yield return Pass(1);
    }

    IEnumerator Press(Key key)
    {
        stage.Input.Add(new RawInput(RawInputKind.KeyDown) { Key = key });
        yield return Pass(1);
        stage.Input.Add(new RawInput(RawInputKind.KeyUp) { Key = key });
        yield return Pass(FramesOfATap);
    }

    IEnumerator Picture(string[] words)
    {
        // What was changed by the step before is seen in the next frame.
        yield return Pass(1);
        // Without a device nothing is written and the step still passes.
        if (stage.Cameras.Device is { } device)
            PngWriter.Save(device.Read(null), Path.Combine(pictures, Word(words, 0) + ".png"));
    }

    IEnumerator Expect(string[] words)
    {
        var isThere = view.Find(Word(words, 1)) is not null;
        // Fails when finding and wish disagree: "no" with a node found is true == true, another
        // first word with none found is false == false. It looks once, without waiting.
        if (isThere == (words[0] == "no"))
            throw new StepFailure(isThere ? "it is there" : "it isn't there");
        yield break;
    }

    IEnumerator Print(string[] words)
    {
        // Looked up when the step runs, so entries added to Prints after construction count too.
        Console.WriteLine(Prints.TryGetValue(Word(words, 0), out var print) ? print() : throw new StepFailure($"nobody can print \"{words[0]}\""));
        yield break;
    }

    IEnumerator Order(Action<string> follow, string[] words)
    {
        try
        {
            follow(string.Join(' ', words));
        }
        catch (FormatException)
        {
            throw new ScriptException($"line {line!.Number}: \"{line.Text}\" can't be read");
        }
        yield break;
    }

    /// <summary>
    /// Spans as many calls of Step as there are frames; 0 or less ends at once.
    /// </summary>
    static IEnumerator Pass(int frames)
    {
        for (var i = 0; i < frames; i++)
            yield return null;
    }

    /// <summary>
    /// Unscaled, so limits run out even while game time is slowed or stopped.
    /// </summary>
    double Now => stage.Clock.UnscaledTime;

    void Point(RawInputKind kind, Vector2 place) => stage.Input.Add(new RawInput(kind) { Position = place });

    string Word(string[] words, int index) =>
        index < words.Length ? words[index] : throw new ScriptException($"line {line!.Number}: a word is missing");

    double Number(string[] words, int index) =>
        double.TryParse(Word(words, index), CultureInfo.InvariantCulture, out var number) ? number : throw new ScriptException($"line {line!.Number}: \"{words[index]}\" is no number");

    /// <summary>
    /// Null means that the text is to be taken as a name; "1,2,3" gives null as well, having three
    /// parts.
    /// </summary>
    static Vector2? ReadPoint(string text) =>
        text.Split(',') is [var x, var y] && float.TryParse(x, CultureInfo.InvariantCulture, out var left) && float.TryParse(y, CultureInfo.InvariantCulture, out var up)
            ? new Vector2(left, up)
            : null;

    sealed class StepFailure(string message) : Exception(message);
}
