-- Somebody of the party passes through a stage that was won before, and meets an enemy a run. As each falls, a panel opens
-- below with what it had; the last one may be for something on top.
-- Data 0: how many runs, 1: how many panels, 2: adds the experience of the next run.

function Preparation_Other() waitFor(scr:LuaDoFile("Passage/Steps")) end

function Action()
  Enter()
  local runs = scr:GetOtherDataInteger(0)
  for run = 0, runs - 1 do
    Hasten(run)
    Fight(run)
    scr:PlayOtherEvent(2)
  end
  for panel = runs, scr:GetOtherDataInteger(1) - 1 do Open(panel) end
  scr:PlaySkelAnime(ATTACKER, "emo-happy", true)
  wait(24)
  scr:Exit()
end
