/*
 * Draws soft, hand-made looking pictures into one cairo image and hands them out as PNG. Outlines
 * are lists of spots; trace() turns them into a cairo path, which the filling and line methods
 * then fill, stroke or clip with. Coordinates and widths are in units, which the scale set by the
 * constructor turns into pixels, while some methods for the whole sheet write pixels directly or
 * reset the matrix first. Image, context and random generator are shared, so the order of calls
 * decides both what lies on top and which random numbers a shape gets. Effects such as rim() and
 * shadow() take the picture as it stands, so they come after what they should surround.
 */
#include "tools/pack/drawings/Sketch.h"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace drawings {

namespace {

constexpr double kPi = std::numbers::pi;

// Shift 16 is red, 8 green and 0 blue. The green of 0xc98d2e is 0x8d, that is 141 / 255 = 0.553.
double channel(unsigned rgb, int shift) {
    return ((rgb >> shift) & 0xff) / 255.0;
}

void setPaint(cairo_t* cairo, Paint paint) {
    cairo_set_source_rgba(cairo, channel(paint.rgb, 16), channel(paint.rgb, 8), channel(paint.rgb, 0),
                          paint.cover);
}

void addStop(cairo_pattern_t* pattern, double at, Paint paint) {
    cairo_pattern_add_color_stop_rgba(pattern, at, channel(paint.rgb, 16), channel(paint.rgb, 8),
                                      channel(paint.rgb, 0), paint.cover);
}

// The box around the spots, not around the curve, which may swing a little beyond them. It starts
// inside out so that the first spot replaces all four sides; an empty shape leaves it so, with a
// width of -2e9.
struct Bounds {
    double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;

    explicit Bounds(const Sketch::Shape& shape) {
        for (const Spot& spot : shape) {
            left = std::min(left, spot.x);
            right = std::max(right, spot.x);
            top = std::min(top, spot.y);
            bottom = std::max(bottom, spot.y);
        }
    }
    double width() const { return right - left; }
    double height() const { return bottom - top; }
};

}  // namespace

// Only the colour is mixed: the result keeps the cover of this paint and ignores the other's. The
// part has to stay within 0 to 1, since a channel above 255 would spill into its neighbour. Black
// mixed with white by 0.5 gives 127.5, rounded to 128, in each channel.
Paint Paint::mixed(Paint other, double part) const {
    const auto mix = [&](int shift) {
        const double value = channel(rgb, shift) * (1 - part) + channel(other.rgb, shift) * part;
        return static_cast<unsigned>(std::lround(value * 255)) << shift;
    };
    return {mix(16) | mix(8) | mix(0), cover};
}

// Two mixes in a row, so some of the paint's own colour is left even at part 1: 0.55 * 0.45, about
// a quarter.
Paint Paint::shaded(double part) const {
    return mixed({0x5a1f1c}, part * 0.45).mixed({0x24122a}, part * 0.55);
}

// A sheet of 1000 by 500 pixels with 100 units gets a scale of 500 / 100 = 5, so it is 200 units
// wide and 100 high. The surface has to be initialised before the context that draws on it, which
// the order of the members ensures.
Sketch::Sketch(int pixelWidth, int pixelHeight, unsigned seed, double units)
    : m_pixelWidth(pixelWidth),
      m_pixelHeight(pixelHeight),
      m_scale(units > 0 ? std::min(pixelWidth, pixelHeight) / units : 1),
      m_surface(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixelWidth, pixelHeight)),
      m_cairo(cairo_create(m_surface)),
      m_random(seed) {
    cairo_scale(m_cairo, m_scale, m_scale);
    cairo_set_line_cap(m_cairo, CAIRO_LINE_CAP_ROUND);
    cairo_set_line_join(m_cairo, CAIRO_LINE_JOIN_ROUND);
}

Sketch::~Sketch() {
    cairo_destroy(m_cairo);
    cairo_surface_destroy(m_surface);
}

bool Sketch::save(const std::string& path) const {
    return cairo_surface_write_to_png(m_surface, path.c_str()) == CAIRO_STATUS_SUCCESS;
}

// The lambda captures nothing, as only then does it convert to the plain function pointer cairo
// wants; the string reaches it through the closure argument instead.
std::string Sketch::png() const {
    std::string bytes;
    const cairo_write_func_t append = [](void* to, const unsigned char* data, unsigned length) {
        static_cast<std::string*>(to)->append(reinterpret_cast<const char*>(data), length);
        return CAIRO_STATUS_SUCCESS;
    };
    cairo_surface_write_to_png_stream(m_surface, append, &bytes);
    return bytes;
}

// Colours are stored multiplied with alpha, so a fully transparent pixel is zero in all four bytes
// and no byte needs special treatment. The flush makes sure that finished drawing has reached the
// memory read here.
bool Sketch::isEmpty() const {
    cairo_surface_flush(m_surface);
    const unsigned char* bytes = cairo_image_surface_get_data(m_surface);
    const size_t size = static_cast<size_t>(cairo_image_surface_get_stride(m_surface)) * m_pixelHeight;
    return std::all_of(bytes, bytes + size, [](unsigned char byte) { return byte == 0; });
}

