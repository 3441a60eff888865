// Figures that stand out from what is near them.
#pragma blend Alpha
