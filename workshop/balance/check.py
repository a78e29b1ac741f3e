"""Checks tables and texts for what the design promises: prices, rewards, lengths.

What the game itself relies on is checked by every build (workshop/tables).

    python3 check.py            all tables, texts and fonts of content/
    python3 check.py FOLDER     the same with the tables of another folder

Prints each kind of fault with the rows it concerns and ends with code 1 when there is one. The font check
needs python3-fonttools and is skipped without it.
"""
import csv
import os
import re
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
CONTENT = os.path.join(HERE, "..", "..", "content")
TABLES = sys.argv[1] if len(sys.argv) > 1 else os.path.join(CONTENT, "tables")
FONTS = os.path.join(CONTENT, "fonts")
GOLD, JEWEL, ENERGY, EXP = "Ie_gold_01", "Ie_jewel_01", "Ie_vit_01", "Ie_exp_01"
COPPER, SILVER, ROYAL = "Key_0101_10", "Key_0101_11", "Key_0101_12"
AREAS = ["01_01", "01_02", "01_03", "02_01", "02_02", "02_03", "03_01", "03_02", "03_03", "04_01"]
PLACES = ["Map_00" + a for a in AREAS]
BANDS = (1, 16, 31)
# every table the game reads, with the column that must not repeat
KEY = dict(FishData="t2", MapData="t2", MapFishData="", ChampionshipFishData="", CreateFishRareData="t0", ChallengeSceneData="map",
           LevelData="t1", ItemRodData="t3", ItemReelData="t1", ItemBaitData="t2", ItemLineData="t2", ItemEtcData="t2",
           RodOptionData="t1", UpgradeData="t1", GachaData="t1", GachaItemData="", ItemCouponData="", GiftData="ProductID",
           InvenExtendData="t2", LimitTheShop="", ChampionshipBuy="t1", ChipProperties="", GameEntryItemData="", PresentData="t2",
           PropawardData="t1", Championship="t1", AquariumData="t1", AquaFishData="t2", HandBookMainData="t1",
           HandBookSubData="t1", QuestData="t1", QuestDataPeck="t1", AchvData="c1", SignData="", PayData="t2")
# category of a quest: conditions that something in the game reports
QUESTS = dict(equip="buyit equipit upgradeit", gold="getin", fishing="capture challenge", fishsize="capture", rareup="capture",
              raredown="capture", rangein="capture", rangeout="capture", timeup="capture", timedown="capture",
              aquarium="buyit putin extensionit", box="boxkey boxgold boxjewel", dragging="success", stun="success inversesuccess",
              skills="success", combo="success", playgold="success", consume="success")
faults = {}


def need(ok, table, what, who=""):
    if not ok:
        faults.setdefault("%s: %s" % (table, what), []).append(who)


def n(row, key):
    try:
        return float(row.get(key) or 0)
    except ValueError:
        return float("nan")


def rows_of(path):
    with open(path, encoding="utf-8-sig", newline="") as f:
        return list(csv.DictReader(f))


def load():
    t = {}
    for name, key in KEY.items():
        path = os.path.join(TABLES, name + ".csv")
        t[name] = []
        if not os.path.exists(path):
            need(False, name, "no such table")
            continue
        t[name] = [{k.split(" ")[0]: v for k, v in r.items()} for r in rows_of(path)]
        ids = [r[key] for r in t[name]] if key else []
        need(len(ids) == len(set(ids)), name, "repeated " + ", ".join(sorted({i for i in ids if ids.count(i) > 1})))
    return t