// A single drawn pixel at 4,7 gives {4, 7, 5, 8}. The fourth byte of a pixel is its alpha on a
// little-endian machine, and any alpha above 0 counts, so the faint rim of a glow widens the area
// too.
Sketch::Area Sketch::covered() const {
    cairo_surface_flush(m_surface);
    const unsigned char* bytes = cairo_image_surface_get_data(m_surface);
    const int stride = cairo_image_surface_get_stride(m_surface);
    Area area{m_pixelWidth, m_pixelHeight, 0, 0};
    for (int y = 0; y < m_pixelHeight; ++y)
        for (int x = 0; x < m_pixelWidth; ++x)
            if (bytes[y * stride + x * 4 + 3] != 0)
                area = {std::min(area.left, x), std::min(area.top, y), std::max(area.right, x + 1),
                        std::max(area.bottom, y + 1)};
    // A pixel that was found makes `right` at least 1, so 0 means that none was; the inverted
    // starting values must not get out then.
    return area.right == 0 ? Area{} : area;
}

// The generator yields 0 to 2^32 - 1, so the factor runs from 0 to just below 1. Each call uses up
// one number: an additional call anywhere changes everything random that is drawn after it.
double Sketch::random(double low, double high) {
    return low + (high - low) * (m_random() / 4294967296.0);
}

// The list must not be empty, since its size is the divisor.
Paint Sketch::pick(const std::vector<Paint>& paints) {
    return paints[m_random() % paints.size()];
}

// ---- Outlines

Sketch::Shape Sketch::box(double x, double y, double width, double height, double corner) {
    Shape shape;
    // The sides run clockwise from the top left, each with both its ends. A corner above 0 leaves
    // a gap between two sides, which the curve of trace() bends across; with 0 the two ends are
    // the same place and it is in the outline twice.
    const auto side = [&](Spot from, Spot to) {
        // About one spot every 12 units, so that uneven() can bend a long side along its way and
        // not just at its ends. A side of 100 gets 8 steps, 12.5 apart.
        const int steps = std::max(2, static_cast<int>(std::hypot(to.x - from.x, to.y - from.y) / 12));
        for (int i = 0; i <= steps; ++i)
            shape.push_back({from.x + (to.x - from.x) * i / steps, from.y + (to.y - from.y) * i / steps});
    };
    const double right = x + width, bottom = y + height;
    side({x + corner, y}, {right - corner, y});
    side({right, y + corner}, {right, bottom - corner});
    side({right - corner, bottom}, {x + corner, bottom});
    side({x, bottom - corner}, {x, y + corner});
    return shape;
}

Sketch::Shape Sketch::oval(double x, double y, double radiusX, double radiusY) {
    Shape shape;
    // Larger ovals get more spots: a radius of 60 gives 12 + 10 = 22. The loop stops before the
    // full turn, because trace() joins the last spot to the first.
    const int steps = 12 + static_cast<int>(std::max(radiusX, radiusY) / 6);
    for (int i = 0; i < steps; ++i) {
        const double angle = 2 * kPi * i / steps;
        shape.push_back({x + radiusX * std::cos(angle), y + radiusY * std::sin(angle)});
    }
    return shape;
}

Sketch::Shape Sketch::round(double x, double y, double width, double height, double radius) {
    Shape shape;
    // Five spots, 22.5 degrees apart. The first and last are sharp, and between two sharp spots
    // trace() draws a straight line, so the sides stay straight while the arcs are soft. The
    // radius should be at most half the shorter side, or the arcs pass each other.
    const auto quarter = [&](double middleX, double middleY, double from) {
        for (int i = 0; i <= 4; ++i) {
            const double angle = from + kPi / 2 * i / 4;
            shape.push_back({middleX + radius * std::cos(angle), middleY + radius * std::sin(angle),
                             i == 0 || i == 4 ? kSharp : !kSharp});
        }
    };
    const double right = x + width - radius, bottom = y + height - radius;
    quarter(x + radius, y + radius, kPi);
    quarter(right, y + radius, kPi * 1.5);
    quarter(right, bottom, 0);
    quarter(x + radius, bottom, kPi / 2);
    return shape;
}

// Tips and notches alternate, starting with a tip. As y grows downwards, the quarter turn taken
// off puts that tip straight up when `turn` is 0. With 4 points there are 8 spots, 45 degrees
// apart.
Sketch::Shape Sketch::star(Spot centre, double outer, double inner, int points, double turn) {
    Shape shape;
    for (int i = 0; i < points * 2; ++i) {
        const double angle = turn - kPi / 2 + kPi * i / points, radius = i % 2 ? inner : outer;
        shape.push_back({centre.x + radius * std::cos(angle), centre.y + radius * std::sin(angle), kSharp});
    }
    return shape;
}

// trace() then draws a polygon with straight edges.
Sketch::Shape Sketch::angular(Shape shape) {
    for (Spot& spot : shape) spot.sharp = kSharp;
    return shape;
}

Sketch::Shape Sketch::moved(Shape shape, double x, double y) {
    for (Spot& spot : shape) {
        spot.x += x;
        spot.y += y;
    }
    return shape;
}

