namespace Builder.Pictures;

/// <summary>The folders of code that a kind of picture is drawn by: when one changes, those pictures are drawn again.</summary>
static class Code
{
    const string Drawing = "builder/drawing", Pictures = "builder/pictures";

    public static readonly string[]
        Characters = [Drawing, Pictures, "builder/characters"],
        Scenery = [Drawing, Pictures, "builder/scenery"],
        Films = [Drawing, Pictures, "builder/scenery", "builder/characters", "builder/films"],
        Interface = [Drawing, Pictures, "builder/interface", "builder/characters", "builder/scenery"];
}
