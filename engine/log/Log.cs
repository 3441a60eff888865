using System.Collections.Concurrent;

namespace Engine;

/// <summary>The engine's own log: standard error, and a file once the data folder is known. Writing never fails: errors are reported here.</summary>
public static class Log
{
    const int MostLatest = 8;

    static readonly Lock Gate = new();
    static readonly Queue<string> latest = new();
    static TextWriter? file;
    static string last = "";
    static int repeats;
    static readonly AsyncLocal<ConcurrentQueue<string>?> Captured = new();

    /// <summary>The last lines, the newest at the end.</summary>
    public static string[] Latest
    {
        get
        {
            if (Captured.Value is { } lines)
                return [.. lines.TakeLast(MostLatest)];
            lock (Gate)
                return [.. latest];
        }
    }

    public static void Info(string text) => Write("", text);

    public static void Warn(string text) => Write("warning: ", text);

    public static void Error(string text) => Write("error: ", text);

    /// <summary>
    /// Writes a file from now on, and what ends the game as its last line. The file of the run before is kept under
    /// another name. Where no file can be, standard error has to do.
    /// </summary>
    public static void WriteTo(string path, string former)
    {
        AppDomain.CurrentDomain.UnhandledException += static (_, end) => Error($"The game ends: {end.ExceptionObject}");
        try
        {
            if (File.Exists(path))
                File.Move(path, former, overwrite: true);
            lock (Gate)
                file = new StreamWriter(PrivateFile.Create(path, bufferSize: 0)) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Warn($"No log file: {error.Message}");
        }
    }

    /// <summary>Collects the lines of this thread, and of all work that it starts, in place of printing them; for tests.</summary>
    public static ConcurrentQueue<string> Capture() => Captured.Value = new();

    static void Write(string kind, string text)
    {
        var line = kind + text;
        if (Captured.Value is { } lines)
        {
            lines.Enqueue(line);
            return;
        }
        lock (Gate)
        {
            // What fails in every frame would fill the disk.
            if (line == last)
            {
                repeats++;
                return;
            }
            if (repeats > 0)
                Print($"({repeats} times more)");
            (last, repeats) = (line, 0);
            Print(line);
        }
    }

    static void Print(string line)
    {
        latest.Enqueue(line);
        if (latest.Count > MostLatest)
            latest.Dequeue();
        TryWrite(Console.Error, line);
        TryWrite(file, $"{DateTime.UtcNow:HH:mm:ss.fff} {line}");
    }

    /// <summary>A full disk costs the line, not the game.</summary>
    static void TryWrite(TextWriter? writer, string line)
    {
        try
        {
            writer?.WriteLine(line);
        }
        catch (IOException)
        {
            // Nobody is left to tell.
        }
    }
}
