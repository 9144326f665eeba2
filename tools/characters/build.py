"""Renders the cast into content/characters, and the player's avatars into the game's resources.

    python3 build.py [--only portrait|photos|figures] [id ...]
"""
import argparse
import os
import subprocess
from concurrent.futures import ProcessPoolExecutor
from dataclasses import replace
from importlib import import_module
from pathlib import Path
from tempfile import TemporaryDirectory
from portrait import EYES, HEIGHT, WIDTH, locate, picture

ROOT = Path(__file__).resolve().parents[2]
OUT, PLACES, AVATARS = ROOT/'content/characters', ROOT/'content/backgrounds', ROOT/'src/Game/Resources/Avatars'
MAX_BYTES = 90_000
FIGURE_MOODS = ('smile', 'happy', 'surprised', 'sad', 'flirty')
LIGHT = dict(cafe='#fff7ec', florist='#fdfdf2', bakery='#fff3e2', beach='#fffaf2', park='#fffcf0', gallery='#fff8f0', bookshop='#fcefe0',
    harbour='#ffece2', living_room='#feeede', restaurant='#feebdc', theatre='#fee9dc', jazz_club='#f8e6e4', rooftop='#fae7e4',
    tram_stop='#f2eaf0', observatory='#f4e8f0', lighthouse='#f8eaea')
PEOPLE, PLAYERS = {}, {}

def gather(ids):
    """Load the halves of the cast until everyone asked for is found."""
    for half in ('women', 'men'):
        if ids and all(i in PEOPLE or i in PLAYERS for i in ids): break
        module = import_module(half); PEOPLE.update(module.PEOPLE); PLAYERS.update(module.PLAYERS)

def run(*args, stdin=None):
    env = os.environ | {'MAGICK_THREAD_LIMIT': '1', 'RAYON_NUM_THREADS': '1'}
    return subprocess.run(list(map(str, args)), input=stdin, stdout=subprocess.PIPE, check=True, env=env).stdout
def render(svg, png, zoom=1):
    run('rsvg-convert', '-z', zoom, '-o', png, stdin=svg.encode())
    return ['(', png, '-shave', f'{round(20*zoom)}x{round(20*zoom)}', '+repage', ')']
def save(steps, target, scratch):
    """Run the ImageMagick steps and write the best WebP that keeps to the size limit."""
    flat, packed = scratch/'flat.png', scratch/'packed.webp'
    run('convert', *steps, '-depth', 8, '-quality', 10, flat)
    for quality in (90, 85, 80, 74, 66, 56, 45):
        run('cwebp', '-quiet', '-sharp_yuv', '-q', quality, '-alpha_q', 90, flat, '-o', packed)
        if packed.stat().st_size <= MAX_BYTES: break
    target.parent.mkdir(parents=True, exist_ok=True); target.write_bytes(packed.read_bytes())
def grain(scratch): return [scratch.parent/'grain.miff', '-compose', 'overlay', '-composite']

def head_crop(p, size, above, below):
    """A square around face and hair, with room above the crown and below the chin."""
    top, bottom = -p.crown-above, p.face.chin+below
    side = min(WIDTH, round((bottom-top)*p.zoom)); x, y = locate(p, 4, (top+bottom)/2)
    left = max(0, min(WIDTH-side, round(x-side/2)))
    return ['-crop', f'{side}x{side}+{left}+{max(0, round(y-side/2))}', '+repage', '-resize', f'{size}x{size}']

def portrait(name, scratch):
    p = PEOPLE[name]; image = render(picture(p), scratch/'drawn.png')
    save(image+grain(scratch), OUT/name/'portrait.webp', scratch)
    save(image+head_crop(p, 384, 14, 62), OUT/name/'icon.webp', scratch)

def player(name, scratch):
    p = PLAYERS[name]
    save(render(picture(p), scratch/'drawn.png')+head_crop(p, 512, 36, 150), AVATARS/f'{name}.webp', scratch)

