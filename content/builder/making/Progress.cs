namespace Builder;

/// <summary>Tells whoever waits how far the work is: in one line that counts on a terminal, in one that stays as it is elsewhere.</summary>
sealed class Progress : IDisposable
{
    readonly Lock turn = new();
    readonly string work;
    readonly int total;
    int done;

    public Progress(string work, int total)
    {
        (this.work, this.total) = (work, total);
        if (total > 0)
            Show();
    }

    public void Advance()
    {
        lock (turn)
        {
            done++;
            if (!Console.IsOutputRedirected)
                Show();
        }
    }

    public void Dispose()
    {
        if (total > 0 && !Console.IsOutputRedirected)
            Console.WriteLine();
    }

    void Show() => Console.Write(Console.IsOutputRedirected ? $"{work} ({total})\n" : $"\r{work} {done} / {total}");
}
