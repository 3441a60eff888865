-- Another lantern is lit for a unit: flames dance around it and leap together.

function Preparation_Other() waitFor(scr:LuaDoFile("Growth/Steps")) end

function Action()
  Gather("Flames", 46)
  Change()
  Tell("AwakeningWords", 111)
end
