"""Measures the finished files, and holds every melody note against its chord."""
import sys

import numpy as np

from arrange import Band
from effects import EFFECTS
from music import LOUDNESS
from studio import RATE, ROOT, db, loudest_moment, loudness, read, true_peak
from tunes import TUNES


def wrong_notes(band):
    """Notes outside their chord, save for short ones that resolve by step or lean into the next chord."""
    for chord in band.chords:
        for note in band.over(chord):
            if (note.pitch - chord.root) % 12 in chord.tones + chord.colours:
                continue
            end = chord.start + chord.length
            following = band.melody[(band.melody.index(note) + 1) % len(band.melody)]
            passing = note.length <= 0.5 and abs(following.pitch - note.pitch) <= 2
            early = end - note.start <= 0.5 and note.start + note.length > end
            if not passing and not early:
                yield f"note {note.pitch} against {chord.name} at beat {note.start}"


def seam(sound):
    """The kink at the loop point as a share of the largest kinks in the half second around it."""
    kinks = np.abs(np.diff(np.concatenate([sound[-RATE // 4:], sound[:RATE // 4]]), 2, axis=0)).max(axis=1)
    return kinks[RATE // 4 - 2:RATE // 4].max() / np.percentile(kinks, 99)


faults = []
for path in sorted(ROOT.glob("*/*.ogg")):
    sound, kind = read(path), path.parent.name.lower()
    level = loudest_moment(sound) if kind == "effects" else loudness(sound)
    wanted = LOUDNESS if kind == "music" else EFFECTS[path.stem][0]
    peak = true_peak(sound)
    found = ["too hot"] * int(peak > -1) + ["off its level"] * int(abs(level - wanted) > 0.7)
    if kind == "music":
        band = Band(path.stem, TUNES[path.stem])
        more = f"seam {seam(sound):.2f}, {len(band.melody)} melody notes"
        found += ["jumps at the loop point"] * int(seam(sound) > 1) + list(wrong_notes(band))
    else:
        edge = db(np.abs(np.r_[sound[:16], sound[-16:]]).max())
        more = f"ends {edge:.0f} dBFS"
        found += ["clicks at an end"] * int(edge > -55)
    print(f"{kind + '/' + path.name:38}{len(sound) / RATE:6.2f} s {level:6.1f} LUFS {peak:6.1f} dBTP  {more}")
    faults += [f"{path.name}: {fault}" for fault in found]
sys.exit("\n".join(faults) or None)
