"""Sound kit of the game: noise, water, struck things, rooms, loudness, files.

Everything is a float array of shape (n, 2) at 44.1 kHz, or (n,) before it gets a place in the room.
"""
import os, struct, subprocess, tempfile, hashlib
import warnings
import numpy as np
from scipy import signal

SR = 44100
warnings.filterwarnings("ignore")
HERE = os.path.dirname(os.path.abspath(__file__))
OUT = os.path.join(HERE, "..", "..", "content", "sounds")
CACHE = os.path.join(tempfile.gettempdir(), "sound_cache")
SOUNDFONT = next((p for p in (os.environ.get("SOUNDFONT", ""), "/usr/share/sounds/sf2/FluidR3_GM.sf2") if os.path.exists(p)), "")


def n_of(sec):
    return int(round(sec * SR))


def t_of(sec):
    return np.arange(n_of(sec)) / SR


def hz(midi):
    return 440.0 * 2 ** ((midi - 69) / 12.0)


NOTE = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}


def p(name):
    """'E5' -> 76"""
    k = NOTE[name[0]]
    s = name[1:]
    if s[0] in "#b":
        k += 1 if s[0] == "#" else -1
        s = s[1:]
    return 12 * (int(s) + 1) + k


def rng(seed):
    return np.random.default_rng(int(hashlib.md5(str(seed).encode()).hexdigest()[:8], 16))


# ---------------------------------------------------------------- placing and mixing
def stereo(x, pan=0.0):
    """pan -1 left .. 1 right, constant power"""
    if x.ndim == 2:
        return x
    a = (pan + 1) * np.pi / 4
    return np.stack([x * np.cos(a), x * np.sin(a)], 1) * np.sqrt(2) * 0.7071 * 1.4142 / 1.4142


def put(buf, x, at, gain=1.0):
    """add x into buf (stereo) at a time; grows buf when needed; returns buf"""
    x = stereo(x)
    i = n_of(at)
    if i + len(x) > len(buf):
        buf = np.concatenate([buf, np.zeros((i + len(x) - len(buf), 2))])
    buf[i:i + len(x)] += x * gain
    return buf


def mix(*parts):
    """parts: (sound, at, gain[, pan])"""
    buf = np.zeros((1, 2))
    for q in parts:
        x = q[0]
        pan = q[3] if len(q) > 3 else 0.0
        buf = put(buf, stereo(x, pan), q[1], q[2])
    return buf


def put_wrapped(buf, x, at, gain=1.0):
    """add x into a loop buffer, what hangs over the end goes on at the start"""
    x = stereo(x)
    n = len(buf)
    idx = (n_of(at) + np.arange(len(x))) % n
    np.add.at(buf, idx, x * gain)
    return buf


# ---------------------------------------------------------------- envelopes
def env(sec, attack, decay, hold=0.0, power=1.0):
    """rise, hold, exponential fall (decay = time to -60 dB)"""
    t = t_of(sec)
    a = np.clip(t / max(attack, 1e-4), 0, 1)
    a = np.sin(a * np.pi / 2) ** 2
    d = np.exp(-6.91 * np.clip(t - attack - hold, 0, None) / decay)
    return a * d ** power


def curve(sec, points):
    """points (time 0..1, value), smooth between them"""
    t = np.linspace(0, 1, n_of(sec))
    xs, ys = zip(*points)
    from scipy.interpolate import PchipInterpolator
    if len(xs) < 3:
        return np.interp(t, xs, ys)
    return PchipInterpolator(xs, ys)(t)


def fade(x, a=0.002, b=0.02):
    x = x.copy()
    na, nb = min(n_of(a), len(x)), min(n_of(b), len(x))
    ra = np.sin(np.linspace(0, np.pi / 2, na)) ** 2
    rb = np.cos(np.linspace(0, np.pi / 2, nb)) ** 2
    if x.ndim == 2:
        ra, rb = ra[:, None], rb[:, None]
    if na:
        x[:na] *= ra
    if nb:
        x[-nb:] *= rb
    return x


# ---------------------------------------------------------------- filters
def filt(x, kind, f, order=2):
    sos = signal.butter(order, np.array(f) / (SR / 2) if np.ndim(f) else f / (SR / 2), kind, output="sos")
    return signal.sosfilt(sos, x, axis=0)


