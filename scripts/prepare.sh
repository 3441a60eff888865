# Makes sure that what the game is built with is there. Sourced by ./play and ./check.

fail() {
  echo "$1" >&2
  exit 1
}

need() {
  command -v "$1" >/dev/null 2>&1 || fail "Korvid Tactics is built with $2. Please install it and start again."
}

# Whoever has once started the game as root can't build it as themselves.
need_own_folders() {
  local home folder
  home=$(cd "$(dirname "${BASH_SOURCE[0]}")/.." && pwd)
  for folder in "$home" "$home/content/build" "$home/content/node_modules" "$home/desktop/obj"; do
    [ ! -e "$folder" ] || [ -w "$folder" ] || fail "The game is built in $folder, which belongs to somebody else. Take it over with: sudo chown -R $(id -un) '$home'"
  done
}

# Builds a project or all of them. Without a network the build tool would say so once for each library.
build() {
  local log
  log=$(mktemp)
  if ! dotnet build "$1" -c Release -v quiet --tl:off >"$log" 2>&1; then
    grep -q NU1301 "$log" && echo "The libraries that the game is built with can't be fetched. Connect to the network and start again." >&2 || cat "$log" >&2
    rm -f "$log"
    exit 1
  fi
  rm -f "$log"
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

# Without languages of their own the build tools need no system library for them.
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1 DOTNET_SYSTEM_GLOBALIZATION_INVARIANT=1
# One more try is enough to tell a network that is gone.
export NUGET_ENHANCED_MAX_NETWORK_TRY_COUNT=2
need_own_folders
need dotnet "the .NET SDK 10"
need npm "npm, which comes with Node.js"
