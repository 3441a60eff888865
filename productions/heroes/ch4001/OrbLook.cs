namespace Productions;

/// <summary>How the orbs of an element come, fly and burst.</summary>
/// <param name="Name">The element in the names of its particles.</param>
sealed record OrbLook(string Name)
{
    public static readonly OrbLook Fire = new("fire")
    {
        Height = 0.3f,
        ComingSounds = [new(3001, 1, 0.7f), new(3003, 0.6f)],
        ShotSounds = [new(3014, 0.6f, 1.5f), new(6005, 0.6f, 1.5f)],
        BurstSounds = [new(3014, 1, 1.2f), new(3016)],
        Orb = new("E001_0006", S(0.5f)) { IsLoop = true },
        Burst = new("E001_0007", S(1.5f)),
    };

    public static readonly OrbLook Water = new("water")
    {
        ComingSounds = [new(4001)],
        ShotSounds = [new(4007, 0.6f), new(6005, 0.6f, 1.5f)],
        BurstSounds = [new(4002, 1, 1.2f)],
        Orb = new("E003_0004", V(0.4f, 0.5f, 0.4f)),
        StandsAfter = 17,
        Burst = new("E003_0005", S(1)) { Speed = 1.5f },
        Spray = new("E003_0006", S(1)) { Speed = 1.5f },
    };

    public static readonly OrbLook Tree = new("tree")
    {
        Height = 0.7f,
        ComingSounds = [new(6001, 1, 0.7f)],
        BurstSounds = [new(6002)],
        Orb = new("E005_0014", S(0.7f)) { Pos = V(-0.3f, -0.3f, 0), Turn = -45, IsLoop = true },
        Burst = new("E005_0003", S(1)) { Speed = 1.5f, IsBillboard = false },
        Spray = new("E005_0014", S(1)) { Speed = 1.5f, Alpha = 0.5f, IsLoop = true },
    };

    public static readonly OrbLook Light = new("light")
    {
        ComingSounds = [new(7023)],
        BurstSounds = [new(7027)],
        Orb = new("E006_0006", S(0.8f)) { Speed = 2, IsDyed = true, IsLoop = true },
        Burst = new("E014_0002", S(0.5f)) { Start = 200, IsBillboard = false },
        IsSwift = true,
    };

    public static readonly OrbLook Darkness = new("darkness")
    {
        ComingSounds = [new(7025)],
        BurstSounds = [new(7042)],
        Orb = new("E071_0007", V(1, 1, 0)) { Alpha = 0.8f, Start = 30, Speed = 0, IsLoop = true },
        IsSwift = true,
    };

    public Sound[] ComingSounds = [], ShotSounds = [new(6005, 1, 1.25f)], BurstSounds = [];

    public IEnumerable<int> Sounds => ComingSounds.Concat(ShotSounds).Concat(BurstSounds).Select(sound => sound.Id);

    /// <summary>How far above its point the orb's coming is seen.</summary>
    public float Height;

    public Shape? Orb, Burst;

    /// <summary>What rises from the burst.</summary>
    public Shape? Spray;

    /// <summary>The frames after which the orb keeps its shape; 0 if it goes on changing.</summary>
    public int StandsAfter;

    /// <summary>Whether the orb grows long and thin in its flight.</summary>
    public bool IsSwift;

    public sealed record Sound(int Id, float Volume = 1, float Pitch = 1);

    /// <summary>An effect and how it is shown.</summary>
    public sealed record Shape(string Effect, Vector3 Scale)
    {
        public Vector3 Pos;
        public float Turn, Alpha = 1, Speed = 1;
        public int Start;
        public bool IsLoop, IsDyed, IsBillboard = true;
    }
}
