"""Writes the tables of content/tables from the species, places and tackle in ../lists and the knobs below.

What shapes the balance stands in this file, top to bottom: steps of the journey,
fish, tackle, consumables, chests, aquarium, levels; quests, presents and small
shops follow in make_goals.py. Run it, then check_tables.py, then report.py.
"""
import csv
import runpy
import json
import math
import os

HERE = os.path.dirname(os.path.abspath(__file__))
LISTS = os.path.join(HERE, "..", "lists")
OUT = os.path.join(HERE, "..", "..", "..", "content", "tables")

# ------------------------------------------------------------------ the journey
PLACES = ["Map_0001_01", "Map_0001_02", "Map_0001_03", "Map_0002_01", "Map_0002_02",
          "Map_0002_03", "Map_0003_01", "Map_0003_02", "Map_0003_03", "Map_0004_01"]
OPEN_LEVEL = [1, 4, 5, 7, 11, 16, 21, 26, 31, 38]
OPEN_JEWELS = [0, 20, 30, 50, 80, 120, 160, 200, 250, 300]
STEP = 1.60                     # power of the recommended set grows by this from place to place
POWER_1 = 0.496                 # power of the starter set at level 1
LINE_STEP = 1.12                # share of STEP that comes from the line
DARE_LEVEL = [7, 9, 11, 13, 16, 19, 22, 26, 30, 35]
DARE_STEP = [3.6, 4.2, 4.8, 5.4, 6.0, 6.8, 7.6, 8.4, 9.2, 10.2]   # strength of the ten challenge places
LEVELS = 60
LEVEL_DAMAGE, LEVEL_LINE = 8, 1  # per level


def power(t):
    """Power of the set recommended at step t (1 = first place; fractions between places)."""
    return POWER_1 * STEP ** (t - 1)


def tension(t):
    return .002 * LINE_STEP ** (t - 1)


def line_len(t):
    return 100 + 7.5 * (t - 1)


def cast_len(t):
    return 10 + 1.0 * (t - 1)


def level_at(t):
    i = min(max(int(t), 1), 10)
    nxt = OPEN_LEVEL[i] if i < 10 else 46
    return OPEN_LEVEL[i - 1] + (nxt - OPEN_LEVEL[i - 1]) * (t - i)


def pay_base(t):
    """Gold of a plain small fish at place t, as the game pays it."""
    return 2.2 * (15.39 * t * t + 14.6) * 1.35


# ------------------------------------------------------------------ fish
# seconds of reeling that empty the fish at the recommended power, by rarity
REEL_S = {1: 9.5, 2: 11.5, 3: 14.5, 4: 19.5, 5: 56.0}
FIRST_PLACE = .88               # the first place is kinder
SIZE = (.92, 1.25)              # of equally rare fish at a place the longest fights longest
# share of fights that an average player wins with the recommended set, by rarity;
# tune.py turns it into escape speeds (escape.json)
WIN = {1: .82, 2: .79, 3: .75, 4: .70, 5: .62}
# the second and third place lead over gently; at the others experts have it too easy otherwise
WIN_MORE = {2: .03, 3: .01, 5: -.02, 6: -.02, 7: -.02, 9: -.02, 10: -.02}
WIN_FIRST = {1: .78, 2: .78, 3: .74, 4: .68, 5: .60}
TAME = .96                      # the three fish that bite first
FIRST_TENSION = .90             # and the line tightens more slowly there
BOSS_TENSION = .88              # as with a boss, whose fight is long
BOSS_PULL = .6                  # a boss has to be tired out, not just hauled in
# how a temper fights: tension gain, share of yellow moods, seconds of a mood, timed
# jumps, jump in front of you (+ after a miss), the two pulls after a missed swipe
# (chance, tension, metres), strength
TEMPER = {
    "calm": dict(add=.27, pat2=100, stamina=9, jump=3, zoom=26, up=16, jf=(15, .20, 5, 5, .25, 7), hp=1.0),
    "runner": dict(add=.29, pat2=65, stamina=8, jump=7, zoom=45, up=22, jf=(20, .22, 7, 12, .28, 11), hp=.94),
    "fighter": dict(add=.32, pat2=80, stamina=7, jump=5, zoom=38, up=22, jf=(20, .25, 6, 15, .30, 9), hp=1.0),
    "heavy": dict(add=.26, pat2=100, stamina=11, jump=1, zoom=15, up=10, jf=(10, .20, 4, 5, .25, 6), hp=1.08),
}
# body: temper, weight of a 1 m fish in kg, can jump, width and height share, swimming
BODY = {
    "herring": ("runner", 9, 1, .10, .20, "quick"), "perch": ("fighter", 14, 1, .13, .28, "quick"),
    "carp": ("calm", 17, 1, .16, .30, "slow"), "disc": ("calm", 22, 1, .10, .48, "slow"),
    "catfish": ("heavy", 9, 1, .20, .20, "slow"), "bream": ("calm", 13, 1, .09, .38, "slow"),
    "pike": ("fighter", 7, 1, .11, .16, "still"), "eel": ("heavy", 1.8, 0, .06, .07, "slow"),
    "tuna": ("runner", 18, 1, .18, .26, "quick"), "puffer": ("calm", 30, 1, .34, .36, "slow"),
    "lobster": ("heavy", 14, 0, .22, .16, "still"), "shark": ("fighter", 7, 1, .16, .20, "quick"),
    "crab": ("calm", 28, 0, .60, .25, "still"), "squid": ("runner", .13, 0, .16, .16, "quick"),
    "turtle": ("calm", 95, 0, .55, .34, "slow"), "flatfish": ("calm", 12, 0, .50, .08, "still"),
    "angler": ("heavy", 25, 0, .36, .36, "still"), "octopus": ("heavy", 6, 0, .30, .30, "still"),
    "ray": ("heavy", 2.6, 0, .60, .10, "slow"), "seahorse": ("calm", 5, 0, .12, .24, "still"),
    "jellyfish": ("calm", 8, 0, .40, .40, "still"), "salamander": ("heavy", 7, 0, .18, .14, "still"),
    "sunfish": ("calm", 60, 0, .14, .70, "slow"), "heluo": ("fighter", 15, 1, .16, .30, "quick"),
    "whale": ("heavy", 4.5, 1, .20, .22, "slow"),
}
# swimming: five pairs (next target, speed to it, band, speed in the band, seconds in it)
SWIM = {"quick": (1.6, 4.2, 1.5, 2.6, .7, 1.8, 1.0, 1.9, 1.0, 2.4),
        "slow": (1.2, 3.4, .9, 1.6, .6, 1.5, .6, 1.2, 1.6, 3.4),
        "still": (.8, 3.0, .7, 1.4, .3, .9, .3, .8, 2.2, 4.2)}
