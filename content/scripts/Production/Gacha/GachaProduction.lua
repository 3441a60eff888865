-- A draw of the lottery: old lanterns are let down over the summoning ring, the raven lights them, and whoever once swore
-- by one of them answers. What a lantern burns with tells how rare the answer is; a golden one may hide that until the end.
-- Data 0: how many have answered, and whether one of the buttons for another draw leads on. Then two for each: the unit, ten times its rarity, its name, whether it is new; how many
-- things come in its place, and whether any do. Then two calls, for what is given on top and when all has been seen, and the
-- picture and name of each thing; equipment has the path of its picture for a name. Place OTHER + 30 has the buttons for another draw.
-- A tap goes on to the next moment. Skipping goes to the end, but not past golden ones whom nobody has met.

local UI = "Gacha/Production/"
local STAGE, CALL, RAVEN, BACKDROP, HERO, FRONT, MARK, DARK, FLASH = EFFECT, EFFECT + 1, EFFECT + 2, EFFECT + 3, EFFECT + 4, EFFECT + 5, EFFECT + 6, EFFECT + 7, EFFECT + 8
local SKIP, CLOSE, LONE, SHADOW, BURST = EFFECT + 9, EFFECT + 10, EFFECT + 11, EFFECT + 12, EFFECT + 13
local LANTERNS, CARDS = EFFECT + 20, EFFECT + 50
local AGAIN = OTHER + 30
local TAP, SKIPPED, CLOSED = 0, 1, 2

-- What moves by itself stays when it has come to rest.
local STAYS = 100000

local FLAMES = { "Bronze", "Silver", "Gold" }
local SOUNDS = { 122, 123, 124 }
local BREATH = 125
local PLAIN, HAPPY = 0, 1
local ELEMENTS = { "fire", "water", "wood", "light", "darkness" }

-- Beings are drawn broader than people. They come smaller, and float.
local BEINGS = { [6006] = 0.62 }

-- The raven's fire sounds higher from lantern to lantern, on five tones.
local TONES = { 1, 1.122, 1.26, 1.498, 1.682 }

local tapped, skips, closed = false, false, false

-- What is heard while one waits for somebody, and how many have come.
local awaiting, greeting = {}, 0

-- Waits, or less if somebody taps.
local function pause(frames)
  waitUnless(function() return tapped or skips end, frames)
end

