/*
 * Numbers the tracks and motions of characters: MotionDataBase turns an Id into a MotionData, and
 * its Track is cast to int when PlayChained hands the motion to the controller.
 */
namespace Game.Chara;

/// <summary>What characters can do, and where on their skeleton they do it.</summary>
public static class Motion
{
    public const int PRIORITY_BASE = 100;

    public enum Track
    {
        MAIN = 0,
        FLUTTER = 1,        // hair and cloth
        WEAPON = 2,
        COLOR = 3,
        NUM = 4,
    }

    public enum Id
    {
        /// <summary>
        /// No table row has this id, so GetData answers it with idling.
        /// </summary>
        INVALID = -1,
        ATTACK_1 = 0,
        ATTACK_2 = 1,
        ATTACK_3 = 2,
        CLEAR_STAGE = 3,
        CLEAR_WAVE = 4,
        DAMAGE_1 = 5,
        BASE_ALERT = 6,
        BASE_PALSY = 7,
        BASE_SLEEP = 8,
        BASE_STUN = 9,
        DEAD = 10,
        /// <summary>
        /// Has no row in MotionDataBase, so asking for it gives idling too.
        /// </summary>
        ENTRY = 11,
        FALL = 12,
        IDLING = 13,
        IDLING_ATTACK = 14,
        IDLING_MAGIC = 15,
        JUMP = 16,
        POWER_DOWN = 17,
        POWER_UP = 18,
        RUN = 19,
        STEP_IN = 20,
        STEP_OUT = 21,
        WALK = 22,
        EMO_AMAZE = 23,
        EMO_ANGRY = 24,
        EMO_ENJOY = 25,
        EMO_HAPPY = 26,
        EMO_PRIDE = 27,
        EMO_PAIN = 28,
        FLUTTER = 29,
        FX_WEAPON = 30,
        NUM = 31,
    }
}
