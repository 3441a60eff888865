-- What the productions of growing units share. The page stands still around the unit on its circle; light gathers, flares up,
-- and when it fades the unit has changed. A tap brings the change at once, and the next one ends it.
-- TARGET is the layer with the circle and the illustration. Event 0 shows what the unit has become.

SHADE, TOUCH, GATHER, FLASH, WORDS, SHOWER = EFFECT, EFFECT + 1, EFFECT + 2, EFFECT + 3, EFFECT + 4, EFFECT + 5

-- Where the unit stands, and where the page has made room below its values, both from the lower edge.
local FEET, BELOW = V(-104, 508, 0), V(0, 178, 0)

-- Behind the unit, and before everything, the footer too.
local BEHIND, BEFORE = 200, 1010

-- What moves by itself stays when it has come to rest.
local STAYS = 600

local tapped = false

function ButtonClickEvent() tapped = true end

function pause(frames)
  waitUnless(function() return tapped end, frames)
end

function lay(place, name, at, order, alpha)
  scr:CreateUIEffect(place, "Unit/Prefabs/Growth/" .. name, nil, at or V(0, 0, 0), V(0, 0, 0), S(1), alpha or 1, STAYS)
  scr:SetUIEffectSortingOrder(place, order or BEFORE)
end

function Preparation_Se() scr:LoadSE(7015, 7007, 7005, 7046) end

-- The world behind the unit grows dark, and light gathers where it stands.
function Gather(name, frames)
  lay(SHADE, "Shade", nil, BEHIND, 0)
  scr:SetUIEffectColorA(SHADE, 1, F(16))
  lay(TOUCH, "Touch", nil, BEFORE + 20)
  scr:SetUIEffectButton(TOUCH, "", 0)
  scr:ScaleAbs(TARGET, S(1.05), F(frames), Up30)
  scr:PlaySE(7015)
  pause(12)
  lay(GATHER, name, FEET, BEFORE - 10)
  scr:PlaySE(7007)
  pause(frames)
end

-- In the brightest moment the unit becomes what it will be.
function Change()
  lay(FLASH, "Flash", nil, BEFORE + 10, 0)
  scr:SetUIEffectColorA(FLASH, 1, F(5))
  scr:PlaySE(7005)
  wait(6)
  scr:DestroyObject(GATHER)
  scr:ScaleAbs(TARGET, S(1))
  scr:PlayOtherEvent(0)
  scr:SetUIEffectColorA(FLASH, 0, F(24))
end

-- Says what has happened, until the player has seen it.
function Tell(name, sound)
  lay(WORDS, name, BELOW)
  scr:PlaySE(sound)
  tapped = false
  wait(10)
  scr:PlaySE(7046, 0.6)
  pause(110)
  for place = SHADE, SHOWER do scr:SetUIEffectColorA(place, 0, F(10)) end
  wait(10)
  scr:DeleteAllEffects()
  scr:Exit()
end
