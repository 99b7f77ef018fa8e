"""Draws the weather icons' font. After a change: pip install fonttools shapely, then python draw.py"""

from math import cos, pi, sin
from pathlib import Path

from fontTools.fontBuilder import FontBuilder
from fontTools.pens.ttGlyphPen import TTGlyphPen
from shapely import LineString, Point, unary_union
from shapely.affinity import scale, translate

LINE = 5.5
UNITS = 1000


def line(*points, width=LINE):
    return LineString(points).buffer(width / 2, quad_segs=6)


def curve(centre, radius, start, end):
    """Part of a circle, in degrees from the right, clockwise."""
    turns = [(start + (end - start) * step / 40) * pi / 180 for step in range(41)]
    return line(*[(centre[0] + radius * cos(turn), centre[1] + radius * sin(turn)) for turn in turns])


def ring(shape):
    return shape.buffer(LINE / 2, quad_segs=12) - shape.buffer(-LINE / 2, quad_segs=12)


def sky(x=50, y=50, size=1.0):
    """The whole of a cloud, to draw or to hide what is behind it."""
    parts = [Point(30, 57).buffer(15), Point(49, 44).buffer(21), Point(71, 56).buffer(16)]
    whole = unary_union([*parts, LineString([(30, 57), (71, 57)]).buffer(15)])
    return translate(scale(whole, size, size, origin=(50, 50)), x - 50, y - 50)


def sun(x=50, y=50, radius=16):
    rays = [turn * pi / 4 for turn in range(8)]
    return unary_union([
        ring(Point(x, y).buffer(radius, quad_segs=24)),
        *[line(*[(x + far * cos(ray), y + far * sin(ray)) for far in (radius * 1.55, radius * 2.05)]) for ray in rays],
    ])


def moon(x=50, y=50, radius=27):
    return ring(Point(x, y).buffer(radius, quad_segs=24) - Point(x + radius * 0.55, y - radius * 0.45).buffer(radius * 0.85, quad_segs=24))


def behind(shape, cloud):
    return unary_union([shape - cloud.buffer(LINE * 1.4), ring(cloud)])


def flake(x, y, radius=6.5):
    return unary_union([
        line((x - radius * cos(turn), y - radius * sin(turn)), (x + radius * cos(turn), y + radius * sin(turn)), width=3)
        for turn in (pi / 6, pi / 2, pi * 5 / 6)
    ])


def drop(x, y, length=9):
    return line((x + length * 0.3, y - length / 2), (x - length * 0.3, y + length / 2))


def under(*falling):
    return unary_union([ring(sky(50, 40)), *falling])


def gust(y, length, up=True):
    radius = 8
    side = -radius if up else radius
    return unary_union([
        line((14, y), (length, y)),
        curve((length, y + side), radius, *((90, -150) if up else (-90, 150))),
    ])


bolt = line((54, 66), (44, 80), (55, 80), (46, 94))
thermometer = ring(unary_union([LineString([(50, 20), (50, 66)]).buffer(8), Point(50, 74).buffer(14)]))

