// A square that covers the ground.
#pragma blend Alpha
