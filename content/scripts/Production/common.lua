-- What every script of a production finds ready. "scr" has the operations, "curve" the curves.

-- Vectors and colours are reckoned with part by part.
local function kind(parts)
  local type = {}
  local function make(value)
    return setmetatable(value, type)
  end
  local function each(change)
    return function(a, b)
      local result = {}
      for _, part in ipairs(parts) do
        result[part] = change(tonumber(a) or a[part], tonumber(b) or b[part])
      end
      return make(result)
    end
  end
  type.__add = each(function(a, b) return a + b end)
  type.__sub = each(function(a, b) return a - b end)
  type.__mul = each(function(a, b) return a * b end)
  type.__div = each(function(a, b) return a / b end)
  type.__unm = function(a) return a * -1 end
  return make
end

local vector2, vector3, color = kind { "x", "y" }, kind { "x", "y", "z" }, kind { "r", "g", "b", "a" }

function Vector2(x, y) return vector2 { x = x, y = y } end
function Vector3(x, y, z) return vector3 { x = x, y = y, z = z } end
function Color(r, g, b, a) return color { r = r, g = g, b = b, a = a or 1 } end

s_Vector3 = {
  zero = Vector3(0, 0, 0), one = Vector3(1, 1, 1),
  right = Vector3(1, 0, 0), up = Vector3(0, 1, 0), forward = Vector3(0, 0, 1),
}
s_Color = {
  white = Color(1, 1, 1), black = Color(0, 0, 0), gray = Color(0.5, 0.5, 0.5), clear = Color(0, 0, 0, 0),
  red = Color(1, 0, 0), green = Color(0, 1, 0), blue = Color(0, 0, 1),
  cyan = Color(0, 1, 1), magenta = Color(1, 0, 1), yellow = Color(1, 0.92157, 0.01569),
}

-- Short words, as in the timelines of characters.
V, C = Vector3, Color
function S(scale) return Vector3(scale, scale, scale) end
function F(frames) return frames / 60 end

-- Waits for frames of game time; "unscaled" ones take no longer in slow motion.
function wait(frames, unscaled) coroutine.yield("wait", frames, unscaled or false) end
-- Waits for frames of game time, or less if meanwhile something is so. A slow machine shows fewer frames and waits no longer.
function waitUnless(isSo, frames)
  local over = Now() + F(frames)
  while Now() < over and not isSo() do wait(1) end
end
-- Waits until something that was started beside this has come to its end.
function waitFor(routine) coroutine.yield("coroutine", routine) end
function waitLoadEffect() coroutine.yield("waitLoadEffect", 0) end

-- Places and curves have names of their own, too: TARGET + 1, Down30.
for name, id in pairs(ObjectListID) do _G[name] = id end
for name, shape in pairs(curve) do _G[name] = shape end
