// Figures as they are drawn.
#pragma blend Alpha
