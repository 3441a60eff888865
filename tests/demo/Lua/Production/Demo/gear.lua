-- Ten pieces of equipment, handed over by their smith.
scr:LuaDoFile("Gacha/GachaProduction")
scr:LuaDoFile("Demo/again")

function ReadDraw()
  local pieces = {}
  for i, type in ipairs { 1, 10, 51, 103, 304, 601, 802, 1003, 1204, 1501 } do
    pieces[i] = { id = 3004011, rare = 3, name = "跟鐵鎚商量過的鐵苓", isNew = false, brings = true, number = "×1", picture = 0, thing = "UI/Equip/Textures/Icon/icon_equip_type" .. string.format("%02d", type) }
  end
  return pieces
end
