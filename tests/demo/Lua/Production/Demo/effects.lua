-- Shows an effect of each family.
local names = {
  "E001_0007", "E002_0007", "E003_0007", "E004_0001", "E005_0015", "E006_0002",
  "E011_0015", "E012_0008", "E013_0008", "E014_0015", "E015_0009", "E021_0015",
  "E022_0007", "E041_0010", "E051_0007", "E061_0003", "E062_0007", "E062_0013",
  "E062_0023", "E062_0024", "E071_0017", "E081_0005", "E091_0002_02", "E092_0003",
}

function Action()
  for i, name in ipairs(names) do
    local column, row = (i - 1) % 4, math.floor((i - 1) / 4)
    scr:CreateEffect(EFFECT + i, MAX, name, V(column * 2 - 3, 0.5, 4.5 - row * 2), V(0, 0, 0), S(0.8))
  end
  wait(90)
  scr:CreateEffect(EFFECT, BASEPOINT, "E062_0005", V(0, 0, 0), V(0, 0, 0), S(1), s_Color.black, 0, 0, 1, false, true)
  scr:SetEffectZOffset(EFFECT, 10)
  wait(60)
  scr:Exit()
end
