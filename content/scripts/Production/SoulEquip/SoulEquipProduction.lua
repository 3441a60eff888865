-- Soul equipment is strengthened: the smith strikes three times, and with the last blow the piece shines.
-- TARGET is the layer with the circle. A tap ends it.

local SMITH, STRIKE, SHINE = EFFECT + 1, EFFECT + 2, EFFECT + 5

-- When her hammer comes down.
local BLOWS = { 6, 20, 33 }

function Preparation_Other() waitFor(scr:LuaDoFile("SoulEquip/Steps")) end

function Preparation_Se() scr:LoadSE(7032, 7030) end

function Action()
  lay(TOUCH, "Touch")
  scr:SetUIEffectButton(TOUCH, "", 0)
  lay(SMITH, "Smith", CIRCLE + V(-122, -104, 0))
  local now = 0
  for blow, frame in ipairs(BLOWS) do
    pause(frame - now)
    now = frame
    -- The first sound has two blows, the last one begins with the third.
    if blow ~= 2 then scr:PlaySE(blow == 1 and 7032 or 7030) end
    lay(STRIKE + blow - 1, "Strike", CIRCLE)
    scr:ObjectMoveShake(TARGET, V(0, 4, 0), F(5))
  end
  lay(SHINE, "Shine", CIRCLE)
  pause(40)
  scr:DeleteAllEffects()
  scr:Exit()
end