// With the axis at 50, an x of 30 becomes 70. The spots keep their order, so the outline
// afterwards runs the other way round.
Sketch::Shape Sketch::mirrored(Shape shape, double axis) {
    for (Spot& spot : shape) spot.x = 2 * axis - spot.x;
    return shape;
}

// Each call takes two fresh random numbers a spot, so two calls for the same shape give different
// outlines. Where a fill and a clip have to match, call it once and keep the result. Sharp spots
// stay sharp.
Sketch::Shape Sketch::uneven(const Shape& shape, double by) {
    Shape result = shape;
    for (Spot& spot : result) {
        spot.x += random(-by, by);
        spot.y += random(-by, by);
    }
    return result;
}

/// A smooth curve through all spots; at a sharp one it has no direction to keep.
void Sketch::trace(const Shape& shape, Ends ends) {
    const bool closed = ends == Ends::Joined;
    const int count = static_cast<int>(shape.size());
    // The loop below asks for indexes from -1 to count + 1. A closed outline wraps them round; an
    // open one repeats its end spot in place of the missing neighbour. The shape needs at least
    // one spot.
    const auto at = [&](int i) {
        return closed ? shape[(i + count) % count] : shape[std::clamp(i, 0, count - 1)];
    };
    // Whatever path was there is dropped, so a caller that needs two outlines at once has to copy
    // the first, as body() does.
    cairo_new_path(m_cairo);
    cairo_move_to(m_cairo, shape[0].x, shape[0].y);
    for (int i = 0; i < (closed ? count : count - 1); ++i) {
        const Spot from = at(i), to = at(i + 1);
        // With `to` in place of the spot before, the offset below becomes zero and the control
        // point falls onto the sharp spot itself. If both ends are sharp, the piece is a straight
        // line.
        const Spot before = from.sharp ? to : at(i - 1), after = to.sharp ? from : at(i + 2);
        // A Catmull-Rom curve written as Bézier pieces: at each spot it runs parallel to the line
        // between the two neighbours. For x at 0, 12, 24 and 36, the piece from 12 to 24 gets
        // control points at 12 + 24 / 6 = 16 and 24 - 24 / 6 = 20.
        cairo_curve_to(m_cairo, from.x + (to.x - before.x) / 6, from.y + (to.y - before.y) / 6,
                       to.x - (after.x - from.x) / 6, to.y - (after.y - from.y) / 6, to.x, to.y);
    }
    if (closed) cairo_close_path(m_cairo);
}

// ---- Where to draw

void Sketch::inside(const Shape& shape, const std::function<void()>& draw) {
    // A cairo clip can only get smaller, so restoring the saved state is what lifts it again.
    // Nested calls therefore draw where all their shapes overlap.
    cairo_save(m_cairo);
    trace(shape);
    cairo_clip(m_cairo);
    draw();
    cairo_restore(m_cairo);
}

// Cairo applies the last transformation to a point first, so what is drawn is scaled, then turned,
// then moved. With origin 50,20, a quarter turn and scale 2, the point 10,0 becomes 20,0, then
// 0,20, and ends at 50,40. Line widths are scaled as well.
void Sketch::placed(Spot origin, double turn, double scale, const std::function<void()>& draw) {
    cairo_save(m_cairo);
    cairo_translate(m_cairo, origin.x, origin.y);
    cairo_rotate(m_cairo, turn);
    cairo_scale(m_cairo, scale, scale);
    draw();
    cairo_restore(m_cairo);
}

// A point at x lands at 2 * axis - x, as in mirrored(), but here everything `draw` does is turned
// over, gradients and letters included.
void Sketch::flipped(double axis, const std::function<void()>& draw) {
    cairo_save(m_cairo);
    cairo_translate(m_cairo, 2 * axis, 0);
    cairo_scale(m_cairo, -1, 1);
    draw();
    cairo_restore(m_cairo);
}

// Sets the picture aside, clears the sheet, lets `draw` work on the empty one and lays the copy
// back on top. While `draw` runs, the sheet no longer holds the earlier picture, so anything
// needed from it has to be taken before the call.
void Sketch::beneath(const std::function<void()>& draw) {
    cairo_surface_t* above = copied();
    cairo_save(m_cairo);
    cairo_set_operator(m_cairo, CAIRO_OPERATOR_CLEAR);
    cairo_paint(m_cairo);
    cairo_restore(m_cairo);
    draw();
    cairo_save(m_cairo);
    // The copy is in pixels; under the scale of the sheet it would be enlarged a second time.
    cairo_identity_matrix(m_cairo);
    cairo_set_source_surface(m_cairo, above, 0, 0);
    cairo_paint(m_cairo);
    cairo_restore(m_cairo);
    cairo_surface_destroy(above);
}

// ---- Filling

void Sketch::fill(const Shape& shape, Paint paint) {
    trace(shape);
    setPaint(m_cairo, paint);
    cairo_fill(m_cairo);
}

// Before `from` and beyond `to` the gradient goes on with its end colours, so the two spots may
// lie inside the shape. The context keeps its own reference to the pattern, which is why it can be
// released here.
void Sketch::fade(const Shape& shape, Spot from, Paint first, Spot to, Paint last) {
    cairo_pattern_t* pattern = cairo_pattern_create_linear(from.x, from.y, to.x, to.y);
    addStop(pattern, 0, first);
    addStop(pattern, 1, last);
    trace(shape);
    cairo_set_source(m_cairo, pattern);
    cairo_fill(m_cairo);
    cairo_pattern_destroy(pattern);
}

