namespace Builder;

/// <summary>Tells whoever waits how far the work is: in one line that counts on a terminal, in one that stays as it is elsewhere.</summary>
static class Progress
{
    const string Work = "Drawing pictures, playing music";

    static readonly Lock Turn = new();
    static int shown = -1;

    public static void Show(int done, int total)
    {
        lock (Turn)
        {
            if (total == 0 || done <= shown)
                return;
            if (!Console.IsOutputRedirected)
                Console.Write($"\r{Work} {done} / {total}{(done == total ? "\n" : "")}");
            else if (done == 0)
                Console.WriteLine($"{Work} ({total})");
            shown = done;
        }
    }
}
