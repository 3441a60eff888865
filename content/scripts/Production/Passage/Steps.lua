-- Somebody passes through and meets one thing after the other; each time a panel opens in the list below. Who passes is the
-- attacker, what he meets stands in the places of targets, the panels in those of helpers, and BASEPOINT is the list.

local near, far, aim = V(64, 0, 0), V(300, 0, 0), V(-56, 0, 0)
haste = 1

-- Nobody wants to watch the same twenty times: it goes faster and faster.
function Hasten(times) haste = math.min(1 + times * 0.3, 4) end

function Pause(frames) wait(math.max(1, math.floor(frames / haste))) end

function Enter()
  scr:SetPosition(ATTACKER, far)
  scr:PlaySkelAnime(ATTACKER, "base-run", true)
  scr:MoveToPosition(ATTACKER, near, F(24 / haste), nil)
  Pause(20)
end

function Meet(place)
  local other = TARGET + place
  scr:SetPosition(other, V(-300, 0, 0))
  scr:SetObjectEnable(other, true)
  scr:PlaySkelAnime(other, "base-run", true)
  scr:PlaySkelAnime(ATTACKER, "base-run", true, 0, haste)
  scr:MoveToPosition(other, aim, F(20 / haste))
  Pause(18)
  return other
end

function Fight(place)
  local enemy = Meet(place)
  scr:PlaySkelAnime(ATTACKER, "attack1", false, 0, haste)
  Pause(16)
  scr:PlaySE(131)
  scr:PlaySkelAnime(enemy, "base-damage1")
  scr:MoveToPosition(enemy, V(-340, 40, 0), F(18 / haste))
  Open(place)
  Pause(22)
  scr:SetObjectEnable(enemy, false)
end

function Open(panel)
  scr:SetObjectEnable(HELPER + panel, true)
  wait(1)
  scr:SetUIScrollVerticalPosition(BASEPOINT, 0)
end
