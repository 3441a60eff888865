-- An attack on the world boss, as it went: everybody strikes, in some turns one of them steps forward, the boss answers.
-- The boss stands in place ATTACKER, the party in the places from WORLD_BOSS_MEMBER on, in five rows.
-- Data 1: how many turns; 4: there is something to see; 5: all has been seen; 6: asks whether the stage may go; 7: the sum is drawn.
-- Lists 0: the party's units by places; 1: the damage of each turn. For each turn, from 2: who acts (his unit, the command's name,
-- whether he is of the party, ten times the production's number); from 11: who falls; from 21: what each does; from 30: whom the boss strikes;
-- from 39: the picture of who steps forward.

local BOSS = ATTACKER
local SKIP, BANNER, TURN = EFFECT, EFFECT + 1, EFFECT + 2
local BOSS_AT, BOSS_SIZE = V(0, 0, -0.3), 1.35
local ROW = 5
local STAYS = 100000

-- An attack has so many turns, if anybody stands until then. That it will be fewer isn't told before.
local ROUNDS = 9

-- The party strikes all over the boss: these parts of it.
local AIM, PARTS = OTHER, { "core", "arm-far", "leg-near", "head", "arm-near", "leg-far" }

-- What the boss strikes where nobody stands.
local FLOOR, FLOOR_AT = OTHER + 10, V(0, 0, -3.1)

-- Where somebody steps before the boss's left or right foot: commands are made for those who have their aim beside them, and their
-- cameras see no further.
local BESIDE, BEFORE = 1.15, -1.1

local members, homes, fight = {}, {}, nil

function Preparation_Se() scr:LoadSE(3019, 7005) end

function Preparation_Other()
  scr:preloadUIEffect("WorldBoss/Production/SkipButton", "WorldBoss/Production/Turn", "WorldBoss/Production/CommandOfParty", "WorldBoss/Production/CommandOfBoss")
  for turn = 0, scr:GetOtherDataInteger(1) - 1 do
    for _, picture in ipairs(scr:GetOtherArrayDataString(39 + turn)) do scr:preloadTexture(picture) end
  end
end

-- The first of each kind takes its time; behind the loading screen nobody waits for it.
function Rehearse()
  for i, name in ipairs { "E011_0004", "E012_0010", "E013_0001", "E013_0006", "E014_0006", "E021_0002" } do
    scr:CreateEffect(EFFECT + i, BOSS, name)
  end
  scr:CreateParticle(PARTICLE, BOSS, "common_hit")
  scr:ShowWorldBossTotalDamage(1)
  wait(3)
  scr:DeleteAllEffects()
  scr:ShowWorldBossTotalDamage(0, true)
end

function Action()
  TakePlaces()
  Rehearse()
  scr:CreateUIEffect(SKIP, "WorldBoss/Production/SkipButton", nil, V(-60, -36, 0), V(0, 0, 0), S(1), 1, STAYS)
  scr:SetUIEffectButton(SKIP, "", 0)
  scr:CameraMovePivotAndCamera(V(0, 0, -3.4))
  scr:CameraSetDistance(7)
  wait(2)
  scr:PlayOtherEvent(4)
  fight = scr:StartSubCoroutine("Fight")
  waitFor(fight)

  -- Also when somebody has seen enough.
  scr:EndCommands()
  scr:DestroyObject(SKIP)
  scr:DestroyObject(TURN)
  scr:DestroyObject(BANNER)
  wait(1)
  Cheer()
  scr:ShowWorldBossTotalDamage(Sum(), true)
  scr:PlayOtherEvent(7)
  wait(120)
  scr:PlayOtherEvent(5)
  repeat
    wait(10)
    scr:PlayOtherEvent(6)
  until scr:GetOtherDataBool(6)
  scr:Exit()
end

function ButtonClickEvent()
  if fight then scr:StopSubCoroutine(fight) end
end

function Sum()
  local sum = 0
  for _, damage in ipairs(scr:GetOtherArrayDataInteger(1)) do sum = sum + damage end
  return sum
end

function TakePlaces()
  scr:SetPosition(BOSS, BOSS_AT)
  scr:ScaleAbs(BOSS, S(BOSS_SIZE))
  for i, part in ipairs(PARTS) do
    scr:CreateEmptyObject(AIM + i, "aim-" .. part)
    scr:SetFollowBone(AIM + i, BOSS, part)
  end
  scr:CreateEmptyObject(FLOOR, "floor")
  scr:SetPosition(FLOOR, FLOOR_AT)
  for place, unit in ipairs(scr:GetOtherArrayDataInteger(0)) do
    if unit > 0 then
      local member = WORLD_BOSS_MEMBER + place - 1
      members[unit] = member
      local column, row = (place - 1) % ROW - 2, math.floor((place - 1) / ROW)
      homes[unit] = V(column * (1.42 - 0.05 * row) + (row % 2) * 0.16, 0, -2.15 - row * 0.95)
      scr:SetPosition(member, homes[unit])
      if column < 0 then scr:FlipObjectX(member) end
      scr:PlaySkelAnime(member, "base-idling", true, place * 0.13)
    end
  end
end

-- First one sees whom one has sent, then what stands before them.
function Fight()
  wait(30)
  scr:CameraMoveReset(F(70), UpToDown)
  wait(60)
  scr:PlaySE(3019)
  scr:PlaySkelAnime(BOSS, "emo-angry")
  scr:CameraShake(0, 0.2, F(40), F(1), ShakeLimitedDown)
  wait(50)
  local turns = scr:GetOtherDataInteger(1)
  scr:CreateUIEffect(TURN, "WorldBoss/Production/Turn", nil, V(0, 0, 0), V(0, 0, 0), S(1), 1, STAYS)
  for turn = 0, turns - 1 do
    scr:SetUIEffectString(TURN, "Number", (turn + 1) .. "/" .. ROUNDS)
    Turn(turn)
    Fall(scr:GetOtherArrayDataInteger(11 + turn))
  end
