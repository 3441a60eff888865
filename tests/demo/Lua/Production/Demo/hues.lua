-- The same effect in other colours: by its pictures, by its hue, in grey, and with another way of mixing.
function Action()
  local pictures = scr:CloneEffectTextures("E002_0004", 0.55)
  for i = 0, 5 do
    scr:CreateEffect(EFFECT + i, MAX, "E002_0004", V(i % 3 * 2.4 - 2.4, 1, math.floor(i / 3) * -3 + 1), V(0, 0, 0), S(1), s_Color.white, 0, 0, 0.5, true)
  end
  scr:ReplaceEffectTextures(EFFECT + 1, pictures)
  scr:SetEffectHue(EFFECT + 2, 0.55)
  scr:SetEffectHueOffset(EFFECT + 3, 0.3)
  scr:SetEffectGrayScale(EFFECT + 4)
  scr:ChangeEffectBlendType(EFFECT + 5, BlendType.ADD)
  wait(120)
  scr:Exit()
end
