// Covers as much as the picture does.
#pragma blend Alpha