void Sketch::ball(const Shape& shape, Spot light, double reach, Paint first, Paint last) {
    cairo_pattern_t* pattern = cairo_pattern_create_radial(light.x, light.y, 0, light.x, light.y, reach);
    addStop(pattern, 0, first);
    addStop(pattern, 1, last);
    trace(shape);
    cairo_set_source(m_cairo, pattern);
    cairo_fill(m_cairo);
    cairo_pattern_destroy(pattern);
}

void Sketch::body(const Shape& shape, Paint paint, double depth) {
    const Bounds bounds(shape);
    // A depth of 0 stands for a fifth of the shorter side: a shape of 100 by 60 gets 12, so the
    // shaded crescent comes from a shift of 12 and the lit one from 5.4.
    if (depth == 0) depth = std::min(bounds.width(), bounds.height()) * 0.2;
    fade(shape, {bounds.left, bounds.top}, paint.lighter(0.16), {bounds.right, bounds.bottom},
         paint.shaded(0.16));
    // What the shape, moved towards the light, leaves open lies in the shade; and the other way round.
    const auto crescent = [&](double shift, Paint edge) {
        trace(shape);
        // Kept aside because the next trace() starts a new path.
        cairo_path_t* own = cairo_copy_path(m_cairo);
        trace(moved(shape, shift, shift));
        cairo_append_path(m_cairo, own);
        cairo_path_destroy(own);
        setPaint(m_cairo, edge);
        // With both outlines in one path, this rule fills only what lies in exactly one of them.
        // The clip set by inside() takes away the part outside the shape, and the crescent
        // remains. The rule is set back afterwards, as other fills count on the winding rule.
        cairo_set_fill_rule(m_cairo, CAIRO_FILL_RULE_EVEN_ODD);
        cairo_fill(m_cairo);
        cairo_set_fill_rule(m_cairo, CAIRO_FILL_RULE_WINDING);
    };
    inside(shape, [&] {
        // Shifted up and left, the copy uncovers the lower right edge; the call after it uncovers
        // the upper left one.
        crescent(-depth, paint.shaded(0.5).with(0.55 * paint.cover));
        crescent(depth * 0.45, paint.lighter(0.6).with(0.5 * paint.cover));
    });
}

void Sketch::wash(const Shape& shape, Paint paint, double strokes) {
    fill(shape, paint);
    cairo_save(m_cairo);
    trace(shape);
    cairo_clip(m_cairo);
    const Bounds bounds(shape);
    // The number of brush strokes grows with the area: 100 by 50 gives 6 + 10 = 16 at `strokes` 1.
    const int count = static_cast<int>(strokes * (6 + bounds.width() * bounds.height() / 500));
    for (int i = 0; i < count; ++i) {
        const double length = random(0.15, 0.5) * std::min(bounds.width(), 120.0);
        const Spot at{random(bounds.left, bounds.right), random(bounds.top, bounds.bottom)};
        const Paint shade = i % 2 ? paint.lighter(0.35) : paint.darker(0.25);
        line({{at.x - length / 2, at.y + random(-2, 2)}, at, {at.x + length / 2, at.y + random(-2, 2)}},
             random(2, 7), shade.with(paint.cover * random(0.05, 0.2)));
    }
    // The stroke is centred on the edge and the clip is still in force, so only its inner half
    // shows: a darker rim of 2.5 units.
    trace(shape);
    setPaint(m_cairo, paint.darker(0.4).with(paint.cover * 0.22));
    cairo_set_line_width(m_cairo, 5);
    cairo_stroke(m_cairo);
    cairo_restore(m_cairo);
}

// The cover falls quickly at first, to 40 % at 0.4 of the radius, then slowly to 0, so the circle
// shows no edge. cairo_arc would draw a line from a point left over in the path, so earlier
// drawing must have used its path up.
void Sketch::glow(Spot centre, double radius, Paint paint) {
    cairo_pattern_t* pattern = cairo_pattern_create_radial(centre.x, centre.y, 0, centre.x, centre.y, radius);
    addStop(pattern, 0, paint);
    addStop(pattern, 0.4, paint.with(paint.cover * 0.4));
    addStop(pattern, 1, paint.with(0));
    cairo_set_source(m_cairo, pattern);
    cairo_arc(m_cairo, centre.x, centre.y, radius, 0, 2 * kPi);
    cairo_fill(m_cairo);
    cairo_pattern_destroy(pattern);
}

// ---- Lines

