-- Somebody opens a box. Place EFFECT has the box, OTHER the window that tells what is in it, folded up.
-- A tap opens the box at once, and the next one ends it.

local BOX, STATUS = EFFECT, OTHER
local SHADE, CLOSE = EFFECT + 1, EFFECT + 2
local STAYS = 100000
local tapped = false

local function pause(frames)
  waitUnless(function() return tapped end, frames)
end

function Preparation_Se() scr:LoadSE(8, 10, 28, 1009) end

function Action()
  scr:CreateUIEffect(SHADE, "Gacha/Production/BoxShade", nil, V(0, 0, 0), V(0, 0, 0), S(1), 1, STAYS)
  scr:SetUIEffectButton(SHADE, "", 0)
  scr:SetPosition(BOX, V(0, 6, 0))
  scr:MoveToPosition(BOX, V(0, 0.6, 0), F(18), Up30)
  pause(18)
  scr:PlaySE(28)
  scr:ObjectMoveShake(SHADE, V(0, 6, 0), F(10))
  for _ = 1, 2 do
    pause(12)
    if not tapped then scr:PlaySE(1009, 0.5) end
    pause(28)
  end

  tapped = false
  scr:ChangeUIEffectClip(BOX, "Open")
  scr:PlaySE(10)
  wait(7)
  scr:ChangeUIEffectClip(SHADE, "Shine")
  scr:PlaySE(8)
  scr:MoveToPosition(BOX, V(0, 2.6, 0), F(14), Down50)
  wait(6)
  scr:SetObjectEnable(STATUS, true)
  scr:ScaleAbs(STATUS, S(1), F(10), Down90)
  wait(12)
  tapped = false
  scr:CreateUIEffect(CLOSE, "Gacha/Production/CloseButton", nil, V(0, 56, 0), V(0, 0, 0), S(1), 1, STAYS)
  scr:SetUIEffectButton(CLOSE, "", 0)
  while not tapped do wait(1) end

  scr:ScaleAbs(STATUS, V(1, 0.01, 1), F(6), Up30)
  for _, place in ipairs { SHADE, CLOSE } do scr:SetUIEffectColorA(place, 0, F(8)) end
  scr:ScaleAbs(BOX, S(0.01), F(8), Up30)
  wait(8)
  scr:SetObjectEnable(STATUS, false)
  scr:DeleteAllEffects()
  scr:Exit()
end

function ButtonClickEvent() tapped = true end
