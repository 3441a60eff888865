// Hides what is behind it.
#pragma blend Opaque
#pragma queue 2000
