// Hides what is behind it, with holes where the picture is faint.
#pragma blend Opaque
#pragma queue 2450
#pragma extra _Cutoff 0.5
