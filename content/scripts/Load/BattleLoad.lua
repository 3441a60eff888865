-- Loads what the units of a battle will need, before its first turn.

local function effects(names)
  for _, name in ipairs(names or {}) do
    LoadRequest("Effect/3DEffect/Prefabs/" .. name)
  end
end

effects(everywhere)
for _, name in ipairs(sparks) do
  LoadRequest("Effect/Particle/Prefabs/" .. name)
end
for _, sound in ipairs(sounds) do
  LoadRequestSE(sound, true, true)
end

local known = {}
for _, family in ipairs(GetCharaIDList()) do
  if not known[family] then
    known[family] = true
    effects(families[family])
    for _, voice in ipairs(voices) do
      LoadRequestVoice(family, voice, true, true)
    end
  end
end
