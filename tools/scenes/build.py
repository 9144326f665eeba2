#!/usr/bin/env python3
"""Paints the backgrounds and snapshots, or only those named: python3 build.py [--for CHARACTER] [id ...]"""
import argparse
import importlib
import subprocess
import sys
import tempfile
from concurrent.futures import ProcessPoolExecutor
from itertools import repeat
from pathlib import Path

sys.dont_write_bytecode = True
import paint

CONTENT = Path(__file__).resolve().parents[2] / 'content'
# module: width, height, most bytes
SETS = {
    'outdoors': (1152, 2048, 196_000),
    'indoors': (1152, 2048, 196_000),
    'snapshots': (1080, 1500, 117_000),
}


def run(*command):
    subprocess.run([str(word) for word in command], check=True)


def finish(source, target, width, height):
    """Adds bloom round the lights, a faint mottle of gouache, and grain."""
    size = f'{width}x{height}'
    run('convert', '-limit', 'thread', 1, '-seed', 7, source, '-alpha', 'off',
        '(', '+clone', '-scale', '12.5%', '-level', '62%,100%', '-blur', '0x4', '-evaluate', 'multiply', .24,
        '-resize', size + '!', ')', '-compose', 'screen', '-composite',
        '(', '-size', '72x200', 'xc:gray50', '+noise', 'Random', '-colorspace', 'gray', '-blur', '0x1',
        '-resize', size + '!', '+level', '45%,55%', ')', '-compose', 'overlay', '-composite',
        '(', '-size', f'{width * 2 // 3}x{height * 2 // 3}', 'xc:gray50', '+noise', 'Random', '-colorspace', 'gray',
        '-resize', size + '!', '+level', '45.5%,54.5%', ')', '-compose', 'overlay', '-composite',
        '-depth', 8, target)


def targets(module, name, sender):
    """A background has one place; a snapshot lies among the photos of everyone who sends it."""
    if module != 'snapshots':
        return [CONTENT / 'backgrounds' / name]
    if sender:
        return [CONTENT / 'characters' / sender / 'photos' / name]
    return sorted(CONTENT.glob(f'characters/*/photos/{name}'))


def build(job, sender):
    module, picture = job
    width, height, limit = SETS[module]
    name = f'{picture.__name__}.webp'
    places = targets(module, name, sender)
    if not places:
        return f'{name}: nobody sends it; name a character with --for'
    with tempfile.TemporaryDirectory() as scratch:
        svg, flat, done, webp = (Path(scratch, name) for name in ('a.svg', 'a.png', 'a.ppm', 'a.webp'))
        svg.write_text(paint.render(picture, width, height))
        run('rsvg-convert', svg, '-o', flat)
        finish(flat, done, width, height)
        for quality in range(88, 20, -4):
            run('cwebp', '-quiet', '-q', quality, '-sharp_yuv', '-f', 20, done, '-o', webp)
            if webp.stat().st_size <= limit:
                break
        else:
            raise RuntimeError(f'{name} does not fit into {limit} bytes')
        packed = webp.read_bytes()
    for place in places:
        place.parent.mkdir(exist_ok=True)
        place.write_bytes(packed)
    return f'{name}: {len(packed) // 1000} KB at quality {quality}'


if __name__ == '__main__':
    jobs = {picture.__name__: (module, picture) for module in SETS for picture in importlib.import_module(module).PICTURES}
    parser = argparse.ArgumentParser(description=__doc__)
    parser.add_argument('ids', nargs='*')
    parser.add_argument('--for', dest='sender', help='the character who gets the named snapshots')
    args = parser.parse_args()
    if args.sender and not args.ids:
        parser.error('--for needs the ids of the snapshots')
    wanted = args.ids or list(jobs)
    if unknown := set(wanted) - set(jobs):
        sys.exit(f'No such picture: {", ".join(sorted(unknown))}')
    with ProcessPoolExecutor(3) as pool:
        for report in pool.map(build, [jobs[name] for name in wanted], repeat(args.sender)):
            print(report)
