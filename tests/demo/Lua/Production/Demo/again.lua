-- The buttons for another draw, as the page hands them over.
local again = OTHER + 30
scr:CreateUIEffect(again, "Gacha/Parts/DrawButtons", nil, V(0, 104, 0), V(0, 0, 0), S(1), 1, 100000)
scr:SetUIEffectSortingOrder(again, 1140)
for button, words in pairs { OnceButton = { "轉1次", "50" }, MoreThanOnceButton = { "轉10次", "500" } } do
  scr:SetObjectChildEnableDeep(again, button, true)
  scr:SetUIEffectString(again, "Title", words[1])
  scr:SetUIEffectString(again, "Price", words[2])
  scr:SetObjectChildEnableDeep(again, button, false)
end
for _, button in ipairs { "OnceButton", "MoreThanOnceButton" } do scr:SetObjectChildEnableDeep(again, button, true) end
