# Makes sure that what the game is built with is there. Sourced by ./play and ./check.

need() {
  command -v "$1" >/dev/null 2>&1 && return
  echo "Korvid Tactics is built with $2. Please install it and start again." >&2
  exit 1
}

# Drawing without a desktop needs some system libraries; Debian and its relatives may lack them.
need_libraries() {
  command -v dpkg-query >/dev/null 2>&1 || return 0
  local wanted="libgl1 libgl1-mesa-dri libglx-mesa0 libegl1 libxcursor1 libxi6 libxrandr2 libxss1 libxtst6 xvfb xauth"
  local missing=""
  for package in $wanted; do
    dpkg-query -W -f '${db:Status-Status}' "$package" 2>/dev/null | grep -q '^installed$' || missing="$missing $package"
  done
  [ -n "$missing" ] || return 0
  if [ "$(id -u)" = 0 ]; then
    echo "Installing$missing"
    { apt-get update -q && DEBIAN_FRONTEND=noninteractive apt-get install -yq --no-install-recommends $missing; } >/dev/null && return 0
  fi
  echo "Some system libraries are missing. Install them with:" >&2
  echo "  sudo apt-get install$missing" >&2
  [ "${1:-}" = optional ] || exit 1
}

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1
need dotnet "the .NET SDK 10"
need npm "npm, which comes with Node.js"
