@echo off
rem Builds what has changed and starts the game. Options: see README.md.
setlocal
set "root=%~dp0"
call "%root%scripts\prepare.cmd" || exit /b 1
echo Building the game ...
for %%p in (desktop content\builder) do (
  dotnet build "%root%%%p" -c Release -v quiet --tl:off || exit /b 1
)
dotnet "%root%content\builder\bin\Release\net10.0\Builder.dll" || exit /b 1
dotnet "%root%desktop\bin\Release\net10.0\KorvidTactics.dll" %*
