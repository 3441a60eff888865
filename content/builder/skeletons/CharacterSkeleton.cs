/*
 * Turns a character's drawings into one atlas picture, the list of its regions and a skeleton file
 * with motions. The constructor does the choosing and packing: body, poser, scores, and a place in
 * the atlas for each picture. Draw paints into those places, and WriteSkeleton calls it on a
 * bitmap of its own to find where parts are opaque. Each motion is posed frame by frame, given its
 * swing and trail, and then reduced to curves. Drawing units become authored pixels only when
 * values are written.
 */
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;
using Builder.Characters;
using Builder.Pictures;
using Builder.Scenery;
using Engine;

namespace Builder.Skeletons;

/// <summary>Cuts a character's small figure into an atlas and writes its skeleton with all its motions.</summary>
sealed class CharacterSkeleton
{
    /// <summary>A person is 500 units high in the drawings and 200 authored pixels in the skeleton.</summary>
    public const float PixelsPerUnit = 0.4f;

    /// <summary>Clear pixels around each part, so that a shrunken drawing doesn't take in its neighbours.</summary>
    const int Room = 6;

    /// <summary>
    /// Leaves out null, zero and false, so a reader has to take a missing value as its default.
    /// </summary>
    static readonly JsonSerializerOptions Format = new(JsonSerializerDefaults.Web) { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    readonly Body body;
    readonly IPoser poser;
    readonly (Score Score, string[] Names)[] scores;
    /// <summary>
    /// Runs parallel to places: the same index means the same picture in both.
    /// </summary>
    readonly (Piece Piece, string Name, Part Part, SKRect Bounds)[] pictures;
    readonly SKRectI[] places;

    public CharacterSkeleton(string id, Library library)
    {
        var isThing = FieldThings.Standing.Contains(id);
        // Kind picks the stance and the motions. Things share one kind, a hero goes by how the
        // weapon is held, and any other character by its own id.
        var (kind, group) = (isThing ? "thing" : Heroes.Find(id) is { } hero ? Weapons.Kinds[hero.Weapon].Held : id, Figures.IsPerson(id) ? "person" : "being");
        body = isThing ? ThingBody.Of(id) : group == "person" ? PersonBody.Of(id) : BeingBody.Of(id);
        // Things are posed like beings, since only a person has its own poser.
        poser = group == "person" ? new PersonPoser(body, library.StanceOf(kind)) : new BeingPoser(body, library.StanceOf(kind));
        scores = [.. library.MotionsOf(kind, group).Select(score => (score, library.FurtherNamesOf(score.Name, kind, group)))];
        pictures = [.. body.Pieces.SelectMany(piece => piece.Pictures.Select(picture => (piece, picture.Name, picture.Part, picture.Part.Bounds)))];
        // Room is added on both sides, so a picture of 50 by 40 takes a place of 62 by 52.
        places = Shelves.Pack([.. pictures.Select(picture => new SKSizeI((int)picture.Bounds.Width + Room * 2, (int)picture.Bounds.Height + Room * 2))], out var size);
        Size = size;
    }

    /// <summary>Of the drawing with all parts, a pixel for each unit.</summary>
    public SKSizeI Size { get; }

    /// <summary>From the ground to the highest point at rest.</summary>
    public float Height => pictures.Where(picture => !picture.Piece.IsHidden).Max(picture => picture.Piece.Joint.Y - picture.Bounds.Top);

    public IEnumerable<string> Motions => scores.Select(entry => entry.Score.Name);

    public void Draw(SKCanvas canvas)
    {
        foreach (var ((_, _, part, bounds), place) in pictures.Zip(places))
        {
            canvas.Save();
            // Cuts off what a part draws beyond its place, which would otherwise show up in a
            // neighbour.
            canvas.ClipRect(place);
            // Moves the upper left corner of the part's bounds to Room pixels inside its place.
            canvas.Translate(place.Left + Room - bounds.Left, place.Top + Room - bounds.Top);
            part.Draw(canvas);
            canvas.Restore();
        }
    }

    /// <summary>Where each part of the drawing lies.</summary>
    public IEnumerable<(string Name, SKRectI Place)> Regions => pictures.Zip(places, (picture, place) => (RegionOf(picture.Piece, picture.Name), place));

    /// <summary>
    /// Scale is 2.5 atlas pixels for each authored one. Format isn't used here, so a region at x 0
    /// keeps its zero in the file.
    /// </summary>
    public string WriteAtlas() => JsonSerializer.Serialize(new
    {
        scale = 1 / PixelsPerUnit,
        sprites = Regions.Select(region => new { name = region.Name, x = region.Place.Left, y = region.Place.Top, w = region.Place.Width, h = region.Place.Height }),
    });

    public string WriteSkeleton()
    {
        // Needed only for its alpha values, from which DescribePicture makes the meshes.
        using var bitmap = new SKBitmap(Size.Width, Size.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            Draw(canvas);
        }
        // Slots start with the first picture of their piece, hidden ones with none. Motions are
        // worked out in parallel but kept in order, so body and poser mustn't change while a
        // motion is described.
        var file = new SkeletonFile(
            [.. body.Bones.Select(DescribeBone)],
            [.. body.Pieces.Select(piece => new SkeletonFile.Slot(piece.Name, piece.Bone, piece.IsHidden ? null : piece.Pictures[0].Name, null))],
            [new SkeletonFile.Skin("base", [.. pictures.Select((_, index) => DescribePicture(index, bitmap))])],
            [.. scores.AsParallel().AsOrdered().Select(entry => DescribeMotion(entry.Score, entry.Names))]);
        return JsonSerializer.Serialize(file, Format);
    }

    /// <summary>
    /// The picture "body" of the piece "body" is called just that, while "happy" of "face" becomes
    /// "face-happy".
    /// </summary>
    static string RegionOf(Piece piece, string picture) => piece.Name == picture ? picture : $"{piece.Name}-{picture}";

    SkeletonFile.Bone DescribeBone(Bone bone)
    {
        var place = OffsetOf(bone);
        return new SkeletonFile.Bone(bone.Name, bone.Parent, Round(place.X), Round(place.Y), 0);
    }

    /// <summary>From its parent's joint, in authored pixels.</summary>
    Vector2 OffsetOf(Bone bone) => (bone.Joint - (bone.Parent is null ? Vector2.Zero : body.JointOf(bone.Parent))) * PixelsPerUnit;

    SkeletonFile.Picture DescribePicture(int index, SKBitmap bitmap)
    {
        var ((piece, name, _, bounds), place) = (pictures[index], places[index]);
        // The lower left corner of the place in the figure's units, y upwards. A joint at 0,100
        // with bounds from -20,-30 and a place 62 high gives -26,74.
        var corner = piece.Joint + new Vector2(bounds.Left - Room, -bounds.Top + Room - place.Height);
        SkeletonFile.Picture Make(float[]? points, ushort[]? triangles, float[][]? holds) =>
            new(piece.Name, name, RegionOf(piece, name), Round(corner.X * PixelsPerUnit), Round(corner.Y * PixelsPerUnit), points, triangles, holds);
        // A stiff piece needs no mesh, as it moves with its bone as a whole.
        if (piece.Holds is null)
            return Make(null, null, null);

        // The mesh counts y from below and the bitmap from above, hence the flip. The limits keep
        // a point on the far edge from reading a neighbour's pixels.
        var mesh = PieceMesh.Over(new(place.Width, place.Height), piece.Cell, (x, y) =>
            bitmap.GetPixel(Math.Min(place.Left + x, place.Right - 1), Math.Max(place.Bottom - 1 - y, place.Top)).Alpha);
        // Holds are asked in the figure's units, before scaling, and written as pairs of bone
        // index and share in one flat list for each point.
        return Make(
            [.. mesh.Points.SelectMany(point => new[] { Round(point.X * PixelsPerUnit), Round(point.Y * PixelsPerUnit) })],
            mesh.Triangles,
            [.. mesh.Points.Select(point => piece.Holds(corner + point).SelectMany(hold => new[] { IndexOf(hold.Bone), Round(hold.Share) }).ToArray())]);
    }

    /// <summary>
    /// A float because it shares an array with the shares. A name that isn't among the bones gives
    /// -1.
    /// </summary>
    float IndexOf(string bone) => Array.FindIndex(body.Bones, other => other.Name == bone);

    SkeletonFile.Motion DescribeMotion(Score score, string[] names)
    {
        // One pose more than the length, so that both ends are included: 90 frames give 91 poses
        // and last 1.5 seconds.
        var poses = Enumerable.Range(0, score.Length + 1).Select(frame => poser.At(score, frame)).ToArray();
        // Swing and then the trail change the poses in place, so both have to run before the
        // curves are fitted.
        Swing.Apply(body, poses, frame => poser.WindAt(score, frame), score.Loops);
        body.Trail?.Apply(score, poses, frame => poser.At(score, frame));
        var bones = new Dictionary<string, SkeletonFile.BoneCurves>();
        foreach (var bone in body.Bones)
        {
            // A motion that adds holds only differences, so its moves start from zero instead of
            // the bone's place.
            var rest = score.Adds ? Vector2.Zero : OffsetOf(bone);
            // Takes one value of this bone from each pose and fits a curve to them, with a
            // tolerance in the value's own measure: 0.1 pixels for moves, 0.005 for size.
            float[]? Fit(Func<Stand, float> value, float atRest, float tolerance) => CurveFit.Fit([.. poses.Select(pose => value(pose[bone.Name]))], atRest, tolerance);
            var curves = new SkeletonFile.BoneCurves(
                Fit(stand => rest.X + stand.Move.X * PixelsPerUnit, rest.X, 0.1f), Fit(stand => rest.Y + stand.Move.Y * PixelsPerUnit, rest.Y, 0.1f),
                Fit(stand => stand.Turn, 0, 0.4f), Fit(stand => stand.Size.X, 1, 0.005f), Fit(stand => stand.Size.Y, 1, 0.005f));
            // A bone with no curve at all is left out of the file. This relies on BoneCurves being
            // compared by value.
            if (curves != new SkeletonFile.BoneCurves(null, null, null, null, null))
                bones[bone.Name] = curves;
        }
        // Scores say "face" whatever piece shows the moods, so the key is changed to the body's
        // own name for it, and dropped if the body has none. "nothing" becomes null, a slot
        // without a picture.
        var slots = score.Pictures.Where(entry => body.Face != "" || entry.Key != "face").ToDictionary(entry => entry.Key == "face" ? body.Face : entry.Key, entry =>
            new SkeletonFile.SlotKeys(null, null, null, null, [.. entry.Value.Select(key => new SkeletonFile.PictureAt(Round(key.Frame / 60), key.Value == "nothing" ? null : key.Value))]));
        // Each moment writes the full order of pieces with one limb on top; a name that OrderWith
        // doesn't know gives the usual order.
        var orders = score.Over.Select(moment => new SkeletonFile.Order(Round(moment.Frame / 60), body.OrderWith(moment.Value)));
        return new SkeletonFile.Motion(score.Name, names, Round(score.Length / 60f), score.Adds, bones, slots, [.. orders]);
    }

    /// <summary>
    /// Three decimals keep the file small; one frame of 1/60 second becomes 0.017.
    /// </summary>
    static float Round(float value) => MathF.Round(value, 3);
}
