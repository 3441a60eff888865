/*
 * Parses the skeleton's text and turns its names into indices and its lengths into world units.
 * The constructor goes in a fixed order: the file first, because BoneOf and SlotOf search it, then
 * bones and slots, then the matrices that lead from the figure at rest into each bone's space.
 * Read builds on these to convert motions and skins. Unknown names, colours and regions end in an
 * InvalidDataException.
 */
using System.Text.Json;

namespace Engine;

/// <summary>Builds a skeleton's plan from its files. Whatever doesn't fit together is an error that names it.</summary>
sealed class SkeletonReader
{
    /// <summary>
    /// Entries may leave out what they don't need: a missing value becomes null, 0 or false instead
    /// of an error.
    /// </summary>
    static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web) { RespectRequiredConstructorParameters = false };

    readonly Atlas atlas;
    readonly float scale;
    readonly SkeletonFile file;
    readonly BonePlan[] bones;
    readonly SlotPlan[] slots;
    readonly Matrix3x2[] toBones;

    public SkeletonReader(Atlas atlas, string skeleton, float scale)
    {
        (this.atlas, this.scale) = (atlas, scale);
        file = JsonSerializer.Deserialize<SkeletonFile>(skeleton, Format)!;
        // A bone without a parent gets -1. Indices follow the file's order, which the numbers in a
        // picture's holds rely on too.
        bones = [.. file.Bones.Select(bone => new BonePlan(bone.Name, bone.Parent is null ? -1 : BoneOf(bone.Parent), new Vector2(bone.X, bone.Y) * scale, bone.Turn))];
        slots = [.. file.Slots.Select(slot => new SlotPlan(slot.Name, BoneOf(slot.Bone), slot.Picture, ReadColor(slot.Color)))];
        toBones = FindWaysToBones();
    }

    public SkeletonPlan Read()
    {
        // A plan carries a single texture, so the UVs of all its regions are taken to lie on that
        // of the first sprite.
        var texture = atlas.Sprites[0].Texture;
        texture.Shrinks = true;
        var motions = new Dictionary<string, Motion>();
        foreach (var entry in file.Motions)
        {
            var motion = ReadMotion(entry);
            // All names of a motion share one object; a name that comes again later in the file
            // replaces the earlier entry.
            foreach (var name in (entry.Also ?? []).Prepend(entry.Name))
                motions[name] = motion;
        }
        return new SkeletonPlan(texture, scale, bones, slots, [.. file.Skins.Select(ReadSkin)], motions);
    }

    /// <summary>For each bone what takes a point of the figure at rest to the bone's own space.</summary>
    Matrix3x2[] FindWaysToBones()
    {
        var places = new Matrix3x2[bones.Length];
        for (var i = 0; i < bones.Length; i++)
        {
            var bone = bones[i];
            // Turn first, then move, then apply the parent's place. With a parent at (0, 2) turned
            // by 90 degrees, a child at (1, 0) stands at (0, 3) in the figure.
            places[i] = Matrix3x2.CreateRotation(bone.Turn * MathF.PI / 180) * Matrix3x2.CreateTranslation(bone.Place);
            // The parent's place must be finished before it is used below. This also refuses a
            // bone that is its own parent, and any ring of bones.
            if (bone.Parent >= i)
                throw new InvalidDataException($"bone {bone.Name} stands before its parent");
            if (bone.Parent >= 0)
                places[i] *= places[bone.Parent];
        }
        return [.. places.Select(place => Matrix3x2.Invert(place, out var back) ? back : Matrix3x2.Identity)];
    }

    /// <summary>
    /// The same slot and name twice in one skin makes ToDictionary throw.
    /// </summary>
    Skin ReadSkin(SkeletonFile.Skin skin) =>
        new(skin.Name, skin.Pictures.ToDictionary(picture => (SlotOf(picture.Slot), picture.Name), ReadPicture));

    SlotPicture ReadPicture(SkeletonFile.Picture picture)
    {
        var region = atlas[picture.Region] ?? throw new InvalidDataException($"the atlas has no region {picture.Region}");
        var size = region.Size;
        // Without points the corners go lower left, upper left, upper right, lower right, which
        // the default triangles further down split along a diagonal.
        var points = picture.Points is { } grid ? ReadPoints(grid) : [Vector2.Zero, new(0, size.Y), size, new(size.X, 0)];
        // A point's share of the region's size is its share of the way between the UV corners:
        // (10, 5) in a region of 40 by 20 lies a quarter along both.
        var uvs = points.Select(point => region.UvMin + point / size * (region.UvMax - region.UvMin));

        var holds = new List<Hold>();
        var ends = new List<int>();
        for (var i = 0; i < points.Length; i++)
        {
            var place = (new Vector2(picture.X, picture.Y) + points[i]) * scale;
            // The point goes into the bone's space at rest and is weighted here once, to spare
            // SkeletonMesh that work. For an unturned bone at x = 2, a point at 3 and share 0.5,
            // the hold stores 0.5; at rest it gives back 0.5 + 0.5 * 2 = 1.5, half of 3, and the
            // other holders add the rest.
            foreach (var (bone, share) in ReadHolds(picture, i))
                holds.Add(new Hold(bone, Vector2.Transform(place, toBones[bone]) * share, share));
            ends.Add(holds.Count);
        }
        return new SlotPicture([.. uvs], picture.Triangles ?? [0, 1, 2, 0, 2, 3], [.. holds], [.. ends]);
    }

    IEnumerable<(int Bone, float Share)> ReadHolds(SkeletonFile.Picture picture, int point)
    {
        if (picture.Holds is null)
            return [(slots[SlotOf(picture.Slot)].Bone, 1)];
        // Bones are given by index here, not by name: [3, 0.7, 4, 0.3] gives (3, 0.7) and (4,
        // 0.3).
        return picture.Holds[point].Chunk(2).Select(pair => ((int)pair[0], pair[1]));
    }

    static Vector2[] ReadPoints(float[] grid) => [.. grid.Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];

    Motion ReadMotion(SkeletonFile.Motion motion)
    {
        var curves = new List<MotionCurve>();
        void Add(float[]? keys, int value, float factor, bool isFactor)
        {
            // Four numbers make a key. The factor scales the value and both slopes but not the
            // time: 20 pixels with a slope of 100 become 0.2 and 1 at a scale of 0.01.
            if (keys is { Length: > 0 })
                curves.Add(new MotionCurve(value, isFactor, [.. keys.Chunk(4).Select(key => new CurveKey(key[0], key[1] * factor, key[2] * factor, key[3] * factor))]));
        }
        foreach (var (name, bone) in motion.Bones ?? [])
        {
            var first = BoneOf(name) * PoseValues.PerBone;
            Add(bone.X, first + PoseValues.X, scale, isFactor: false);
            Add(bone.Y, first + PoseValues.Y, scale, isFactor: false);
            Add(bone.Turn, first + PoseValues.Turn, 1, isFactor: false);
            Add(bone.Width, first + PoseValues.Width, 1, isFactor: true);
            Add(bone.Height, first + PoseValues.Height, 1, isFactor: true);
        }
        var pictures = new List<PictureKeys>();
        foreach (var (name, slot) in motion.Slots ?? [])
        {
            // The values of all bones come first, then those of the slots, so a slot's place
            // depends on the number of bones. The colours below must stay in this order, as their
            // position is added to it.
            var first = bones.Length * PoseValues.PerBone + SlotOf(name) * PoseValues.PerSlot;
            float[]?[] colors = [slot.Red, slot.Green, slot.Blue, slot.Alpha];
            for (var i = 0; i < colors.Length; i++)
                Add(colors[i], first + i, 1, isFactor: true);
            if (slot.Pictures is { Length: > 0 } keys)
                pictures.Add(new PictureKeys(SlotOf(name), [.. keys.Select(key => (key.Time, key.Picture))]));
        }
        var orders = (motion.Orders ?? []).Select(order => new OrderKey(order.Time, [.. order.Slots.Select(SlotOf)]));
        return new Motion(motion.Name, motion.Seconds, motion.Adds, [.. curves], [.. pictures], [.. orders]);
    }

    static Color ReadColor(string? text) =>
        text is null ? Color.White : Color.TryParse(text, out var color) ? color : throw new InvalidDataException($"\"{text}\" is no colour");

    /// <summary>
    /// Where a name occurs twice, the first one is found.
    /// </summary>
    int BoneOf(string name) => IndexOf(Array.FindIndex(file.Bones, bone => bone.Name == name), "bone", name);

    int SlotOf(string name) => IndexOf(Array.FindIndex(file.Slots, slot => slot.Name == name), "slot", name);

    static int IndexOf(int index, string kind, string name) => index >= 0 ? index : throw new InvalidDataException($"the skeleton has no {kind} {name}");
}
