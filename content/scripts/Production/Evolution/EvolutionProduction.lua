-- A unit gains a star: its light rises in a column.

function Preparation_Other() waitFor(scr:LuaDoFile("Growth/Steps")) end

function Action()
  Gather("Column", 58)
  Change()
  Tell("EvolutionWords", 111)
end
