namespace Builder.Master;

/// <summary>The light in which a scene of the story stands, and the battles around it.</summary>
static class Lights
{
    public static readonly Dictionary<string, string> Colours = new()
    {
        ["plain"] = "ffffff", ["dawn"] = "ffe2c4", ["dusk"] = "ffc8a4", ["night"] = "a9b2ee", ["fire"] = "ffb494", ["cold"] = "bcd4ff", ["dim"] = "8f8cb0",
    };

    /// <summary>A battlefield's light is half as bright: by day it is grey.</summary>
    public static string OnField(Node? name)
    {
        if (name == null)
            return "";
        if (!Colours.TryGetValue(name.Text, out var colour))
            return name.Wrong($"{name.Text} is none of {string.Join(' ', Colours.Keys)}", "");
        return string.Concat(Convert.FromHexString(colour).Select(part => $"{part / 2:x2}"));
    }
}