small_sky = sky(56, 60, 0.85)
ICONS = {
    "sun": sun(),
    "moon": moon(),
    "sun_cloud": behind(sun(36, 34, 13), small_sky),
    "moon_cloud": behind(moon(36, 36, 21), small_sky),
    "cloud": ring(sky(50, 48)),
    "clouds": behind(ring(sky(64, 32, 0.6)), sky(46, 56, 0.95)),
    "drizzle": under(drop(36, 78, 6), drop(52, 84, 6), drop(68, 78, 6)),
    "rain": under(drop(34, 80), drop(51, 84), drop(68, 80)),
    "downpour": under(*[drop(x, y, 12) for x, y in ((28, 80), (42, 86), (56, 80), (70, 86))]),
    "snow": under(flake(34, 79), flake(52, 87), flake(70, 79)),
    "sleet": under(drop(34, 80), flake(52, 85), drop(70, 80)),
    "hail": under(*[Point(x, y).buffer(4.2) for x, y in ((34, 78), (51, 87), (68, 78))]),
    "thunder": under(bolt),
    "thunderstorm": under(bolt, drop(30, 80), drop(74, 80)),
    "fog": unary_union([line((20, 30), (80, 30)), line((12, 44), (66, 44)), line((34, 58), (88, 58)), line((20, 72), (76, 72))]),
    "wind": unary_union([gust(40, 58), gust(54, 76), gust(68, 52, up=False)]),
    "tornado": unary_union([line((18, 22), (82, 22)), line((26, 36), (74, 36)), line((36, 50), (70, 50)), line((44, 64), (64, 64)), line((50, 78), (57, 78))]),
    "hurricane": unary_union([ring(Point(50, 50).buffer(9)), curve((50, 50), 22, 20, 200), curve((50, 50), 22, 200, 380), curve((62, 50), 34, 180, 290), curve((38, 50), 34, 0, 110)]),
    "cold": unary_union([thermometer, flake(78, 32, 9)]),
    "hot": unary_union([thermometer, line((50, 44), (50, 74)), Point(50, 74).buffer(6), sun(78, 30, 6)]),
}

CODES = {
    "thunderstorm": [200, 201, 202, 230, 231, 232],
    "thunder": [210, 211, 212, 221, 960, 961],
    "drizzle": [300, 301, 302, 310, 311, 312, 313, 314, 321],
    "rain": [500, 501, 520, 521],
    "downpour": [502, 503, 504, 522, 531],
    "sleet": [511, 611, 612, 615, 616],
    "snow": [600, 601, 602, 620, 621, 622],
    "fog": [701, 711, 721, 741, 762],
    "wind": [731, 751, 761, 771, 905, *range(952, 960)],
    "tornado": [781, 900],
    "sun": [800, 950],
    "sun_cloud": [801, 802],
    "cloud": [803],
    "clouds": [804],
    "hurricane": [901, 902, 962],
    "cold": [903],
    "hot": [904],
    "hail": [906],
}
NIGHTS = {800: "moon", 801: "moon_cloud", 802: "moon_cloud"}


def outline(shape):
    pen = TTGlyphPen(None)
    # Lighter than a point of the screen, whatever the icon's size.
    shape = shape.simplify(0.06)
    for part in getattr(shape, "geoms", [shape]):
        for border, is_hole in [(part.exterior, False), *[(hole, True) for hole in part.interiors]]:
            points = [(round(x * UNITS / 100), round((88 - y) * UNITS / 100)) for x, y in border.coords[:-1]]
            # Seen from above, the font's lines run clockwise, and those of a hole the other way.
            if border.is_ccw == is_hole:
                points.reverse()
            pen.moveTo(points[0])
            for point in points[1:]:
                pen.lineTo(point)
            pen.closePath()
    return pen.glyph()


names = [".notdef", *ICONS]
characters = {60000 + code: name for name, codes in CODES.items() for code in codes}
characters |= {61000 + code: name for code, name in NIGHTS.items()}

font = FontBuilder(UNITS, isTTF=True)
font.setupGlyphOrder(names)
font.setupCharacterMap(characters)
font.setupGlyf({".notdef": TTGlyphPen(None).glyph(), **{name: outline(shape) for name, shape in ICONS.items()}})
font.setupHorizontalMetrics({name: (UNITS, 0) for name in names})
font.setupHorizontalHeader(ascent=880, descent=-120)
font.setupNameTable({"familyName": "owfont", "styleName": "Regular", "psName": "owf-regular"})
font.setupOS2(sTypoAscender=880, sTypoDescender=-120, usWinAscent=880, usWinDescent=120)
font.setupPost()
font.font["head"].created = font.font["head"].modified = 0
font.save(Path(__file__).with_name("owfont-regular.ttf"))
