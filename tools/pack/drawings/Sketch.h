#pragma once

#include <cairo.h>

#include <functional>
#include <random>
#include <string>
#include <vector>

namespace drawings {

/// A colour as 0xRRGGBB, and how much it covers: from 0, nothing, to 1.
struct Paint {
    unsigned rgb = 0;
    double cover = 1;

    Paint with(double newCover) const { return {rgb, newCover}; }
    Paint mixed(Paint other, double part) const;  ///< Part 0 is this one, 1 the other.
    Paint lighter(double part) const { return mixed({0xfff3d0}, part); }  ///< As the evening sun lights it.
    Paint darker(double part) const { return mixed({0x2a1509}, part); }
    Paint shaded(double part) const;  ///< Darker and warmer: for the shaded side of a body.
};

constexpr bool kSharp = true;

/// A point of an outline. An outline is a soft curve through its spots, with a corner at each sharp one.
struct Spot {
    double x = 0;
    double y = 0;
    bool sharp = false;
};

/// A sheet to draw on by hand: shapes come out a little uneven, washes show the brush, and lines swell and
/// thin out. The same seed gives the same picture. y grows downwards; the light comes from the upper left.
class Sketch {
public:
    using Shape = std::vector<Spot>;  ///< A closed outline, or the course of a line.

    /// The shorter side of the sheet measures `units`; 0 makes one unit a pixel.
    Sketch(int pixelWidth, int pixelHeight, unsigned seed, double units = 0);
    ~Sketch();
    Sketch(const Sketch&) = delete;
    Sketch& operator=(const Sketch&) = delete;

    bool save(const std::string& path) const;  ///< As PNG.
    std::string png() const;
    bool isEmpty() const;  ///< Whether nothing shows.
    /// A part of the sheet, in pixels. `right` and `bottom` are the first ones outside.
    struct Area {
        int left = 0;
        int top = 0;
        int right = 0;
        int bottom = 0;
    };
    Area covered() const;  ///< The smallest area that has everything drawn so far.
    double width() const { return m_pixelWidth / m_scale; }
    double height() const { return m_pixelHeight / m_scale; }

    double random(double low, double high);
    Paint pick(const std::vector<Paint>& paints);

    // Outlines.
    static Shape box(double x, double y, double width, double height, double corner = 0);
    static Shape round(double x, double y, double width, double height, double radius);  ///< Quarter circles.
    static Shape oval(double x, double y, double radiusX, double radiusY);
    static Shape star(Spot centre, double outer, double inner, int points, double turn = 0);
    static Shape angular(Shape shape);  ///< With every spot sharp.
    static Shape moved(Shape shape, double x, double y);
    static Shape mirrored(Shape shape, double axis);  ///< At the upright line x = axis.
    Shape uneven(const Shape& shape, double by);      ///< As a calm hand would draw it.

    // Where to draw. Each holds only for what `draw` draws.
    void inside(const Shape& shape, const std::function<void()>& draw);
    /// Moves 0,0 to `origin`, turns everything clockwise by `turn` radians, and scales it.
    void placed(Spot origin, double turn, double scale, const std::function<void()>& draw);
    void flipped(double axis,
                 const std::function<void()>& draw);  ///< Left and right of x = axis change places.
    void beneath(const std::function<void()>& draw);  ///< Under everything drawn so far.

    // Filling.
    void fill(const Shape& shape, Paint paint);
    void fade(const Shape& shape, Spot from, Paint first, Spot to, Paint last);
    void ball(const Shape& shape, Spot light, double reach, Paint first,
              Paint last);                                           ///< Fades around a spot.
    void wash(const Shape& shape, Paint paint, double strokes = 1);  ///< Uneven, with a darker rim.
    void body(const Shape& shape, Paint paint, double depth = 0);    ///< Round, with a lit and a shaded side.
    void glow(Spot centre, double radius, Paint paint);

    // Lines.
    void line(const Shape& course, double width, Paint paint);    ///< Thin at both ends.
    void stroke(const Shape& course, double width, Paint paint);  ///< Of even width, with round ends.
    void outline(const Shape& shape, double width, Paint paint);

    // What the pictures are full of.
    void leaf(Spot stem, double length, double angle, Paint paint);
    void foliage(Spot centre, double radiusX, double radiusY, const std::vector<Paint>& darkToLight);
    void wood(double x, double y, double width, double height, Paint paint, double corner = 2);
    void paper(const Shape& shape, Paint paint);
    void goldLine(const Shape& course, double width);
    void goldBorder(const Shape& shape, double width);
    void sparkle(Spot centre, double radius, Paint paint = {0xfffbe6});

    struct Lettering {
        double size = 0;
        Paint top;     ///< The letters fade from this one
        Paint bottom;  ///< to this one.
        Paint edge;
        double edgeWidth = 0;
    };
    void letters(const std::string& text, Spot centre, const Lettering& lettering);

    /// Fills the sheet pixel by pixel. The brush gets the place in units, and returns the paint.
    void eachPixel(const std::function<Paint(double x, double y)>& brush);
    void stamp(const Sketch& other, Spot centre, double width);  ///< A smaller picture on this one.

    // Over everything drawn so far.
    void rim(double width, Paint paint);  ///< An ink line around everything solid, thicker at the bottom.
    void shadow(double right, double down, double soft, Paint paint);  ///< On the ground behind it.
    void cut(const Shape& shape);                                      ///< Removes everything outside.
    void tint(Paint paint);       ///< Colours what is drawn; empty places stay empty.
    void grain(double strength);  ///< The tooth of the paper.

private:
    enum class Ends { Open, Joined };

    void trace(const Shape& shape, Ends ends = Ends::Joined);
    void gild(const Shape& shape, double width, Ends ends);
    cairo_surface_t* copied() const;

    int m_pixelWidth;
    int m_pixelHeight;
    double m_scale;  ///< Pixels in a unit.
    cairo_surface_t* m_surface;
    cairo_t* m_cairo;
    std::mt19937 m_random;
};

}  // namespace drawings
