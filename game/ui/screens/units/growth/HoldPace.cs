namespace Game.UI.Screens.Units;

/// <summary>How fast a button that is held goes on: the first time takes a second, each further one less.</summary>
static class HoldPace
{
    const float First = 1, Less = 0.1f, Shortest = 0.3f;

    /// <summary>Seconds of game time.</summary>
    /// <param name="times">How often it has happened already in this hold.</param>
    public static float Seconds(int times) => Math.Max(Shortest, First - Less * times);
}
