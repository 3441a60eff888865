@echo off
rem Builds everything, checks the content and runs every test. The last line counts them.
setlocal
cd /d "%~dp0"
call scripts\prepare.cmd || exit /b 1
dotnet build Korvid.slnx -c Release -v quiet --tl:off || exit /b 1
dotnet content\builder\bin\Release\net10.0\Builder.dll || exit /b 1
set "log=%TEMP%\korvid-check-%RANDOM%.txt"
dotnet test --solution Korvid.slnx -c Release --no-build --no-ansi > "%log%"
set failed=%errorlevel%
type "%log%"
for /f "usebackq tokens=1,2" %%a in ("%log%") do (
  if "%%a"=="succeeded:" set succeeded=%%b
  if "%%a"=="failed:" set lost=%%b
)
del "%log%"
echo %succeeded% passed, %lost% failed
exit /b %failed%