GRADES = (1, 1.08, 1.18, 1.28, 1.38, 1.60, 1.9)      # size classes as shares of the typical length
GRADES_GIANT = (1, 1.15, 1.35, 1.62, 1.95, 2.4, 3.0)  # above 2.5 m, where length pays a lot
BOOK_SIZE = {"Fish_03_01_11": 147, "Fish_03_02_12": 125}     # these would not fit the close-up of the fish book
TYPICAL = .62                   # typical length as a share of the greatest
# what bites: weights of rarity 1..5, key x 3, litter; first and last of the 28 steps
BITE_0 = (55.0, 27.0, 9.0, 2.0, .50, .6, .6, .6, 4.7)
BITE_27 = (35.0, 30.0, 18.0, 7.0, 2.60, 1.0, 1.0, 1.0, 4.4)
RETRY = {1: 1, 2: 2, 3: 3, 4: 5, 5: 10}
# aquarium: minutes a step, steps, jewels when grown, gold of all steps as share of the catch
GROW = {1: (40, 6, 0, .5), 2: (60, 6, 0, .6), 3: (90, 8, 2, .7), 4: (120, 10, 6, .8), 5: (150, 12, 12, .9)}
# fish book: rewards in turn; jewels grow from half to nearly twice the count on the way
BOOK = {1: [("Ie_jewel_01", 1), ("Ie_gold_01", 0)], 2: [("Ie_jewel_01", 2), ("Key_0101_10", 1)],
        3: [("Ie_jewel_01", 4), ("Key_0101_11", 1), ("Ie_jewel_01", 4)], 4: [("Ie_jewel_01", 8)],
        5: [("Ie_jewel_01", 15)]}

# ------------------------------------------------------------------ tackle
# step of each rod and reel (the set with step n is the recommended one at place n),
# level, where from: shop, chest, other
SETS = {1: (1, 1, "start"), 2: (1.8, 2, "shop"), 3: (2, 3, "shop"), 5: (2.5, 4, "shop"), 7: (3, 5, "shop"),
        4: (3.5, 6, "shop"), 6: (3.6, 5, "chest"), 8: (4, 7, "shop"), 19: (4.5, 9, "shop"),
        9: (5, 11, "shop"), 10: (5.6, 12, "chest"), 11: (6, 16, "shop"), 20: (6.5, 18, "shop"),
        12: (7, 21, "shop"), 15: (7.6, 22, "chest"), 13: (8, 26, "shop"), 14: (8.5, 28, "shop"),
        22: (9, 31, "shop"), 21: (9.6, 32, "chest"), 24: (10, 38, "shop"), 23: (11, 36, "chest"),
        16: (3.2, 1, "other"), 17: (7.4, 16, "other"), 18: (9.3, 26, "other")}
SET_PRICE = {1: 0, 1.8: 900, 2: 2200, 2.5: 4200, 3: 7000, 3.5: 11000, 4: 16000, 4.5: 25000, 5: 38000,
             6: 85000, 6.5: 125000, 7: 180000, 8: 380000, 8.5: 520000, 9: 800000, 10: 1700000}
ROD_SHARE = .55                 # of damage and price of a set; the rest is the reel
UPGRADED = 3                    # upgrade level that the recommended power counts on
MAX_UPGRADE = {1: 8, 2: 10, 3: 12, 4: 14, 5: 15}
UPGRADE = [(.04, 1.0), (.04, 1.3), (.04, 1.7), (.04, 2.2), (.04, 2.8), (.05, 3.5), (.05, 4.3), (.05, 5.2),
           (.05, 6.2), (.05, 7.3), (.06, 8.5), (.06, 9.8), (.06, 11.2), (.06, 12.7), (.06, 14.3)]
UPGRADE_SHARE = .028            # price of stage 1 as a share of the item's price
USES = {1: 40, 2: 45, 3: 50, 4: 60, 5: 70}
REPAIR = .23                   # rod and reel together: share of a plain catch per cast
REPAIR_TOP = .30                # and never more than this share of the price of a new set
# lines: step (tension and length), level, pack, gold a cast as share of a plain catch
LINES = {1: (1, 1, 1, 0), 2: (1.4, 2, 50, .03), 3: (2, 3, 50, .035), 4: (3, 5, 50, .035), 5: (5, 11, 50, .04),
         6: (4, 1, 30, .05), 7: (6, 16, 50, .04), 8: (9, 31, 50, .045), 9: (7, 21, 50, .04), 10: (8, 26, 50, .04),
         11: (6.5, 1, 1, 0), 12: (6, 1, 20, 0), 13: (10.6, 28, 20, 0), 14: (10, 38, 50, .05)}
