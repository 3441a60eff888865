-- One draw, and a golden flame.
scr:LuaDoFile("Gacha/GachaProduction")
scr:LuaDoFile("Demo/again")

function ReadDraw()
  return { { id = 5002015, rare = 4, name = "從霧裡走出來的玄霄", isNew = true, brings = false, number = "", picture = 0, thing = "" } }
end
