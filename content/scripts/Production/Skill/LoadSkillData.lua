-- Effects that a battle must have at hand, because whoever needs them strikes without a long preparation.

-- Normal attacks, entrances, falls, cures and what follows every command.
everywhere = {
  "E002_0013", "E011_0004", "E011_0005", "E012_0010", "E013_0001", "E013_0003", "E013_0004", "E013_0006", "E014_0006", "E015_0003",
  "E021_0002", "E021_0008", "E021_0010", "E021_0014", "E031_0002", "E041_0003", "E051_0028", "E051_0029", "E051_0030",
}

-- Sparks of normal attacks, in the colour of who strikes.
sparks = { "common_hit", "common_hit_fire", "common_hit_water", "common_hit_tree", "common_hit_light", "common_hit_dark" }

-- By the family of a unit. Heroes load the effects of their special commands while they draw themselves up.
families = {
  [9001] = { "E012_0017", "E013_0002" },
  [9002] = { "E011_0008", "E012_0005", "E041_0012" },
  [9003] = { "E014_0008", "E021_0011", "E032_0005" },
  [9004] = { "E012_0001", "E012_0003", "E014_0010" },
  [9005] = { "E012_0001", "E091_0010" },
  [9006] = { "E013_0005", "E014_0007", "E021_0003", "E022_0005", "E031_0003", "E041_0012", "E051_0006" },
}

-- Hits, falls, and steps that begin and end.
sounds = { 22, 27, 28, 30, 1009, 1018, 1020, 1023, 2005, 3010, 3016, 6006, 6008, 7001, 7004, 7009, 7023, 7025, 7026, 7039 }

-- What somebody says as he strikes, and as he comes.
voices = { 1, 2, 3, 9 }
