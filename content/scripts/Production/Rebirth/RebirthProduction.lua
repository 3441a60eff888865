-- A unit begins anew: it is lifted off its circle, goes out in light, and comes back down among feathers.
-- ATTACKER is its figure.

function Preparation_Other() waitFor(scr:LuaDoFile("Growth/Steps")) end

function Action()
  scr:StartSubCoroutine("Rise")
  Gather("Wings", 72)
  Change()
  scr:ScaleAbs(ATTACKER, S(1), F(16), Down50)
  scr:MoveToPosition(ATTACKER, V(0, 0, 0), F(40), Down30)
  lay(SHOWER, "Feathers")
  Tell("RebirthWords", 112)
end

function Rise()
  wait(20)
  scr:Move(ATTACKER, V(0, 46, 0), F(52), UpToDown)
  wait(52)
  scr:ScaleAbs(ATTACKER, V(0.1, 1.3, 1), F(10), Up50)
end