-- Whoever has tapped doesn't wait any more, and doesn't hear all of it at once.
local function hear(sound, volume, pitch)
  if not tapped and not skips then awaiting[#awaiting + 1] = scr:PlaySE(sound, volume or 1, pitch or 1) end
end

local function hush()
  if tapped or skips then
    for _, sound in ipairs(awaiting) do scr:SetVolumeSEFade(sound, 0, F(8)) end
  end
  awaiting = {}
end

local function lay(place, name, at, scale, clip)
  scr:DestroyObject(place)
  scr:CreateUIEffect(place, UI .. name, clip, at or V(0, 0, 0), V(0, 0, 0), S(scale or 1), 1, STAYS)
end

local function flash(clip)
  scr:CreateUIEffect(FLASH, UI .. "Flash", clip or "Short", V(0, 0, 0))
end

local function clear(...)
  for _, place in ipairs { ... } do scr:DestroyObject(place) end
end

-- The last "的" stands before the name: "只說一半的夜璃".
local function splitName(text)
  local sign = "的"
  for last = #text - 1, #sign, -1 do
    if text:sub(last - #sign + 1, last) == sign then return text:sub(1, last), text:sub(last + 1) end
  end
  return "", text
end

function ReadDraw()
  local heroes, count = {}, scr:GetOtherDataInteger(0)
  for i = 0, count - 1 do
    local who, thing = 1 + 2 * i, 3 + 2 * count + i
    local id = scr:GetOtherDataInteger(who)
    heroes[i + 1] = {
      id = id, rare = math.floor(scr:GetOtherDataFloat(who) / 10 + 0.5), name = scr:GetOtherDataString(who), isNew = scr:GetOtherDataBool(who),
      brings = scr:GetOtherDataBool(who + 1), number = scr:GetOtherDataString(who + 1), picture = scr:GetOtherDataInteger(thing), thing = scr:GetOtherDataString(thing),
    }
  end
  return heroes
end

local function prepare(hero)
  hero.look = string.format("%04d_%02d_%02d", math.floor(hero.id / 1000), math.floor(hero.id / 10) % 100, hero.id % 10)
  hero.flame = math.max(1, math.min(3, hero.rare - 1))
  hero.element = ELEMENTS[hero.id % 10] or "none"
  -- Equipment is handed over by its smith; name and rarity are the piece's.
  hero.isSmith = hero.thing:sub(1, 3) == "UI/"
  hero.icon = hero.isSmith and hero.thing or "UI/Item/Textures/Icon/item_icon" .. hero.picture
  -- A golden flame may burn as a silver one until it is looked at from near.
  hero.shown = hero.flame == 3 and RandomRange(0, 5) < 2 and 2 or hero.flame
end

function Preparation_Other()
  for _, name in ipairs { "Stage", "Lantern", "Raven", "Call1", "Call2", "Call3", "Backdrop1", "Backdrop2", "Backdrop3", "Front1", "Front2", "Front3", "Burst", "Card" } do
    scr:preloadUIEffect(UI .. name)
  end
end

function Preparation_Se() scr:LoadSE(8, 35, 102, 121, 122, 123, 124, 125, 131, 1003, 7008, 7015, 7021, 7023, 7024, 7051, 9009) end

function Action()
  local heroes = ReadDraw()
  if #heroes == 0 then
    scr:Exit()
    return
  end
  for _, hero in ipairs(heroes) do prepare(hero) end
  scr:SetObjectEnable(AGAIN, false)

  lay(STAGE, "Stage")
  scr:SetUIEffectButton(STAGE, "", TAP)
  lay(SKIP, "SkipButton", V(-60, -36, 0))
  scr:SetUIEffectSortingOrder(SKIP, 1150)
  scr:SetUIEffectButton(SKIP, "", SKIPPED)
  scr:StartSubCoroutine("Uncover")
  LightLanterns(heroes)

  local hurries, smith = false, nil
  for i, hero in ipairs(heroes) do
    hurries = hurries or skips
    local isKnown = hero.isSmith and smith == hero.id
    smith = hero.isSmith and hero.id or smith
    local isAwaited = hero.flame == 3 and hero.isNew
    if not isKnown and (#heroes == 1 or not hurries or isAwaited) then
      -- Whoever comes alone is seen in any case, if only at the end.
      skips = hurries and not isAwaited
      Answer(hero, heroes[i + 1], #heroes == 1)
    end
  end
  skips = false
  if #heroes > 1 then ShowAll(heroes) end
  Finish(#heroes)
end

-- A colour that nobody sees would still take all touches, so it goes at the end.
function Uncover()
  scr:FadeStart(s_Color.black, s_Color.clear, F(20))
  wait(20)
  scr:FadeStart(s_Color.clear, s_Color.clear)
end

function ButtonClickEvent(what)
  if what == TAP then tapped = true end
  if what == SKIPPED then skips = true end
  if what == SKIPPED or what == CLOSED then closed = true end
end

-- They hang in a circle above the ring: those behind are smaller, and drawn first.
local function hang(heroes)
  local order = {}
  for i, hero in ipairs(heroes) do
    local angle = math.pi * (1.08 - 2 * (i - 0.5) / #heroes)
    hero.at = #heroes == 1 and V(0, 30, 0) or V(math.cos(angle) * 176, math.sin(angle) * 92 + 10, 0)
    hero.size = #heroes == 1 and 1.25 or 0.62 - math.sin(angle) * 0.2
    hero.lantern = LANTERNS + i
    order[i] = hero
  end
  table.sort(order, function(a, b) return a.at.y > b.at.y end)
  for i, hero in ipairs(order) do
    lay(hero.lantern, "Lantern", hero.at + V(0, 620, 0), hero.size)
    scr:ChangeUIEffectClip(hero.lantern, "Hang", i * 0.37, 1, true)
    scr:MoveToPosition(hero.lantern, hero.at, F(70 + i * 3), Down50)
  end
end

function LightLanterns(heroes)
  hang(heroes)
  hear(121)
  pause(95)

  lay(RAVEN, "Raven", V(-330, 280, 0), 0.5)
  hear(131, 0.7)
  local best, x = 1, -330
  for i, hero in ipairs(heroes) do
    -- It looks where it flies, and carries the fire in its beak.
    local side = hero.at.x > x and -1 or 1
    x = hero.at.x
    scr:ScaleAbs(RAVEN, V(0.5 * side, 0.5, 1))
    scr:MoveToPosition(RAVEN, hero.at + V(30 * side, 12, 0), F(i == 1 and 22 or 9), LINEAR)
    pause(i == 1 and 22 or 9)
    scr:ChangeUIEffectClip(hero.lantern, FLAMES[hero.shown])
    hear(35, 0.8, TONES[(i - 1) % 5 + 1] * (i > 5 and 1.5 or 0.75))
    if hero.shown == 3 then hear(8) end
    best = math.max(best, hero.shown)
  end
  scr:ScaleAbs(RAVEN, V(0.5, 0.5, 1))
  scr:MoveToPosition(RAVEN, V(-340, 330, 0), F(40), Up30)
  hear(9009, 0.6)
  pause(16)

  lay(CALL, "Call" .. best)
  hear(7015)
  pause(18)
  -- Light that bodes something great shakes the terrace.
  if best == 3 then scr:ObjectShake(STAGE, V(5, 5, 0), F(50), F(2)) end
  pause(16)
  hear(7023)
  scr:ChangeUIEffectClip(STAGE, "Rise")
  for i, hero in ipairs(heroes) do
    scr:MoveToPosition(hero.lantern, V(0, 330, 0), F(26 + i * 2), Up50)
    scr:ScaleAbs(hero.lantern, S(0.1), F(26 + i * 2), Up50)
  end
  pause(42)
  hush()
  for _, hero in ipairs(heroes) do clear(hero.lantern) end
  clear(CALL, RAVEN)
end

-- Somebody comes out of the light. Golden ones let themselves be waited for.
function Answer(hero, next, isLast)
  tapped = false
  waitFor(scr:LoadGachaCharacterIllust(hero.look))
  if hero.flame == 3 then
    Reveal(hero)
  else
    scr:PlaySE(SOUNDS[hero.flame])
    flash()
    Stand(hero, 6)
  end
  if next then scr:LoadGachaCharacterIllust(next.look) end

  for star = 1, 6 do
    if star > hero.rare then scr:SetObjectChildEnable(FRONT, "Star" .. star, false) end
  end
  pause(12)
  scr:PlayVoiceByPhylon(math.floor(hero.id / 1000), hero.flame == 3 and 11 or 9)
  scr:StartSubCoroutine("Smile")
  pause(18)
  scr:PlaySERepeat(7051, tapped and 1 or hero.rare, F(6), 0.35)
  if hero.isNew then
    lay(MARK, "New", V(-160, -104, 0))
    scr:PlaySE(1003, 0.6)
  elseif hero.brings then
    lay(MARK, "Owned", V(0, -284, 0))
    scr:SetUIEffectTexture(MARK, "Icon", hero.icon)
    scr:SetUIEffectString(MARK, "Thing", hero.isSmith and "" or hero.thing)
    scr:SetUIEffectString(MARK, "Count", hero.number)
  end
  pause(20)
  -- The first tap shows all of it, the next one goes on.
  if tapped then
    scr:ChangeUIEffectClip(FRONT, "Front", 2)
    tapped = false
    wait(6)
  end
  -- Whoever came alone stays. What is given on top waits until one has had a look.
  if isLast then
    pause(hero.flame == 3 and 120 or 50)
    return
  end
  pause(hero.flame == 3 and 240 or hero.isNew and 160 or 100)
  clear(MARK)
end

-- People are glad to be called.
function Smile()
  greeting = greeting + 1
  local mine = greeting
  wait(16)
  scr:SetGachaCharacterFace(HERO, HAPPY)
  wait(80)
  if mine == greeting then scr:SetGachaCharacterFace(HERO, PLAIN) end
end

-- The figure is a shadow first; who it is comes a moment later.
function Stand(hero, dark)
  clear(BACKDROP, HERO, FRONT, MARK, BURST)
  lay(BACKDROP, "Backdrop" .. hero.flame)
  scr:SetUIEffectButton(BACKDROP, "", TAP)
  local size = BEINGS[math.floor(hero.id / 1000)] or 1
  local at = V(0, size < 1 and 70 or 0, 0)
  scr:CreateGachaCharacterIllust(HERO, hero.look, at - V(0, 60, 0), V(0, 0, 0), S(size * 1.06))
  lay(SHADOW, "Shadow")
  scr:SetUIEffectTextureFromAtlas(SHADOW, "Body", "Chara/Illust/" .. hero.look, "body")
  scr:SetParent(SHADOW, HERO)
  scr:SetPosition(SHADOW, V(0, 0, 0))
  scr:ScaleAbs(SHADOW, S(1))
  scr:MoveToPosition(HERO, at, F(14), Down50)
  scr:ScaleAbs(HERO, S(size * 0.96), F(14), Down50)
  wait(dark)
  if hero.flame == 3 then
    lay(BURST, "Burst")
    scr:ObjectShake(BACKDROP, V(7, 7, 0), F(22), F(2))
  end
  scr:SetUIEffectColorA(SHADOW, 0, F(12))
  lay(FRONT, "Front" .. hero.flame)
  local nickname, name = splitName(hero.name)
  scr:SetUIEffectString(FRONT, "Nickname", nickname)
  scr:SetUIEffectString(FRONT, "Name", name)
  scr:SetUIEffectTextureFromAtlas(FRONT, "Element", "UI/Common/Atlas/CommonAtlas", "element-" .. hero.element)
  scr:SetObjectChildEnable(FRONT, "Element", not hero.isSmith)
end

-- A lantern alone in the dark beats like a heart, somebody opens the eyes, and then the sky is full of light.
function Reveal(hero)
  clear(BACKDROP, HERO, FRONT, MARK, BURST)
  lay(DARK, "Dark")
  scr:SetUIEffectButton(DARK, "", TAP)
  lay(LONE, "Lantern", V(0, 20, 0), 1.5)
  -- It burns already.
  scr:ChangeUIEffectClip(LONE, FLAMES[hero.shown], 1)
  pause(30)
  for beat = 1, 2 do
    scr:ChangeUIEffectClip(LONE, "Tremble")
    hear(7008, 0.9, 0.6 + beat * 0.1)
    scr:ScaleAbs(LONE, S(1.5 + beat * 0.25), F(30), Down30)
    pause(34)
  end
  scr:ChangeUIEffectClip(LONE, hero.shown == 3 and "Blaze" or "Gold")
  hear(7021)
  hear(7024, 0.8)
  pause(hero.shown == 3 and 14 or 40)
  clear(LONE)

  lay(DARK, "Glance")
  scr:SetUIEffectButton(DARK, "", TAP)
  scr:SetUIEffectTexture(DARK, "Picture", "UI/2ddemo/textures/stillimage/cutin/" .. math.floor(hero.id / 1000))
  pause(8)
  hear(BREATH)
  pause(40)
  hush()
  flash("Long")
  wait(8)
  -- Its drum falls with the light, its chord with the face.
  scr:PlaySE(SOUNDS[3])
  clear(DARK)
  tapped = false
  Stand(hero, 32)
end

-- All of them, as they came. Golden ones shine on.
function ShowAll(heroes)
  flash()
  clear(BACKDROP, HERO, FRONT, MARK, BURST)
  lay(STAGE, "Results")
  scr:SetUIEffectButton(STAGE, "", TAP)
  tapped = false
  local rows = math.ceil(#heroes / 3.34)
  local index = 0
  for row = 1, rows do
    -- Four stand two by two.
    local inRow = #heroes == 4 and 2 or math.min(#heroes - index, row % 2 == 1 and 3 or 4)
    for column = 1, inRow do
      index = index + 1
      ShowCard(heroes[index], CARDS + index, V((column - (inRow + 1) / 2) * 114, 250 - (row - 1) * 152, 0))
      if not tapped then
        scr:PlaySE(102, 0.5)
        wait(4)
      end
    end
  end
  wait(15)
  for i, hero in ipairs(heroes) do
    if hero.flame == 3 then scr:ChangeUIEffectClip(CARDS + i, "Shine", 0, 1, true) end
  end
end

function ShowCard(hero, place, at)
  lay(place, "Card", at)
  scr:SetUIEffectTexture(place, "Picture", hero.isSmith and hero.icon or "Chara/Textures/chara_short/chara_short_" .. hero.look)
  scr:SetUIEffectTextureFromAtlas(place, "Frame", "UI/Common/Atlas/CommonAtlas", "card-" .. hero.rare)
  scr:SetUIEffectTextureFromAtlas(place, "Stars", "UI/Common/Atlas/icon_parts_atlas", "char_rarity_wf_0" .. hero.rare)
  scr:SetUIEffectTextureFromAtlas(place, "Element", "UI/Common/Atlas/CommonAtlas", "element-" .. hero.element)
  if hero.brings then
    scr:SetUIEffectTexture(place, "Icon", hero.icon)
    scr:SetUIEffectString(place, "Count", hero.number)
  end
  scr:SetObjectChildEnable(place, "Element", not hero.isSmith)
  scr:SetObjectChildEnable(place, "New", hero.isNew and not hero.isSmith)
  scr:SetObjectChildEnable(place, "Owned", hero.brings and not hero.isSmith)
end

-- Another draw, or back to the page.
function Finish(count)
  scr:PlayOtherEvent(1 + 2 * count)
  scr:PlayOtherEvent(2 + 2 * count)
  scr:SetObjectEnable(SKIP, false)
  if count == 1 then
    -- The buttons for another draw need the room.
    scr:Move(FRONT, V(0, 104, 0), F(12), Down50)
    scr:Move(MARK, V(0, 104, 0), F(12), Down50)
  end
  closed = false
  if not scr:GetOtherDataBool(0) then
    lay(CLOSE, "CloseButton", V(0, 18, 0))
    scr:SetUIEffectButton(CLOSE, "", CLOSED)
  end
  -- Whoever waits for these buttons finds the other one there.
  scr:SetObjectEnable(AGAIN, true)
  while not closed do wait(1) end
  scr:FadeStart(s_Color.clear, s_Color.black, F(10))
  wait(10)
  scr:DeleteAllEffects()
  scr:Exit()
end
