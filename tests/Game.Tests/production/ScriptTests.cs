/*
 * Plays productions written in Lua on a test stage and checks what they do, how they fail and what
 * they can reach. One test records a class and a script side by side and compares their logs. The
 * others put a script called told.lua next to common.lua in a memory store, start it through
 * Start, let frames pass with stage.Step and then read the log lines, the scene or IsFinished.
 * Nothing moves on unless the stage is stepped, so the number of frames belongs to what is tested.
 */
using Game.Production;
using Productions;
using Timelines;

namespace Tests;

/// <summary>Productions that are scripts.</summary>
public sealed class ScriptTests
{
    static readonly string Sources = Path.Combine(BuiltContent.Folder, "../..");

    /// <summary>
    /// Read from the source tree and not from built content. A memory store has just what is added
    /// to it, so each test adds this text itself under the path Lua/Production/common.lua.
    /// </summary>
    static string Common => File.ReadAllText(Path.Combine(Sources, "content/scripts/Production/common.lua"));

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_script_does_line_for_line_what_the_class_does(int element)
    {
        // Both runs get the same element and number of targets but separate logs, and the first
        // stage is disposed before the second is made.
        var (ofClass, ofScript) = (new StringWriter(), new StringWriter());
        var demo = new FolderStore(Path.Combine(Sources, "tests/demo"));
        using (var stage = new TestStage())
            Play(stage, ofClass, element, typeof(commonSlash1));
        using (var stage = new TestStage(demo, new MemoryStore().Add("Lua/Production/common.lua", Common)))
            Play(stage, ofScript, element, typeof(ScriptedProduction), "Demo/slash");

        // Two empty lists would be equal too, so the comparison below counts for something only if
        // the script has asked for at least one operation.
        Assert.NotEmpty(Operations(ofScript));
        // Operations splits a log line at its tabs and keeps part 3 and everything from part 5 on.
        // A line of the parts a, b, c, 12, d, Move, x becomes "12 Move x". Lines of five parts or
        // fewer are dropped, and so are those whose part 5 is Field, StartSubCoroutine or WaitFor,
        // so these may differ between class and script.
        Assert.Equal(Operations(ofClass), Operations(ofScript));
    }

    /// <summary>
    /// The second value is a piece of the log line that is expected. "function Acti" is a script
    /// that doesn't parse and null is a script that doesn't exist; for both the line has to name
    /// the production, "told". A script that merely runs out, as the one with wait(2), counts as
    /// gone wrong because it hasn't called scr:Exit().
    /// </summary>
    [Theory]
    [InlineData("function Action() error('broken') end", "broken")]
    [InlineData("function Action() wait(1) scr:NoSuchThing() end", "NoSuchThing")]
    [InlineData("function Action() while true do end end", "without ever waiting")]
    [InlineData("function Action() pcall(function() while true do end end) while true do end end", "without ever waiting")]
    [InlineData("function Action() while true do coroutine.yield() end end", "without waiting for anything")]
    [InlineData("function Action() ('a'):rep(4000):find('.-.-.-.-.-b') end", "rep")]
    [InlineData("function Action() local s = 'a' --[[..]] while true do s = s .. s end end", "too much text")]
    [InlineData("function Action() local s = 'a' while true do s = table.concat({ s, s }, s) end end", "too much text")]
    [InlineData("function Action() local s = 'a' while true do s = ('%s%s'):format(s, s) end end", "too much text")]
    [InlineData("function Action() wait(2) end", "has not come to its end")]
    [InlineData("function Preparation_Se() scr:LoadSE('loud') end function Action() scr:Exit() end", "LoadSE")]
    [InlineData("function Acti", "told")]
    [InlineData(null, "told")]
    public void A_script_that_goes_wrong_says_why_and_ends(string? script, string reason)
    {
        var store = new MemoryStore().Add("Lua/Production/common.lua", Common);
        if (script is not null)
            store.Add("Lua/Production/told.lua", script);
        using var stage = new TestStage(store);
        var production = Start(stage);

        stage.Step(10);
        // A script that yields forever gives control back in each frame, so this case is ended
        // from outside. The other cases must come to their end by themselves.
        if (reason == "without waiting for anything")
            production.Exit();
        stage.Step(2);

        Assert.True(production.IsFinished());
        // Assert.Single hands on the one line and fails on none or several, so a fault that is
        // reported again in the next frame fails here as well.
        Assert.Contains(reason, Assert.Single(stage.LogLines));
    }