def lp(x, f, order=2):
    return filt(x, "lowpass", f, order)


def hp(x, f, order=2):
    return filt(x, "highpass", f, order)


def bp(x, lo, hi, order=1):
    return filt(x, "bandpass", (lo, hi), order)


def shelf(x, f, gain_db, high=True, q=0.707):
    a = 10 ** (gain_db / 40)
    w = 2 * np.pi * f / SR
    al = np.sin(w) / (2 * q)
    c = np.cos(w)
    s = 1 if high else -1
    b = [a * ((a + 1) + s * (a - 1) * c + 2 * np.sqrt(a) * al), -2 * s * a * ((a - 1) + s * (a + 1) * c),
         a * ((a + 1) + s * (a - 1) * c - 2 * np.sqrt(a) * al)]
    d = [(a + 1) - s * (a - 1) * c + 2 * np.sqrt(a) * al, 2 * s * ((a - 1) - s * (a + 1) * c),
         (a + 1) - s * (a - 1) * c - 2 * np.sqrt(a) * al]
    return signal.lfilter(np.array(b) / d[0], np.array(d) / d[0], x, axis=0)


def peak_eq(x, f, gain_db, q=1.0):
    a = 10 ** (gain_db / 40)
    w = 2 * np.pi * f / SR
    al = np.sin(w) / (2 * q)
    b = np.array([1 + al * a, -2 * np.cos(w), 1 - al * a])
    d = np.array([1 + al / a, -2 * np.cos(w), 1 - al / a])
    return signal.lfilter(b / d[0], d / d[0], x, axis=0)


# ---------------------------------------------------------------- noise whose colour moves
def swept_noise(sec, centre, width, seed, tilt=0.0):
    """centre: Hz curve (array or number), width: octaves (array or number); a band of noise that moves"""
    n = n_of(sec)
    r = rng(seed)
    nf, hop = 1024, 256
    x = r.standard_normal(n + 2 * nf)
    f, tt, z = signal.stft(x, SR, nperseg=nf, noverlap=nf - hop, boundary=None, padded=False)
    at = np.clip((tt * SR - nf).astype(int), 0, n - 1)
    c = np.broadcast_to(centre, (n,))[at] if np.ndim(centre) else np.full(len(at), float(centre))
    w = np.broadcast_to(width, (n,))[at] if np.ndim(width) else np.full(len(at), float(width))
    lf = np.log2(np.maximum(f, 20))[:, None]
    m = np.exp(-0.5 * ((lf - np.log2(c)[None, :]) / (w[None, :] / 2)) ** 2)
    m = m / np.sqrt((m ** 2).sum(0, keepdims=True) + 1e-9) * 12
    _, y = signal.istft(z * m, SR, nperseg=nf, noverlap=nf - hop, boundary=False)
    y = y[nf:nf + n]
    if len(y) < n:
        y = np.pad(y, (0, n - len(y)))
    return y / (np.std(y) + 1e-9) * 0.25


# ---------------------------------------------------------------- struck and plucked things
def modes(sec, f0, table, hit=0.0015, seed=0, detune=0.0):
    """table: (ratio, level, time to -60 dB). A soft mallet = longer hit, it dulls the high modes"""
    t = t_of(sec)
    r = rng(("modes", seed, f0))
    y = np.zeros(len(t))
    for k, (ratio, lev, dec) in enumerate(table):
        f = f0 * ratio * (1 + detune * r.uniform(-1, 1))
        if f > 15000:
            continue
        soft = 1 / np.sqrt(1 + (f * hit * 2.2) ** 2)
        y += lev * soft * np.exp(-6.91 * t / dec) * np.sin(2 * np.pi * f * t + 0.3 * k)
    a = np.clip(t / hit, 0, 1)
    return y * np.sin(a * np.pi / 2) ** 2