# lures: level, pack, rarity %, size %, price step, gold a cast as share of a plain catch
LURES = {1: (1, 1, 0, 0, 1, 0), 2: (1, 30, 2, 3, 1, .05), 3: (2, 30, 0, 7, 1.5, .05), 4: (5, 30, 4, 7, 3, .06),
         5: (7, 30, 7, 5, 4, .07), 6: (11, 30, 4, 14, 5, .08), 7: (16, 30, 10, 8, 6, .09), 8: (21, 30, 6, 18, 7, .10),
         9: (26, 30, 14, 10, 8, .10), 10: (31, 30, 8, 23, 9, .11), 15: (38, 30, 16, 22, 10, .12),
         11: (1, 5, 0, 10, 0, 0), 12: (1, 3, 0, 10, 0, 0), 13: (1, 1, 0, 10, 0, 0), 14: (1, 5, 0, 0, 0, 0),
         100: (1, 5, 6, 10, 0, 0)}
# drinks: level, gold for ten, experience, gold, rarity, damage, size, stun (%)
DRINKS = {"0001": (3, 600, 20, 0, 0, 0, 0, 0), "0002": (3, 500, 0, 0, 0, 12, 0, 0),
          "0003": (6, 1200, 0, 15, 0, 0, 0, 0), "0004": (6, 1000, 0, 0, 4, 0, 0, 0),
          "0005": (6, 1000, 0, 0, 0, 0, 10, 0), "0006": (9, 1500, 0, 0, 0, 0, 0, 5),
          "0007": (21, 9000, 0, 0, 0, 0, 20, 0), "0008": (21, 9000, 0, 30, 0, 0, 0, 0),
          "1001": (1, 0, 0, 0, 0, 25, 0, 0), "1002": (1, 0, 50, 0, 0, 0, 0, 0), "1003": (1, 0, 0, 0, 10, 0, 0, 0)}
# extra attributes: value, per upgrade, weight
OPTIONS = [("D_", .06, .004, 520), ("M1", .10, .006, 700), ("M2", .10, .006, 700), ("M3", .10, .006, 700),
           ("MS", .10, .006, 700), ("MR", .08, .005, 700), ("Ds", .08, .005, 700), ("Dl", .08, .005, 700),
           ("DJ", .60, .040, 650), ("Du", .80, .050, 650), ("U_", .03, .002, 420), ("R_", .01, .001, 300),
           ("B_", .03, .002, 320), ("G_", .05, .003, 360), ("X_", .05, .003, 420)]
BAG = [(15, 20, 3000, 0), (20, 25, 9000, 0), (25, 30, 0, 20), (30, 35, 60000, 0), (35, 40, 0, 40),
       (40, 45, 400000, 0), (45, 50, 0, 80)]

# ------------------------------------------------------------------ levels
# total experience at which these levels are reached; progress.py --levels measures it.
# The first levels come quickly, because each brings energy for three more fish
EXP_AT_OPEN = {1: 0, 2: 640, 3: 1930, 4: 4760, 5: 10900, 7: 33000, 11: 86000, 16: 335000, 21: 855000, 26: 1550000, 31: 4200000,
               38: 8300000, 60: 26000000}


def read(name):
    with open(os.path.join(LISTS, name), encoding="utf-8-sig", newline="") as f:
        return list(csv.DictReader(f))


def num(v):
    if isinstance(v, bool):
        return "1" if v else "0"
    if isinstance(v, float):
        return repr(int(v)) if v == int(v) and abs(v) < 1e9 else "%.6g" % v
    return str(v)


def nice(v, digits=2):
    """Two leading digits, so that prices read well."""
    if v < 10:
        return max(0, int(round(v)))
    e = 10 ** max(int(math.log10(v)) + 1 - digits, 0)
    return int(round(v / e) * e)


def write(name, head, rows):
    os.makedirs(OUT, exist_ok=True)
    with open(os.path.join(OUT, name + ".csv"), "w", encoding="utf-8", newline="") as f:
        w = csv.writer(f, lineterminator="\n")
        w.writerow(head)
        for r in rows:
            assert len(r) == len(head), (name, r)
            w.writerow([num(v) for v in r])


def place_of(fish_id):
    return int(fish_id[5:7]) * 3 - 3 + int(fish_id[8:10])      # 1..10


def escapes():
    try:
        with open(os.path.join(HERE, "escape.json")) as f:
            return json.load(f)
    except FileNotFoundError:
        return {}


ESCAPE = escapes()


# ------------------------------------------------------------------ fish tables
def fish_row(no, fid, model, r, body, cm, t, habitat, grow_gold=None, first=False, size=1.):
    """One row of FishData; t is the step whose recommended power the fish is made for."""
    temper, k, jumps, wide, high, swim = BODY[body]
    m = TEMPER[temper]
    top = cm / 100
    typ = top * TYPICAL
    steps = GRADES_GIANT if typ > 2.5 else GRADES
    hp = 30 * power(t) * REEL_S[r] * m["hp"] * size * (FIRST_PLACE if first else 1)
    area = hp / (typ * typ * 10450000)                # half width share x half height share
    w = math.sqrt(area * wide / high)
    scale = .28 + .25 * min(max(math.log(top / .1) / math.log(40), 0), 1)
    mins, n, jewels, share = GROW[r]
    jewels = int(jewels * (1 + .06 * (t - 1)))
    base = pay_base(t)
    gold = grow_gold or [max(1, int(base * share * g / n)) for g in (1, 1.1, 1.25, 1.4, 1.6, 1.8, 2)]
    jump = m["jump"] if jumps else 0
    zoom, up = (m["zoom"], m["up"]) if jumps else (0, 0)
    jf = m["jf"]
    big = min(max(math.log(top / .1) / math.log(40), 0), 1)
    return [no, fid, top, w, area / w, r, 2 if body in ("tuna", "pike") and top > 1.5 else 1, m["stamina"], 2.0, 5.0,
            jump, model, round(scale, 3)] + list(SWIM[swim]) + [zoom, up, 0, m["pat2"], 1] + list(jf) + \
           [mins, n] + gold + [jewels, habitat] + [round(typ * g, 4) for g in steps] + \
           [1, k, round(250 + 90 * big), BOOK_SIZE.get(fid, round(150 + 40 * big)), round(150 + 50 * big), round(160 + 40 * big)]


