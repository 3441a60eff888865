// Tints a whole picture; the tint comes with the material.
#pragma blend Alpha
