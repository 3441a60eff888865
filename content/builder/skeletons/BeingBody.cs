/*
 * Builds the resting Body of a being from its drawn parts and two tables keyed by its id. Joints
 * of nested parts are added up and turned to y upwards, then bones are listed with parents first,
 * and each part becomes a piece on the bone of its name. Loose pieces get strands that bend them.
 * A being with an entry for its blow also gets a trail, with bones and a piece of its own.
 */
using System.Numerics;
using Builder.Characters;

namespace Builder.Skeletons;

/// <summary>Puts bones into a being that is not a person: one for each part, and more where it is soft.</summary>
static class BeingBody
{
    /// <summary>What hangs loose or wobbles, measured from the joint of its piece, y downwards as it is drawn.</summary>
    static readonly Dictionary<string, (string Piece, string Name, string Joints, float Reach, Feel Feel)[]> Loose = new()
    {
        ["6006"] = [("body", "crest", "0,-92 -4,-122 -10,-160", 70, Feel.Stiff), ("tail", "feathers", "0,0 44,0 100,4", 70, Feel.Stiff)],
        ["9001"] = [("body", "jelly", "0,-20 0,-90 -10,-180", 260, Feel.Jelly), ("tail", "sprout", "0,4 0,-24 0,-60", 140, Feel.Stiff)],
        ["9002"] = [("tail", "brush", "0,0 44,-30 90,-60 136,-84", 90, Feel.Lock)],
        ["9004"] = [],
        ["9005"] = [("crown", "leaves", "0,40 0,-40 0,-140", 300, Feel.Jelly), ("crown-back", "leaves-back", "0,20 0,-60 0,-170", 300, Feel.Jelly)],
        ["9006"] = [("head", "flag", "4,-286 50,-292 96,-290", 44, Feel.Cloth), ("body", "banner", "-8,124 -8,160 -8,212", 66, Feel.Skirt)],
    };

    /// <summary>The limb that strikes, and from where to where it leaves its trace.</summary>
    static readonly Dictionary<string, (string Bone, float From, float To, float Aside)> Blows = new()
    {
        ["6006"] = ("wing-far", 84, 196, 143), ["9002"] = ("leg-front-far", 84, 196, 174), ["9004"] = ("wing-far", 100, 205, 54),
        ["9005"] = ("arm-far", 80, 190, 139), ["9006"] = ("arm-far", 130, 320, 163),
    };

    public static Body Of(string id)
    {
        var parts = Figures.Parts(id).ToDictionary(part => part.Name);
        // Goes up through the parents and adds their joints, so each parent has to be among the
        // parts.
        Vector2 JointOf(Part part) => (part.Parent is { } parent ? JointOf(parts[parent]) : Vector2.Zero) + new Vector2(part.Joint.X, -part.Joint.Y);
        // An id needs an entry in Loose even if nothing hangs loose, as "9004" has; a missing one
        // throws here.
        var strands = Loose[id].Select(loose => (loose.Piece, Strand: new Strand(loose.Name, loose.Piece, ReadJoints(JointOf(parts[loose.Piece]), loose.Joints), loose.Reach, loose.Feel))).ToArray();
        // Null when the body itself isn't jelly. "9005" has jelly only in its crown, so it counts
        // as not wobbling.
        var wobbling = strands.FirstOrDefault(entry => entry.Piece == "body" && entry.Strand.Feel == Feel.Jelly).Strand;

        var bones = new List<Bone> { new("root", null, Vector2.Zero), new("body", "root", JointOf(parts["body"])) };
        // These come before the parts, because the face then hangs on the jelly's bone 0 and the
        // other parts on its bone 1. Without jelly each part keeps its own parent.
        if (wobbling != null)
            bones.AddRange(wobbling.Bones);
        // What grows out of a soft body moves with it.
        bones.AddRange(parts.Values.Where(part => part.Name != "body").Select(part => new Bone(part.Name, wobbling?.BoneName(part.Name == "face" ? 0 : 1) ?? part.Parent, JointOf(part))));
        // After the parts, whose bones they hang on. The wobbling strand is left out, as its bones
        // are already in.
        bones.AddRange(strands.Where(entry => entry.Strand != wobbling).SelectMany(entry => entry.Strand.Bones));

        var face = parts.ContainsKey("face") ? "face" : "head";
        // The highest edge of all parts. A part with its joint at 100 and its upper bound at -30
        // reaches 130.
        var (eyes, top) = (JointOf(parts[face]), new Vector2(0, -parts.Values.Min(part => part.Bounds.Top - JointOf(part).Y)));
        bones.AddRange([new("core", "body", bones[1].Joint), new("pos-buff", "body", bones[1].Joint), new("pos-eye", face, eyes), new("pos-head-top", face, top)]);
        // A being with a separate face gets a head bone at the same joint; otherwise the head part
        // has already given one.
        if (face == "face")
            bones.Add(new("head", face, eyes));

        // Only the face has several pictures. A piece without strands gets no Holds and stays
        // stiff; in the others, what the strands don't take stays with the piece's own bone.
        var pieces = parts.Values.Select(part => new Piece(part.Name, part.Name, JointOf(part),
            part.Name == face ? FacesOf(id, face) : [(part.Name, part)],
            strands.Where(entry => entry.Piece == part.Name).Select(entry => entry.Strand).ToArray() is { Length: > 0 } own ? Holdings.By(part.Name).With(own) : null));
        var body = new Body([.. bones], [.. pieces], [.. strands.Select(entry => entry.Strand)]) { Face = face };
        if (!Blows.TryGetValue(id, out var blow))
            return body;
        var element = Figures.Cast.First(member => member.Id == id).Element;
        var (trail, joint) = (new Trail(blow.Bone, blow.From, blow.To, Tone.Of(Palette.Of(element)), blow.Aside), JointOf(parts[blow.Bone]));
        // The trail's piece goes first in the order, so it lies behind the being.
        return body with { Bones = [.. bones, .. trail.BonesOn(joint)], Pieces = [trail.PieceOn(joint), .. pieces], Trail = trail };
    }

    static (string, Part)[] FacesOf(string id, string face)
    {
        Part Of(Mood mood) => Figures.Parts(id, mood).First(part => part.Name == face);
        // The mood with the lowest value comes first, and the first picture is the one the
        // skeleton shows at rest. "closed" uses the happy face.
        return [.. Enum.GetValues<Mood>().Select(mood => (mood.ToString().ToLowerInvariant(), Of(mood))), ("closed", Of(Mood.Happy))];
    }

    /// <summary>
    /// Flips y: "44,-30" from a joint at 10,100 gives 54,130.
    /// </summary>
    static Vector2[] ReadJoints(Vector2 joint, string joints) =>
        [.. joints.Split(' ').Select(pair => pair.Split(',')).Select(pair => joint + new Vector2(float.Parse(pair[0]), -float.Parse(pair[1])))];
}
