/*
 * Maps each motion id to the skeleton's motion name, looping, priority and track, in a dictionary
 * built once when the class is first used. SkelModel looks ids up here before it plays a motion or
 * asks whether the skeleton has it.
 */
using static Game.Chara.Motion.Id;

namespace Game.Chara;

/// <summary>The table of all motions.</summary>
public static class MotionDataBase
{
    /// <summary>
    /// 110: it replaces ordinary motions at 100, and they, damage included, do not replace it.
    /// </summary>
    const int BadState = Motion.PRIORITY_BASE + 10;
    /// <summary>
    /// 200: it also replaces the bad states at 110, and nothing in the table ranks above it.
    /// </summary>
    const int Final = Motion.PRIORITY_BASE + 100;

    /// <summary>
    /// Ids must be unique, since ToDictionary throws on a duplicate and the class then fails to
    /// initialise. Names may repeat: "emo-happy" loops for both CLEAR_STAGE and EMO_HAPPY, but with
    /// priority 200 and 100.
    /// </summary>
    static readonly Dictionary<Motion.Id, MotionData> s_map = new MotionData[]
    {
        new(ATTACK_1, "attack1", Loop: false),
        new(ATTACK_2, "attack2", Loop: false),
        new(ATTACK_3, "attack3", Loop: false),
        new(CLEAR_STAGE, "emo-happy", Loop: true, Final),
        new(CLEAR_WAVE, "emo-pride", Loop: true, Final),
        new(DAMAGE_1, "base-damage1", Loop: false),
        new(BASE_ALERT, "base-alert", Loop: true, BadState),
        new(BASE_PALSY, "base-palsy", Loop: true, BadState),
        new(BASE_SLEEP, "base-sleep", Loop: true, BadState),
        new(BASE_STUN, "base-stun", Loop: true, BadState),
        new(DEAD, "base-dead", Loop: false, Final),
        new(FALL, "emo-amaze", Loop: false),
        new(IDLING, "base-idling", Loop: true),
        new(IDLING_ATTACK, "base-idling-attack", Loop: true),
        new(IDLING_MAGIC, "base-idling-magic", Loop: true),
        new(JUMP, "base-jump", Loop: false),
        new(POWER_DOWN, "emo-pain", Loop: true),
        new(POWER_UP, "base-power-up", Loop: true),
        new(RUN, "base-run", Loop: true),
        new(STEP_IN, "base-step-in", Loop: false),
        new(STEP_OUT, "base-step-out", Loop: false),
        new(WALK, "base-walk", Loop: true),
        new(EMO_AMAZE, "emo-amaze", Loop: true),
        new(EMO_ANGRY, "emo-angry", Loop: true),
        new(EMO_ENJOY, "emo-enjoy", Loop: true),
        new(EMO_HAPPY, "emo-happy", Loop: true),
        new(EMO_PRIDE, "emo-pride", Loop: true),
        new(EMO_PAIN, "emo-pain", Loop: true),
        new(FLUTTER, "blend-flutter", Loop: true, Track: Motion.Track.FLUTTER),
        new(FX_WEAPON, "blend-fx", Loop: true, Track: Motion.Track.WEAPON),
    }.ToDictionary(motion => motion.Id);

    /// <summary>An id without a motion gives idling.</summary>
    public static MotionData GetData(Motion.Id id) => s_map.GetValueOrDefault(id) ?? s_map[IDLING];
}
