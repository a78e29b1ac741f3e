"""Plays every fight of the last `./bench casts` again in the simulation, and prints both side by side.

Fish, length, tackle, cast and player are the same, the luck is not: with n fights in a row of the
table, win shares that differ by less than 100 / sqrt(n) points agree.
"""
import csv
import os
import random
from multiprocessing import Pool

import make_tables as mt
from data import WORKERS, World
from fight import PLAYERS, Tackle, fight

CASTS = os.path.join(mt.HERE, "..", "..", "..", "out", "bench", "casts.csv")
WHY = {"None": "landed", "PullHigh": "snap", "BeyondLineLen": "line", "PullLow": "slack"}
W = World()


def replay(job):
    seed, c = job
    fish = W.fighter(mt.PLACES[int(c["place"]) - 1], c["fish"], float(c["length"]))
    tackle = Tackle(damage=float(c["power"]), tension=1, line=float(c["line"]))
    r = fight(fish, tackle, PLAYERS[c["angler"]], float(c["metres"]), rng=random.Random(seed))
    return r.why, r.seconds


def summary(fights):
    won = sorted(s for why, s in fights if why == "landed")
    shares = [100 * sum(why == k for why, _ in fights) / len(fights) for k in WHY.values()]
    return shares + [won[len(won) // 2] if won else 0]


def main():
    with open(CASTS, newline="") as f:
        casts = [c for c in csv.DictReader(f) if c["fish"].startswith("Fish")]
    with Pool(WORKERS) as pool:
        again = pool.map(replay, enumerate(casts), chunksize=50)
    rows = {}
    for c, simulated in zip(casts, again):
        names = ["%s, set %+d" % (c["angler"], int(c["step"])), "place %2s, everybody" % c["place"], "rarity %s, everybody" % W.fish[c["fish"]]["t6"]]
        for name in names:
            rows.setdefault(name, []).append(((WHY[c["lost"]], float(c["seconds"])), simulated))
    print("%-22s %6s" % ("game / simulation", "fights") + "".join("%14s" % k for k in [k + " %" for k in WHY.values()] + ["median s"]))
    for name, pairs in sorted(rows.items()):
        game, simulation = zip(*pairs)
        print("%-22s %6d" % (name, len(pairs)) + "".join("%14s" % ("%.1f / %.1f" % both) for both in zip(summary(game), summary(simulation))))


if __name__ == "__main__":
    main()
