namespace Builder.Scenery;

/// <summary>
/// A battlefield that can be seen from everywhere: the ground from above, what stands on it, and all that lies around it.
/// Lengths are tile sizes.
/// </summary>
/// <param name="Floor">Paints the ground, with the middle of the board at 0, z upwards, and a tile as large as <see cref="Above.Tile"/>.</param>
/// <param name="Round">Paints the view all around: see <see cref="Panorama"/>.</param>
/// <param name="Things">What can stand there, by name.</param>
/// <param name="Places">Where it stands. Nothing does where figures fight.</param>
sealed record Land(Action<SKCanvas> Floor, Action<SKCanvas> Round, Thing[] Things, Placed[] Places);

/// <summary>A drawing that stands on its lower edge: its size, and how it is painted with its foot at 0, 0 and 100 units to a tile.</summary>
sealed record Thing(string Name, float Width, float Height, Action<SKCanvas> Draw);

/// <summary>A thing at its place.</summary>
readonly record struct Placed(string Thing, float X, float Z, float Size = 1, bool IsMirrored = false);
