@echo off
rem Builds everything, checks the content and runs every test.
setlocal
cd /d "%~dp0"
dotnet build Korvid.slnx -c Release -v quiet --tl:off || exit /b 1
dotnet content\builder\bin\Release\net10.0\Builder.dll || exit /b 1
dotnet test --solution Korvid.slnx -c Release --no-build --no-ansi > "%TEMP%\korvid-check.txt"
set failed=%errorlevel%
type "%TEMP%\korvid-check.txt"
for /f "tokens=1,2" %%a in (%TEMP%\korvid-check.txt) do (
  if "%%a"=="succeeded:" set passed=%%b
  if "%%a"=="failed:" set lost=%%b
)
echo %passed% passed, %lost% failed
exit /b %failed%
