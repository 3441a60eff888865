/*
 * Loads node trees from XML in a MemoryStore through the stage's Resources and checks how
 * settings, references, included parts and mistakes are handled. Filled and Entry are the targets:
 * attributes are matched to their public fields by name. Texts are added to the store before Load
 * is called, and a load that fails gives null instead of throwing.
 */
using System.Numerics;
using Engine;

namespace Tests;

public sealed class TemplateTests : IDisposable
{
    readonly MemoryStore store = new();
    readonly TestStage stage;

    public TemplateTests() => stage = new TestStage(store);

    public void Dispose() => stage.Dispose();

    [TemplateRecord]
    public sealed class Entry
    {
        public string name = "";
        public int count = 1;
    }

    public sealed class Filled : Component
    {
        /// <summary>
        /// Not set in Window.xml, so the first test sees this default come through.
        /// </summary>
        public float speed = 1.5f;
        public Color color;
        public Phase phase;
        public string text = "";
        public Probe? probe;
        public List<SceneNode> rows = [];
        public Entry[] entries = [];
    }

    [Fact]
    public void Settings_are_filled_by_name_and_references_lead_to_nodes_and_components()
    {
        store.Add("Window.xml", """
            <node name="Window" size="200 100">
              <component type="Filled" color="#ff0000" phase="tweens" text="one\ntwo" probe="Row" rows="Row, Deep/Inner">
                <entries><item name="a"/><item name="b" count="3"/></entries>
              </component>
              <node name="Row"><component type="Probe"/></node>
              <node name="Deep"><node name="Inner" anchor="top-left" size="10 10" at="5 -5"/></node>
            </node>
            """);

        // Asks in small letters for Window.xml, so case makes no difference. In the raw string the
        // line break of text is a backslash and an n, which the loader turns into a real one.
        var model = stage.Resources.Load<SceneNode>("window")!;
        var filled = Live.Instantiate(model)!.GetComponent<Filled>()!;

        Assert.Equal((1.5f, new Color(1, 0, 0), Phase.Tweens, "one\ntwo"), (filled.speed, filled.color, filled.phase, filled.text));
        // The probe is the child of the copy, not of the model, so references are led over to the
        // new tree.
        Assert.Same(filled.Node.Children[0], filled.probe!.Node);
        Assert.Equal("Inner", filled.rows[1].Name);
        Assert.Equal([("a", 1), ("b", 3)], filled.entries.Select(entry => (entry.name, entry.count)));
        // Entries are copied too; otherwise a change to one in the copy would reach the model.
        Assert.NotSame(model.GetComponent<Filled>()!.entries[0], filled.entries[0]);
    }

    [Fact]
    public void An_included_part_takes_parameters_and_the_content_of_its_slot()
    {
        store.Add("Constants.txt", "gold #f0b64a")
            .Add("Kit/Frame.xml", """
                <node size="100 50">
                  <param name="title"/>
                  <param name="tint" default="{gold}"/>
                  <node name="Title"><component type="Filled" text="{title}: {0}" color="{tint}"/></node>
                  <node name="Body"><slot/></node>
                </node>
                """)
            .Add("Dialog.xml", """
                <node name="Dialog" size="300 200">
                  <include template="Kit/Frame" title="Hello"><node name="Inside"/></include>
                  <at node="Title" active="no"><set type="Filled" speed="2"/></at>
                </node>
                """);

        var dialog = stage.Resources.Load<SceneNode>("Dialog")!;

        // Title stands directly under Dialog, whose size stays 300 by 200: the outer node of the
        // part, 100 by 50, is merged into the one that includes it.
        var title = dialog.FindPath("Title")!;
        var filled = title.GetComponent<Filled>()!;
        // {title} is a parameter and is filled in, while {0} is left as it stands. Tint is not
        // given, so its default leads on to the constant gold. The at element then changes speed
        // and active inside the part.
        Assert.Equal(("Hello: {0}", 2f, false), (filled.text, filled.speed, title.Active));
        Assert.Equal(Color.FromBytes(0xf0, 0xb6, 0x4a), filled.color);
        Assert.NotNull(dialog.FindPath("Body/Inside"));
        Assert.Equal(new Vector2(300, 200), dialog.Rect!.Size);
    }

    [Theory]
    [InlineData("<component type='Nobody'/>", "unknown component \"Nobody\"")]
    [InlineData("<component type='Filled' sped='2'/>", "has no setting \"sped\"")]
    [InlineData("<component type='Filled' speed='fast'/>", "speed=\"fast\"")]
    [InlineData("<component type='Filled' probe='Nowhere'/>", "no Probe at \"Nowhere\"")]
    [InlineData("<node width='5'/>", "a node has no \"width\"")]
    [InlineData("<include template='Broken'/>", "Broken")]
    [InlineData("<node>", "not closed")]
    public void A_mistake_ends_the_load_with_one_line_that_names_file_and_line(string content, string problem)
    {
        // Puts the mistake on the second line. With the include of Broken, the template includes
        // itself.
        store.Add("Broken.xml", $"<node>\n{content}\n</node>");

        Assert.Null(stage.Resources.Load<SceneNode>("Broken"));

        var line = Assert.Single(stage.LogLines);
        Assert.Contains("Broken.xml(", line);
        Assert.Contains(problem, line);
    }

    [Fact]
    public void Nodes_without_end_in_each_other_end_the_load_not_the_game()
    {
        // A reader that called itself for each level could overflow the stack, which .NET cannot
        // catch and which ends the process.
        const int Depth = 200_000;
        store.Add("Deep.xml", string.Concat(Enumerable.Repeat("<node>", Depth)) + string.Concat(Enumerable.Repeat("</node>", Depth)));

        Assert.Null(stage.Resources.Load<SceneNode>("Deep"));
    }

    [Fact]
    public void Parts_that_each_include_the_next_ten_times_end_the_load()
    {
        // Nine levels of ten includes ask for 10^9 copies of the last part, though no part
        // includes itself and the depth is small.
        const int Parts = 9;
        for (var i = 0; i < Parts; i++)
            store.Add($"Part{i}.xml", string.Concat("<node>", string.Concat(Enumerable.Repeat($"<include template='Part{i + 1}'/>", 10)), "</node>"));
        store.Add($"Part{Parts}.xml", "<node/>");

        Assert.Null(stage.Resources.Load<SceneNode>("Part0"));
        Assert.Contains("too many parts", Assert.Single(stage.LogLines));
    }
}