FISH_HEAD = ("t1 no|t2 id|t3 maxLength|t4 halfWidthShare|t5 halfHeightShare|t6 rarity|t7 category|t8 stamina|"
             "t9 jumpWaitMin|t10 jumpWaitMax|t11 jumpOdds|t14 model|t15 modelScale|t16 offsetMin|t17 offsetMax|"
             "t18 centerSpeedMin|t19 centerSpeedMax|t20 bandMin|t21 bandMax|t22 bandSpeedMin|t23 bandSpeedMax|"
             "t24 stayMin|t25 stayMax|t26 zoomJumpOdds|t27 zoomJumpOddsUp|t28 greenShare|t29 yellowShare|t30 kind|"
             "t31 pull1Chance|t32 pull1Tension|t33 pull1Metres|t34 pull2Chance|t35 pull2Tension|t36 pull2Metres|"
             "t37 growMinutes|t38 growSteps|t39 growGoldD|t40 growGoldC|t41 growGoldB|t42 growGoldA|t43 growGoldS|"
             "t44 growGoldSS|t45 growGoldSSS|t46 grownJewels|t49 places|t50 grade1|t51 grade2|t52 grade3|t53 grade4|"
             "t54 grade5|t55 grade6|t56 grade7|t57 lengthWeight|t58 widthWeight|t59 sizeLost|t60 sizeBook|"
             "t61 sizeLoading|t62 sizeChallenge").split("|")
MAPFISH_HEAD = ("t1 no|t2 place|t3 fish|t4 minSize|t5 maxSize|t6 fleeFactor|t7 retryJewels|RD damageNeed|"
                "b1StepCtrl tires|b23StepCtrl changesMood|bJumpCtrl alwaysJumps|iRandomStepCtrl moodAfterSkill|"
                "fTenLoseSpeed tensionLoss|fTenAddSpeed tensionGain|fEscapeSpeed escape|fZoomInNormal pullGreen|"
                "fZoomInSpecial pullYellow|fZoomInDizzy pullDizzy|fRageAddSpeed powerGain").split("|")
KEYS = [("Key_01_01_01", 3, "Fish_key_copper"), ("Key_01_01_02", 4, "Fish_key_silver"), ("Key_01_01_03", 5, "Fish_key_king")]
LITTER = [("painEgg_01_01", "Fish_boot_old"), ("painEgg_02_01", "Fish_popcan_tin"), ("painEgg_03_01", "Fish_popcan_bottle"),
          ("painEgg_04_01", "Fish_boot_net"), ("painEgg_05_01", "Fish_boot_tyre")]
NEED = {1: .85, 2: 1.0, 3: 1.1, 4: 1.2, 5: 1.35}       # shown damage need, by rarity


def map_row(no, place, fid, temper, r, t, lo, hi, first=False):
    esc = ESCAPE.get(fid, 2.0)
    slower = BOSS_TENSION if r == 5 else FIRST_TENSION if first else 1
    return [no, place, fid, lo, hi, 1, RETRY[r], round(power(t) * 1000 * NEED[r] * (.9 if first else 1)), True, True, False, 1,
            1, round(TEMPER[temper]["add"] * slower, 3), round(esc, 2), BOSS_PULL if r == 5 else 1, 1, 1, 1.3 if r == 5 else 1]


