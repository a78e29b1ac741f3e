"""python3 build.py [clip ...]   makes all sounds, or only the named ones, and writes sounds.csv anew."""
import csv, sys, time
from concurrent.futures import ProcessPoolExecutor
import ambience, effects, music
from check import numbers
from synth import *


def catalogue():
    """clip -> (bundle, loop, words)"""
    c = {}
    for k, (b, _, w) in music.PIECES.items():
        c[k] = (b, True, w)
    for k, (_, w) in ambience.KINDS.items():
        c[k] = ("BGSea", True, w)
    for b, t in (("UISound", effects.UI), ("InGameEffectSound", effects.MATCH), ("AquaEffectSound", effects.AQUA)):
        for k, (_, w) in t.items():
            c[k] = (b, k == "c_conduct_reel_1", w)
    return c


def one(clip):
    b, loop, _ = catalogue()[clip]
    if clip in music.PIECES:
        return save(b, clip, music.PIECES[clip][1](), 4.5)
    kinds = {**ambience.KINDS, **ambience.SPARE}
    if clip in kinds:
        return save(b, clip, ambience.make(kinds[clip][0]), 3)
    return save(b, clip, effects.make(clip), 4.5)


def measure(clip):
    b, loop, w = catalogue()[clip]
    return clip, numbers(load(os.path.join(OUT, b, clip + ".ogg")), loop)


if __name__ == "__main__":
    cat = catalogue()
    todo = sys.argv[1:] or sorted(cat, key=lambda k: (k not in music.PIECES, not cat[k][1]))
    t = time.time()
    with ProcessPoolExecutor(min(8, os.cpu_count())) as ex:
        list(ex.map(one, todo))
        rows = dict(ex.map(measure, cat))
    with open(os.path.join(OUT, "sounds.csv"), "w", newline="", encoding="utf-8") as f:
        o = csv.writer(f, lineterminator="\n")
        o.writerow(["bundle", "clip", "seconds", "loop", "loudness", "what"])
        for k, (b, loop, w) in sorted(cat.items(), key=lambda q: (q[1][0] == "Spare", q[1][0], q[0].lower())):
            o.writerow([b, k, "%.2f" % rows[k]["sec"], "yes" if loop else "no", "%.1f" % rows[k]["loud"], w])
    bad = [(k, q) for k, v in rows.items() for q in (
        "peak %.2f" % v["peak"] if v["peak"] > -1.5 else "", "dc %.4f" % v["dc"] if v["dc"] > .001 else "",
        "above 8 kHz %.1f %%" % v["top"] if v["top"] > 6 else "",
        "seam %.2f" % v["seam"] if cat[k][1] and v["seam"] > 1 else "", "start %.3f" % v["start"] if not cat[k][1] and v["start"] > .01 else "",
        "end %.3f" % v["end"] if not cat[k][1] and v["end"] > .01 else "") if q]
    print("%d sounds made in %.0f s; %s" % (len(todo), time.time() - t, "complaints: %s" % bad if bad else "no complaints"))
