"""What the effects and the music share: filters, loudness, the room, Ogg files."""
import re
import subprocess
from pathlib import Path

import numpy as np
import soundfile
from scipy import signal

RATE = 44100
ROOT = Path(__file__).resolve().parents[2] / "src/Game/Resources/Audio"


def pitch_class(name):
    return ("C.D.EF.G.A.B".index(name[0]) + {"": 0, "#": 1, "b": -1}[name[1:]]) % 12


def note_number(name):
    letter, octave = re.fullmatch(r"([A-G][#b]?)(\d)", name).groups()
    return pitch_class(letter) + 12 * (int(octave) + 1)


def gain(decibels):
    return 10 ** (decibels / 20)


def db(amplitude):
    return 20 * np.log10(max(amplitude, 1e-10))


def band(sound, low, high):
    sos = signal.butter(2, [low, high], "bandpass", fs=RATE, output="sos")
    return signal.sosfilt(sos, sound, axis=0)


def stereo(sound):
    return sound if sound.ndim == 2 else np.column_stack([sound, sound])


def power(sound):
    """Power per sample on two speakers, weighted for the ear as in ITU-R BS.1770."""
    sound = signal.lfilter([1.530841, -2.650980, 1.169079], [1, -1.663655, 0.712595], stereo(sound), axis=0)
    sound = signal.lfilter([1, -2, 1], [1, -1.989170, 0.989199], sound, axis=0)
    return (sound ** 2).sum(axis=1)


def windows(sound, seconds):
    size = int(seconds * RATE)
    total = np.cumsum(np.pad(power(sound), (1, size)))
    return np.maximum((total[size:] - total[:-size])[::441] / size, 1e-14)


def loudness(sound):
    """Gated loudness of a whole piece, in LUFS."""
    blocks = windows(sound, 0.4)
    blocks = blocks[blocks > 1e-7]
    return 10 * np.log10(blocks[blocks > blocks.mean() / 10].mean()) - 0.691


def loudest_moment(sound):
    """Loudness of the loudest tenth of a second: the fair measure for short sounds."""
    return 10 * np.log10(windows(sound, 0.1).max()) - 0.691


def true_peak(sound):
    return db(np.abs(signal.resample_poly(sound, 4, 1, axis=0)).max())


def room(seconds):
    """Stereo echo of a curtained lounge: the highs die away first."""
    rng = np.random.default_rng(7)
    t = np.arange(int(seconds * 1.4 * RATE))[:, None] / RATE
    echo = sum(band(rng.standard_normal((len(t), 2)), low, high) * gain(-60 * t / (seconds * share))
               for low, high, share in [(160, 700, 1), (700, 2200, 0.85), (2200, 6000, 0.5)])
    echo *= np.clip((t - 0.014) / 0.025, 0, 1)
    return echo / np.sqrt((echo ** 2).sum(axis=0))


def write_ogg(path, sound, quality):
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = 1 if sound.ndim == 1 else 2
    subprocess.run(["oggenc", "-Q", "-r", "-C", str(channels), "-R", str(RATE), "-q", str(quality),
                    "--serial", "1", "-o", str(path), "-"],
                   input=np.round(sound * 32767).astype("<i2").tobytes(), check=True)


def read(path):
    return soundfile.read(path)[0]