WOOD = [(1, 1, .22), (2.57, .5, .10), (4.95, .35, .06), (7.3, .2, .035), (9.6, .1, .02)]
MARIMBA = [(1, 1, .55), (3.98, .32, .16), (9.9, .14, .06), (17.1, .05, .03)]
ENAMEL = [(1, .8, .20), (1.53, .35, .16), (2.31, .5, .12), (3.42, .3, .09), (5.2, .25, .06), (7.1, .12, .04)]
GLASS = [(1, 1, .9), (2.32, .5, .6), (4.25, .35, .4), (6.63, .2, .25), (9.38, .1, .15)]
BELL = [(0.5, .25, 1.6), (1, 1, 1.5), (1.19, .5, 1.1), (1.5, .25, .9), (2, .5, .9), (2.74, .35, .6), (3.76, .2, .4), (5.1, .12, .25)]
GLOCK = [(1, 1, 1.4), (2.76, .35, .6), (5.40, .18, .3), (8.93, .08, .15)]
COIN = [(1, .8, .28), (1.43, .9, .34), (2.11, .7, .24), (2.87, .5, .18), (3.61, .35, .12), (4.4, .2, .08)]


def thump(sec=0.18, f=110, drop=0.5, decay=0.14, attack=0.0015):
    """soft body of a hit: a low tone that falls"""
    t = t_of(sec)
    ff = f * (drop + (1 - drop) * np.exp(-t / (decay * 0.25)))
    y = np.sin(2 * np.pi * np.cumsum(ff) / SR) * env(sec, attack, decay)
    return y + 0.25 * np.sin(4 * np.pi * np.cumsum(ff) / SR) * env(sec, attack, decay * .5)


def tap(sec=0.03, lo=600, hi=5000, decay=0.018, seed=1, attack=0.0006):
    """the noise of the touch itself"""
    return bp(rng(seed).standard_normal(n_of(sec)), lo, hi) * env(sec, attack, decay)


def coin(f=2300, seed=0, sec=0.4, bright=1.0):
    r = rng(("coin", seed))
    y = modes(sec, f * r.uniform(.985, 1.015), [(a, b * r.uniform(.6, 1.2), c * r.uniform(.7, 1.2)) for a, b, c in COIN], hit=0.00025 / bright, seed=seed)
    return y * 0.5 + 0.25 * tap(sec, 2500, 7500, .006, ("ct", seed))


def coins(sec, count, seed, f=2300, rise=0.0, late=1.5):
    """a handful of coins, each with its own small bounce"""
    r = rng(("coins", seed))
    buf = np.zeros((n_of(sec + .5), 2))
    for k in range(count):
        u = (k + r.uniform(0, .8)) / count
        at = sec * u ** (1 / late) if late > 1 else sec * u
        ff = f * 2 ** (r.choice([-3, 0, 2, 4, 7]) / 12) * 2 ** (rise * u)
        buf = put(buf, stereo(coin(ff, (seed, k), .35), r.uniform(-.6, .6)), at, r.uniform(.35, 1) * (1 - .3 * u))
        if r.random() < .5:
            buf = put(buf, stereo(coin(ff * 1.02, (seed, k, 2), .2), r.uniform(-.6, .6)), at + r.uniform(.04, .08), .25)
    return buf


# ---------------------------------------------------------------- water
def bubble(f, decay=None, rise=0.35, gain=1.0, sec=None):
    """one bubble: a tone that rises while it dies; radius = 3 / f metres sets how fast"""
    r = 3.0 / f
    d = decay if decay else 6.91 / (0.13 / r + 0.0072 * r ** -1.5)
    sec = sec or d * 1.1
    t = t_of(sec)
    ff = f * (1 + rise * t / d * 2.2)
    y = np.sin(2 * np.pi * np.cumsum(ff) / SR) * np.exp(-6.91 * t / d)
    a = np.clip(t / (1.2 / f), 0, 1)
    return gain * y * a


def bubbles(sec, count, lo, hi, seed, dens=None, tail=0.4, spread=.8, rise=.3):
    """many bubbles; dens = curve of how many over time (0..1 -> weight)"""
    r = rng(("bub", seed))
    buf = np.zeros((n_of(sec + tail), 2))
    if dens is None:
        at = r.uniform(0, sec, count)
    else:
        g = np.linspace(0, 1, 400)
        w = np.interp(g, *zip(*dens))
        c = np.cumsum(w) / w.sum()
        at = np.interp(r.random(count), c, g) * sec
    for a in at:
        u = r.random() ** 1.6
        f = lo * (hi / lo) ** (1 - u) if r.random() < .75 else lo * (hi / lo) ** r.random()
        g = (lo / f) ** .55 * r.uniform(.25, 1)
        x = bubble(f, rise=rise * (r.uniform(.6, 1.7) if r.random() < .4 else r.uniform(0, .2)), gain=g)
        buf = put(buf, stereo(x, r.uniform(-spread, spread)), a)
    return buf


