/*
 * Paints the ground tiles of maps: plain meadows, and grounds such as paths or water that have an
 * edge against a meadow. A meadow is one base colour over which soft patches and then tufts or
 * pebbles are scattered, tile by tile. For an edged ground, each pixel gets its depth inside the
 * ground from the side bits of its tile, a wave makes that depth uneven, and a surface function
 * turns it into a colour with a cover. The cover blends the ground over the meadow, and what grows
 * is strewn on top last.
 */
#include <algorithm>
#include <cmath>
#include <map>
#include <stdexcept>

#include "tools/pack/GroundTiles.h"
#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"

// The ground of maps. Nothing that one sees crosses the edge of a tile, so that any tile can lie beside any
// other.
namespace drawings {

namespace {

constexpr double kTile = pack::tileSize;
constexpr double kTurn = 6.28318530718;

/// What grows: the plain ground, and what shows beyond the edge of all others.
struct Meadow {
    // Patches, pebble shadows and cracks are this same colour made lighter or darker.
    Paint base;
    // Tufts take their colours from here, and pebbles do so where isStone is set.
    std::vector<Paint> blades;
    // One is picked for every tile, even if it is not drawn in the end, so a meadow needs at least
    // one.
    std::vector<Paint> flecks;
    bool isStone = false;  ///< Nothing grows there: it has pebbles and cracks, and the flecks glimmer.
};

// The reference stays valid for good, since the map is static and is not changed after the first
// call has built it. An unknown name throws instead of falling back to grass.
const Meadow& meadow(const std::string& name) {
    static const std::map<std::string, Meadow> kMeadows = {
        {"grass", {{0x93ad55}, {{0x7b9a44}, {0x86a34c}, {0xa9c066}, {0xb6c872}}, {{0xf6e7b4}, {0xf2c254}}}},
        {"moss",
         {{0x7f8f47},
          {{0x66793a}, {0x6f8240}, {0x98a456}, {0xa8ac5c}},
          {{0xc9682c}, {0xdb9a3c}, {0xa8461f}}}},
        {"cavern", {{0x6d7188}, {{0x5c6078}, {0x7e839a}, {0x666a82}}, {{0x7fe0c8}, {0xa8f0dc}}, true}},
        {"loft", {{0xa68862}, {{0x8c7050}, {0xb89a74}, {0x9a7c58}}, {{0xf2d07a}}, true}},
        {"earth", {{0x8a6c50}, {{0x74583e}, {0x9c7e60}, {0x7e6246}}, {{0xf0b860}, {0xc8d0e0}}, true}},
    };
    const auto found = kMeadows.find(name);
    if (found == kMeadows.end()) throw std::runtime_error("nothing grows that is called \"" + name + "\"");
    return found->second;
}

// Five blades fan out from one foot. The more a blade leans, the lower its tip: at size 7.5 the
// one leaning 0.8 ends 6 to the side and 5.7 up, the one leaning 0.05 ends 7.4 up. The two that
// lean furthest to the right are darker, as if lit from the left.
void tuft(Sketch& sketch, Spot foot, double size, Paint paint) {
    for (const double lean : {-0.75, -0.35, 0.05, 0.4, 0.8})
        sketch.line({foot,
                     {foot.x + lean * size * 0.5, foot.y - size * 0.55},
                     {foot.x + lean * size, foot.y - size * (1 - std::abs(lean) * 0.3)}},
                    1.3, lean > 0.2 ? paint.darker(0.15) : paint);
}

/// Pebbles, cracks, and now and then something that glimmers.
void strew(Sketch& sketch, const std::function<Spot()>& somewhere, const Meadow& stone,
           const std::function<bool(Spot)>& mayLie) {
    // The cast cuts off the fraction, so there are 0 to 3 pebbles, and 3 is the rarest number.
    const int pebbles = static_cast<int>(sketch.random(0, 3.4));
    for (int i = 0; i < pebbles; ++i) {
        const Spot at = somewhere();
        const double size = sketch.random(1.4, 3.4);
        const Paint paint = sketch.pick(stone.blades);
        // The test comes after the place, size and colour are drawn, so a pebble that is left out
        // uses up the same random numbers as one that is painted.
        if (!mayLie(at)) continue;
        sketch.fill(Sketch::oval(at.x + 0.5, at.y + 1, size * 1.1, size * 0.8), stone.base.darker(0.55));
        sketch.fill(Sketch::oval(at.x, at.y, size, size * 0.75), paint.lighter(0.15));
    }
    const Spot crack = somewhere();
    // One chance serves both the crack and the glimmer. It can't be below 0.35 and above 0.86 at
    // once, so no tile gets both.
    const double chance = sketch.random(0, 1), lean = sketch.random(-3, 3);
    if (chance < 0.35 && mayLie(crack))
        sketch.line({{crack.x - 5, crack.y - lean}, {crack.x, crack.y + 1}, {crack.x + 5, crack.y + lean}},
                    1.5, stone.base.darker(0.45).with(0.8));
    const Spot glimmer = somewhere();
    const Paint light = sketch.pick(stone.flecks);
    if (chance > 0.86 && mayLie(glimmer)) {
        sketch.glow(glimmer, 5, light.with(0.5));
        sketch.fill(Sketch::oval(glimmer.x, glimmer.y, 1.3, 1.3), light);
    }
}

/// Fills one tile with what grows there. Everything keeps away from its edges.
void grow(Sketch& sketch, Spot tile, const Meadow& meadow, const std::function<bool(Spot)>& mayGrow) {
    // The widest tuft has size 7.5 and its tip leans out by 0.8 * 7.5 = 6, so a smaller distance
    // would let tips pass the side of the tile.
    constexpr double kAway = 6;
    const auto somewhere = [&] {
        // Blades rise from their foot, hence the wider gap at the top (10) than at the bottom (3).
        // The braces also fix the order of the two draws, x before y, which the arguments of a
        // plain call would not.
        return Spot{tile.x + sketch.random(kAway, kTile - kAway),
                    tile.y + sketch.random(kAway + 4, kTile - 3)};
    };
    for (int i = 0; i < 3; ++i) {
        const Spot at = somewhere();
        // The radius is cut to the distance to the nearest edge: a patch of radius 10 that lies 6
        // from the left side shrinks to 6.
        const double radius = sketch.random(5, 11),
                     reach = std::min(
                         {at.x - tile.x, at.y - tile.y, tile.x + kTile - at.x, tile.y + kTile - at.y});
        const Paint patch = i % 2 ? meadow.base.lighter(0.4) : meadow.base.darker(0.3);
        if (mayGrow(at)) sketch.glow(at, std::min(radius, reach), patch.with(0.34));
    }
    // Stone grounds share the patches above, but get pebbles in place of tufts and leaves.
    if (meadow.isStone) return strew(sketch, somewhere, meadow, mayGrow);
    // Cut to a whole number, this gives 1 to 4 tufts.
    const int tufts = static_cast<int>(sketch.random(1, 4.5));
    for (int i = 0; i < tufts; ++i) {
        const Spot at = somewhere();
        const Paint paint = sketch.pick(meadow.blades);
        if (mayGrow(at)) tuft(sketch, at, sketch.random(4, 7.5), paint.with(0.9));
    }
    const Spot at = somewhere();
    const Paint fleck = sketch.pick(meadow.flecks);
    const double chance = sketch.random(0, 1), angle = sketch.random(0, kTurn);
    if (chance < 0.16 && mayGrow(at)) sketch.leaf(at, 5, angle, fleck.with(0.9));
}

// The base colour has to go down first, since eachPixel sets the whole sketch and would wipe out
// what has grown.
void drawMeadow(Sketch& sketch, Details& details) {
    const Meadow& kind = meadow(details.word("of", "grass"));
    sketch.eachPixel([&](double, double) { return kind.base; });
    for (double y = 0; y < sketch.height(); y += kTile)
        for (double x = 0; x < sketch.width(); x += kTile)
            grow(sketch, {x, y}, kind, [](Spot) { return true; });
}

// ---- Grounds with an edge

/// How far a point of a tile lies inside its ground: the way to the nearest cell with another one.
double depthInside(double x, double y, unsigned sides) {
    struct Neighbour {
        unsigned side;
        int column;
        int row;
    };
    static constexpr Neighbour kNeighbours[] = {
        {pack::North, 0, -1}, {pack::NorthEast, 1, -1}, {pack::East, 1, 0},  {pack::SouthEast, 1, 1},
        {pack::South, 0, 1},  {pack::SouthWest, -1, 1}, {pack::West, -1, 0}, {pack::NorthWest, -1, -1}};
    // No depth is greater than this, so the middle of a ground without open sides counts as far
    // from any edge.
    double depth = kTile;
    for (const Neighbour& neighbour : kNeighbours) {
        if (sides & neighbour.side) continue;
        const double left = neighbour.column * kTile, top = neighbour.row * kTile;
        // The distance to a rectangle: along each axis it is 0 while the point lies between the
        // two sides of the cell. For a diagonal neighbour both parts count, which rounds the inner
        // corners by itself.
        const double awayX = std::max({left - x, 0.0, x - left - kTile}),
                     awayY = std::max({top - y, 0.0, y - top - kTile});
        depth = std::min(depth, std::hypot(awayX, awayY));
    }
    // Round off the corners that stick out.
    constexpr double kRound = 17;
    // Works only where both sides are open and the point is within kRound of each. The depth is
    // then measured from an arc around a centre 17 from both sides. At 6 from each side it falls
    // from 6 to 17 - hypot(11, 11) = 1.4, which is outside the ground, while at 17 and 6 it is
    // still 6, so the arc runs smoothly into the straight edge.
    const auto corner = [&](unsigned one, unsigned other, double fromOne, double fromOther) {
        if ((sides & one) || (sides & other) || fromOne > kRound || fromOther > kRound) return;
        depth = std::min(depth, kRound - std::hypot(kRound - fromOne, kRound - fromOther));
    };
    corner(pack::North, pack::West, y, x);
    corner(pack::North, pack::East, y, kTile - x);
    corner(pack::South, pack::West, kTile - y, x);
    corner(pack::South, pack::East, kTile - y, kTile - x);
    return depth;
}

/// The same at both ends of a tile, so that an edge goes on in the next one.
double waver(double x, double y) {
    // Only whole multiples of u and v may stand in the sines below, or the edge would jump between
    // tiles. The sum is at most 2.8 either way.
    const double u = x / kTile * kTurn, v = y / kTile * kTurn;
    return 0.9 * std::sin(u + 0.7) + 0.9 * std::sin(v + 2.1) + 0.5 * std::sin(2 * u + v + 0.4) +
           0.5 * std::sin(3 * v - u);
}

// Rises smoothly from 0 at low to 1 at high and stays flat beyond them, so soft(-0.7, 0.7, 0) is
// 0.5. The two bounds must differ, as their difference divides.
double soft(double low, double high, double value) {
    const double part = std::clamp((value - low) / (high - low), 0.0, 1.0);
    return part * part * (3 - 2 * part);
}

// The waver moves a depth by at most 0.6 * 2.8 = 1.68. At an open border, where the depth is 0 or
// less, the ground therefore still ends more than 4 short of the border and has no cover there.
constexpr double kEdge = 6;  ///< So far inside its cells begins a ground.

using Surface = Paint (*)(double x, double y, double depth, double depthAbove, bool second);

// Like every surface here, it returns its cover along with its colour: soft(-0.7, 0.7, inside)
// makes the edge fade over 1.4 instead of ending in steps.
Paint trodden(double x, double y, double depth, double, bool) {
    const Paint earth{0xd9b67c};
    const double inside = depth - kEdge;
    const double speckle = 0.5 + 0.5 * std::sin(x * 2.9 + 3 * std::sin(y * 2.3)) * std::sin(y * 3.1 + x);
    Paint paint = earth.mixed({0xc79f63}, 0.25 * soft(0.75, 1, speckle));
    paint = paint.mixed({0xa67c48}, 0.55 * (1 - soft(0, 5, inside)));
    return paint.with(soft(-0.7, 0.7, inside));
}

/// Flat stones in sand. They repeat with every tile; those that don't reach into the next one come in two
/// mixtures of colours.
Paint paved(double x, double y, double depth, double, bool second) {
    struct Stone {
        Spot centre;
        bool isWithinTile;
    };
    static constexpr Stone kStones[] = {{{3, 3}, false},   {{14, 8}, false},  {{25, 1}, false},
                                        {{6, 14}, false},  {{18, 18}, true},  {{28, 12}, false},
                                        {{10, 25}, false}, {{21, 28}, false}, {{31, 22}, false}};
    double nearest = 99, next = 99;
    int stone = 0;
    Spot centre;
    for (int i = 0; i < 9; ++i)
        for (const double column : {-kTile, 0.0, kTile})
            for (const double row : {-kTile, 0.0, kTile}) {
                // The copies in the eight tiles around count too, so a stone cut by the border is
                // completed by its copy on the other side.
                const Spot at{kStones[i].centre.x + column, kStones[i].centre.y + row};
                const double away = std::hypot(x - at.x, y - at.y);
                if (away < nearest) {
                    // The former nearest becomes the second nearest; without this step the gap
                    // below would come out too wide.
                    next = nearest;
                    nearest = away;
                    stone = i;
                    centre = at;
                } else {
                    next = std::min(next, away);
                }
            }
    static constexpr Paint kColours[] = {{0xd8c6a2}, {0xcdb892}, {0xc3b296},
                                         {0xdccba8}, {0xc9b08a}, {0xd2c0a0}};
    const double inside = depth - kEdge, gap = next - nearest;
    // Only a stone that ends within its tile may change colour, for the neighbour may show the
    // other mixture. Stone 4 has colour 4 in the first and (4 + 3) % 6 = 1 in the second.
    const Paint flat = kColours[(stone + (second && kStones[stone].isWithinTile ? 3 : 0)) % 6];
    // Positive above and to the left of the centre, so each stone is lit from there and shaded on
    // the opposite side.
    const double lit = std::clamp((centre.x + centre.y - x - y) / 16, -1.0, 1.0);
    Paint paint = lit > 0 ? flat.lighter(0.3 * lit) : flat.shaded(-0.14 * lit);
    // The gap is 0 halfway between two stones. Sand shows up to 0.8, and from 2.6 on there is only
    // stone.
    paint = Paint{0x9a8056}.mixed(paint, soft(0.8, 2.6, gap));
    paint = paint.mixed({0x86683e}, 0.6 * (1 - soft(0, 3, inside)));
    return paint.with(soft(-0.7, 0.7, inside));
}

/// Water lies lower than the meadow: below its far shore one sees the bank.
Paint wet(double x, double y, double depth, double depthAbove, bool second) {
    // Below is the depth of the point kBank higher up. With only North open and no waver, y = 10
    // has inside 4 but below -3 and shows bank, while y = 14 has below 1 and shows water.
    const double inside = depth - kEdge, below = depthAbove - kEdge;
    const double u = (x + (second ? kTile : 0)) / (2 * kTile) * kTurn, v = y / (2 * kTile) * kTurn;
    // Two tiles make one turn of u and v, so only even multiples of them close at the border of a
    // single tile.
    const double wave = std::sin(2 * u + 4 * v + 1.2 * std::sin(2 * u - 2 * v)) +
                        0.7 * std::sin(-2 * u + 6 * v + std::sin(4 * u));
    Paint water = Paint{0x4f9fa3}
                      .mixed({0x62b3b0}, soft(-0.4, 1.5, wave) * 0.6)
                      .mixed({0xa6dcd0}, soft(1.25, 1.6, wave) * 0.55);
    const double shore = std::min(inside, below);
    water = water.mixed({0x8fd0c0}, 0.75 * (1 - soft(1, 11, shore)));
    // A line of foam that is brightest 2.2 from the shore and gone at 0 and at 4.4.
    water = water.mixed({0xf2f6e0}, 0.85 * (1 - soft(0.6, 2.2, std::abs(shore - 2.2))));
    const Paint bank = Paint{0x8a6238}
                           .mixed({0x5f4026}, soft(0, 7, inside))
                           .mixed({0xb98a54}, 0.6 * (1 - soft(0, 2, inside)));
    return bank.mixed(water, soft(-0.6, 0.6, below)).with(soft(-0.7, 0.7, inside));
}

/// Nothing: one sees the rock below the far edge, and then the dark.
Paint deep(double x, double y, double depth, double depthAbove, bool) {
    const double inside = depth - kEdge, below = depthAbove - kEdge;
    const double u = x / kTile * kTurn, v = y / kTile * kTurn;
    const double crag = 0.5 + 0.25 * std::sin(3 * u + std::sin(2 * v)) + 0.25 * std::sin(5 * u - v);
    const Paint dark = Paint{0x241c2c}.mixed({0x30283c}, 0.5 + 0.5 * std::sin(u + v) * std::sin(u - 2 * v));
    const Paint rock =
        Paint{0x5c4c50}.mixed({0x3c3038}, crag).mixed({0x8a7a78}, 0.6 * (1 - soft(0, 2, inside)));
    // The rock starts to darken just before below reaches 0 and is lost at 9, a softer change than
    // that from bank to water.
    return rock.mixed(dark, soft(-2, 9, below)).with(soft(-0.7, 0.7, inside));
}

/// Ears and stalks, so dense that nobody passes.
Paint ripe(double x, double y, double depth, double depthAbove, bool) {
    const double inside = depth - kEdge, below = depthAbove - kEdge;
    const double u = x / kTile * kTurn, v = y / kTile * kTurn;
    const double stalk = std::sin(8 * u + 1.4 * std::sin(2 * v + u)),
                 ear = std::sin(4 * v + 2.2 * std::sin(4 * u));
    Paint wheat = Paint{0xdca83e}.mixed({0xb07a24}, soft(0.1, 0.9, stalk) * 0.75);
    // The ears are brightest where the stalks are faint, hence the minus sign.
    wheat = wheat.mixed({0xf8dc86}, soft(0.35, 0.95, ear) * soft(-0.4, 0.6, -stalk) * 0.85);
    wheat = wheat.mixed({0xfbe6a0}, 0.45 * (1 - soft(0, 5, below)));
    wheat = wheat.mixed({0x8a5c1c}, 0.6 * (1 - soft(0, 3, inside)));
    return wheat.with(soft(-0.7, 0.7, inside));
}

void drawEdged(Sketch& sketch, Details& details) {
    static const std::map<std::string, Surface> kSurfaces = {
        {"path", trodden}, {"paving", paved}, {"water", wet}, {"chasm", deep}, {"wheat", ripe}};
    const std::string name = details.word("of", "path");
    const auto surface = kSurfaces.find(name);
    if (surface == kSurfaces.end()) throw std::runtime_error("there is no ground of \"" + name + "\"");
    const Meadow& beyond = meadow(details.word("on", "grass"));
    constexpr double kBank = 7;

    // Rows of tiles follow each other in edgedTiles, so column 2 of row 1 is edgedColumns + 2. The
    // sketch must not be wider than edgedColumns tiles, or a column would run over into the next
    // row.
    const auto tileAt = [](double x, double y) {
        return static_cast<size_t>(y / kTile) * pack::edgedColumns + static_cast<size_t>(x / kTile);
    };
    // With up above 0 the height can become negative, that is, lie in the tile above. The sides
    // are still those of the pixel's own tile, and the waver goes on evenly as it repeats.
    const auto depthAt = [&](double x, double y, double up) {
        const double inX = std::fmod(x, kTile), inY = std::fmod(y, kTile);
        return depthInside(inX, inY - up, pack::edgedTiles[tileAt(x, y)]) + waver(inX, inY - up) * 0.6;
    };
    sketch.eachPixel([&](double x, double y) {
        const Paint ground =
            surface->second(std::fmod(x, kTile), std::fmod(y, kTile), depthAt(x, y, 0), depthAt(x, y, kBank),
                            tileAt(x, y) == pack::edgedTiles.size() - 1);
        // The meadow throws a little shade on what it borders.
        const double rim = 1 - soft(0, 2.4, std::abs(depthAt(x, y, 0) - kEdge + 1));
        // The cover serves as the share of the mixture and the ground itself is made opaque, so
        // the pixel has no gaps at the edge.
        return beyond.base.mixed(beyond.base.darker(0.5), 0.5 * rim).mixed(ground.with(1), ground.cover);
    });
    for (double y = 0; y < sketch.height(); y += kTile)
        for (double x = 0; x < sketch.width(); x += kTile) {
            // Growth keeps to a depth below 3, clear of the ground that begins at kEdge.
            grow(sketch, {x, y}, beyond, [&](Spot at) { return depthAt(at.x, at.y, 0) < kEdge - 3; });
            // Blades lean over the edge, and pebbles lie on the way.
            for (int i = 0; i < 34; ++i) {
                const Spot at{x + sketch.random(3, kTile - 3), y + sketch.random(7, kTile - 2)};
                const double inside = depthAt(at.x, at.y, 0) - kEdge, size = sketch.random(3.5, 6);
                const Paint blade = sketch.pick(beyond.blades);
                // Of the 34 tries, only those from 2 outside the edge to 0.4 inside it become
                // tufts.
                if (std::abs(inside + 0.8) < 1.2 && !beyond.isStone) tuft(sketch, at, size, blade);
                // Only the first two tries can become pebbles, so a tile of path has at most two.
                if (i < 2 && inside > 5 && name == "path") {
                    sketch.fill(Sketch::oval(at.x, at.y + 0.7, size * 0.35, size * 0.26), Paint{0x9a7442});
                    sketch.fill(Sketch::oval(at.x, at.y, size * 0.34, size * 0.25), Paint{0xe8cfa0});
                }
            }
        }
}

}  // namespace

// For "meadow", the word "of" names the meadow. For "edged-ground" it names the surface, and "on"
// names the meadow around it.
const std::vector<Recipe> kGroundRecipes = {
    {"meadow", 0, drawMeadow},
    {"edged-ground", 0, drawEdged},
};

}  // namespace drawings
