// A square that shines.
#pragma blend Add