def fish_tables(species, places):
    fish, rows, book, aqua, alias = [], [], [], [], []
    by_id = {s["id"]: s for s in species}
    jewel_turn = {r: 0 for r in BOOK}
    for s in species:
        t, r, cm, body = place_of(s["id"]), int(s["rarity"]), int(s["max_cm"]), s["body"]
        place = PLACES[t - 1]
        alike = sorted(int(x["max_cm"]) for x in species if x["id"][:10] == s["id"][:10] and x["rarity"] == s["rarity"])
        size = SIZE[0] + (SIZE[1] - SIZE[0]) * alike.index(cm) / (len(alike) - 1) if len(alike) > 1 else 1
        fish.append(fish_row(len(fish) + 1, s["id"], s["id"], r, body, cm, t, place, first=t == 1, size=size))
        typ = cm / 100 * TYPICAL
        rows.append(map_row(int(s["id"][11:13]), place, s["id"], BODY[body][0], r, t,
                            round(typ * .92, 3), cm / 100, first=t == 1))
        item, count = BOOK[r][jewel_turn[r] % len(BOOK[r])]
        jewel_turn[r] += 1
        if "jewel" in item:
            count = max(1, round(count * (.45 + .13 * t)))
        book.append([s["id"], item, count or nice(pay_base(t) * 4)])
        aqua.append(aqua_row(len(aqua) + 1, s["id"], body, cm / 100))
    # the two lesson fish fight in the stilt village
    for no, fid in ((90, "Fish_02_03_13"), (91, "Fish_03_01_14")):
        rows.append([no, "Map_0002_02", fid, .5, .7, 1, 1, 500, False, False, False, 1, 1, .5, 1, 1, 1, 1, 1])
    # keys and litter bite everywhere and come up quickly
    every = ",".join(PLACES)
    for fid, r, model in KEYS:
        fish.append(thing_row(len(fish) + 1, fid, r, 2, model, every))
    for fid, model in LITTER:
        fish.append(thing_row(len(fish) + 1, fid, 1, 3, model, every))
    for p in PLACES:
        for i, fid in enumerate([k[0] for k in KEYS] + [x[0] for x in LITTER]):
            rows.append([20 + i, p, fid, .1, .3, .4, 1, 100, True, False, False, 0, 1, .25, 1, 1, 1, 1.5, 1])
    # challenge fish: own rows that look like a known species, as strong as their challenge place
    for i, p in enumerate([p for p in places if p["id"].startswith("Map_007")]):
        for n, src in enumerate(p["challenge_fish"].split()):
            s = by_id[src]
            t = DARE_STEP[i] + n * .12
            r = 3 if n < 4 else 4
            fid = "Fish_%s_%s_%02d" % (p["id"][6:8], p["id"][9:11], n + 1)
            pay = [int(pay_base(t) * .4), int(pay_base(t) * (1.2 + .2 * n))] + [int(pay_base(t))] * 5
            temper = BODY[s["body"]][0]
            row = fish_row(len(fish) + 1, fid, src, r, s["body"], int(s["max_cm"]), t, p["id"], pay)
            row[3] /= row[FISH_HEAD.index("t54 grade5")] / row[FISH_HEAD.index("t50 grade1")]   # they come at the fifth size
            fish.append(row)
            typ = int(s["max_cm"]) / 100 * TYPICAL
            rows.append(map_row(n + 1, p["id"], fid, temper, r, t, round(typ, 3), int(s["max_cm"]) / 100))
            alias.append([fid, src])
    write("FishData", FISH_HEAD, fish)
    write("MapFishData", MAPFISH_HEAD, rows)
    write("HandBookSubData", ["t1 fish", "t2 rewardItem", "t3 rewardCount"], book)
    write("HandBookMainData", ["t1 page", "t2 icon", "t3 fishCount", "t4 rewardItem", "t5 rewardCount", "t6 openLevel"],
          [["HandBook" + p[6:11], "feb_fb%03d_01" % (i + 1), 14, "", 0, OPEN_LEVEL[i]] for i, p in enumerate(PLACES)])
    write("AquaFishData", AQUA_HEAD, aqua)
    write("CreateFishRareData", ["t0 step", "t1 rarity1", "t2 rarity2", "t3 rarity3", "t4 rarity4", "t5 rarity5",
                                 "t6 key", "t7 key", "t8 key", "t9 litter"],
          [[i] + [round(a * (b / a) ** (i / 27), 3) for a, b in zip(BITE_0, BITE_27)] for i in range(28)])
    with open(os.path.join(LISTS, "challenge_fish.csv"), "w", encoding="utf-8", newline="") as f:
        csv.writer(f, lineterminator="\n").writerows([["id", "same_name_text_and_icon_as"]] + alias)
    return rows


def thing_row(no, fid, r, kind, model, habitat):
    """A key (kind 2) or a piece of litter (kind 3): light, does not jump, no aquarium."""
    area = 45 / (.2 * .2 * 10450000)
    w = math.sqrt(area)
    return [no, fid, .3, w, area / w, r, 1, 9, 2, 5, 0, model, .35] + list(SWIM["still"]) + [0, 0, 0, 100, kind] + \
           [0, 0, 0, 0, 0, 0] + [0, 0] + [0] * 7 + [0, habitat] + [round(.2 * g, 4) for g in GRADES] + [1, 5, 250, 170, 170, 180]


AQUA_HEAD = ("t1 no|t2 fish|t3 swimType|t4 turnWaitMin|t5 turnWaitMax|t6 rightMin|t7 rightMax|t8 leftMin|t9 leftMax|"
             "t10 turnMin|t11 turnMax|t12 speedMin|t13 speedMax|t14 scale|t15 center|t16 range|t17 speedTimeMin|"
             "t18 speedTimeMax|t19 speed|t20 escape|t21 animSpeed|t22 infoScale|t23 infoX|t24 infoY|t25 infoZ|"
             "t26 infoRotX|t27 infoRotY|t28 infoRotZ|t29 baseLength").split("|")


def aqua_row(no, fid, body, top):
    big = min(max(math.log(top / .1) / math.log(40), 0), 1)
    still = BODY[body][5] == "still"
    return [no, fid, 2 if still else 0 if top < .3 else 1, 2 if still else 1, 6 if still else 4, 60, 120, 240, 300, .8, 2.0,
            .15 if still else .3, .4 if still else .9, round(.35 + .55 * big, 2), "0,%s,0," % ("-0.6" if still else "0"),
            round(2.6 - 1.1 * big, 2), 1.5, 4, .5, 2.5, .7 if top < .15 else .6 if top < 1 else .5, round(1.15 - .35 * big, 2),
            0, 0, 0, 0, 90, 0, round(top * TYPICAL, 3)]


# ------------------------------------------------------------------ tackle tables
def damage(t, upgraded=True):
    """Damage of rod and reel together at step t, before upgrades."""
    d = power(t) / tension(t) - LEVEL_DAMAGE * level_at(t)
    return d / (1 + sum(u[0] for u in UPGRADE[:UPGRADED])) if t > 1 and upgraded else d


def set_price(t):
    """Gold of rod and reel together; steps without a shop price lie between their neighbours."""
    k = sorted(SET_PRICE)
    if t in SET_PRICE:
        return SET_PRICE[t]
    lo = max([x for x in k if x < t])
    hi = min([x for x in k if x > t] or [lo])
    if lo == hi or lo == 1:
        return SET_PRICE[lo] * 1.45 ** (2 * (t - lo))
    return SET_PRICE[lo] * (SET_PRICE[hi] / SET_PRICE[lo]) ** ((t - lo) / (hi - lo))


def repair(t, share, uses):
    """Gold for one use; a full repair stays well below the price of a new one."""
    return max(1, int(round(min(pay_base(t) * REPAIR, set_price(t) * REPAIR_TOP / max(uses, 1)) * share)))


