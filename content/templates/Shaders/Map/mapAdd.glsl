// Adds its light.
#pragma blend Add