void Sketch::line(const Shape& course, double width, Paint paint) {
    // The body of the stroke is a shape of its own: the two sides meet at both ends.
    Shape left, right;
    // The course needs at least two spots, as the place along it is divided by count - 1.
    const size_t count = course.size();
    for (size_t i = 0; i < count; ++i) {
        const Spot before = course[i ? i - 1 : 0], after = course[std::min(i + 1, count - 1)];
        // The lower limit keeps the division below from failing where neighbouring spots coincide.
        const double length = std::max(0.001, std::hypot(after.x - before.x, after.y - before.y));
        const double along = static_cast<double>(i) / static_cast<double>(count - 1);
        // Half the width follows a sine: for a width of 10 it is 0.75 at the ends and 5 in the
        // middle, before the random change of up to 15 %.
        const double half = width / 2 * (0.15 + 0.85 * std::sin(kPi * along)) * random(0.85, 1.15);
        // The direction of the course, turned by a quarter and brought to the length of half the
        // width.
        const Spot across{-(after.y - before.y) / length * half, (after.x - before.x) / length * half};
        left.push_back({course[i].x + across.x, course[i].y + across.y});
        right.push_back({course[i].x - across.x, course[i].y - across.y});
    }
    // The second side is added backwards, so that the outline goes up one side and returns on the
    // other without crossing itself in between.
    left.insert(left.end(), right.rbegin(), right.rend());
    fill(left, paint);
}

void Sketch::stroke(const Shape& course, double width, Paint paint) {
    trace(course, Ends::Open);
    setPaint(m_cairo, paint);
    cairo_set_line_width(m_cairo, width);
    cairo_stroke(m_cairo);
}

void Sketch::outline(const Shape& shape, double width, Paint paint) {
    trace(shape);
    setPaint(m_cairo, paint);
    cairo_set_line_width(m_cairo, width);
    cairo_stroke(m_cairo);
    // A second, lighter pass beside the first, as a pen does.
    trace(uneven(shape, width * 0.35));
    // The traced outline strays by up to 0.35 of the width either way, so for a width of 4 this
    // thinner pass wanders within 1.4 units of the first.
    setPaint(m_cairo, paint.with(paint.cover * 0.5));
    cairo_set_line_width(m_cairo, width * 0.5);
    cairo_stroke(m_cairo);
}

// ---- What the pictures are full of

void Sketch::leaf(Spot stem, double length, double angle, Paint paint) {
    // Places on the leaf as fractions of its length: `along` is 0 at the stem and 1 at the tip,
    // `aside` is the distance from the middle line. For a length of 10 and angle 0, at(0.3, 0.24)
    // lies 3 along and 2.4 beside the stem.
    const auto at = [&](double along, double aside) {
        return Spot{stem.x + length * (along * std::cos(angle) - aside * std::sin(angle)),
                    stem.y + length * (along * std::sin(angle) + aside * std::cos(angle))};
    };
    fill({at(0, 0), at(0.3, 0.24), at(0.65, 0.2), at(1, 0), at(0.65, -0.2), at(0.3, -0.24)}, paint);
    // The vein begins behind the stem, at -0.15, and so shows as a short stalk too.
    line({at(-0.15, 0.02), at(0.4, 0.02), at(0.9, 0)}, length * 0.07,
         paint.darker(0.35).with(paint.cover * 0.7));
}

// Paints are laid on in the order given, later ones over earlier ones, hence dark first. An empty
// list draws nothing.
void Sketch::foliage(Spot centre, double radiusX, double radiusY, const std::vector<Paint>& darkToLight) {
    const int layers = static_cast<int>(darkToLight.size());
    for (int layer = 0; layer < layers; ++layer) {
        // Each lighter layer is smaller and sits nearer to the light, up on the left.
        const double part = static_cast<double>(layer) / layers;
        // With three paints `part` is 0, 1/3 and 2/3, so the layers have about 1, 0.82 and 0.63 of
        // the full radius.
        const double shrink = 1 - 0.55 * part;
        const double size = 4 + std::min(radiusX, radiusY) * 0.09;
        // Enough leaves to cover the layer, whatever their size: radii of 80 and 50 give leaves of
        // 8.5 and, in the first layer, 177 + 12 = 189 of them. The 12 keep small crowns from
        // looking bare.
        const int count = static_cast<int>(radiusX * radiusY * shrink * 3.2 / (size * size)) + 12;
        for (int i = 0; i < count; ++i) {
            // The square root spreads the leaves evenly over the area; without it they would crowd
            // in the middle.
            const double angle = random(0, 2 * kPi), away = std::sqrt(random(0, 1)) * shrink;
            const Spot at{centre.x - radiusX * 0.28 * part + radiusX * away * std::cos(angle),
                          centre.y - radiusY * 0.32 * part + radiusY * away * std::sin(angle)};
            leaf(at, size * random(0.8, 1.4), random(0, 2 * kPi),
                 darkToLight[layer].darker(random(0, 0.15)).with(0.92));
        }
    }
}

