# What the commands in the root share. Sourced from there.
export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

drawing=(libgl1 libgl1-mesa-dri libglx-mesa0)
virtual_screen=(xvfb xauth)
desktop=(xdotool openbox x11-utils x11-xkb-utils tzdata)
# The sound library's own package changes its name from release to release.
compgen -G '/usr/lib/*/libasound.so.2' >/dev/null || desktop+=(alsa-utils)

# Installs the Debian packages that are missing when it may, and says what to install when it may not.
need() {
  command -v dpkg-query >/dev/null || return 0
  local missing=() package root=()
  for package in "$@"; do
    dpkg-query -W -f='${Status}' "$package" 2>/dev/null | grep -q 'ok installed' || missing+=("$package")
  done
  [ ${#missing[@]} = 0 ] && return 0
  [ "$(id -u)" = 0 ] || root=(sudo -n)
  { "${root[@]}" apt-get update -qq &&
    "${root[@]}" env DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}"; } >/dev/null 2>&1 && return 0
  echo "Please install first: sudo apt-get install ${missing[*]}" >&2
  exit 1
}

# Compiles a project and speaks only when that fails.
compile() {
  local said
  said=$(dotnet build "$1" -v quiet 2>&1) || { echo "$said" >&2; exit 1; }
}

# Compiles a project if any source was touched since the last time; one that was deleted has touched its folder.
# BUILT says that all is compiled: scripts that run side by side must not.
build() {
  local stamp=out/build/bin/$1.built
  [ -z "${BUILT:-}" ] || return 0
  [ ! -e "$stamp" ] || [ -n "$(find . -mindepth 1 \( -path ./out -o -path ./.git -o -path ./content \) -prune -o -newer "$stamp" -print -quit)" ] || return 0
  mkdir -p "${stamp%/*}"
  touch "$stamp.$$"
  compile "$1"
  mv "$stamp.$$" "$stamp"
}

# Runs a command on the screen, or on a virtual one where there is none.
on_screen() {
  need "${drawing[@]}"
  if [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}" ]; then
    "$@"
  else
    need "${virtual_screen[@]}"
    xvfb-run -a -s "-screen 0 1280x2048x24 -noreset" "$@"
  fi
}

yangbo=(dotnet out/build/bin/harness/debug/harness.dll)
