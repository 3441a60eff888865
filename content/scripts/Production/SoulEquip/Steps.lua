-- What the productions of soul equipment share: things are laid over the page, on the circle or where the unit stands, and a tap
-- hurries on.

TOUCH, CIRCLE = EFFECT, V(0, 400, 0)

-- What moves by itself stays when it has come to rest.
local STAYS = 600

tapped = false

function ButtonClickEvent() tapped = true end

function pause(frames)
  waitUnless(function() return tapped end, frames)
end

function lay(place, name, at, alpha)
  scr:CreateUIEffect(place, "SoulEquip/Effects/" .. name, nil, at or V(0, 0, 0), V(0, 0, 0), S(1), alpha or 1, STAYS)
end
