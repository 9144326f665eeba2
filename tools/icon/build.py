#!/usr/bin/env python3
"""Makes the Mac's icon from the heart of the game's icons, on the ticket that the other systems show. Needs rsvg-convert."""
import re
import struct
import subprocess
from pathlib import Path

GAME = Path(__file__).resolve().parents[2] / "src/Game"
KINDS = {b"ic11": 32, b"ic12": 64, b"ic07": 128, b"ic08": 256, b"ic09": 512, b"ic10": 1024}

heart = re.search(r'd="[^"]+"', (GAME / "Resources/Icons/heart.svg").read_text())[0]
ticket = """M68 8H188A60 60 0 0 1 248 68V108A20 20 0 0 0 248 148V188A60 60 0 0 1 188 248
H68A60 60 0 0 1 8 188V148A20 20 0 0 0 8 108V68A60 60 0 0 1 68 8Z"""
icon = f"""<svg xmlns="http://www.w3.org/2000/svg" viewBox="-20 -20 296 296">
  <path d="{ticket}" fill="#3F0E21"/>
  <path {heart} fill="#EE3450" transform="translate(39.4 38.3) scale(.692)"/>
</svg>"""


def picture(size):
    return subprocess.run(["rsvg-convert", f"--width={size}"], input=icon.encode(), stdout=subprocess.PIPE, check=True).stdout


def entry(kind, content):
    return kind + struct.pack(">I", len(content) + 8) + content


pictures = b"".join(entry(kind, picture(size)) for kind, size in KINDS.items())
(GAME / "Package/Velvetine.icns").write_bytes(entry(b"icns", pictures))
