#!/bin/sh
# Makes the start video: three places to go on a date, behind the curtain. Needs the Debian packages imagemagick and webp.
set -eu
root=$(cd "$(dirname "$0")/../.." && pwd)
resources=$root/src/Game/Resources
work=$(mktemp -d)
trap 'rm -r "$work"' EXIT
cd "$work"

scene() {
    convert "$root/content/backgrounds/$1.webp" -resize 1152x2048! "$root/tools/video/stage.webp" -composite -resize 576x1024 "$1.png"
}

scene cafe
scene jazz_club
scene rooftop
convert cafe.png jazz_club.png rooftop.png -morph 7 frame%02d.png

set --
for frame in frame*.png; do
    case $frame in frame00.png | frame08.png | frame16.png) milliseconds=1100 ;; *) milliseconds=50 ;; esac
    set -- "$@" -d $milliseconds "$frame"
done
# Only whole frames: lossy differences leave blocks of the scene before.
img2webp -loop 1 -kmin 0 -kmax 1 -lossy -q 70 "$@" -o "$resources/Video/start.webp"
