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
        using var npm = Process.Start(new ProcessStartInfo(program, first + "ci --no-audit --no-fund --loglevel=error --fetch-retry-mintimeout=1000 --fetch-retries=1") { WorkingDirectory = folders.Content })!;
        npm.WaitForExit();
        if (npm.ExitCode != 0)
            throw new PackagesException("The packages that the game's content is made from can't be fetched, as npm says above. Connect to the network and start again.");
        File.SetLastWriteTimeUtc(installed.FullName, DateTime.UtcNow);
    }
}

/// <summary>Nothing can be made for now. The message is for the player.</summary>
sealed class PackagesException(string message) : Exception(message);
