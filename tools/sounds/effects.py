"""The effects: soft mallets, paper and felt, all tuned to F, G, A, C and D."""
import zlib

import numpy as np
from scipy import signal

from studio import RATE, ROOT, band, gain, loudest_moment, note_number, room, write_ogg

# The more often a sound is heard, the further back it stands (LUFS, loudest tenth of a second).
REWARD, GESTURE, TICK = -18, -22, -27

rng = np.random.default_rng()


def clock(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def hertz(note):
    return 440 * 2 ** ((note_number(note) - 69) / 12)


def rise(t, seconds):
    return np.sin(np.clip(t / seconds, 0, 1) * np.pi / 2) ** 2


def struck(note, decay, partials, attack):
    """A bar; each partial is (frequency ratio, level, share of the decay time)."""
    t = clock(decay * 9)
    tone = sum(level * np.sin(2 * np.pi * hertz(note) * ratio * t) * np.exp(-t / (decay * share))
               for ratio, level, share in partials if hertz(note) * ratio < 9000)
    return tone * rise(t, attack)


def wood(note, decay=0.07):
    return mix((0, 1, struck(note, decay, [(1, 1, 1), (3.98, 0.2, 0.3), (9.2, 0.03, 0.12)], 0.002)),
               (0, 0.1, paper(0.016, 500, 2600, 0.15)))


def vibe(note, decay=0.3):
    tone = struck(note, decay, [(1, 1, 1), (2, 0.04, 0.6), (4, 0.15, 0.3), (10, 0.02, 0.08)], 0.003)
    t = np.arange(len(tone)) / RATE
    return tone * (1 - 0.2 * np.sin(np.pi * 4.8 * t) ** 2)


def felt(note="F3", decay=0.025):
    return mix((0, 1, struck(note, decay, [(1, 1, 1), (2, 0.5, 0.7), (3, 0.25, 0.5)], 0.003)),
               (0, 0.45, paper(0.04, 250, 1100, 0.12)))


def paper(seconds, low=1000, high=4200, crest=0.4):
    """Grainy noise that swells until `crest` (a share of its length) and falls away."""
    t = clock(seconds) / seconds
    grain = np.interp(t, np.linspace(0, 1, int(seconds * 350) + 2), rng.uniform(0.45, 1, int(seconds * 350) + 2))
    noise = band(band(rng.standard_normal(len(t)) * grain, low, high), low / 2, high * 1.4)
    noise *= rise(t, crest) * np.clip((1 - t) / (1 - crest), 0, 1) ** 2
    return noise / np.abs(noise).max()


def drop(start, end, decay=0.045):
    t = clock(decay * 9)
    glide = hertz(end) + (hertz(start) - hertz(end)) * np.exp(-t / 0.014)
    phase = 2 * np.pi * np.cumsum(glide) / RATE
    return (np.sin(phase) + 0.1 * np.sin(2 * phase)) * rise(t, 0.005) * np.exp(-t / decay)


def mix(*layers):
    """Layers are (start in seconds, level, sound)."""
    out = np.zeros(max(int(start * RATE) + len(sound) for start, _, sound in layers))
    for start, level, sound in layers:
        out[int(start * RATE):][:len(sound)] += level * sound
    return out


def run(mallet, notes, step, decay, first=1.0, last=1.0):
    notes = notes.split()
    levels = np.linspace(first, last, len(notes))
    return mix(*[(i * step, levels[i], mallet(note, decay)) for i, note in enumerate(notes)])


def chord(notes, decay=0.35):
    return run(vibe, notes, 0.016, decay, 0.4, 0.5)


def riffle():
    starts = np.cumsum(np.linspace(0.036, 0.017, 19))
    return mix(*[(start, rng.uniform(0.5, 1) * np.sin(np.pi * (i + 2) / 23), paper(0.035, 700, 3800, 0.15))
                 for i, start in enumerate(starts - starts[0])])


# name: (loudness, length in seconds, share of room, recipe)
EFFECTS = {
    "button_click": (GESTURE - 2, 0.11, 0, lambda: mix((0, 1, wood("C5", 0.016)), (0, 0.5, felt("F3", 0.014)))),
    "popup_appear": (GESTURE, 0.45, 0.1, lambda: mix(
        (0, 0.3, paper(0.14)), (0.02, 1, run(wood, "F4 C5", 0.065, 0.06, 0.7, 1)))),
    "popup_close": (GESTURE - 2, 0.34, 0.08, lambda: mix(
        (0, 0.28, paper(0.11, 700, 3000, 0.25)), (0, 1, run(wood, "C5 F4", 0.055, 0.04, 0.7, 1)))),
    "chat_message_appear": (GESTURE - 2, 0.32, 0.08, lambda: mix(
        (0, 1, wood("A4", 0.05)), (0.012, 0.4, wood("F5", 0.04)), (0, 0.12, paper(0.05)))),
    "emoji_appear": (GESTURE, 0.38, 0.1, lambda: mix((0, 0.8, drop("F4", "C5", 0.03)), (0.07, 1, drop("C5", "A5")))),
    "progress_bar_increase": (GESTURE, 0.6, 0.12, lambda: run(wood, "F4 G4 A4 C5 D5", 0.055, 0.055, 0.55, 1)),
    "photo_unblur": (REWARD - 2, 1.3, 0.3, lambda: mix(
        (0, 0.3, paper(0.5, 1400, 5000, 0.5)), (0.04, 1, run(vibe, "F4 C5 G5 A5 D6", 0.075, 0.24, 0.45, 0.6)))),
    "add_gems": (REWARD - 2, 0.8, 0.22, lambda: run(vibe, "C6 A5 D6 C6 F6", 0.055, 0.095, 0.8, 0.7)),
    "reward_claim": (REWARD, 1.0, 0.2, lambda: mix(
        (0, 0.45, paper(0.13, crest=0.6)), (0.08, 0.6, wood("C5")), (0.17, 1, chord("F5 A5 C6", 0.17)))),
    "match": (REWARD, 2.1, 0.28, lambda: mix(
        (0, 0.7, felt()), (0.15, 0.55, felt("C3")), (0.15, 0.7, run(vibe, "A4 C5", 0.13, 0.2)),
        (0.42, 0.9, chord("F3 F4 A4 D5", 0.42)), (0.44, 0.8, vibe("G5", 0.2)), (0.76, 0.8, vibe("A5", 0.34)))),
    "level_up": (REWARD, 1.7, 0.26, lambda: mix(
        (0, 1, run(wood, "F4 A4 C5 D5", 0.085, 0.08, 0.6, 0.9)), (0.36, 1, chord("F4 C5 F5 A5")),
        (0.54, 0.4, vibe("C6", 0.28)))),
    "wheel_start": (GESTURE, 0.7, 0.12, lambda: mix(
        (0, 0.9, felt()), (0.02, 0.5, paper(0.55, 500, 2600, 0.5)), (0.05, 1, run(wood, "C4 F4 C5", 0.08, 0.06, 0.5, 0.8)))),
    "wheel_tick": (TICK, 0.06, 0, lambda: mix((0, 1, wood("F5", 0.009)), (0, 0.5, paper(0.022, 900, 3400, 0.12)))),
    "drum_tick": (TICK, 0.06, 0, lambda: mix((0, 1, wood("A4", 0.009)), (0, 0.6, felt("D4", 0.008)))),
    "lever_pull": (GESTURE, 0.6, 0.1, lambda: mix(
        (0, 1, run(wood, "D5 C5 A4 G4 F4", 0.048, 0.012, 0.5, 0.8)), (0, 0.22, paper(0.27, 500, 2400, 0.6)),
        (0.27, 1, felt("F3", 0.045)), (0.275, 0.5, wood("F4", 0.05)))),
    "slot_win": (REWARD, 1.7, 0.25, lambda: mix(
        (0, 1, run(wood, "C5 F5 A5 D5 G5 C6", 0.07, 0.07, 0.6, 0.85)), (0.45, 1, chord("F4 A4 F5 A5")),
        (0.62, 0.3, run(vibe, "C6 D6 F6", 0.08, 0.18)))),
    "lucky_chance_win": (REWARD, 1.8, 0.28, lambda: mix(
        (0, 0.7, chord("G4 C5 D5", 0.1)), (0.2, 0.8, chord("G4 D5 G5", 0.1)), (0.34, 1, chord("F4 C5 F5 A5", 0.38)),
        (0.55, 0.3, run(vibe, "D6 C6 F6", 0.1, 0.2)))),
    "card_shuffle": (GESTURE - 2, 0.8, 0.05, lambda: mix(
        (0, 1, riffle()), (0.5, 0.4, paper(0.12, 600, 2800)), (0.6, 0.5, felt("A3", 0.016)), (0.69, 0.4, felt("F3", 0.016)))),
    "card_draw": (GESTURE - 2, 0.18, 0.04, lambda: mix((0, 0.8, paper(0.1, 800, 3600, 0.3)), (0.05, 0.6, felt("C4", 0.015)))),
    "card_flip": (GESTURE - 2, 0.24, 0.05, lambda: mix(
        (0, 0.6, paper(0.11, 1000, 4200, 0.7)), (0.1, 0.8, paper(0.04, 700, 3200, 0.12)), (0.1, 0.5, wood("G4", 0.02)))),
    "card_turn": (GESTURE - 2, 0.2, 0.04, lambda: mix((0, 0.8, paper(0.13, 550, 2400, 0.3)), (0.07, 0.5, felt("G3", 0.016)))),
    "card_win": (REWARD, 1.1, 0.22, lambda: mix((0, 0.7, run(wood, "A4 C5", 0.075, 0.06)), (0.16, 1, chord("C5 F5 A5", 0.21)))),
    "card_fail": (GESTURE + 2, 1.0, 0.18, lambda: mix(
        (0, 0.8, wood("A4", 0.09)), (0.16, 0.7, wood("F4", 0.09)), (0.34, 0.9, wood("D4", 0.15)), (0.34, 0.4, felt("D3", 0.05)))),
}


def render(name):
    global rng
    rng = np.random.default_rng(zlib.crc32(name.encode()))
    level, seconds, wet, recipe = EFFECTS[name]
    dry = recipe()
    sound = mix((0, 1, dry), (0, wet, signal.fftconvolve(dry, room(0.9)[:, 0])))
    t = clock(seconds)
    sound = band(np.pad(sound, (0, len(t)))[:len(t)], 90, 9000)
    sound *= rise(t, 0.001) * rise(t[::-1], seconds * 0.3)
    sound = np.pad(sound, (int(0.004 * RATE), int(0.01 * RATE)))
    return sound * gain(level - loudest_moment(sound))


if __name__ == "__main__":
    for effect in EFFECTS:
        write_ogg(ROOT / "Effects" / f"{effect}.ogg", render(effect), 7)
