"""Puts the hand-written tables and the daily quests into content/tables.

sim/make_tables.py ends with it. Alone, after a change by hand:

    python3 by-hand/put_in.py && python3 check.py
"""
import csv
import os
import shutil
import sys

HERE = os.path.dirname(os.path.abspath(__file__))
TABLES = sys.argv[1] if len(sys.argv) > 1 else os.path.join(HERE, "..", "..", "..", "content", "tables")
SKIP = 10                       # jewels for letting somebody else do a daily quest


def main():
    for name in os.listdir(HERE):
        if name.endswith(".csv"):
            shutil.copyfile(os.path.join(HERE, name), os.path.join(TABLES, name))
    path = os.path.join(TABLES, "QuestData.csv")
    with open(path, encoding="utf-8", newline="") as f:
        head, *rows = csv.reader(f)
    keys = [h.split(" ")[0] for h in head]
    rows = [r for r in rows if r[keys.index("t2")] != "11"]
    with open(os.path.join(HERE, "..", "lists", "daily-quests.csv"), encoding="utf-8", newline="") as f:
        for q in csv.DictReader(f):
            new = dict(t1=q["id"], t2=11, t4=q["exp"], t5=q["gold"], t6=q["jewels"], t7=q["item"], t8=q["count"], t11=q["npc"], t12=q["place"],
                       t13=q["category"], t14=q["condition"], t15=q["target"], t16=q["goal"], t17=SKIP, t20=1, t21=99, t23=1)
            rows.append([new.get(k, "") for k in keys])
    with open(path, "w", encoding="utf-8", newline="") as f:
        csv.writer(f, lineterminator="\n").writerows([head] + rows)


if __name__ == "__main__":
    main()
