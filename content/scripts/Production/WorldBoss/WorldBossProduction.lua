-- An attack on the world boss, as it went: everybody strikes, one steps forward, the boss answers; so turn by turn.
-- The boss stands in place ATTACKER, the party in the places from WORLD_BOSS_MEMBER on, in five rows.
-- Data 1: how many turns; 4: there is something to see; 5: all has been seen; 6: asks whether the stage may go.
-- Lists 0: the party's units by places; 1: the damage of each turn. For each turn, from 2: who acts (his unit, the command's name,
-- whether he is of the party, ten times the production's number); from 11: who falls; from 21: what each does; from 30: whom the boss strikes.

local BOSS = ATTACKER
local SKIP, BANNER = EFFECT, EFFECT + 1
local BOSS_AT, BOSS_SIZE = V(0, 0, -0.3), 1.35
local STAYS = 100000

-- Where somebody steps before the boss's left or right foot: commands are made for those who have their aim beside them, and their
-- cameras see no further.
local BESIDE, BEFORE = 1.15, -1.1

local members, homes, fight = {}, {}, nil

function Preparation_Se() scr:LoadSE(3019) end

function Preparation_Other()
  scr:preloadUIEffect("WorldBoss/Production/SkipButton", "WorldBoss/Production/CommandOfParty", "WorldBoss/Production/CommandOfBoss")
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
  wait(2)
  scr:PlayOtherEvent(4)
  fight = scr:StartSubCoroutine("Fight")
  waitFor(fight)

  -- Also when somebody has seen enough.
  scr:EndCommands()
  scr:DestroyObject(SKIP)
  wait(1)
  scr:ShowWorldBossTotalDamage(Sum(), true)
  wait(50)
  scr:PlayOtherEvent(5)
  repeat
    wait(10)
    scr:PlayOtherEvent(6)
  until scr:GetOtherDataBool(6)
  scr:Exit()
end

function ButtonClickEvent() scr:StopSubCoroutine(fight) end

function Sum()
  local sum = 0
  for _, damage in ipairs(scr:GetOtherArrayDataInteger(1)) do sum = sum + damage end
  return sum
end

function TakePlaces()
  scr:SetPosition(BOSS, BOSS_AT)
  scr:ScaleAbs(BOSS, S(BOSS_SIZE))
  for place, unit in ipairs(scr:GetOtherArrayDataInteger(0)) do
    if unit > 0 then
      local member = WORLD_BOSS_MEMBER + place - 1
      members[unit] = member
      local column, row = (place - 1) % 5 - 2, math.floor((place - 1) / 5)
      homes[unit] = V(column * (1.42 - 0.05 * row) + (row % 2) * 0.16, 0, -2.15 - row * 0.95)
      scr:SetPosition(member, homes[unit])
      if column < 0 then scr:FlipObjectX(member) end
      scr:PlaySkelAnime(member, "base-idling", true, place * 0.13)
    end
  end
end

function Fight()
  wait(20)
  scr:PlaySE(3019)
  scr:PlaySkelAnime(BOSS, "emo-angry")
  scr:CameraShake(0, 0.2, F(40), F(1), ShakeLimitedDown)
  wait(50)
  for turn = 0, scr:GetOtherDataInteger(1) - 1 do
    Turn(turn)
    Fall(scr:GetOtherArrayDataInteger(11 + turn))
  end
end

function Turn(turn)
  local units, names = scr:GetOtherArrayDataInteger(2 + turn), scr:GetOtherArrayDataString(2 + turn)
  local ours, kinds = scr:GetOtherArrayDataBool(2 + turn), scr:GetOtherArrayDataFloat(2 + turn)
  local damages = scr:GetOtherArrayDataInteger(21 + turn)
  for i, unit in ipairs(units) do
    local command = math.floor(kinds[i] / 10 + 0.5)
    if ours[i] and command == 0 then
      scr:PlayCommand(members[unit], 0, { BOSS }, damages[i])
      wait(5)
    else
      waitFor(scr:WaitForCommands())
      Announce(names[i], ours[i])
      if ours[i] then
        Run(unit, V(homes[unit].x < -0.5 and -BESIDE or BESIDE, 0, BEFORE))
        waitFor(scr:PlayCommand(members[unit], command, { BOSS }, damages[i]))
        Run(unit, homes[unit])
      else
        waitFor(scr:PlayCommand(BOSS, command, Struck(turn)))
      end
    end
  end
  waitFor(scr:WaitForCommands())
end

function Run(unit, to)
  scr:PlaySkelAnime(members[unit], "base-run", true, 0, 1.4, F(4))
  scr:MoveToPosition(members[unit], to, F(20))
  wait(20)
  scr:PlaySkelAnime(members[unit], "base-idling", true, 0, 1, F(6))
end

function Struck(turn)
  local places = {}
  for _, unit in ipairs(scr:GetOtherArrayDataInteger(30 + turn)) do table.insert(places, members[unit]) end
  return places
end

function Announce(name, isOurs)
  scr:DestroyObject(BANNER)
  scr:CreateUIEffect(BANNER, "WorldBoss/Production/" .. (isOurs and "CommandOfParty" or "CommandOfBoss"), nil, V(0, 0, 0), V(0, 0, 0), S(1), 1, F(80))
  scr:SetUIEffectString(BANNER, "Name", name)
end

function Fall(units)
  for _, unit in ipairs(units) do
    if members[unit] then
      scr:PlaySkelAnime(members[unit], "base-dead")
      scr:SetSkelColor(members[unit], C(0.45, 0.45, 0.6, 0), F(50))
    end
  end
  if #units > 0 and units[1] > 0 then wait(30) end
end
