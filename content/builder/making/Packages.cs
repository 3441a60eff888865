using System.Diagnostics;

namespace Builder;

/// <summary>The npm packages that hold fonts, icons, instruments and the sound encoder.</summary>
static class Packages
{
    /// <summary>Installs them if they are missing or the lock file is newer.</summary>
    public static void Install(Folders folders)
    {
        var installed = new FileInfo(folders.Package(".package-lock.json"));
        if (installed.Exists && installed.LastWriteTimeUtc >= File.GetLastWriteTimeUtc(folders.Source("package-lock.json")))
            return;
        Console.WriteLine("Fetching letters, icons and instruments …");
        // On Windows npm is a command file, which only its shell can start.
        var (program, first) = OperatingSystem.IsWindows() ? ("cmd", "/c npm ") : ("npm", "");
        using var npm = Process.Start(new ProcessStartInfo(program, first + "ci --no-audit --no-fund --loglevel=error") { WorkingDirectory = folders.Content })!;
        npm.WaitForExit();
        if (npm.ExitCode != 0)
            throw new InvalidOperationException($"npm ci failed in {folders.Content}");
        File.SetLastWriteTimeUtc(installed.FullName, DateTime.UtcNow);
    }
}
