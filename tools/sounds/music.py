"""Writes each part as MIDI, renders it with FluidSynth and mixes the loops.

Everything after rendering works on a circle, so notes and echo run over the end into the start.
"""
import os
import subprocess
import sys
import tempfile
from pathlib import Path

import mido
import numpy as np
from scipy import fft, ndimage

from arrange import Band
from studio import RATE, ROOT, gain, loudness, read, room, stereo, write_ogg
from tunes import TUNES

SOUNDFONT = os.environ.get("SOUNDFONT", "/usr/share/sounds/sf2/MuseScore_General_Full.sf2")
LOUDNESS = -18   # LUFS
CEILING = -2.5   # dBFS
LEAD_IN = 0.08   # seconds between the loop point and the first beat
TAIL = 6

# bank, program, highest frequency
INSTRUMENTS = {
    "piano": (0, 0, 7000), "tines": (0, 4, 4000), "vibes": (0, 11, 6500), "nylon": (0, 24, 6000),
    "guitar": (0, 26, 4500), "bass": (0, 32, 2500), "strings": (0, 49, 4000), "clarinet": (0, 71, 4200),
    "flute": (0, 73, 5000), "brushes": (0, 40, 8500),
}
# level under the melody in dB, pan, share of room, lowest frequency
ROLES = {
    "lead": (0, 0.15, 0.3, 150), "chords": (-4.5, -0.28, 0.28, 110), "bass": (-4, 0, 0.04, 42),
    "drums": (-13, 0.12, 0.18, 60), "pad": (-11, 0.3, 0.5, 170), "sweep": (-20, -0.1, 0.15, 900),
}


def write_midi(path, instrument, notes):
    bank, program, _ = INSTRUMENTS[instrument]
    channel = 9 if instrument == "brushes" else 0
    events = [(0, mido.Message("control_change", channel=channel, control=0, value=bank)),
              (0, mido.Message("program_change", channel=channel, program=program))]
    for start, end, pitch, velocity in notes:
        # A key comes up before it is struck again.
        end = min([end] + [s - 0.004 for s, _, p, _ in notes if p == pitch and s > start])
        events += [(start + LEAD_IN, mido.Message("note_on", channel=channel, note=pitch, velocity=velocity)),
                   (end + LEAD_IN, mido.Message("note_off", channel=channel, note=pitch))]
    events.append((max(at for at, _ in events) + TAIL, mido.MetaMessage("end_of_track")))
    track, now = mido.MidiTrack(), 0
    for at, message in sorted(events, key=lambda event: event[0]):
        tick = round(at * 1000)
        track.append(message.copy(time=tick - now))
        now = tick
    mido.MidiFile(ticks_per_beat=500, tracks=[track]).save(path)


def play(instrument, notes, length):
    with tempfile.TemporaryDirectory() as folder:
        midi, wave = Path(folder, "part.mid"), Path(folder, "part.wav")
        write_midi(midi, instrument, notes)
        subprocess.run(["fluidsynth", "-niq", "-R0", "-C0", "-g1", f"-r{RATE}", "-O", "float",
                        "-o", "synth.dynamic-sample-loading=1", "-F", wave, SOUNDFONT, midi], check=True)
        sound = read(wave)
    return np.pad(sound, ((0, -len(sound) % length), (0, 0))).reshape(-1, length, 2).sum(axis=0)


def sweep(beats, length):
    """The left-hand brush circling on the snare, once a beat."""
    rng = np.random.default_rng(beats)
    phase = (np.arange(length) - LEAD_IN * RATE) / length * beats
    pressure = rng.uniform(0.7, 1, beats)[np.floor(phase - 0.3).astype(int) % beats]
    return stereo(rng.standard_normal(length) * (0.15 + pressure * np.sin(np.pi * (phase - 0.3)) ** 4))


def circular_band(sound, low, high):
    f = np.maximum(fft.rfftfreq(len(sound), 1 / RATE), 1e-3)[:, None]
    return fft.irfft(fft.rfft(sound, axis=0) / np.sqrt((1 + (low / f) ** 4) * (1 + (f / high) ** 4)), len(sound), axis=0)


def limit(sound):
    need = np.minimum(1, gain(CEILING) / np.maximum(np.abs(sound).max(axis=1), 1e-9))
    need = ndimage.minimum_filter1d(need, 2205, mode="wrap")
    return sound * ndimage.uniform_filter1d(need, 2205, mode="wrap")[:, None]


def stems(name):
    """(role, instrument, dry sound at its place in the mix) for each player."""
    tune = TUNES[name]
    band = Band(name, tune)
    length = round(band.seconds(band.beats) * RATE)
    takes = [(role, instrument, play(instrument, notes, length), INSTRUMENTS[instrument][2])
             for role, instrument, notes in band.parts()]
    if tune.feel != "bossa":
        takes.append(("sweep", "brushes", sweep(band.beats, length), 4500))
    for role, instrument, sound, high in takes:
        level, pan, _, low = ROLES[role]
        if tune.feel == "ballad":
            level += {"drums": -8, "sweep": -4, "chords": 2}.get(role, 0)
        if instrument in ("flute", "clarinet"):
            level -= 1.5
        sound = circular_band(sound, low, high)
        sound = 0.6 * sound + 0.4 * sound.mean(axis=1, keepdims=True)
        sound *= np.sqrt([1 - pan, 1 + pan] / (sound ** 2).mean(axis=0))
        yield role, instrument, sound * gain(-24 + level - loudness(sound))


def render(name):
    dry = send = 0
    for role, _, sound in stems(name):
        dry = dry + sound
        send = send + sound * ROLES[role][2]
    echo = fft.rfft(send, axis=0) * fft.rfft(room(TUNES[name].echo), len(dry), axis=0)
    sound = dry + 0.6 * fft.irfft(echo, len(dry), axis=0)
    return limit(sound * gain(LOUDNESS - loudness(sound)))


def write_loop(path, sound):
    """Vorbis rounds the two ends differently; of a few loop points the one where they meet best is kept."""
    def jump(shift):
        turned = np.roll(sound, shift, axis=0)
        write_ogg(path, turned, 5)
        error = read(path) - turned
        return max(np.abs(error[:n].mean(axis=0) - error[-n:].mean(axis=0)).max() for n in (1, 8))
    jump(min(range(0, 970, 97), key=jump))


if __name__ == "__main__":
    for title in sys.argv[1:] or TUNES:
        write_loop(ROOT / "Music" / f"{title}.ogg", render(title))
