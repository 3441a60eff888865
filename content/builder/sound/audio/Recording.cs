namespace Builder.Sound;

/// <summary>Finished sound, one row of samples for each channel. From the loop's end the player goes on at its start.</summary>
public sealed record Recording(float[][] Channels, (int Start, int End)? Loop = null);
