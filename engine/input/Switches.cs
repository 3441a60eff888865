namespace Engine;

/// <summary>Up to 64 keys or buttons, and what happened to them since the frame began.</summary>
sealed class Switches
{
    ulong held;
    ulong pressed;
    ulong released;

    public void BeginFrame() => pressed = released = 0;

    public void Clear() => held = pressed = released = 0;

    /// <summary>A key that repeats while it is held goes down once.</summary>
    public void Press(int number)
    {
        pressed |= Bit(number) & ~held;
        held |= Bit(number);
    }

    /// <summary>Only what went down can go up.</summary>
    public void Release(int number)
    {
        released |= Bit(number) & held;
        held &= ~Bit(number);
    }

    public bool WentDown(int number) => (pressed & Bit(number)) != 0;

    public bool IsHeld(int number) => ((held | pressed) & Bit(number)) != 0;

    public bool WentUp(int number) => (released & Bit(number)) != 0;

    static ulong Bit(int number) => 1ul << number;
}
