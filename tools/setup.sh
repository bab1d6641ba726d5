# Shared by ./play and ./test: checks the SDK, brings the system libraries and builds.

export DOTNET_NOLOGO=1 DOTNET_CLI_TELEMETRY_OPTOUT=1

WINDOW_PACKAGES=(libgl1 libgl1-mesa-dri libglx-mesa0 libx11-6 libxcursor1 libxi6 libxinerama1 libxrandr2 libasound2)
VIRTUAL_SCREEN_PACKAGES=(xvfb xauth)

# Installs the Debian packages that are missing, or names them where that takes root.
need_packages() {
    command -v dpkg-query >/dev/null || return 0
    local package missing=()
    for package in "$@"; do
        # Newer Debian releases gave some libraries the suffix t64.
        case "$(dpkg-query -W -f '${Status}\n' "$package" "${package}t64" 2>/dev/null)" in
            *"ok installed"*) ;;
            *) missing+=("$package") ;;
        esac
    done
    [ ${#missing[@]} -eq 0 ] && return 0
    if [ "$(id -u)" -ne 0 ]; then
        echo "Kelu needs some system packages. Install them with: sudo apt-get install ${missing[*]}" >&2
        exit 1
    fi
    echo "Installing ${missing[*]}"
    apt-get update -qq
    DEBIAN_FRONTEND=noninteractive apt-get install -y -qq --no-install-recommends "${missing[@]}" >/dev/null
}

# Builds a project or the solution, with further options of dotnet, and speaks only when that fails.
build() {
    if ! command -v dotnet >/dev/null; then
        echo "Kelu needs the .NET 10 SDK: https://dotnet.microsoft.com/download" >&2
        exit 1
    fi
    local output
    output=$(dotnet build "$@" -c Release -m:2 -v:q -clp:NoSummary 2>&1) && return 0
    sed 's/ \[[^]]*proj\]$//' <<<"$output" | sort -u >&2
    exit 1
}

# Builds a program for this very machine into a folder. Fails where that compiler can't be fetched.
build_ready() {
    dotnet publish "$1" -c Release -p:PublishReadyToRun=true -m:2 -o "$2" >/dev/null 2>&1
}

has_screen() {
    [ "$(uname)" != Linux ] || [ -n "${DISPLAY:-}" ]
}
