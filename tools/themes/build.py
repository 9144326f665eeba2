#!/usr/bin/env python3
"""Makes the chat themes' backgrounds, covers and garlands from the scenes. Needs rsvg-convert and ImageMagick."""
import subprocess
from pathlib import Path

ROOT = Path(__file__).resolve().parents[2]
OUT = ROOT / "src/Game/Resources/ChatThemes"


def star(colour):
    return f'<path d="M0-24Q3-3 24 0Q3 3 0 24Q-3 3-24 0Q-3-3 0-24" fill="{colour}"/>'


def bulb(colour):
    return f'<circle r="24" fill="{colour}" opacity=".22"/><circle r="13" fill="{colour}"/><circle cx="-4" cy="-4" r="4" fill="#fff"/>'


def blossom(colour):
    petals = "".join(f'<ellipse cy="-13" rx="9" ry="12" fill="{colour}" transform="rotate({72 * i})"/>' for i in range(5))
    return petals + '<circle r="6" fill="#FFC85C"/>'


def heart(colour):
    return f'<path d="M0 20C-36-4-16-30 0-12C16-30 36-4 0 20" fill="{colour}"/>'


def drop(colour):
    return f'<path d="M0-24C22 4 16 20 0 20S-22 4 0-24" fill="{colour}"/>'


# id: scene, the colour that calms it behind the words, the garland's ornament and its two colours
THEMES = {
    "sunset": ("harbour", "#3A0F38", heart, "#FF9E80", "#FFD3A8"),
    "stars": ("observatory", "#100E33", star, "#FFE29A", "#C9B0FF"),
    "blossom": ("park", "#0B2E27", blossom, "#FFB3CE", "#FFF4ED"),
    "rooftop": ("rooftop", "#1E0B36", bulb, "#FFC85C", "#FF9EC4"),
    "rain": ("tram_stop", "#0A1A30", drop, "#9CD3F5", "#DCEEFF"),
}


def convert(*arguments, source=None):
    subprocess.run(["convert", *map(str, arguments)], input=source, check=True)


def garland(ornament, *colours):
    cluster = [(52, 54, 1, -12), (104, 42, 0.7, 14), (148, 52, 0.5, -8), (184, 44, 0.32, 10)]
    side = "".join(f'<g transform="translate({x} {y}) scale({size}) rotate({turn})">{ornament(colours[i % 2])}</g>'
                   for i, (x, y, size, turn) in enumerate(cluster))
    return f'<svg xmlns="http://www.w3.org/2000/svg" width="1152" height="80">{side}<g transform="matrix(-1 0 0 1 1152 0)">{side}</g></svg>'


for name, (scene, dusk, *ornaments) in THEMES.items():
    picture = ROOT / f"content/backgrounds/{scene}.webp"
    convert(picture, "-fill", dusk, "-colorize", 42, "-quality", 82, OUT / f"{name}.webp")
    convert(picture, "-crop", "1000x1435+110+0", "+repage", "-resize", "324x", "-quality", 86, OUT / f"{name}-cover.webp")
    drawn = subprocess.run(["rsvg-convert"], input=garland(*ornaments).encode(), capture_output=True, check=True).stdout
    convert("png:-", "-strip", OUT / f"{name}-garland.png", source=drawn)