def tackle_tables(tackle):
    star = {x["id"]: int(x["grade"]) for x in tackle}
    ids = [x["id"] for x in tackle]
    order = sorted(SETS, key=lambda n: (SETS[n][1], SETS[n][0]))
    rods, reels = [], []
    for show, n in enumerate(order, 1):
        t, level, source = SETS[n]
        for kind, share, out in (("Rod", ROD_SHARE, rods), ("Sr", 1 - ROD_SHARE, reels)):
            i = "%s_%04d_01" % (kind, n)
            g = star[i]
            dmg = int(round(damage(t) * share))
            price = nice(set_price(t) * share) if source == "shop" else 0
            worth = set_price(t) * share
            sell = 0 if source == "start" else nice(worth * .25)
            up_gold = 120 if t == 1 else max(10, nice(worth * UPGRADE_SHARE / 3.3))
            up_jewel = max(1, int(round(g * .8)))
            uses = 0 if source == "start" else 9999 if n in (16, 17, 18) else USES[g]
            fix = 0 if source == "start" or n in (16, 17, 18) else repair(t, share, uses)
            shop = show if source in ("shop", "chest") else -999
            linked = source == "chest"
            refit = g > 1
            cost = {1: 0, 2: 5, 3: 8, 4: 12, 5: 18}[g]
            if kind == "Rod":
                out.append([i, level, round(cast_len(t), 1), shop, show, i, i, price, sell, 0, g, dmg, fix, uses, fix > 0,
                            up_gold, up_jewel, linked, level, refit, cost, MAX_UPGRADE[g]])
            else:
                out.append([i, level, shop, show, i, price, sell, 0, g, dmg, i, i + "_btn", fix, uses, fix > 0, up_gold, up_jewel,
                            linked, level, refit, cost, MAX_UPGRADE[g]])
    write("ItemRodData", ("t3 id|t4 level|t5 castLength|t6 shopOrder|t7 bagOrder|t8 model|t9 icon|t10 gold|t11 sell|t12 jewels|"
                          "t13 stars|t14 damage|t15 repairGold|t16 durability|t17 repairable|t18 upgradeGold|t19 upgradeJewels|"
                          "t20 fromChest|t21 chestLevel|t26 refit|t27 refitJewels|MaxUpgNum maxUpgrade").split("|"), rods)
    write("ItemReelData", ("t1 id|t2 level|t3 shopOrder|t4 bagOrder|t5 icon|t6 gold|t7 sell|t8 jewels|t9 stars|t10 damage|"
                           "t11 model|t12 buttonSprite|t13 repairGold|t14 durability|t15 repairable|t16 upgradeGold|"
                           "t17 upgradeJewels|t18 fromChest|t19 chestLevel|t20 refit|t21 refitJewels|"
                           "MaxUpgNum maxUpgrade").split("|"), reels)

    lines = []
    for prio, n in enumerate(sorted(LINES, key=lambda n: (LINES[n][1], LINES[n][0])), 1):
        t, level, pack, share = LINES[n]
        i = "Line_%04d_01" % n
        gold = nice(pay_base(t) * share * pack)
        lines.append([i, level, pack, round(tension(t), 6), round(line_len(t)), prio if gold else -999, prio, i, i, gold,
                      gold // 4 // pack * pack or pack * (n > 1), 0, (star[i] - 1) % 5 + 1, star[i], prio, level])
    write("ItemLineData", ("t2 id|t3 level|t4 pack|t5 tension|t6 length|t7 shopOrder|t8 bagOrder|t9 model|t10 icon|t11 gold|"
                           "t12 sell|t13 jewels|t14 colour|t15 stars|t16 priority|t17 lockLevel").split("|"), lines)

    lures = []
    for no, n in enumerate(sorted(LURES, key=lambda n: (LURES[n][5] == 0 and n != 1, LURES[n][0], n)), 1):
        level, pack, rare, big, t, share = LURES[n]
        i = "Bait_%04d_01" % n
        gold = nice(pay_base(t) * share * pack) if share else 0
        lures.append([no, i, level, pack, no if gold else -999, no, i, i, gold, gold // 4 // pack * pack or pack * (n > 1), 0, 0, 0, 0, 0,
                      star[i], rare, big, 0, 0, level])
    write("ItemBaitData", ("t1 no|t2 id|t3 level|t4 pack|t5 shopOrder|t6 bagOrder|t7 model|t8 icon|t9 gold|t10 sell|t11 jewels|"
                           "t12 size25|t13 size50|t14 size75|t15 size100|t16 stars|t17 rarity|t18 size|t19 rare|t21 kind|"
                           "t22 lockLevel").split("|"), lures)

    etc = []
    for k, (level, gold, ex, go, ra, dm, si, st) in DRINKS.items():
        i = "Drink_%s_01" % k
        etc.append([i, level, 10 if gold else 5, gold, 0, star[i], ex, go, ra, dm, si, st, 0, level, 1])
    for k in ("Key_0101_10", "Key_0101_11", "Key_0101_12"):
        etc.append([k, 1, 1, 0, 0, star[k], 0, 0, 0, 0, 0, 0, 0, 1, 0])
    for k, cls, gold, jewels in (("Coupon_box_0001", 7, 1, 60), ("Coupon_box_0002", 7, 1, 150),
                                 ("Coupon_upgrade_0001", 8, 0, 0), ("Coupon_refit_0001", 9, 0, 0)):
        etc.append([k, cls, 1, gold, jewels, star[k], 0, 0, 0, 0, 0, 0, 0, 1, 0])
    for k in ("Ie_gold_01", "Ie_jewel_01", "Ie_jewel_02", "Ie_vit_01", "Ie_exp_01"):
        etc.append([k, 1, 1, 0, 0, star[k], 0, 0, 0, 0, 0, 0, 0, 1, 0])
    write("ItemEtcData", ("t1 no|t2 id|t3 level|t4 pack|t5 shopOrder|t6 bagOrder|t7 model|t8 icon|t9 gold|t10 jewels|t11 stars|"
                          "t12 exp|t13 goldBonus|t14 rarity|t15 damage|t16 size|t17 stun|t18 assignedDamage|t19 lockLevel|"
                          "t20 drinkKind").split("|"),
          [[n, e[0], e[1], e[2], n if e[3] > 1 else -999, n, e[0], e[0]] + e[3:] for n, e in enumerate(etc, 1)])

    write("RodOptionData", ["t1 key", "t2 value", "t3 perUpgrade", "t4 weight", "t5 order"],
          [[k, b, a, w, n] for n, (k, b, a, w) in enumerate(OPTIONS, 1)])
    write("UpgradeData", ["t1 stage", "t2 damageShare", "t3 priceFactor"], [[n, d, p] for n, (d, p) in enumerate(UPGRADE, 1)])
    write("InvenExtendData", ["t1 id", "t2 before", "t3 after", "t4 gold", "t5 jewels"],
          [["Bag_%02d" % b, a, b, g, j] for a, b, g, j in BAG])
    return star


# ------------------------------------------------------------------ chests, prizes, aquarium
def tank_price(n, size):
    """Gold of tank n (size 1) or of enlarging it to the next sizes."""
    first = nice(pay_base(n + 1) * 12)
    return 0 if (n, size) == (1, 1) else nice(first * (1 if size == 1 else .8 * 1.7 ** (size - 1)))


def chest_tables(star):
    gold = lambda t, k: nice(pay_base(t) * k)
    R, S = (lambda n: "Rod_%04d_01" % n), (lambda n: "Sr_%04d_01" % n)
    L, B, D = (lambda n: "Line_%04d_01" % n), (lambda n: "Bait_%04d_01" % n), (lambda n: "Drink_%s_01" % n)
    boxes, items = [], []

    def box(i, kind, level, jewels=0, golds=0, keys=0, luck=0, content=()):
        boxes.append([i, kind, level, jewels, jewels * 9, golds, golds * 9, keys, luck])
        total = sum(c[3] for c in content)
        for item, lo, hi, w, *p in content:
            items.append([i, item, lo, hi, round(w * 10000 / total, 2), p[0] if p else 1])

    # royal chest: star lures, lines and drinks, now and then a rod or reel; the luck pool
    # (points below 0) opens in a ten-draw after 30 plain draws
    for band, rods, best in ((1, (6, 10, 16), 10), (16, (10, 15, 20), 15), (31, (15, 21, 23), 23)):
        c = [(B(11), 3, 6, 1400), (B(12), 2, 4, 900), (B(13), 1, 3, 350), (B(14), 3, 6, 1100), (L(12), 10, 21, 1300),
             (L(13) if band > 1 else L(11), 5, 11, 700), (D("1001"), 3, 6, 1100), (D("1002"), 3, 6, 1100), (D("1003"), 3, 6, 900)]
        for n in rods:
            w = 130 if star[R(n)] == 5 else 210 if star[R(n)] == 4 else 320
            p = -30 if n == best else 1
            c += [(R(n), 1, 1, w, p), (S(n), 1, 1, w, p)]
        box("Royal_%02d" % band, 1, band, jewels=60, keys=1, luck=30, content=c)
    for band, t, rods in ((1, 2.5, (5, 7, 4)), (16, 6, (8, 19, 11)), (31, 9, (11, 19, 12))):
        c = [(B(100), 5, 11, 2000), (B(4 if band == 1 else 7 if band == 16 else 9), 10, 21, 1900),
             (L(4 if band == 1 else 7 if band == 16 else 10), 15, 31, 1900),
             (D("0002"), 3, 6, 1100), (D("0001"), 3, 6, 1100), (D("0003" if band == 1 else "0008"), 3, 6, 1000)]
        for n in rods:
            c += [(R(n), 1, 1, 160, -25 if n == rods[2] else 1), (S(n), 1, 1, 160, -25 if n == rods[2] else 1)]
        box("Silver_%02d" % band, 2, band, golds=gold(t, 6), keys=1, luck=25, content=c)
    for band in (1, 16, 31):
        box("Copper_%02d" % band, 3, band, keys=1, content=[
            (B(2 if band == 1 else 5 if band == 16 else 8), 8, 16, 3000), (L(3 if band == 1 else 5 if band == 16 else 9), 10, 21, 3000),
            (D("0002"), 2, 4, 1400), (D("0005"), 2, 4, 1300), (D("0004"), 2, 4, 900), (B(100), 2, 4, 400)])
    for band in (1, 16, 31):
        box("Voucher_%02d" % band, 9, band)
    scenes = []
    for i in range(10):
        p = "Map_007%d_%02d" % (i // 3 + 1, i % 3 + 1)
        a, b, c = ("Dare_%02d_%s" % (i + 1, x) for x in "abc")
        t = DARE_STEP[i]
        g, j = gold(t, 8), 8 + 2 * i
        box(a, 7, 1, content=[("Ie_gold_01", g, g * 3 // 2, 70), ("Ie_gold_01", g * 2, g * 3, 30)])
        box(b, 7, 1, content=[("Ie_jewel_01", j, j + 5, 80), ("Ie_jewel_01", j * 2, j * 2 + 9, 20)])
        n = (10, 10, 10, 15, 15, 15, 21, 21, 23, 23)[i]
        box(c, 7, 1, content=[("Key_0101_11", 1, 1, 40), ("Key_0101_12", 1, 1, 22), (B(12), 1, 3, 20), (B(13), 1, 1, 10),
                              (R(n), 1, 1, 4), (S(n), 1, 1, 4)])
        scenes.append([i + 1, p, "Ie_gold_01@%d|Ie_jewel_01@%d|Key_0101_12@1|%s@1" % (g, j, R(n)), "%s|%s|%s" % (a, b, c)])
    write("GachaData", ["t1 id", "t2 kind", "t3 minLevel", "t4 jewels", "t5 jewelsTen", "t6 gold", "t7 goldTen", "t8 keys",
                        "t9 luckFrom"], boxes)
    write("GachaItemData", ["t1 box", "t2 item", "t3 min", "t4 maxExclusive", "t5 weight", "t6 points"], items)
    write("ChallengeSceneData", ["ID id", "map place", "showReward shown", "Reward boxes"], scenes)
    write("ItemCouponData", ["t1 box", "t2 coupon", "t3 min", "t4 maxExclusive", "t5 weight"],
          [["upgrade", "Coupon_upgrade_0001", 1, 1, 100], ["refit", "Coupon_refit_0001", 1, 1, 100]] +
          [["Voucher_%02d" % b, "Coupon_box_000%d" % k, 1, 1, w] for b in (1, 16, 31) for k, w in ((1, 80), (2, 20))])
    # rods that know where the boss is: chance b gives about b in ten and a half
    write("PresentData", ["t1 place", "t2 rod", "t3 bossChance", "t4 bossChancePerCast"],
          [["Map_0001_01", R(16), .02, .01], ["Map_0002_02", R(10), .03, .015], ["Map_0003_01", R(18), .06, .03],
           ["Map_0004_01", R(23), .05, .02]])
    prizes = []
    for k, (fid, _) in enumerate(LITTER):
        lure, drink = B((2, 3, 100, 4, 100)[k]), D(("0002", "0005", "0001", "0004", "0003")[k])
        prizes.append([fid, 100, lure, 3, 7, 90, drink, 1, 3, 88, "Ie_jewel_01", 1, 3, 45, "Ie_vit_01", 20, 31, 99, "painEgg_envirAward"])
    write("PropawardData", ["t1 litter", "t2 chance", "t3 item0", "t4 min0", "t5 maxExclusive0", "t50 stays0", "t6 item1", "t7 min1",
                            "t8 maxExclusive1", "t80 stays1", "t9 item2", "t10 min2", "t11 maxExclusive2", "t110 stays2",
                            "t12 item3", "t13 min3", "t14 maxExclusive3", "t140 stays3", "t41 text"], prizes)
    tanks = []
    for n in range(1, 8):
        for s, size in enumerate((12, 14, 16, 18, 20), 1):
            jewels = n in (3, 5, 7)
            j = (20 + 10 * n if s == 1 else 5 * n + 10 * (s - 1)) if jewels else 0
            tanks.append(["Aq_%04d_%02d" % (n, s), size, 0 if jewels else tank_price(n, s), j, "Aq_%04d_01" % n, True,
                          round(1 + .1 * (n - 1), 2)])
    write("AquariumData", ["t1 id", "t2 capacity", "t3 gold", "t4 jewels", "t5 base", "t6 canBuy", "t7 growth"], tanks)


# ------------------------------------------------------------------ places and levels
def experience():
    """Experience at which each level is reached: the anchors of EXP_AT_OPEN, and between
    them steps that never get smaller."""
    k = sorted(EXP_AT_OPEN)
    mean = [(EXP_AT_OPEN[b] - EXP_AT_OPEN[a]) / (b - a) for a, b in zip(k, k[1:])]
    at, last = [0], 0
    for i, (a, b) in enumerate(zip(k, k[1:])):
        m, n = mean[i], b - a
        first = min(max(last, .75 * m), m)
        last = min(2 * m - first, mean[i + 1]) if i + 1 < len(mean) else 2 * m - first
        first = 2 * m - last
        for j in range(n):
            at.append(at[-1] + (m if n == 1 else first + (last - first) * j / (n - 1)))
    return at


def exp_at(level):
    return experience()[min(level, LEVELS) - 1]


def place_tables(places):
    rows = []
    for p in places:
        i = p["id"]
        if i in PLACES:
            n = PLACES.index(i)
            rows.append([n + 1, i, OPEN_JEWELS[n], i, OPEN_LEVEL[n], 5, p["boss"], "HandBook" + i[6:11], p["boss"],
                         PLACES[n - 1] if n else "", p["water"]])
        else:
            n = int(i[7]) * 3 - 3 + int(i[9:11]) - 1
            rows.append([n + 11, i, 0, i, DARE_LEVEL[n], 5, "", "", "Fish_%s_%s_05" % (i[6:8], i[9:11]), "", p["water"]])
    write("MapData", ["t1 no", "t2 id", "t3 jewels", "t4 file", "t5 level", "t6 energy", "t7 bossBook", "t8 book", "t9 boss",
                      "t10 after", "WaterType water"], rows)
    at = [0] + [nice(x, 4) for x in experience()[1:]]
    top = int(at[-1] * 1.25)
    write("LevelData", ["t1 level", "t2 expToNext", "t3 expToThis", "t4 damage", "t5 lineLength"],
          [[n + 1, at[n + 1] if n + 1 < LEVELS else top, at[n], LEVEL_DAMAGE * (n + 1), LEVEL_LINE * n] for n in range(LEVELS)])


def main():
    species, places, tackle = read("species.csv"), read("places.csv"), read("tackle.csv")
    fish_rows = fish_tables(species, places)
    star = tackle_tables(tackle)
    chest_tables(star)
    place_tables(places)
    import make_goals               # it uses this file
    make_goals.main(species, star, fish_rows)


if __name__ == "__main__":
    main()
    runpy.run_path(os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "by-hand", "put_in.py"))["main"]()   # small shops, presents, daily quests
    print("tables written:", len(os.listdir(OUT)))
