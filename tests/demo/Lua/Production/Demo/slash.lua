-- The normal attack of a sword, as commonSlash1 tells it.
local attacker, target = ATTACKER, TARGET
local ef_hit_0, ef_hit_impact_0, par_hit_0, oth_hit_rot = EFFECT, EFFECT + 10, PARTICLE, OTHER
local effectBaseColor, elementHitEffectName = s_Color.white, "common_hit"
local hitEffectIndex = 0

function Preparation_Other()
  local looks = {
    { C(1, 0.4, 0.25), "_fire" }, { C(0.35, 0.65, 1), "_water" }, { C(0.4, 0.95, 0.4), "_tree" },
    { C(1, 0.85, 0.4), "_light" }, { C(0.75, 0.45, 1), "_dark" },
  }
  local look = looks[scr:GetCharacterElementType(attacker)]
  if look then
    effectBaseColor, elementHitEffectName = look[1], elementHitEffectName .. look[2]
  end
end

function Action()
  scr:CreateEmptyObject(oth_hit_rot, "oth_hit_rot")
  scr:MoveToRelativePos(oth_hit_rot, target, V(0, 0.7, 0.2))
  wait(1)

  scr:PlaySkelAnime(attacker, "attack1", false, 0, 1.25)
  wait(15)

  scr:SetSkelPlaySpeed(attacker, 3)
  scr:SetSkelPlayTime(attacker, F(25))
  local toTargetPos = scr:GetToTargetRelativePos(attacker, target)
  scr:Move(attacker, 0.3 * toTargetPos, F(5), Down30)
  scr:BlowTargetAll()
  scr:ShowDamageTargetAll(50, true)
  HitEffect(45)
  wait(5)

  scr:PlaySkelAnime(attacker, "attack2", false, 0, 1.25, F(5))
  scr:Move(attacker, -0.6 * toTargetPos, F(10), Down30)
  wait(15)

  scr:Move(attacker, 0.6 * toTargetPos, F(5), Down30)
  HitEffect(-45)
  scr:ShowDamageTargetAll(50, true)
  wait(25)

  scr:ReturnBlowTargetAll()
  scr:PlaySkelAnime(attacker, "base-idling", true, 0, 1, F(20))
  scr:MoveToRelativePos(attacker, attacker, V(0, 0, 0), F(10), LINEAR, true, true, 1)
  wait(13)

  scr:Exit()
end

function HitEffect(rot)
  scr:PlaySE(2005, 1)
  scr:CameraShake(0, 0.1, F(10), F(1), NO_CURVE)
  scr:CreateEffect(ef_hit_impact_0 + hitEffectIndex, oth_hit_rot, "E013_0006", V(0, 0, 0), V(90, 0, rot + 90), S(0.5), effectBaseColor, 0, 0, 7)
  scr:CreateEffect(ef_hit_0 + hitEffectIndex, oth_hit_rot, "E011_0004", V(2, 0, 0), V(0, 0, 0), S(0.75), s_Color.white, 0, 0, 1.5, false, false, true)
  scr:CreateParticle(par_hit_0 + hitEffectIndex, oth_hit_rot, elementHitEffectName, V(0, 0, 0), V(65, 0, 0), S(1.25))
  scr:RotateAbs(oth_hit_rot, V(65, 0, rot), 0, NO_CURVE)
  hitEffectIndex = hitEffectIndex + 1
end
