namespace Game.Data;

/// <summary>The four rows of stages through which the story is played.</summary>
public enum StoryLine
{
    MainNormal,
    MainHard,
    SubNormal,
    SubHard,
}
