using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>Keeps memory that is needed in every frame. Without a graphics card, pictures are drawn in memory that the C library would give back and take anew each time.</summary>
static class Memory
{
    const int TrimThreshold = -1;
    const int Kept = 256 * 1024 * 1024;

    public static void Keep()
    {
        try
        {
            if (OperatingSystem.IsLinux())
                _ = mallopt(TrimThreshold, Kept);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library, with habits of its own.
        }
    }

    [DllImport("libc.so.6")]
    static extern int mallopt(int option, int value);
}
