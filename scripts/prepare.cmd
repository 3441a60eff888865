@echo off
rem Makes sure that what the game is built with is there. Called by play.cmd and check.cmd.
set DOTNET_NOLOGO=1
set DOTNET_CLI_TELEMETRY_OPTOUT=1
where /q dotnet || goto dotnet
where /q npm || goto npm
exit /b 0

:dotnet
echo Korvid Tactics is built with the .NET SDK 10. Please install it and start again. 1>&2
exit /b 1

:npm
echo Korvid Tactics is built with npm, which comes with Node.js. Please install it and start again. 1>&2
exit /b 1