end

function Turn(turn)
  local units, names = scr:GetOtherArrayDataInteger(2 + turn), scr:GetOtherArrayDataString(2 + turn)
  local ours, kinds = scr:GetOtherArrayDataBool(2 + turn), scr:GetOtherArrayDataFloat(2 + turn)
  local damages = scr:GetOtherArrayDataInteger(21 + turn)
  local leader
  for i, unit in ipairs(units) do
    if ours[i] and kinds[i] > 0 then leader = i end
  end

  -- Who follows a leader strikes from where he stands, one after the other; without one they all storm, and strike row by row.
  if not leader then Charge() end
  scr:StartSubCoroutine("Suffer")
  for i, unit in ipairs(units) do
    if ours[i] and i ~= leader then
      scr:PlayCommand(members[unit], 0, { AIM + 1 + i % #PARTS }, damages[i])
      if leader then wait(4) elseif i % ROW == 0 then wait(14) end
    end
  end
  if leader then
    wait(30)
    Announce(names[leader], "CommandOfParty")
    scr:SetUIEffectTexture(BANNER, "Face", scr:GetOtherArrayDataString(39 + turn)[1])
    Lead(units[leader], math.floor(kinds[leader] / 10 + 0.5), damages[leader])
  end
  waitFor(scr:WaitForCommands())
  scr:PlaySkelAnime(BOSS, "base-idling", true, 0, 1, F(6))
  if not leader then Retreat() end

  for i in ipairs(units) do
    if not ours[i] then
      Announce(names[i], "CommandOfBoss")
      waitFor(scr:PlayCommand(BOSS, math.floor(kinds[i] / 10 + 0.5), Struck(turn)))
    end
  end
end

function Charge()
  scr:PlaySE(3019, 0.5, 1.6)
  for unit, member in pairs(members) do
    local home = homes[unit]
    scr:PlaySkelAnime(member, "base-run", true, RandomRangef(0, 0.3), 1.6, F(4))
    scr:MoveToPosition(member, V(home.x * 0.88, 0, home.z * 0.6 - 0.25), F(22))
  end
  wait(22)
  for _, member in pairs(members) do scr:PlaySkelAnime(member, "base-idling", true, 0, 1, F(4)) end
end

function Retreat()
  for unit, member in pairs(members) do scr:MoveToPosition(member, homes[unit], F(16), nil, true, 0.9) end
  wait(18)
end

function Suffer()
  wait(24)
  scr:PlaySkelAnime(BOSS, "emo-pain", true, 0, 1.5, F(6))
  scr:ObjectShake(BOSS, V(0.07, 0, 0), F(130), F(2), ShakeLimitedDown)
end

-- One of them alone before the boss; the others make room until it is done.
function Lead(unit, command, damage)
  scr:PlaySkelAnime(members[unit], "base-run", true, 0, 1.4, F(4))
  scr:MoveToPosition(members[unit], V(homes[unit].x < -0.5 and -BESIDE or BESIDE, 0, BEFORE), F(24))
  wait(24)
  scr:PlaySkelAnime(members[unit], "base-idling", true, 0, 1, F(6))
  waitFor(scr:WaitForCommands())
  scr:PlaySkelAnime(BOSS, "base-idling", true, 0, 1, F(6))
  ShowOthers(unit, 0)
  waitFor(scr:PlayCommand(members[unit], command, { BOSS }, damage))
  ShowOthers(unit, 1)
  scr:MoveToPosition(members[unit], homes[unit], F(16), nil, true, 1.2)
  wait(18)
end

function ShowOthers(unit, alpha)
  for other, member in pairs(members) do
    if other ~= unit then
      scr:SetSkelColorA(member, alpha, F(5))
      scr:SetCharacterShasowVisible(member, alpha > 0)
    end
  end
end

function Struck(turn)
  local places = {}
  for _, unit in ipairs(scr:GetOtherArrayDataInteger(30 + turn)) do table.insert(places, members[unit]) end
  return #places > 0 and places or { FLOOR }
end

function Announce(name, banner)
  scr:DestroyObject(BANNER)
  scr:CreateUIEffect(BANNER, "WorldBoss/Production/" .. banner, nil, V(0, 0, 0), V(0, 0, 0), S(1), 1, F(80))
  scr:SetUIEffectString(BANNER, "Name", name)
end

function Fall(units)
  for _, unit in ipairs(units) do
    if members[unit] then
      scr:PlaySkelAnime(members[unit], "base-dead")
      scr:SetSkelColor(members[unit], C(0.45, 0.45, 0.6, 0), F(50))
      scr:DestroyObject(members[unit], F(50))
      members[unit] = nil
    end
  end
end

-- Wherever the fight was left: who still stands is glad of it, and the boss has had enough, or nobody has answered it.
function Cheer()
  for turn = 0, scr:GetOtherDataInteger(1) - 1 do Fall(scr:GetOtherArrayDataInteger(11 + turn)) end
  scr:CameraMoveReset(F(20), Down30)
  scr:PlaySkelAnime(BOSS, next(members) and "emo-pain" or "base-idling", true, 0, 0.8, F(10))
  for unit, member in pairs(members) do
    scr:SetSkelColor(member, C(1, 1, 1, 1), F(8))
    scr:SetCharacterShasowVisible(member, true)
    scr:MoveToPosition(member, homes[unit], F(12))
    scr:PlaySkelAnime(member, "emo-happy", true, RandomRangef(0, 0.5), 1, F(6))
  end
end