void Sketch::wood(double x, double y, double width, double height, Paint paint, double corner) {
    // Made once and used for both the fill and the clip, so the veins end exactly at the uneven
    // edge.
    const Shape plank = uneven(box(x, y, width, height, corner), 0.6);
    fade(plank, {x, y}, paint.lighter(0.12), {x, y + height}, paint.darker(0.15));
    cairo_save(m_cairo);
    trace(plank);
    cairo_clip(m_cairo);
    // The grain runs along the longer side; a square counts as upright.
    const bool lying = width > height;
    const double length = lying ? width : height, breadth = lying ? height : width;
    for (double across = 1.5; across < breadth; across += random(1.6, 4)) {
        Shape vein;
        const double phase = random(0, 6), bend = random(0.3, 1.6);
        // A vein may begin before the edge or up to 30 % into the plank, and it runs on past the
        // far end, where the clip cuts it off.
        for (double along = random(-10, length * 0.3); along < length + 12; along += 12) {
            const double aside = across + bend * std::sin(along / 26 + phase);
            vein.push_back(lying ? Spot{x + along, y + aside} : Spot{x + aside, y + along});
        }
        // On a very short plank too few spots are left: with a length of 10 and a start at 3 there
        // are just 3 and 15.
        if (vein.size() < 3) continue;
        const Paint shade = random(0, 1) < 0.65 ? paint.darker(0.5) : paint.lighter(0.4);
        line(vein, random(0.6, 1.8), shade.with(random(0.15, 0.45)));
    }
    cairo_restore(m_cairo);
}

void Sketch::paper(const Shape& shape, Paint paint) {
    fill(shape, paint);
    cairo_save(m_cairo);
    trace(shape);
    cairo_clip(m_cairo);
    const Bounds bounds(shape);
    const double area = bounds.width() * bounds.height();
    // Both counts follow the area of the box around the shape: 300 by 300 gives 104 stains here
    // and 410 fibres below. What falls outside the shape is clipped.
    for (int i = 0; i < area / 900 + 4; ++i) {
        const Spot at{random(bounds.left, bounds.right), random(bounds.top, bounds.bottom)};
        const Paint stain = random(0, 1) < 0.5 ? paint.lighter(0.6) : paint.mixed({0xb07a3c}, 0.5);
        glow(at, random(10, 46), stain.with(random(0.05, 0.2)));
    }
    for (int i = 0; i < area / 220; ++i) {
        const Spot at{random(bounds.left, bounds.right), random(bounds.top, bounds.bottom)};
        const double length = random(2, 8), angle = random(0, kPi);
        line({at,
              {at.x + length * std::cos(angle) / 2, at.y + length * std::sin(angle) / 2 + random(-1, 1)},
              {at.x + length * std::cos(angle), at.y + length * std::sin(angle)}},
             0.8, Paint{0x8a5a2a}.with(random(0.04, 0.16)));
    }
    // The clip leaves the inner half of each stroke, 7, 4 and 1.5 units. They overlap, so the
    // cover rises in steps towards the edge, up to 1 - 0.87^3, about 0.34.
    for (const double width : {14.0, 8.0, 3.0}) {  // browned towards the edge
        trace(shape);
        setPaint(m_cairo, Paint{0x9a6127}.with(0.13));
        cairo_set_line_width(m_cairo, width);
        cairo_stroke(m_cairo);
    }
    cairo_restore(m_cairo);
}

void Sketch::goldLine(const Shape& course, double width) {
    gild(course, width, Ends::Open);
}

void Sketch::goldBorder(const Shape& shape, double width) {
    gild(shape, width, Ends::Joined);
}

// Three passes over each other make the metal: a wide dark one shifted down, the gold itself, and
// a narrow light one shifted up. For a width of 4 they are 6, 4 and 2 wide, shifted by 1.4, 0 and
// -0.48.
void Sketch::gild(const Shape& shape, double width, Ends ends) {
    const auto stroke = [&](double shift, double part, Paint paint) {
        Shape shifted = shape;
        for (Spot& spot : shifted) spot.y += shift;
        trace(shifted, ends);
        setPaint(m_cairo, paint);
        cairo_set_line_width(m_cairo, width * part);
        cairo_stroke(m_cairo);
    };
    stroke(width * 0.35, 1.5, {0x3a1f0c, 0.75});
    stroke(0, 1, {0xc98d2e});
    stroke(-width * 0.12, 0.5, {0xffe08a});
}

void Sketch::sparkle(Spot centre, double radius, Paint paint) {
    glow(centre, radius * 0.8, paint.with(0.6 * paint.cover));
    Shape rays = star(centre, radius, radius * 0.14, 4);
    fill(rays, paint);
}

void Sketch::letters(const std::string& text, Spot centre, const Lettering& lettering) {
    cairo_select_font_face(m_cairo, "WenQuanYi Micro Hei", CAIRO_FONT_SLANT_NORMAL, CAIRO_FONT_WEIGHT_BOLD);
    cairo_set_font_size(m_cairo, lettering.size);
    cairo_text_extents_t extents;
    cairo_text_extents(m_cairo, text.c_str(), &extents);
    cairo_new_path(m_cairo);
    // The ink is centred, not the advance of the text, so the bearing from the pen to the ink is
    // taken off. With a width of 80, a bearing of 3 and the centre at 100, the pen starts at 57
    // and the ink spans 60 to 140.
    cairo_move_to(m_cairo, centre.x - extents.width / 2 - extents.x_bearing,
                  centre.y - extents.height / 2 - extents.y_bearing);
    cairo_text_path(m_cairo, text.c_str());
    if (lettering.edgeWidth > 0) {
        setPaint(m_cairo, lettering.edge);
        // Doubled because the fill that follows covers the inner half, leaving `edgeWidth` outside
        // the letters. The path is preserved for that fill.
        cairo_set_line_width(m_cairo, lettering.edgeWidth * 2);
        cairo_stroke_preserve(m_cairo);
    }
    cairo_pattern_t* pattern =
        cairo_pattern_create_linear(0, centre.y - extents.height / 2, 0, centre.y + extents.height / 2);
    addStop(pattern, 0, lettering.top);
    addStop(pattern, 1, lettering.bottom);
    cairo_set_source(m_cairo, pattern);
    cairo_fill(m_cairo);
    cairo_pattern_destroy(pattern);
}

