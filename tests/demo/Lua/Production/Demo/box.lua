-- Somebody gets a sword, in a box.
scr:LuaDoFile("Gacha/EquipGachaProduction")
local open = Action

function Action()
  scr:CreateUIEffect(OTHER, "Equip/Prefabs/Parts/EquipStatus", nil, V(0, 0, 0), V(0, 0, 0), V(1.1, 0.01, 1), 1, 100000)
  scr:SetUIEffectSortingOrder(OTHER, 1250)
  for name, text in pairs { NameText = "燈衛之劍", ItemBgTypeText = "武器/劍", HP = "0", Atk = "142", Def = "0", Spd = "8", CriPer = "4%", CriDmg = "0%", Move = "0", Range = "1" } do
    scr:SetUIEffectString(OTHER, name, text)
  end
  for name, picture in pairs { OutFrame = "card-3" } do scr:SetUIEffectTextureFromAtlas(OTHER, name, "UI/Common/Atlas/CommonAtlas", picture) end
  scr:SetObjectEnable(OTHER, false)
  scr:CreateObject(EFFECT, "Effect/3DEffect/Prefabs/E051_0030_02", V(0, 0, 0), V(0, 0, 0), S(2))
  scr:SetEffectSortingOrder(EFFECT, 1210)
  open()
end