# ------------------------------------------------------------------ tables
class Goods:
    """Ids of everything that can be given, by kind, with stars and shop price for one."""

    def __init__(self, t):
        self.rod = {r["t3"]: r for r in t["ItemRodData"]}
        self.reel = {r["t1"]: r for r in t["ItemReelData"]}
        self.lure = {r["t2"]: r for r in t["ItemBaitData"]}
        self.line = {r["t2"]: r for r in t["ItemLineData"]}
        self.etc = {r["t2"]: r for r in t["ItemEtcData"]}
        self.gear = {**self.rod, **self.reel}
        self.all = {**self.gear, **self.lure, **self.line, **self.etc}
        self.money = {i for i in self.etc if i.startswith("Ie_")}
        self.stars, self.price = {}, {}
        for kind, star, gold, order, pack in ((self.rod, "t13", "t10", "t6", ""), (self.reel, "t9", "t6", "t3", ""), (self.lure, "t16", "t9", "t5", "t4"),
                                              (self.line, "t15", "t11", "t7", "t4"), (self.etc, "t11", "t9", "t5", "t4")):
            for i, r in kind.items():
                self.stars[i] = n(r, star)
                if n(r, gold) > 0 and n(r, order) != -999:
                    self.price[i] = n(r, gold) / (n(r, pack) if pack else 1)


def journey(t, g):
    fish, maps = {r["t2"]: r for r in t["FishData"]}, {r["t2"]: r for r in t["MapData"]}
    for r in t["MapFishData"] + t["ChampionshipFishData"]:
        need(r["t3"] in fish, "MapFishData", "unknown fish", r["t3"])
    for k, p in enumerate(PLACES):
        need(p in maps, "MapData", "place is missing", p)
        if p not in maps:
            continue
        need(maps[p]["t9"] in fish and n(fish[maps[p]["t9"]], "t6") == 5, "MapData", "no five-star boss", p)
        need(k == 0 or maps[p]["t10"] == PLACES[k - 1], "MapData", "does not follow the place before", p)
        page = t["HandBookMainData"][k] if k < len(t["HandBookMainData"]) else {}
        need(page.get("t1", "")[8:13] == AREAS[k] and n(page, "t3") == 14, "HandBookMainData", "page in the wrong place, or not 14 fish", p)
        need(len([r for r in t["HandBookSubData"] if r["t1"][5:10] == AREAS[k]]) == 14, "HandBookSubData", "not 14 fish", p)
    need(maps and n(maps[PLACES[0]], "t5") <= 1, "MapData", "the first place is open from level 1")
    for i in fish:
        need(not i.startswith("Fish") or re.fullmatch(r"Fish(_\d\d){3}", i), "FishData", "id needs two digits everywhere", i)
    at = {(r["t2"], r["t3"]): r for r in t["MapFishData"]}
    for i, r in fish.items():
        need(r["t49"] == "0" or all((p, i) in at for p in r["t49"].split(",")), "MapFishData", "no row where the fish lives", i)
    for p in PLACES:
        for stars, kind in [(s, "1") for s in range(1, 6)] + [(3, "2"), (4, "2"), (5, "2"), (1, "3")]:
            need(any(p in r["t49"] and n(r, "t6") == stars and r["t30"] == kind for r in fish.values()), "FishData",
                 "nothing bites there (place, stars, kind)", "%s %d %s" % (p, stars, kind))
    for i in ("Fish_02_03_13", "Fish_03_01_14"):
        need((PLACES[4], i) in at, "MapFishData", "the lessons need it at " + PLACES[4], i)
    for p in [r["map"] for r in t["ChallengeSceneData"]]:
        need(p in maps and [r["t1"] for r in t["MapFishData"] if r["t2"] == p][:5] == list("12345"), "MapFishData", "a challenge begins with fish 1 to 5", p)
    for k, r in enumerate(t["LevelData"]):
        need(n(r, "t1") == k + 1, "LevelData", "levels out of order", r["t1"])
    need(len(t["LevelData"]) >= 50 and len(t["CreateFishRareData"]) == 28, "LevelData", "50 levels, 28 steps of rarity")
    need(len(t["RodOptionData"]) == 15 and all(n(r, "t4") > 0 for r in t["RodOptionData"]), "RodOptionData", "15 keys with a weight")
    top = len(t["UpgradeData"])
    for i, r in g.gear.items():
        need(n(r, "MaxUpgNum") <= min(top, 30), "UpgradeData", "has no stage for the last upgrades", i)
    size = 15
    for r in t["InvenExtendData"]:
        need(n(r, "t2") == size and n(r, "t3") == size + 5 and (n(r, "t4") > 0) != (n(r, "t5") > 0), "InvenExtendData",
             "steps of five from 15, one price each", r["t1"])
        size += 5
    tanks = t["AquariumData"]
    need(len({r["t5"] for r in tanks}) == 7 and n(tanks[0], "t3") + n(tanks[0], "t4") == 0, "AquariumData", "seven tanks, the first one free")
    for a, b in zip(tanks, tanks[1:]):
        if a["t5"] == b["t5"]:
            need(n(b, "t2") == n(a, "t2") + 2, "AquariumData", "the pop-up promises room for two more", "%s %s > %s" % (a["t1"], a["t2"], b["t2"]))
    for r in t["AquaFishData"]:
        sides = sorted([(n(r, "t6"), n(r, "t7")), (n(r, "t8"), n(r, "t9"))])
        need(45 <= sides[0][0] <= sides[0][1] <= 135 and 225 <= sides[1][0] <= sides[1][1] <= 315, "AquaFishData",
             "swims away from the glass: t6 to t9 are headings, 45 to 135 and 225 to 315", r["t2"])
    return fish, maps