// Replaces what was on the sheet, whatever clip or transformation is set, because it bypasses the
// cairo context. The brush is asked for the middle of each pixel: at a scale of 5 the first one is
// at 0.1, 0.1.
void Sketch::eachPixel(const std::function<Paint(double x, double y)>& brush) {
    cairo_surface_flush(m_surface);
    unsigned char* pixels = cairo_image_surface_get_data(m_surface);
    const int stride = cairo_image_surface_get_stride(m_surface);
    for (int y = 0; y < m_pixelHeight; ++y) {
        for (int x = 0; x < m_pixelWidth; ++x) {
            const Paint paint = brush((x + 0.5) / m_scale, (y + 0.5) / m_scale);
            const double alpha = std::clamp(paint.cover, 0.0, 1.0);
            unsigned char* pixel = pixels + y * stride + x * 4;
            // Blue comes first in memory on a little-endian machine, hence the shift of 8 * i.
            // Cairo expects colours multiplied with alpha: a full channel at cover 0.5 is stored
            // as 128.
            for (int i = 0; i < 3; ++i)
                pixel[i] = static_cast<unsigned char>(std::lround(channel(paint.rgb, 8 * i) * alpha * 255));
            pixel[3] = static_cast<unsigned char>(std::lround(alpha * 255));
        }
    }
    // Tells cairo that the pixels were changed behind its back.
    cairo_surface_mark_dirty(m_surface);
}

// The scale comes from the pixels of the other sheet, not from its units: 400 by 200 pixels at a
// width of 100 are scaled by 0.25 and become 50 high.
void Sketch::stamp(const Sketch& other, Spot centre, double width) {
    const double scale = width / other.m_pixelWidth;
    cairo_save(m_cairo);
    cairo_translate(m_cairo, centre.x - width / 2, centre.y - other.m_pixelHeight * scale / 2);
    cairo_scale(m_cairo, scale, scale);
    cairo_set_source_surface(m_cairo, other.m_surface, 0, 0);
    cairo_pattern_set_filter(cairo_get_source(m_cairo), CAIRO_FILTER_BEST);
    cairo_paint(m_cairo);
    cairo_restore(m_cairo);
}

// ---- Over everything

cairo_surface_t* Sketch::copied() const {
    // The new surface starts out transparent, so painting onto it gives an exact copy. The caller
    // owns it and has to destroy it.
    cairo_surface_t* copy = cairo_image_surface_create(CAIRO_FORMAT_ARGB32, m_pixelWidth, m_pixelHeight);
    cairo_t* cairo = cairo_create(copy);
    cairo_set_source_surface(cairo, m_surface, 0, 0);
    cairo_paint(cairo);
    cairo_destroy(cairo);
    return copy;
}

void Sketch::rim(double width, Paint paint) {
    cairo_surface_t* solid = copied();  // without glows and shadows
    unsigned char* pixels = cairo_image_surface_get_data(solid);
    for (int i = 0; i < cairo_image_surface_get_stride(solid) * m_pixelHeight; i += 4) {
        // Alpha up to this value becomes 0 and the rest is stretched over the full range: 110
        // gives 0, 180 gives 123, and 255 stays. The colours need no change, as a mask uses the
        // alpha alone.
        constexpr int kSeeThrough = 110;
        pixels[i + 3] =
            static_cast<unsigned char>(std::max(0, pixels[i + 3] - kSeeThrough) * 255 / (255 - kSeeThrough));
    }
    cairo_surface_mark_dirty(solid);
    beneath([&] {
        cairo_save(m_cairo);
        cairo_identity_matrix(m_cairo);
        setPaint(m_cairo, paint);
        const double radius = width * m_scale;
        constexpr int kDirections = 16;
        // The silhouette is stamped in a circle, and whatever sticks out from under the picture
        // forms the line. The added 0.12 and 0.2 push it right and down: a radius of 10 pixels
        // reaches 12 below but only 8 above.
        for (int i = 0; i < kDirections; ++i) {
            const double angle = 2 * kPi * i / kDirections;
            cairo_mask_surface(m_cairo, solid, radius * (std::cos(angle) + 0.12),
                               radius * (std::sin(angle) + 0.2));
        }
        cairo_restore(m_cairo);
    });
    cairo_surface_destroy(solid);
}

