-- The first of the party goes down below the tower, floor by floor. Somebody waits on most of them; on others stands a
-- chest. As each floor is over, a panel opens below with what was found there. Who has lost begins again at the top.
-- Data 0: how many floors, 1: shows the place of the next floor, then for each floor whether it was won, with "treasure" for
-- a chest. BASEPOINT is the list with the panels, which stand in the places of helpers; the last but one helper is the shade
-- over somebody who has lost.

local near, far = V(64, 0, 0), V(300, 0, 0)
local aim = V(-56, 0, 0)
local SHADE = HELPER + 38
local haste = 1

local function pause(frames) wait(math.max(1, math.floor(frames / haste))) end

function Preparation_Se() scr:LoadSE(10, 131) end

function Action()
  Enter()
  local floors = scr:GetOtherDataInteger(0)
  for floor = 0, floors - 1 do
    -- Nobody wants to watch the same twenty times: it goes faster and faster.
    haste = math.min(1 + floor * 0.3, 4)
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
  pause(24)
  scr:Exit()
end

function Enter()
  scr:SetPosition(ATTACKER, far)
  scr:PlaySkelAnime(ATTACKER, "base-run", true)
  scr:MoveToPosition(ATTACKER, near, F(24 / haste), nil)
  pause(20)
end

local function meet(floor)
  local other = TARGET + floor
  scr:SetPosition(other, V(-300, 0, 0))
  scr:SetObjectEnable(other, true)
  scr:PlaySkelAnime(other, "base-run", true)
  scr:PlaySkelAnime(ATTACKER, "base-run", true, 0, haste)
  scr:MoveToPosition(other, aim, F(20 / haste))
  pause(18)
  return other
end

function Fight(floor)
  local enemy = meet(floor)
  scr:PlaySkelAnime(ATTACKER, "attack1", false, 0, haste)
  pause(16)
  scr:PlaySE(131)
  scr:PlaySkelAnime(enemy, "base-damage1")
  scr:MoveToPosition(enemy, V(-340, 40, 0), F(18 / haste))
  Open(floor)
  pause(22)
  scr:SetObjectEnable(enemy, false)
end

function Find(floor)
  local chest = meet(floor)
  scr:PlaySkelAnime(ATTACKER, "emo-happy", true)
  scr:PlaySE(10)
  scr:SetObjectChildEnable(chest, "Closed", false)
  scr:SetObjectChildEnable(chest, "Open", true)
  Open(floor)
  pause(34)
  scr:PlaySkelAnime(ATTACKER, "base-run", true, 0, haste)
  scr:MoveToPosition(chest, V(300, 0, 0), F(20 / haste))
  pause(20)
  scr:SetObjectEnable(chest, false)
end

function Lose(floor)
  local enemy = meet(floor)
  scr:PlaySkelAnime(enemy, "attack1", false, 0, haste)
  pause(16)
  scr:PlaySE(131)
  scr:PlaySkelAnime(ATTACKER, "base-dead")
  pause(20)
  scr:SetObjectEnable(SHADE, true)
  Open(floor)
  wait(40)
  scr:SetObjectEnable(SHADE, false)
  scr:SetObjectEnable(enemy, false)
end

function Open(floor)
  scr:SetObjectEnable(HELPER + floor, true)
  wait(1)
  scr:SetUIScrollVerticalPosition(BASEPOINT, 0)
end