def plop(f=420, sec=0.3, depth=.9, seed=0):
    """a thing falls in: short slap, a hollow tone that dips and jumps up, two small followers"""
    t = t_of(sec)
    ff = f * (1 - .35 * np.exp(-((t - .035) / .018) ** 2) + depth * np.clip((t - .05) / .12, 0, 1))
    y = np.sin(2 * np.pi * np.cumsum(ff) / SR) * env(sec, .006, .2, hold=.03)
    y += .35 * bp(rng(("plop", seed)).standard_normal(len(t)), 500, 3500) * env(sec, .001, .045)
    b = np.zeros((1, 2))
    b = put(b, y, 0)
    b = put(b, stereo(bubble(f * 2.1, .07), .3), .10, .35)
    b = put(b, stereo(bubble(f * 2.9, .05), -.3), .16, .22)
    return b


def splash(sec, size, seed, bright=1.0, bursts=1):
    """size 0.3 small .. 2 huge: body of noise whose colour falls, spray, then bubbles and drops"""
    r = rng(("splash", seed))
    lo = 900 / size ** .7
    c = curve(sec, [(0, lo * 2.2 * bright), (.12, lo * 2.6 * bright), (.4, lo * 1.8), (1, lo * 1.15)])
    e = curve(sec, [(0, 0), (.012 / sec if .012 / sec < .08 else .08, 1), (.18, .62), (.45, .2), (.8, .05), (1, 0)])
    mid = swept_noise(sec, c, 2.5, (seed, "m")) * e
    left = .8 * mid + .5 * swept_noise(sec, c, 2.5, (seed, "l")) * e
    right = .8 * mid + .5 * swept_noise(sec, c * 1.06, 2.5, (seed, "r")) * e
    body = np.stack([left, right], 1)
    grain = np.interp(np.arange(n_of(sec)), np.arange(0, n_of(sec) + 400, 400),
                      r.uniform(.35, 1.3, n_of(sec) // 400 + 2)[:len(np.arange(0, n_of(sec) + 400, 400))])
    body *= grain[:, None]
    buf = put(np.zeros((1, 2)), body, 0, 1.0)
    at = loudest(body)
    buf = put(buf, lvl(thump(.35, 150 / size ** .5, .45, .22 * size ** .4, .004), at - 9 + 3 * size), 0)
    drops = bubbles(sec * .95, int(260 * sec * size ** .4) + 30, 380 / size ** .6, 4200, (seed, "b"), dens=[(0, .3), (.12, 1), (.45, .55), (1, .10)])
    return put(buf, lvl(drops, at - 5), .012)


# ---------------------------------------------------------------- movement of air, paper, cloth
def whoosh(sec, f0, f1, f2, seed, peak=.45, width=1.5, pan=(0, 0)):
    c = curve(sec, [(0, f0), (peak, f1), (1, f2)])
    e = curve(sec, [(0, 0), (peak * .5, .28), (peak, 1), (peak + (1 - peak) * .4, .35), (1, 0)])
    x = swept_noise(sec, c, width, seed) * e
    a = (np.linspace(pan[0], pan[1], len(x)) + 1) * np.pi / 4
    return np.stack([x * np.cos(a), x * np.sin(a)], 1) * 1.414


def paper(sec, seed, f=2200, snap=.6):
    r = rng(("paper", seed))
    n = n_of(sec)
    c = curve(sec, [(0, f * .7), (.5, f * 1.25), (1, f * .8)])
    x = swept_noise(sec, c, 2.2, seed)
    g = np.interp(np.arange(n), np.linspace(0, n, 60), r.uniform(.1, 1, 60) ** 1.6)
    e = curve(sec, [(0, 0), (.25, .55), (.6, .9), (.75, .5), (1, 0)])
    y = put(np.zeros((1, 2)), stereo(x * g * e, -.1), 0)
    return put(y, stereo(tap(.05, 500, 3000, .03, (seed, 3)), .15), sec * .72, snap)


# ---------------------------------------------------------------- rooms
def room_ir(sec, seed, damp=4500, pre=0.008, width=1.0):
    r = rng(("ir", seed, sec))
    n = n_of(sec)
    t = np.arange(n) / SR
    ir = np.zeros((n, 2))
    for lo, hi, k in ((120, 500, 1.0), (500, 1800, .9), (1800, damp, .62), (damp, 9000, .32)):
        x = filt(r.standard_normal((n, 2)), "bandpass", (lo, hi), 1)
        ir += x * np.exp(-6.91 * t / (sec * k))[:, None] * (.35 if lo == damp else 1)
    build = np.clip(t / .012, 0, 1)[:, None]
    ir *= build
    for k in range(9):
        i = n_of(r.uniform(.004, .035))
        ir[i, k % 2] += r.choice([-1, 1]) * r.uniform(1.5, 4)
    mid = ir.mean(1, keepdims=True)
    ir = mid + (ir - mid) * width
    ir /= np.sqrt((ir ** 2).sum(0)).mean()
    return np.concatenate([np.zeros((n_of(pre), 2)), ir])


_IR = {}


def room(x, wet=.15, sec=.5, damp=4500, seed="shore", pre=.008, loop=False):
    """the one shore that all sounds share"""
    x = stereo(x)
    key = (sec, damp, seed, pre)
    if key not in _IR:
        _IR[key] = room_ir(sec, seed, damp, pre)
    ir = _IR[key]
    send = hp(x, 180)
    if loop:
        n = len(x)
        k = np.zeros((n, 2))
        m = min(n, len(ir))
        k[:m] = ir[:m]
        w = np.fft.irfft(np.fft.rfft(x, axis=0) * np.fft.rfft(k, axis=0), n, axis=0)
        return x + w * wet
    w = np.stack([signal.fftconvolve(send[:, c], ir[:, c]) for c in (0, 1)], 1)
    y = np.zeros_like(w)
    y[:len(x)] = x
    return y + w * wet


# ---------------------------------------------------------------- instruments from the General MIDI sound font
def _vlq(v):
    out = [v & 0x7F]
    v >>= 7
    while v:
        out.append((v & 0x7F) | 0x80)
        v >>= 7
    return bytes(reversed(out))


def midi_bytes(notes, program, bpm, tail=4.0, drums=False, bank=0):
    """notes: (beat, length in beats, midi pitch, velocity 1..127)"""
    tpq = 960
    ch = 9 if drums else 0
    ev = [(0, 0, bytes([0xFF, 0x51, 3]) + int(60e6 / bpm).to_bytes(3, "big")),
          (0, 1, bytes([0xC0 | ch, program])), (0, 1, bytes([0xB0 | ch, 7, 110]))]
    end = 0
    onsets = {}
    for b, d, k, v in notes:
        onsets.setdefault(int(k), set()).add(max(0, int(round(b * tpq))))
    onsets = {k: np.array(sorted(q)) for k, q in onsets.items()}
    for b, d, k, v in notes:
        a = max(0, int(round(b * tpq)))
        z = max(a + 10, int(round((b + d) * tpq)))
        later = onsets[int(k)][np.searchsorted(onsets[int(k)], a, "right"):][:1]
        if len(later):                                    # the end of a note must not cut the next one of the same pitch
            z = max(a + 1, min(z, int(later[0]) - 6))
        ev.append((a, 3, bytes([0x90 | ch, int(k), int(np.clip(v, 1, 127))])))
        ev.append((z, 2, bytes([0x80 | ch, int(k), 0])))
        end = max(end, z)
    ev.append((end + int(tail * bpm / 60 * tpq), 4, bytes([0xB0 | 15, 7, 100])))
    ev.sort(key=lambda e: (e[0], e[1]))
    trk, last = b"", 0
    for a, _, m in ev:
        trk += _vlq(a - last) + m
        last = a
    trk += b"\x00\xFF\x2F\x00"
    return b"MThd" + struct.pack(">IHHH", 6, 0, 1, tpq) + b"MTrk" + struct.pack(">I", len(trk)) + trk


def play(notes, program, bpm=120, tail=3.0, drums=False):
    """render notes with one instrument, dry; answers are kept on disk for the next run"""
    from scipy.io import wavfile
    m = midi_bytes(notes, program, bpm, tail, drums)
    os.makedirs(CACHE, exist_ok=True)
    base = os.path.join(CACHE, hashlib.md5(m).hexdigest())
    if not os.path.exists(base + ".wav"):
        tmp = base + ".%d" % os.getpid()
        open(tmp + ".mid", "wb").write(m)
        subprocess.run(["fluidsynth", "-ni", "-q", "-R", "0", "-C", "0", "-g", "0.5", "-r", str(SR), "-O", "float",
                        "-o", "synth.polyphony=512", "-T", "wav", "-F", tmp + ".wav", SOUNDFONT, tmp + ".mid"],
                       check=True, stdout=subprocess.DEVNULL, stderr=subprocess.DEVNULL)
        os.replace(tmp + ".wav", base + ".wav")
        os.remove(tmp + ".mid")
    _, x = wavfile.read(base + ".wav")
    x = x.astype(float)
    return x if x.ndim == 2 else np.stack([x, x], 1)


def phrase(text, program, bpm=120, vel=90, tail=1.5, length=1.0, strum=0.0):
    """short phrases: 'C5@0 E5@.5:1 G5+C6@1' = pitch(es) @ beat : length"""
    notes = []
    for w in text.split():
        w, _, at = w.partition("@")
        at, _, ln = at.partition(":")
        for k, q in enumerate(w.split("+")):
            notes.append((float(at) + k * strum, float(ln) if ln else length, p(q), vel))
    return play(notes, program, bpm, tail)


# ---------------------------------------------------------------- loudness (ITU-R BS.1770)
def kweight(x):
    k = np.tan(np.pi * 1681.974450955533 / SR)
    q, vh = 0.7071752369554196, 10 ** (3.999843853973347 / 20)
    vb = vh ** 0.4996667741545416
    a0 = 1 + k / q + k * k
    x = signal.lfilter([(vh + vb * k / q + k * k) / a0, 2 * (k * k - vh) / a0, (vh - vb * k / q + k * k) / a0],
                       [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0], x, axis=0)
    k = np.tan(np.pi * 38.13547087602444 / SR)
    q = 0.5003270373238773
    a0 = 1 + k / q + k * k
    return signal.lfilter([1, -2, 1], [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0], x, axis=0)


def blocks(x, win=.4, hop=.1):
    x = stereo(x)
    w, h = n_of(win), n_of(hop)
    x = np.concatenate([x, np.zeros((max(0, w - len(x)), 2))])
    c = np.concatenate([[0], np.cumsum((kweight(x) ** 2).sum(1))])
    i = np.arange(0, len(x) - w + 1, h)
    return (c[i + w] - c[i]) / w


def lufs(x):
    """integrated, gated"""
    b = blocks(x)
    b = b[b > 10 ** ((-70 + .691) / 10)]
    if not len(b):
        return -99.0
    g = b.mean() * .1
    return -.691 + 10 * np.log10(b[b > g].mean())


def loudest(x, win=.4):
    """the loudest 0.4 s: what counts for a short effect"""
    return -.691 + 10 * np.log10(blocks(np.concatenate([np.zeros((n_of(win) // 2, 2)), stereo(x), np.zeros((n_of(win), 2))]), win, .02).max() + 1e-12)


def limit(x, ceil_db=-2.6, look=.003, release=.06, loop=False):
    """transparent peak limiter"""
    c = 10 ** (ceil_db / 20)
    src = np.concatenate([x, x, x]) if loop else x
    from scipy.ndimage import maximum_filter1d, uniform_filter1d
    m = np.abs(src).max(1)
    if m.max() <= c:
        return x
    w = n_of(look)
    g = np.minimum(1, c / (maximum_filter1d(m, 2 * w + 1) + 1e-9))
    d = np.log(g)
    a = np.exp(-1 / (release * SR))
    low = np.empty_like(d)
    s = 0.0
    for i in range(0, len(d), 16):          # release in steps of 16 samples is fine enough
        v = d[i:i + 16].min()
        s = min(v, s * a ** 16)
        low[i:i + 16] = s
    low = uniform_filter1d(np.minimum(low, d), w)
    y = src * np.exp(np.minimum(low, 0))[:, None]
    y = y[len(x):2 * len(x)] if loop else y
    return np.clip(y, -c * 1.02, c * 1.02)


def squeeze(x, above_db=-22, ratio=2.0, loop=False):
    """gentle levelling of whole pieces"""
    src = np.concatenate([x, x, x]) if loop else x
    lev = np.sqrt(signal.lfilter([1 - .9995], [1, -.9995], (src ** 2).mean(1))) + 1e-6
    db = 20 * np.log10(lev)
    g = -np.clip(db - above_db, 0, None) * (1 - 1 / ratio)
    y = src * 10 ** (g / 20)[:, None]
    return y[len(x):2 * len(x)] if loop else y


def lvl(x, db):
    """bring a layer to a loudness (loudest 0.4 s), so that layers can be mixed by numbers"""
    x = stereo(x)
    return x * 10 ** ((db - loudest(x)) / 20)


# ---------------------------------------------------------------- files
def presence(x, want=-12.5, most=5.0):
    """what is dull gets some light between 2.5 and 8 kHz, what is sharp loses some"""
    m = kweight(x).mean(1)
    m = m[:2 ** 21] if len(m) > 2 ** 21 else np.pad(m, (0, (1 << (len(m) - 1).bit_length()) - len(m)))
    k = np.abs(np.fft.rfft(m)) ** 2
    f = np.fft.rfftfreq(len(m), 1 / SR)
    now = 10 * np.log10(k[(f > 2500) & (f < 8000)].sum() / k.sum() + 1e-9)
    x = shelf(x, 2600, float(np.clip((want - now) * .6, -2.5, most)))
    top = 10 * np.log10(k[f > 8000].sum() / k.sum() + 1e-9)
    return shelf(x, 7500, float(np.clip(-18 - top, -9, 0)))


def finish(x, target=-20.0, longest=1.6, low=35, keep=None, ceil_db=-2.6):
    """effects: no DC, tame top, starts at once, ends in silence, wanted loudness"""
    x = hp(stereo(x), low)
    x = presence(x)
    x = lp(shelf(x, 8500, -4), 14500, 2)
    a = np.abs(x).max(1)
    pk = a.max()
    on = np.nonzero(a > pk * 10 ** (-46 / 20))[0][0]
    x = np.concatenate([np.zeros((n_of(.004), 2)), x])[on:]          # 4 ms of air, so that the encoder does not smear the attack
    e = signal.filtfilt([.002], [1, -.998], np.abs(x).max(1))
    end = np.nonzero(e > e.max() * 10 ** (-46 / 20))[0][-1]
    end = n_of(keep) if keep else min(end, n_of(longest))
    x = x[:end + 1]
    x = fade(x, .0012, .04 if keep else .38 * len(x) / SR)
    for _ in range(3):
        x = x * 10 ** ((target - loudest(x)) / 20)
        x = limit(x, ceil_db)
    return x


def finish_loop(x, target=-18.0, ceil_db=-2.6, light=None):
    """loops: everything is worked on as a ring, so that the seam cannot be heard"""
    n = len(x)
    y = np.concatenate([x, x, x])
    y = hp(y, 30)
    if light is not None:
        y = presence(shelf(y, 180, -1.5, high=False), light)
    y = shelf(y, 8000, -3)
    y = lp(y, 14500, 2)[n:2 * n]
    y = y - y.mean(0)
    for _ in range(3):
        y = y * 10 ** ((target - lufs(np.concatenate([y, y]))) / 20)
        y = limit(y, ceil_db, loop=True)
    return y


def save(bundle, clip, x, quality=4.0, mono=False):
    d = os.path.join(OUT, bundle)
    os.makedirs(d, exist_ok=True)
    f = os.path.join(d, clip + ".ogg")
    x = np.clip(stereo(x), -1, 1)
    if mono:
        x = x.mean(1, keepdims=True)
    dither = rng(clip).uniform(-.5, .5, x.shape) + rng(clip + "d").uniform(-.5, .5, x.shape)
    raw = np.clip(np.round(x * 32767 + dither * .6), -32768, 32767).astype("<i2").tobytes()
    subprocess.run(["oggenc", "-Q", "-r", "-R", str(SR), "-C", str(x.shape[1]), "-B", "16", "-q", str(quality), "-s", "1",
                    "--discard-comments", "-o", f, "-"], input=raw, check=True, stderr=subprocess.DEVNULL)
    return f


def load(path):
    r = subprocess.run(["oggdec", "-Q", "-R", "-b", "16", "-o", "-", path], stdout=subprocess.PIPE, stderr=subprocess.DEVNULL).stdout
    ch = open(path, "rb").read(48)[39]
    return np.frombuffer(r, "<i2").reshape(-1, ch).astype(float) / 32768
