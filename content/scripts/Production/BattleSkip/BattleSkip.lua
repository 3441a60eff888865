-- Somebody of the party passes through a stage that was won before, and meets an enemy a run. As each falls, a panel opens
-- below with what it had; the last one may be for something on top.
-- Data 0: how many runs, 1: how many panels, 2: adds the experience of the next run. BASEPOINT is the list with the panels,
-- which stand in the places of helpers.

local near, far = V(64, 0, 0), V(300, 0, 0)

function Action()
  scr:SetPosition(ATTACKER, far)
  scr:PlaySkelAnime(ATTACKER, "base-run", true)
  scr:MoveToPosition(ATTACKER, near, F(26), nil)
  wait(22)
  local runs = scr:GetOtherDataInteger(0)
  for run = 0, runs - 1 do
    -- Nobody wants to watch the same twenty times: it goes faster and faster.
    Meet(run, math.min(1 + run * 0.3, 4))
  end
  for panel = runs, scr:GetOtherDataInteger(1) - 1 do Open(panel) end
  scr:PlaySkelAnime(ATTACKER, "emo-happy", true)
  wait(24)
  scr:Exit()
end

function Meet(run, haste)
  local enemy = TARGET + run
  scr:SetPosition(enemy, V(-300, 0, 0))
  scr:SetObjectEnable(enemy, true)
  scr:PlaySkelAnime(enemy, "base-run", true)
  scr:PlaySkelAnime(ATTACKER, "base-run", true, 0, haste)
  scr:MoveToPosition(enemy, V(-56, 0, 0), F(20 / haste))
  wait(math.floor(18 / haste))
  scr:PlaySkelAnime(ATTACKER, "attack1", false, 0, haste)
  wait(math.floor(16 / haste))
  scr:PlaySE(131)
  scr:PlaySkelAnime(enemy, "base-damage1")
  scr:MoveToPosition(enemy, V(-340, 40, 0), F(18 / haste))
  Open(run)
  scr:PlayOtherEvent(2)
  wait(math.floor(22 / haste))
  scr:SetObjectEnable(enemy, false)
end

function Open(panel)
  scr:SetObjectEnable(HELPER + panel, true)
  wait(1)
  scr:SetUIScrollVerticalPosition(BASEPOINT, 0)
end
