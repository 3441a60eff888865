// Takes light away.
#pragma blend Subtract
