// Turns what is behind it into its negative.
#pragma blend Negative
