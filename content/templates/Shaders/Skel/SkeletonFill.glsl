// Figures that fill with one colour by and by.
#pragma blend Alpha
