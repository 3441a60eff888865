-- Somebody becomes soul equipment: light gathers where they stand, and when it fades their piece lies on the circle.
-- ATTACKER is the figure, TARGET the layer with the circle, TARGET + 1 the piece. Event 0 fades what told of the unit, event 1
-- brings the piece. A tap hurries to the change, and the next one to the end.

local GATHER, FLASH, SHINE, WORD, PIECE = EFFECT + 1, EFFECT + 2, EFFECT + 3, EFFECT + 4, TARGET + 1

-- Where the figure's heart is, from the lower edge of the screen.
local HEART = V(-108, 540, 0)

function Preparation_Other() waitFor(scr:LuaDoFile("SoulEquip/Steps")) end

function Preparation_Se() scr:LoadSE(7015, 7007, 7005, 7046) end

function Action()
  lay(TOUCH, "Touch")
  scr:SetUIEffectButton(TOUCH, "", 0)
  scr:PlaySkelAnime(ATTACKER, "emo-happy", true)
  scr:PlaySE(7015)
  pause(16)
  lay(GATHER, "Gather", HEART)
  scr:PlaySE(7007)
  scr:ScaleAbs(ATTACKER, V(0.05, 1.25, 1), F(54), Up50)
  pause(52)

  lay(FLASH, "Flash", nil, 0)
  scr:SetUIEffectColorA(FLASH, 1, F(5))
  scr:PlaySE(7005)
  wait(6)
  scr:DestroyObject(GATHER)
  scr:SetObjectEnable(ATTACKER, false)
  scr:PlayOtherEvent(0)
  scr:PlayOtherEvent(1)
  scr:SetObjectEnable(PIECE, true)
  scr:ScaleAbs(PIECE, S(0.2))
  scr:SetUIEffectColorA(FLASH, 0, F(20))

  tapped = false
  lay(SHINE, "Shine", CIRCLE)
  scr:ScaleAbs(PIECE, S(1), F(16), Down50)
  scr:PlaySE(7046)
  pause(14)
  lay(WORD, "Word", CIRCLE + V(0, -92, 0))
  pause(64)
  scr:ScaleAbs(PIECE, S(1))
  scr:DeleteAllEffects()
  scr:Exit()
end
