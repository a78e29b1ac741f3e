"""Thirty days without quests, daily gifts, achievements and the aquarium, as the game stands today.

Writes bare.csv: for each figure its goal, and the range of twelve lives of each player.
`./bench days` prints it beside what the real game measures.
"""
import csv
import os

import make_tables as mt
from progress import PACE, lives, mean


def level_after(n):
    return lambda x: x.levels.get(n)


# name, goal in the whole game, how a life gives it
FIGURES = [
    ("first catch after s", "under 60", lambda x: x.first_catch),
    ("casts won %", "", lambda x: 100 * x.sum["won"] / x.casts),
    ("minutes a day", "40", lambda x: x.t / 60 / x.days),
    ("casts a day", "", lambda x: x.casts / x.days),
    *[("level %d after min" % n, PACE[n], level_after(n)) for n in (4, 7, 11, 16, 21)],
    ("level on day 30", "38 on day 25", lambda x: x.level),
    ("place on day 30", "10 on day 25", lambda x: x.place()),
    ("power on day 30", "", lambda x: x.tackle().shown),
    ("fish in the book", "", lambda x: len(x.caught)),
    ("gold from fish in thousands", "", lambda x: x.sum["fish"] / 1000),
    ("of that for repairs %", "", lambda x: 100 * x.sum["repair"] / x.sum["fish"]),
    ("energy bought", "", lambda x: sum(d["bought"] for d in x.log)),
    ("royal chests", "", lambda x: len(x.chests)),
    ("short of a repair", "never", lambda x: x.stuck),
    ("evenings with idle gold %", "few", lambda x: 100 * mean([d["idle"] for d in x.log])),
]


def spread(values):
    values = [round(v) for v in values if v is not None]
    if not values:
        return "-"
    return "%d" % values[0] if min(values) == max(values) else "%d-%d" % (min(values), max(values))


def main():
    players = {who: lives(who, 12, bare=True) for who in ("child", "average", "expert")}
    with open(os.path.join(mt.HERE, "bare.csv"), "w", newline="") as f:
        out = csv.writer(f, lineterminator="\n")
        out.writerow(["figure", "goal", *players])
        for name, goal, of in FIGURES:
            out.writerow([name, goal] + [spread(map(of, some)) for some in players.values()])


if __name__ == "__main__":
    main()