def chests(t, g):
    box = {r["t1"]: r for r in t["GachaData"]}
    inside = {i: [r for r in t["GachaItemData"] if r["t1"] == i] for i in box}
    for kind in (1, 2, 3):
        need([n(r, "t3") for r in box.values() if n(r, "t2") == kind] == list(BANDS), "GachaData", "kind %d needs levels 1, 16, 31" % kind)
    for i, r in box.items():
        kind, rows = n(r, "t2"), inside[i]
        if kind not in (1, 2, 3):
            continue
        need(n(r, "t8") == 1, "GachaData", "asks for one key", i)
        need(abs(sum(n(x, "t5") for x in rows) - 10000) < 1, "GachaItemData", "weights add up to 10,000", i)
        need(not {x["t2"] for x in rows} & g.money and len({x["t2"] for x in rows}) == len(rows), "GachaItemData", "no money, nothing twice", i)
        need(kind == 3 or any(n(x, "t6") < 0 for x in rows), "GachaItemData", "nothing for the lucky", i)
        need(kind != 1 or any(x["t2"] in g.gear and g.stars[x["t2"]] == 4 and n(x, "t4") == 1 for x in rows), "GachaItemData", "needs four-star tackle", i)
    for r in t["GachaItemData"]:
        need(r["t1"] in box and r["t2"] in g.all, "GachaItemData", "unknown box or item", "%s in %s" % (r["t2"], r["t1"]))
    need([r["t2"][:9] for r in t["ItemCouponData"] if r["t1"] not in box] == ["Coupon_up", "Coupon_re"], "ItemCouponData",
         "without a box: first upgrade, then refit")
    for r in t["PropawardData"]:
        need(len({r[k] for k in ("t3", "t6", "t9", "t12")} & set(g.all)) == 4, "PropawardData", "four different prizes", r["t1"])
    for r in t["ChallengeSceneData"]:
        pools = r["Reward"].split("|")
        need(len(pools) <= 3 and all(inside.get(p) for p in pools), "ChallengeSceneData", "up to three known pools", r["map"])
        need(len(r["showReward"].split("|")) == 4, "ChallengeSceneData", "shows four prizes", r["map"])


