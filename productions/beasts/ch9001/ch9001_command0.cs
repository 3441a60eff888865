/*
 * Hands Splash to Strike, which calls it in the frame of the blow, right after BlowTargetAll.
 * Splash does not blow the targets itself, so whoever calls it directly must do that first.
 */
using Game.Data;

namespace Productions;

/// <summary>A drop of dew throws itself at somebody and splashes.</summary>
public class ch9001_command0 : BeastAttack
{
    protected ObjectListID par_splash = PARTICLE + 50;

    /// <summary>Some are of fire.</summary>
    protected bool IsHot => GetCharacterElementType(attacker) == ElementAttribute.Type.Fire;

    /// <summary>
    /// Both 3005 and 4005 are loaded, as Splash chooses between them only when it plays.
    /// </summary>
    protected override void Preparation_Se() => LoadSE(1023, 3005, 4005);

    protected override IEnumerator Action() => Strike("attack1", 0.35f, Splash);

    protected void Splash()
    {
        PlaySE(1023, 0.7f, 1.3f);
        PlaySE(IsHot ? 3005 : 4005, SE_VOLUME_MAX, 1.2f);
        Burst("E012_0017", 0.7f, 0.1f);
        CreateParticle(par_splash, oth_hit_rot, IsHot ? "ch9001/dew_embers" : "ch9001/dew_splash", duration: F(60));
        ShowDamageTargetAll(100);
    }
}