def photo(name, scratch, i):
    p = PEOPLE[name]; shot = p.photos[i]; way = 1 if p.tilt < 0 else -1
    framing, eyes, blur, pan = (
        (dict(mood='laugh', zoom=p.zoom*1.27, flip=not p.flip, tilt=4*way, lean=7*way, offset=-8*way), 640, 7, .3),
        (dict(mood='grin', zoom=p.zoom*.85, tilt=6*way, lean=-2*way, offset=-62), 560, 3.5, .5),
        (dict(mood='flirty', zoom=p.zoom*.97, flip=not p.flip, tilt=-9, lean=3, offset=-10), 530, 6, .7))[i]
    p = replace(p, **dict(prop=None) | framing | shot.changes)
    place = PLACES/f'{shot.place}.webp'; painted = place.exists()
    steps = render(picture(p, backdrop=not painted, light=LIGHT[shot.place], eyes=eyes), scratch/'drawn.png')
    if painted:
        width = (1440, 1240, 1320)[i]; left = round((width-WIDTH)*(pan if shot.pan is None else shot.pan))
        steps = [place, '-resize', f'{width}x', '-crop', f'{WIDTH}x{HEIGHT}+{left}+{(170, 40, 60)[i]}', '+repage', '-blur', f'0x{blur}', *steps, '-composite']
    save(steps+grain(scratch), OUT/name/'photos'/f'photo_{i+1}.webp', scratch)

def figures(name, scratch):
    """One pose for all moods, as large as fits between the sides."""
    p = PEOPLE[name]; probe = .8
    p = replace(p, prop=None, tilt=p.tilt*.4, lean=0, offset=0, zoom=probe, mood='smile')
    w, x = map(int, run('convert', *render(picture(p, backdrop=False, still=True), scratch/'drawn.png', .25), '-alpha', 'extract',
        '-crop', f'{WIDTH//4}x{(EYES+round(860*probe))//4}+0+0', '+repage', '-trim', '-format', '%w %X', 'info:').split())
    centre = ((x+w/2)*4-WIDTH/2)/probe
    p = replace(p, zoom=min(1.32, (WIDTH-36)/(w*4/probe)), offset=centre if p.flip else -centre)
    for mood in FIGURE_MOODS:
        drawn = picture(replace(p, mood=mood), backdrop=False, still=True, eyes=max(EYES, HEIGHT-860*p.zoom))
        save(render(drawn, scratch/'drawn.png'), OUT/name/'emotions'/f'{mood}.webp', scratch)

def jobs(name, only):
    if name in PLAYERS: return [(player, name)] if only in (None, 'portrait') else []
    shots = PEOPLE[name].photos
    kinds = dict(figures=[(figures, name)] if shots else [], portrait=[(portrait, name)], photos=[(photo, name, i) for i in range(len(shots))])
    return kinds[only] if only else sum(kinds.values(), [])
def work(root, draw, name, *args):
    with TemporaryDirectory(dir=root) as scratch: draw(name, Path(scratch), *args)

def main():
    parser = argparse.ArgumentParser(description='Render the cast of Velvetine.')
    parser.add_argument('ids', nargs='*'); parser.add_argument('--only', choices=('portrait', 'photos', 'figures'))
    args = parser.parse_args(); gather(args.ids)
    unknown = set(args.ids) - set(PEOPLE) - set(PLAYERS)
    if unknown: parser.error('nobody is called ' + ', '.join(sorted(unknown)))
    with TemporaryDirectory() as root, ProcessPoolExecutor(initializer=gather, initargs=(args.ids,)) as pool:
        run('convert', '-size', f'{WIDTH}x{HEIGHT}', 'xc:gray50', '-seed', 1, '-attenuate', .3, '+noise', 'Gaussian', '-colorspace', 'Gray', '-blur', '0x.5', Path(root)/'grain.miff')
        for done in [pool.submit(work, root, *job) for name in args.ids or [*PEOPLE, *PLAYERS] for job in jobs(name, args.only)]: done.result()

if __name__ == '__main__': main()