    [Fact]
    public void A_script_reaches_nothing_that_it_isnt_given()
    {
        var store = new MemoryStore().Add("Lua/Production/common.lua", Common).Add("Lua/Production/told.lua", """
            function Action()
              for _, door in ipairs { "io", "os", "require", "dofile", "loadfile", "load", "debug", "package" } do print(door, _G[door]) end
              print(pcall(function() return scr.Node end))
              print(pcall(function() return scr:GetType() end))
              print(pcall(function() return scr:GetWorld():Destroy() end))
              print(getmetatable(scr))
              scr:Exit()
            end
            """);
        using var stage = new TestStage(store);

        Start(stage);
        stage.Step(2);

        // Eight names print a line that ends in nil, three calls under pcall print a line that
        // starts with false, and the metatable prints nil: 8 + 3 + 1 = 12. Whoever adds a door to
        // the script has to raise this number.
        Assert.Equal(12, stage.LogLines.Count(line => line.EndsWith("nil") || line.StartsWith("false")));
    }

    [Fact]
    public void A_script_lays_a_page_over_the_screen_and_hears_its_buttons()
    {
        var store = new MemoryStore().Add("Lua/Production/common.lua", Common)
            .Add("UI/Page.xml", """
                <node size="100 100">
                  <component type="CanvasGroup"/>
                  <component type="ClipPlayer" Clips="UI/Page"/>
                  <node name="Title" size="100 20"><component type="Text"/></node>
                  <node name="Face" size="100 20"><component type="Image"/></node>
                </node>
                """)
            .Add("UI/Page.clips", """<clips><clip name="In" seconds="0.5"/><clip name="Out" seconds="2"/></clips>""")
            .Add("Lua/Production/told.lua", """
                function Action()
                  local length = scr:CreateUIEffect(OTHER, "Page", "Out", nil, nil, nil, 0.5, 9)
                  scr:SetUIEffectString(OTHER, "Title", "takes " .. length)
                  scr:SetUIEffectButton(OTHER, "Face", 7)
                  waitFor(scr:StartSubCoroutine("Fade", 0.25))
                  while not isTapped do wait(1) end
                  scr:Exit()
                end
                function Fade(alpha) scr:SetUIEffectColorA(OTHER, alpha, F(5)) wait(6) end
                function ButtonClickEvent(number) isTapped = number == 7 end
                """);
        // The canvas, the stage and the store must be there before Start, as the script asks for
        // its page in its first lines.
        using var stage = new TestStage(store);
        new SceneNode("FrontCanvas").AddComponent<Canvas>();
        var production = Start(stage);
        stage.Step(20);
        var page = Live.Find("Page(Clone)")!;

        // "takes 2" is the length of the clip Out, 2 seconds, which CreateUIEffect gave back to
        // the script. The alpha of 0.25 went as an argument through StartSubCoroutine to Fade.
        Assert.Equal(("takes 2", 0.25f), (page.GetInTree<Text>()!.Value, page.GetComponent<CanvasGroup>()!.Alpha));
        Assert.False(production.IsFinished());
        // The template declares no Button, so this one has come while the script ran. Its click
        // must reach ButtonClickEvent with the 7 that the script chose; with another number
        // isTapped stays false and the production doesn't finish.
        page.GetComponent<Button>()!.Clicked.Invoke();
        stage.Step(3);

        Assert.True(production.IsFinished());
        Assert.Empty(stage.LogLines);
    }

    /// <summary>
    /// Expects told.lua, if there is one, in the store of a stage that already exists. Doesn't step
    /// that stage; the caller does.
    /// </summary>
    static ScriptedProduction Start(TestStage stage)
    {
        GameLayers.Register();
        var manager = ProductionObjectManager.Create(null);
        var production = manager.CreateScripted("told", "told");
        manager.PlayProduction(production);
        return production;
    }

    static void Play(Engine.Stage stage, StringWriter log, int element, Type production, string? script = null)
    {
        GameLayers.Register();
        Assert.True(new Recorder(element, targets: 3, log).Play(production, stage, script));
    }

    /// <summary>Frame, operation and arguments, without who asked for them.</summary>
    static string[] Operations(StringWriter log) =>
        [.. log.ToString().Split('\n').Select(line => line.Split('\t')).Where(parts => parts.Length > 5 && parts[5] is not ("Field" or "StartSubCoroutine" or "WaitFor"))
            .Select(parts => string.Join(' ', parts[3], string.Join(' ', parts[5..])))];
}