void Sketch::shadow(double right, double down, double soft, Paint paint) {
    // The alpha alone, moved, and blurred by three running means in each direction.
    cairo_surface_flush(m_surface);
    const unsigned char* from = cairo_image_surface_get_data(m_surface);
    const int fromStride = cairo_image_surface_get_stride(m_surface);
    std::vector<float> alpha(static_cast<size_t>(m_pixelWidth) * m_pixelHeight, 0.0F), next = alpha;
    const int moveX = static_cast<int>(std::lround(right * m_scale));
    const int moveY = static_cast<int>(std::lround(down * m_scale));
    // Only places whose source lies on the sheet are visited, for shifts of either sign; the rest
    // keep the 0 they started with.
    for (int y = std::max(0, moveY); y < std::min(m_pixelHeight, m_pixelHeight + moveY); ++y)
        for (int x = std::max(0, moveX); x < std::min(m_pixelWidth, m_pixelWidth + moveX); ++x)
            alpha[y * m_pixelWidth + x] = from[(y - moveY) * fromStride + (x - moveX) * 4 + 3];

    // Half the window of one mean: `soft` 4 at a scale of 5 gives 10 pixels to each side, 21 in
    // all. At least 1, so there is some blur even at 0.
    const int reach = std::max(1, static_cast<int>(std::lround(soft * m_scale / 2)));
    // One routine serves rows and columns: `step` leads to the next value within a line,
    // `lineStep` to the next line.
    const auto blur = [&](int lines, int length, int lineStep, int step) {
        for (int line = 0; line < lines; ++line) {
            float sum = 0;
            const auto at = [&](int i) {
                return i < 0 || i >= length ? 0.0F : alpha[line * lineStep + i * step];
            };
            // The sum starts one value short of the full window; the loop adds the newest value
            // before it stores the mean and takes off the oldest after. So the work does not grow
            // with the reach.
            for (int i = -reach; i < reach; ++i) sum += at(i);
            for (int i = 0; i < length; ++i) {
                sum += at(i + reach);
                next[line * lineStep + i * step] = sum / static_cast<float>(2 * reach + 1);
                sum -= at(i - reach);
            }
        }
        // Brings the result back into `alpha`, where the next blur reads it.
        std::swap(alpha, next);
    };
    for (int pass = 0; pass < 3; ++pass) {
        blur(m_pixelHeight, m_pixelWidth, m_pixelWidth, 1);
        blur(m_pixelWidth, m_pixelHeight, 1, m_pixelWidth);
    }

    cairo_surface_t* mask = cairo_image_surface_create(CAIRO_FORMAT_A8, m_pixelWidth, m_pixelHeight);
    unsigned char* to = cairo_image_surface_get_data(mask);
    const int toStride = cairo_image_surface_get_stride(mask);
    // The mask pads its rows, so its stride may differ from the width. The clamp catches rounding
    // errors of the running sums, which could fall just below 0.
    for (int y = 0; y < m_pixelHeight; ++y)
        for (int x = 0; x < m_pixelWidth; ++x)
            to[y * toStride + x] =
                static_cast<unsigned char>(std::clamp(alpha[y * m_pixelWidth + x], 0.0F, 255.0F));
    cairo_surface_mark_dirty(mask);
    beneath([&] {
        cairo_save(m_cairo);
        cairo_identity_matrix(m_cairo);
        setPaint(m_cairo, paint);
        cairo_mask_surface(m_cairo, mask, 0, 0);
        cairo_restore(m_cairo);
    });
    cairo_surface_destroy(mask);
}

// Unlike inside(), this works on what is already drawn. The shape is filled on a layer of its own,
// and the operator multiplies the sheet with the alpha of that layer, so the cut edge stays
// smooth; the colour of the fill has no effect.
void Sketch::cut(const Shape& shape) {
    cairo_push_group(m_cairo);
    fill(shape, {0, 1});
    cairo_pattern_t* kept = cairo_pop_group(m_cairo);
    cairo_save(m_cairo);
    cairo_set_operator(m_cairo, CAIRO_OPERATOR_DEST_IN);
    cairo_set_source(m_cairo, kept);
    cairo_paint(m_cairo);
    cairo_restore(m_cairo);
    cairo_pattern_destroy(kept);
}

void Sketch::tint(Paint paint) {
    cairo_save(m_cairo);
    // Paints only in proportion to the alpha already there and leaves that alpha unchanged.
    cairo_set_operator(m_cairo, CAIRO_OPERATOR_ATOP);
    setPaint(m_cairo, paint);
    cairo_paint(m_cairo);
    cairo_restore(m_cairo);
}

void Sketch::grain(double strength) {
    cairo_surface_flush(m_surface);
    unsigned char* pixels = cairo_image_surface_get_data(m_surface);
    const int stride = cairo_image_surface_get_stride(m_surface);
    for (int y = 0; y < m_pixelHeight; ++y) {
        for (int x = 0; x < m_pixelWidth; ++x) {
            unsigned char* pixel = pixels + y * stride + x * 4;
            // One factor for all three colours, so the brightness changes but hardly the hue: a
            // strength of 0.1 gives 0.9 to 1.1. Empty pixels take a random number too, so the
            // count used depends on the sheet's size alone.
            const double factor = 1 + strength * random(-1, 1);
            for (int i = 0; i < 3; ++i)  // colours are multiplied with alpha, and may not exceed it
                pixel[i] = static_cast<unsigned char>(std::clamp(pixel[i] * factor, 0.0, double(pixel[3])));
        }
    }
    cairo_surface_mark_dirty(m_surface);
}

}  // namespace drawings