def goals(t, g, fish):
    quests = t["QuestData"]
    at = {}
    for r in t["MapFishData"]:
        at.setdefault(r["t2"], set()).add(r["t3"])
    for r in quests:
        i, cat, daily, target = r["t1"], r["t13"], r["t2"] == "11", r["t15"]
        need(r["t14"] in QUESTS.get(cat, "").split(), "QuestData", "nothing in the game reports this", "%s %s %s" % (i, cat, r["t14"]))
        need(n(r, "t16") >= 1 and r["t16"].isdigit(), "QuestData", "goal is a whole number above 0", i)
        need(n(r, "t17") >= 1, "QuestData", "skip price above 0", i)
        need(r["t12"] in PLACES, "QuestData", "unknown place", i)
        need(not target.startswith("Fish") or target in at.get(r["t12"], ()), "QuestData", "the fish does not live there", i + " " + target)
        need(cat != "equip" or target == "all" or target in g.all, "QuestData", "unknown item", i + " " + target)
        need(cat != "combo" or target in ("5", "9", "12", "14", "15"), "QuestData", "combo is 5, 9, 12, 14 or 15", i)
        need(all(not r[k] or r[k] in g.all and n(r, c) >= 1 for k, c in (("t7", "t8"), ("t9", "t10"))), "QuestData", "unknown present", i)
        need((n(r, "t6") > 0) + (r["t7"] != "") + (r["t9"] != "") <= 2, "QuestData", "more than four rewards", i)
        need(not daily or cat not in ("aquarium", "box"), "QuestData", "a daily quest of this kind has no fitting button or text", i + " " + cat)
        need(not daily or n(r, "t4") > 0 and (n(r, "t5") > 0) + (n(r, "t6") > 0) + (r["t7"] != "") == 1, "QuestData",
             "a daily quest pays experience and one thing more", i)
        need(daily or n(r, "t4") > 0 and n(r, "t5") > 0, "QuestData", "a quest pays experience and gold", i)
        if cat == "equip" and r["t14"] == "buyit" and target in g.price:
            pack = n(g.all[target], "t4") if target not in g.gear else 1
            need(n(r, "t5") >= g.price[target] * pack * .99, "QuestData", "an errand costs more than it pays",
                 "%s %.0f > %s" % (i, g.price[target] * pack, r["t5"]))
    for k, p in enumerate(PLACES):
        main = [r for r in quests if r["t12"] == p and r["t2"] != "11"]
        need(main and all(a["t19"] == b["t1"] for a, b in zip(main, main[1:])), "QuestData", "chain is broken", p)
        need(k == 9 or len([r for r in quests if r["t12"] == p and r["t2"] == "11"]) >= 8, "QuestData", "needs eight daily quests", p)
    for k, r in enumerate(t["QuestDataPeck"]):
        want = (3, 5, 8)[k % 3] if k < 30 else (9, 13, 14)[k % 3]
        need(r["t2"] == PLACES[k % 30 // 3], "QuestDataPeck", "wrong place", "row %d" % k)
        need(n(r, "t14") == want if k < 30 else (1, 10, 14)[k % 3] <= n(r, "t14") <= want, "QuestDataPeck", "threshold", "row %d" % k)
        need((r["t4"], r["t6"]) == (JEWEL, GOLD) if k < 30 else {r["t4"], r["t6"]} <= set(g.all) - {ENERGY, COPPER, SILVER, ROYAL}, "QuestDataPeck",
             "rewards that are paid as something else, or not at all", "row %d" % k)
        need(all(1 <= g.stars.get(i, 0) <= 5 for i in (r["t4"], r["t6"])), "QuestDataPeck", "reward without stars", "row %d" % k)
    need(len(t["QuestDataPeck"]) == 60, "QuestDataPeck", "needs 60 rows")
    need([r["c4"] for r in t["AchvData"] if r["c2"] == "combo"][:6] == ["9"] * 3 + ["15"] * 3, "AchvData", "first six combo rows: 9, 9, 9, 15, 15, 15")
    for r in t["AchvData"]:
        need(n(r, "c5") >= 1 and n(r, "c8") in (1, 2, 3) and (r["c6"] == "0" or r["c6"] in g.all), "AchvData", "goal, cup or reward", r["c1"])
        need(r["c2"] != "aquarium" or r["c4"] == "all" or r["c4"] in fish, "AchvData", "unknown fish", r["c1"])


def counters(t, g):
    """Sign-in, boxes of tackle, pedlar, jewel packs, contests."""
    need(sorted((n(r, "t4"), r["t3"]) for r in t["SignData"]) == [(b, "Day_%02d" % d) for b in BANDS for d in range(1, 8)], "SignData",
         "seven days for 1, 16, 31")
    for r in t["SignData"]:
        ok = r["t1"] in g.all and r["t1"] not in g.reel and r["t1"] != EXP and not r["t1"].startswith("Coupon")
        need(ok and n(r, "t2") >= 1, "SignData", "cannot be given", r["t1"])
    gift = {int(n(r, "ProductID")): r for r in t["GiftData"]}
    fixed = {2: dict(t6=GOLD, t8=JEWEL, t10="Drink_0002_01"), 3: dict(t4="Drink_0005_01", t6=GOLD), 15: dict(t6=GOLD), 18: dict(t4="Drink_0002_01"),
             33: dict(t6=GOLD), 35: dict(t6=GOLD)}
    for k in (1, 2, 3, 15, 16, 18, 22, 29, 31, 33, 34, 35, 60):
        need(k in gift, "GiftData", "row is missing", str(k))
    for k, r in gift.items():
        for c, want in fixed.get(k, {}).items():
            need(r[c] == want, "GiftData", "shows one thing and delivers another", "row %d %s needs %s" % (k, c, want))
        ids = [r[c] for c in ("t2", "t3", "t4", "t6", "t8", "t10", "t22", "t24") if r[c]]
        need(all(i in g.all for i in ids), "GiftData", "unknown item", "row %d" % k)
        need(0 < n(r, "t16") < n(r, "t15"), "GiftData", "price above 0 and below the old one", "row %d" % k)
    for k in {16, 31, 34} & set(gift):
        back = sum(n(g.gear.get(gift[k][c], {}), sell) for c, sell in (("t2", "t11"), ("t3", "t7"))) + n(gift[k], "t7")
        need(back < n(gift[k], "t16") * 1200, "GiftData", "sold on for more than it cost (ten jewels are 12,000 gold)", "row %d" % k)
    if 34 in gift:
        r = gift[34]
        need(all(r[c] in g.lure for c in ("t4", "t6", "t10")) and not {r["t22"], r["t24"]} & g.money, "GiftData", "row 34 holds three lures and no money")
    if {15, 60, 2, 18} <= set(gift):
        need((n(gift[15], "t16"), n(gift[60], "t16"), n(gift[2], "t16")) == (15, 18, 10), "GiftData", "rows 15, 60, 2 are charged 15, 18, 10")
        need(n(gift[18], "t16") == n(gift[60], "t16"), "GiftData", "rows 18 and 60 cost the same")
    for band in (1, 16, 32):
        need(len([r for r in t["LimitTheShop"] if n(r, "t2") == band]) >= 12, "LimitTheShop", "twelve rows or more a band", str(band))
    for r in t["LimitTheShop"]:
        i, count = r["t3"], n(r, "t10")
        need(r["t1"] == "reset" and i in g.all and i not in g.money and count >= 1, "LimitTheShop", "cannot be sold", i)
        need(i in g.gear or 1 <= n(r, "t4") <= 5, "LimitTheShop", "no frame colour in t4", i)
        if r["t11"] != "1" and i in g.price:
            need(n(r, "t12") <= g.price[i] * count, "LimitTheShop", "dearer than in the shop", "%s %s > %.0f" % (i, r["t12"], g.price[i] * count))
    for kind, count in ((0, 6), (1, 3)):
        packs = [r for r in t["PayData"] if n(r, "t0") == kind]
        jewels = [n(r, "t4") for r in packs]
        need([n(r, "t1") for r in packs] == list(range(count)), "PayData", "six rows of kind 0, three of kind 1, counted from 0", "kind %d" % kind)
        need(jewels == sorted(jewels) and all(r["t4"] == r["t5"] for r in packs), "PayData", "jewels rise with the index, t5 = t4", "kind %d" % kind)
    cups = t["Championship"]
    for k, a in enumerate(cups):
        need(len(a["t8"].split(",")) <= min(len(a["t10"].split(",")), 32) and n(a, "t3") < n(a, "t4"), "Championship",
             "points for each weight, no window over midnight", a["t1"])
        for b in cups[k + 1:]:
            apart = n(a, "t4") < n(b, "t3") or n(b, "t4") < n(a, "t3") or n(a, "t6") < n(b, "t5") or n(b, "t6") < n(a, "t5")
            need(apart, "Championship", "open to the same player at once", "%s and %s" % (a["t1"], b["t1"]))


# ------------------------------------------------------------------ texts
LONGEST = (("fish book", 35, 95), ("quest, ", 45, 125), ("toast", 40, 40), ("button", 5, 10))


def texts(t, g, fish, maps):
    rows = rows_of(os.path.join(CONTENT, "texts", "texts.csv"))
    have = {r["key"]: r for r in rows}
    need(len(have) == len(rows), "texts", "a key stands there twice")
    want = [i for i in g.all] + [i for i in fish if i[:7] != "Fish_71"]
    want += [i + "_BookDesc" for i in (r["t1"] for r in t["HandBookSubData"])]
    want += [p + end for p in PLACES for end in ("_Name", "_Desc", "_OpenName")]
    want += ["_" + r["t1"] + end for r in t["QuestData"] for end in ("", "_INTR", "_ACHIEVE")]
    want += [r["c1"] + end for r in t["AchvData"] for end in ("_01", "_02", "_04")]
    want += [r["t1"] for r in t["AquariumData"]] + [r["t2"] for r in t["PayData"]]
    want += ["_Shop_OptionJustName_" + r["t1"] for r in t["RodOptionData"]] + ["_Shop_SellInfo_" + i for i in g.etc if i.startswith("Drink")]
    want += ["_TipLoading_%02d" % k for k in range(1, 21)] + ["Day_%02d" % k for k in range(1, 8)]
    want += ["_ChallengeChapter_%02d" % k for k in range(1, 11)] + ["_ChallengePoint_%02d" % k for k in range(1, 6)]
    want += ["Map_007%d_%02d_Desc" % (k // 3 + 1, k % 3 + 1) for k in range(10)]
    want += ["Daily_" + k for k in "Strengthen ClickGold Challenge Fishing AngerSkill Energy Get".split()]
    missing = [k for k in want if k not in have]
    for k in missing:
        need(False, "texts", "key is missing", k)
    for r in rows:
        said = [r["zh"], r["en"], r["id_lang"]]
        need(all(s.strip() for s in said), "texts", "silent in one language", r["key"])
        need(len({frozenset(re.findall(r"\{\d", s)) for s in said}) == 1, "texts", "{0}, {1} differ between the languages", r["key"])
        for mark, zh, other in LONGEST:
            if mark in r["note"] and "\n" not in r["zh"]:
                size = [len(re.sub(r"\[[0-9a-fA-F-]+\]|\{\d\}", "", s)) for s in said]
                need(size[0] <= zh and max(size[1:]) <= other, "texts", "too long (letters in three languages)", "%s %d %d %d" % (r["key"], *size))
                break
    # names and quest texts stand in two files
    pairs = [(r["id"], (r["zh"], r["en"], r["id_lang"])) for f in ("species.csv", "tackle.csv") for r in rows_of(os.path.join(HERE, "lists", f))]
    for f in ("quests.csv", "daily-quests.csv"):
        for r in rows_of(os.path.join(HERE, "lists", f)):
            pairs += [("_" + r["id"] + end,
                       tuple(r[l + part] for l in ("zh_", "en_", "id_"))) for end, part in (("", "title"), ("_INTR", "intro"), ("_ACHIEVE", "done"))]
    for key, said in pairs:
        r = have.get(key)
        need(not r or (r["zh"], r["en"], r["id_lang"]) == said, "texts", "reads differently in its own file", key)
    try:
        from fontTools.ttLib import TTFont
        files = sorted(f for f in os.listdir(FONTS) if f.endswith(".ttf"))
    except (ImportError, FileNotFoundError) as e:
        print("fonts not checked: %s" % e)
        return
    letters = {c for r in rows for l in ("zh", "en", "id_lang") for c in r[l] if c >= " "}
    for f in files:
        lost = letters - {chr(c) for c in TTFont(os.path.join(FONTS, f), lazy=True).getBestCmap()}
        need(not lost, f, "cannot draw " + " ".join(sorted(lost)))


def main():
    t = load()
    if not faults:
        g = Goods(t)
        fish, maps = journey(t, g)
        chests(t, g)
        goals(t, g, fish)
        counters(t, g)
        texts(t, g, fish, maps)
    for what, who in faults.items():
        print(what + (" (%d: %s%s)" % (len(who), ", ".join(who[:4]), " ..." if len(who) > 4 else "") if who[0] else ""))
    print("%d kinds of fault" % len(faults) if faults else "tables and texts are sound")
    return 1 if faults else 0


if __name__ == "__main__":
    sys.exit(main())
