"""Reads the tables as the game does: columns by their key, ids as the game builds them."""
import csv
import os

from fight import Fish

WORKERS = 3                    # processes that measure side by side
TABLES = os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "..", "..", "content", "tables")


def table(name):
    """Rows as dictionaries: column key -> text; the readable name after the key is dropped."""
    with open(os.path.join(TABLES, name + ".csv"), encoding="utf-8", newline="") as f:
        r = csv.reader(f)
        head = [h.split(" ")[0] for h in next(r)]
        return [dict(zip(head, x)) for x in r]


def f(row, key):
    return float(row.get(key) or 0)


class World:
    def __init__(self):
        self.fish = {r["t2"]: r for r in table("FishData")}
        self.places = {r["t2"]: r for r in table("MapData")}
        self.at = {}
        for r in table("MapFishData"):
            self.at.setdefault(r["t2"], []).append(r)
        self.pool = {}                       # (place, rarity, kind) -> fish ids
        for i, r in self.fish.items():
            for p in r["t49"].split(","):
                self.pool.setdefault((p, int(r["t6"]), int(r["t30"])), []).append(i)
        self.home = {p: {i for i, r in self.fish.items() if r["t49"] == p} for p in self.places}
        self.bite = [[f(r, "t%d" % k) for k in range(1, 10)] for r in table("CreateFishRareData")]
        self.levels = [(int(r["t3"]), int(r["t2"]), f(r, "t4"), f(r, "t5")) for r in table("LevelData")]
        self.rods = {r["t3"]: r for r in table("ItemRodData")}
        self.reels = {r["t1"]: r for r in table("ItemReelData")}
        self.lines = {r["t2"]: r for r in table("ItemLineData")}
        self.lures = {r["t2"]: r for r in table("ItemBaitData")}
        self.upgrade = [(f(r, "t2"), f(r, "t3")) for r in table("UpgradeData")]
        self.options = table("RodOptionData")
        self.book = {r["t1"]: (r["t2"], int(r["t3"])) for r in table("HandBookSubData")}
        self.royal = {b: [r for r in table("GachaItemData") if r["t1"] == "Royal_%02d" % b] for b in (1, 16, 31)}

    def level_of(self, exp):
        n = 1
        for i, l in enumerate(self.levels, 1):
            if exp >= l[0]:
                n = i
        return n

    def length(self, i, bonus, rng):
        """Rolled length and size grade (1..6) of a fish."""
        r = self.fish[i]
        g1 = f(r, "t50")
        b = rng.randrange(25)
        n = (b ** 2.4 / 15000 + .92) * g1 * (1 + rng.random() * bonus)
        if rng.randrange(100) == 0:
            q = n / g1
            n = (2.46 - q) * g1 if q < 1.16 else (2.521 - q) * g1 if 1.38 < q < 1.6 else n
        for g in range(6):
            if n <= f(r, "t%d" % (50 + g)):
                return n, g + 1
        return n, 6

    def fighter(self, place, i, length=None):
        """The fish as the fight sees it."""
        r = self.fish[i]
        m = next(x for x in self.at[place] if x["t3"] == i)
        g1 = f(r, "t50")
        n = length or g1
        yes = lambda k: m[k] == "1"
        return Fish(id=i, length=n, hp=g1 * n * f(r, "t4") * f(r, "t5") * 10450000, stamina=f(r, "t8"),
                    jump=f(r, "t11"), zoom=f(r, "t26"), zoom_up=f(r, "t27"), pat1=f(r, "t28"), pat2=f(r, "t29"),
                    jumps=r["t30"] == "1", jf=tuple(f(r, "t%d" % k) for k in range(31, 37)),
                    swim=tuple(f(r, "t%d" % k) for k in range(16, 26)), flee=f(m, "t6"), b1=yes("b1StepCtrl"),
                    b23=yes("b23StepCtrl"), bjump=yes("bJumpCtrl"), rnd=int(m["iRandomStepCtrl"]),
                    lose=f(m, "fTenLoseSpeed"), add=f(m, "fTenAddSpeed"), esc=f(m, "fEscapeSpeed"), zn=f(m, "fZoomInNormal"),
                    zs=f(m, "fZoomInSpecial"), zd=f(m, "fZoomInDizzy"), rage=f(m, "fRageAddSpeed"))

    def pay(self, place_no, i, length, grade, gold_bonus=0., exp_bonus=0.):
        """Gold and experience of a landed fish."""
        r = int(self.fish[i]["t6"])
        factor = (.1, .5, 1.2, 2, 4, 7)[grade - 1]
        base = int((15.39 * place_no ** 2 + 14.6) * (2 * length * factor + r / (5 if r < 4 else 4) + 1))
        return int(int(base * 2.2) * (1 + gold_bonus)), int(int(base * (1.1, 2.3, 2.1)[(place_no - 1) % 3]) * (1 + exp_bonus))
