/*
 * Gives the turns of a person's parts for a weapon and a pose. Of reads a text for the whole body
 * and then one for the arms, whose entries replace those of the same part. Each text lists parts
 * with their numbers, separated by commas, and the names are those SmallFigure gives its parts. A
 * misspelt name would therefore not reach the part it was meant for.
 */
namespace Builder.Characters;

/// <summary>The poses of people: nothing but parts turned and moved. An arm that hangs down swings forward (left) when turned clockwise.</summary>
static class Poses
{
    /// <summary>
    /// The plain stance, shared by Win and by the poses without a case of their own.
    /// </summary>
    const string Legs = "leg-far-upper 12, leg-far-lower -6, leg-near-upper -10, leg-near-lower 4";

    /// <summary>
    /// Any weapon name is accepted: one without a case of its own gets the last line of Arms.
    /// </summary>
    public static Dictionary<string, Turn> Of(string weapon, Pose pose)
    {
        // The body comes first because it holds a default for the free arm that a weapon may
        // replace.
        var turns = Puppet.Read(Body(pose));
        // The greatsword borrows the sword's arms. Arms tries Fallen and Hurt before any weapon,
        // so those two look the same with all of them. Setting by key overwrites: for a bow in
        // Attack the body's arm-free-upper -50 becomes 50, because both hands are needed, while a
        // sword leaves it alone.
        foreach (var (part, turn) in Puppet.Read(Arms(weapon == "greatsword" ? "sword" : weapon, pose)))
            turns[part] = turn;
        return turns;
    }

    /// <summary>
    /// The torso carries the rest of the figure, so Fallen lays it all down with the torso's 84,
    /// and the other turns add to that. A part that a pose does not name gets no entry, such as the
    /// skirt in Win.
    /// </summary>
    static string Body(Pose pose) => pose switch
    {
        Pose.Walk => "torso -4 0 -4, head 3, leg-far-upper 34, leg-far-lower -22, leg-near-upper -30, leg-near-lower -26, cape -8, skirt 3, hair-back -3, arm-free-upper -30, arm-free-lower 20",
        Pose.Attack => "torso -14 -16 6, head 8, leg-far-upper 46, leg-far-lower -30, leg-near-upper -24, leg-near-lower 4, cape -16, skirt 6, hair-back -8, arm-free-upper -50, arm-free-lower 30",
        Pose.Cast => "torso 4 0 0, head -4, leg-far-upper 8, leg-far-lower -4, leg-near-upper -14, leg-near-lower 6, cape -14, skirt -3, hair-back -6, arm-free-upper -70, arm-free-lower -40",
        Pose.Hurt => "torso 16 14 4, head 10, leg-far-upper 14, leg-far-lower -20, leg-near-upper -30, leg-near-lower 12, cape 10, skirt -6, hair-back 6, arm-free-upper 30, arm-free-lower 60",
        Pose.Fallen => "torso 84 30 84, head 4, leg-far-upper 6, leg-far-lower -20, leg-near-upper -14, leg-near-lower 24, cape 10, hair-back 2, arm-free-upper -40, arm-free-lower -20",
        Pose.Win => "torso 2 0 0, head -6, " + Legs + ", cape -5, arm-free-upper -34, arm-free-lower 96",
        _ => "torso 0, head 0, " + Legs + ", arm-free-upper -16, arm-free-lower 14",
    };

    /// <summary>The weapon's arm depends on what it holds; "weapon 0" points from the hand back along the arm.</summary>
    static string Arms(string weapon, Pose pose) => (weapon, pose) switch
    {
        (_, Pose.Fallen) => "arm-weapon-upper 30, arm-weapon-lower 10, weapon -80",
        (_, Pose.Hurt) => "arm-weapon-upper 10, arm-weapon-lower 50, weapon -40",
        ("sword", Pose.Attack) => "arm-weapon-upper 84, arm-weapon-lower 10, weapon -150",
        ("sword", Pose.Win) => "arm-weapon-upper 120, arm-weapon-lower 20, weapon -150",
        ("sword", Pose.Cast) => "arm-weapon-upper 70, arm-weapon-lower 30, weapon -100",
        ("sword", _) => "arm-weapon-upper 26, arm-weapon-lower 34, weapon -116",
        ("spear", Pose.Attack) => "arm-weapon-upper 70, arm-weapon-lower 30, weapon -176",
        ("spear" or "staff", Pose.Cast or Pose.Win) => "arm-weapon-upper 80, arm-weapon-lower 40, weapon -124",
        ("staff", Pose.Attack) => "arm-weapon-upper 80, arm-weapon-lower 10, weapon -130",
        ("spear" or "staff", _) => "arm-weapon-upper 30, arm-weapon-lower 44, weapon -76",
        ("gun", Pose.Attack or Pose.Cast) => "arm-weapon-upper 84, arm-weapon-lower 8, weapon -176",
        ("gun", Pose.Win) => "arm-weapon-upper 60, arm-weapon-lower 80, weapon -140",
        ("gun", _) => "arm-weapon-upper 20, arm-weapon-lower 66, weapon -110",
        ("bow", Pose.Attack or Pose.Cast) => "arm-weapon-upper 80, arm-weapon-lower 10, weapon -84, arm-free-upper 50, arm-free-lower 60",
        ("bow", _) => "arm-weapon-upper 30, arm-weapon-lower 40, weapon -62",
        ("orb", Pose.Attack or Pose.Cast or Pose.Win) => "arm-weapon-upper 84, arm-weapon-lower 30, weapon -114",
        ("orb", _) => "arm-weapon-upper 30, arm-weapon-lower 70, weapon -100",
        ("fists", Pose.Attack) => "arm-weapon-upper 84, arm-weapon-lower 6",
        ("fists", Pose.Win) => "arm-weapon-upper 130, arm-weapon-lower 30",
        _ => "arm-weapon-upper 24, arm-weapon-lower 80",
    };
}
