-- Soul equipment is strengthened: the hammer falls three times, faster and faster, and the piece shines.
-- TARGET is the layer with the circle. A tap ends it.

local STRIKE, SHINE = EFFECT + 1, EFFECT + 4

function Preparation_Other() waitFor(scr:LuaDoFile("SoulEquip/Steps")) end

function Preparation_Se() scr:LoadSE(7032, 7030) end

function Action()
  lay(TOUCH, "Touch")
  scr:SetUIEffectButton(TOUCH, "", 0)
  scr:PlaySE(7032)
  for blow, frames in ipairs { 18, 14, 12 } do
    lay(STRIKE + blow - 1, "Strike", CIRCLE)
    pause(5)
    scr:ObjectMoveShake(TARGET, V(0, 4, 0), F(5))
    pause(frames - 5)
  end
  lay(SHINE, "Shine", CIRCLE)
  scr:PlaySE(7030)
  pause(34)
  scr:DeleteAllEffects()
  scr:Exit()
end
