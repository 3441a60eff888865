-- Ten draws, as a server may answer them.
scr:LuaDoFile("Gacha/GachaProduction")
scr:LuaDoFile("Demo/again")

local function hero(id, rare, name, isNew)
  return { id = id, rare = rare, name = name, isNew = isNew, brings = not isNew, number = "×10", picture = id, thing = "召喚石" }
end

function ReadDraw()
  return {
    hero(3003013, 2, "蘿蔔大豐收的葉月", false), hero(5001011, 3, "第一個報名的燼羽", true), hero(6006012, 2, "永遠吃不飽的墨丸", false),
    hero(3002012, 3, "什麼都沒聽見的凌霜", true), hero(5004011, 3, "先吃飽再說的岳磊", false), hero(1001011, 3, "爆炸也算成功的緋鈴", false),
    hero(3011015, 4, "只說一半的夜璃", true), hero(5005012, 3, "每件事都有發票的洛書", true), hero(3015013, 3, "跟風聊太久的青嵐", false),
    hero(3006014, 4, "最後一座燈塔的曜華", false),
  }
end
