-- Gifts for coming back: a sheet on which each day has its place. Those before today are stamped already, and today's is now.
-- Data 1: the title's picture, 4: what somebody says, 5: the day, 7: how many days, from 8 on: how many of each gift.
-- Lists 0: the gifts' pictures. A tap brings what is still to come at once, and the next one ends it.

local COLUMNS, WIDE, HIGH = 4, 96, 118
local SHADE, BOARD, BAND, TITLE, MESSENGER, TODAY = EFFECT, EFFECT + 1, EFFECT + 2, EFFECT + 3, EFFECT + 4, EFFECT + 5
local DAYS, STAMPS = EFFECT + 10, EFFECT + 50
local tapped = false

local function pause(frames)
  waitUnless(function() return tapped end, frames)
end

-- What moves by itself stays when it has come to rest.
local STAYS = 600

local function lay(place, name, at, scale, alpha)
  scr:CreateUIEffect(place, "LoginBonus/Prefabs/" .. name, nil, at, V(0, 0, 0), scale or S(1), alpha or 0, STAYS)
end

local function layOn(parent, place, name, at, alpha)
  lay(place, name, at, S(1), alpha)
  scr:SetParent(place, parent)
  -- The parent may be moving.
  scr:SetPosition(place, at)
  scr:ScaleAbs(place, S(1))
end

function Preparation_Other()
  scr:preloadUIEffect("LoginBonus/Prefabs/DailyBoard", "LoginBonus/Prefabs/LastBoard", "LoginBonus/Prefabs/Stamp")
end

function Action()
  local today, count = scr:GetOtherDataInteger(5), scr:GetOtherDataInteger(7)
  lay(SHADE, "Shade", V(0, 0, 0))
  scr:SetUIEffectColorA(SHADE, 1, F(12))
  scr:SetUIEffectButton(SHADE, "", 0)

  lay(BAND, "BonusTitleBase", V(0, 214, 0), V(1, 0, 1), 1)
  scr:SetUIEffectTexture(BAND, "Picture", "UI/LoginBonus/Textures/title" .. scr:GetOtherDataInteger(1))
  scr:ScaleAbs(BAND, S(1), F(10), Down30)
  pause(10)
  lay(TITLE, "BonusTitle", V(0, 284, 0), S(0.8))
  scr:ScaleAbs(TITLE, S(1), F(10), Down90)
  scr:SetUIEffectColorA(TITLE, 1, F(5))

  lay(BOARD, "BaseBoard", V(0, -4, 0))
  scr:SetUIEffectColorA(BOARD, 1, F(10))
  scr:StartSubCoroutine("Bounce", BOARD)
  pause(14)
  local pictures = scr:GetOtherArrayDataString(0)
  for day = 1, count do
    LayDay(day, count, pictures[day])
    if day < today then Stamp(day) end
    pause(3)
  end
  pause(24)

  if today > 0 then
    Receive(today)
  end
  if scr:GetOtherDataString(4) ~= "" then
    scr:CreateUIEffect(MESSENGER, "Common/Prefabs/MessengerPebbet", nil, V(0, -260, 0))
    scr:SetUIEffectString(MESSENGER, "MessageText", scr:GetOtherDataString(4))
    scr:StartSubCoroutine("Bounce", MESSENGER)
  end
  wait(10)
  tapped = false
  pause(300)
  for place = SHADE, MESSENGER do scr:SetUIEffectColorA(place, 0, F(10)) end
  wait(10)
  scr:DeleteAllEffects()
  scr:Exit()
end

function ButtonClickEvent() tapped = true end

-- The last day takes what is left of its row.
function LayDay(day, count, picture)
  local column, row = (day - 1) % COLUMNS, math.floor((day - 1) / COLUMNS)
  local isWide = day == count and column == COLUMNS - 2
  local rows = math.ceil(count / COLUMNS)
  local at = V((column - (COLUMNS - 1) / 2 + (isWide and 0.5 or 0)) * WIDE, ((rows - 1) / 2 - row) * HIGH - 30, 0)
  local place = DAYS + day
  layOn(BOARD, place, isWide and "LastBoard" or "DailyBoard", at)
  scr:SetUIEffectString(place, "Day", "第" .. day .. "天")
  scr:SetUIEffectString(place, "Count", scr:GetOtherDataString(7 + day))
  scr:SetUIEffectTexture(place, "Icon", picture)
  scr:Move(place, V(0, 30, 0), F(10), Down30)
  scr:SetUIEffectColorA(place, 1, F(10))
end

function Stamp(day)
  layOn(DAYS + day, STAMPS + day, "Stamp", V(25, 12, 0), 1)
end

-- Today's gift comes forward before the seal falls on it.
function Receive(day)
  layOn(DAYS + day, TODAY, "Today", V(0, 0, 0))
  scr:SetUIEffectColorA(TODAY, 1, F(8))
  scr:ScaleAbs(DAYS + day, S(1.16), F(12), Down50)
  pause(30)
  Stamp(day)
  wait(6)
  scr:PlaySE(1003)
  scr:PlaySE(10)
  scr:ScaleAbs(DAYS + day, S(1), F(6), Down30)
  scr:ObjectMoveShake(BOARD, V(0, 5, 0), F(8))
end

function Bounce(place)
  for _, step in ipairs { { 1.06, 8 }, { 0.97, 3 }, { 1.01, 2 }, { 1, 2 } } do
    scr:ScaleAbs(place, S(step[1]), F(step[2]), Down30)
    wait(step[2])
  end
end
