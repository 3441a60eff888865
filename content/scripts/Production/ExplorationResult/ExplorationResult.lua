-- The first of the party goes down below the tower, floor by floor. Somebody waits on most of them; on others stands a
-- chest. As each floor is over, a panel opens below with what was found there. Who has lost begins again at the top.
-- Data 0: how many floors, 1: shows the place of the next floor, then for each floor whether it was won, with "treasure" for
-- a chest. The last but one helper is the shade over somebody who has lost.

local SHADE = HELPER + 38

function Preparation_Se() scr:LoadSE(10, 131) end

function Preparation_Other() waitFor(scr:LuaDoFile("Passage/Steps")) end

function Action()
  Enter()
  local floors = scr:GetOtherDataInteger(0)
  for floor = 0, floors - 1 do
    Hasten(floor)
    local won = scr:GetOtherDataBool(2 + floor)
    if scr:GetOtherDataString(2 + floor) == "treasure" then Find(floor)
    elseif won then Fight(floor)
    else Lose(floor) end
    if floor < floors - 1 then
      scr:PlayOtherEvent(1)
      if not won then Enter() end
    end
  end
  if scr:GetOtherDataBool(1 + floors) then scr:PlaySkelAnime(ATTACKER, "emo-happy", true) end
  Pause(24)
  scr:Exit()
end

function Find(floor)
  local chest = Meet(floor)
  scr:PlaySkelAnime(ATTACKER, "emo-happy", true)
  scr:PlaySE(10)
  scr:SetObjectChildEnable(chest, "Closed", false)
  scr:SetObjectChildEnable(chest, "Open", true)
  Open(floor)
  Pause(34)
  scr:PlaySkelAnime(ATTACKER, "base-run", true, 0, haste)
  scr:MoveToPosition(chest, V(300, 0, 0), F(20 / haste))
  Pause(20)
  scr:SetObjectEnable(chest, false)
end

function Lose(floor)
  local enemy = Meet(floor)
  scr:PlaySkelAnime(enemy, "attack1", false, 0, haste)
  Pause(16)
  scr:PlaySE(131)
  scr:PlaySkelAnime(ATTACKER, "base-dead")
  Pause(20)
  scr:SetObjectEnable(SHADE, true)
  Open(floor)
  wait(40)
  scr:SetObjectEnable(SHADE, false)
  scr:SetObjectEnable(enemy, false)
end
