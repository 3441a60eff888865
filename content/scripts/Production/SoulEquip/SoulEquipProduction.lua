-- Soul equipment is strengthened: the hammer falls three times, faster and faster, and the piece shines.
-- TARGET is the layer with the circle. A tap ends it.

local TOUCH, STRIKE, SHINE = EFFECT, EFFECT + 1, EFFECT + 4

local CIRCLE = V(0, 400, 0)

-- What moves by itself stays when it has come to rest.
local STAYS = 600

local tapped = false

function ButtonClickEvent() tapped = true end

local function pause(frames)
  while frames > 0 and not tapped do
    wait(1)
    frames = frames - 1
  end
end

local function lay(place, name, at)
  scr:CreateUIEffect(place, "SoulEquip/Effects/" .. name, nil, at or V(0, 0, 0), V(0, 0, 0), S(1), 1, STAYS)
end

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
