#pragma once

#include <cairo.h>

#include <random>
#include <string>
#include <vector>

/// Paint: 0xRRGGBB and how much it covers.
struct Paint {
    unsigned rgb = 0;
    double cover = 1;

    Paint with(double newCover) const { return {rgb, newCover}; }
    Paint mixed(Paint other, double part) const;  ///< Part 0 is this one, 1 the other.
    Paint lighter(double part) const { return mixed({0xfff3d0}, part); }
    Paint darker(double part) const { return mixed({0x2a1509}, part); }
};

struct Spot {
    double x = 0;
    double y = 0;
};

/// A sheet to draw on by hand: shapes come out a little uneven, washes show the brush, and lines swell and
/// thin out. The same seed gives the same picture. y grows downwards.
class Sketch {
public:
    using Shape = std::vector<Spot>;  ///< A closed outline, or the course of a line.

    Sketch(int width, int height, unsigned seed);
    ~Sketch();
    Sketch(const Sketch&) = delete;
    Sketch& operator=(const Sketch&) = delete;

    bool save(const std::string& path) const;  ///< As PNG.
    int width() const { return m_width; }
    int height() const { return m_height; }

    double random(double low, double high);
    Paint pick(const std::vector<Paint>& paints);

    // Outlines.
    static Shape box(double x, double y, double width, double height, double corner = 0);
    static Shape oval(double x, double y, double radiusX, double radiusY);
    Shape uneven(const Shape& shape, double by);  ///< As a calm hand would draw it.

    // Filling.
    void fill(const Shape& shape, Paint paint);
    void fade(const Shape& shape, Spot from, Paint first, Spot to, Paint last);
    void wash(const Shape& shape, Paint paint, double strokes = 1);  ///< Uneven, with a darker rim.
    void glow(Spot centre, double radius, Paint paint);

    // Lines.
    void line(const Shape& course, double width, Paint paint);  ///< Thin at both ends.
    void outline(const Shape& shape, double width, Paint paint);

    // What the pictures are full of.
    void leaf(Spot stem, double length, double angle, Paint paint);
    void foliage(Spot centre, double radiusX, double radiusY, const std::vector<Paint>& darkToLight);
    void wood(double x, double y, double width, double height, Paint paint, double corner = 2);
    void paper(const Shape& shape, Paint paint);
    void goldLine(const Shape& course, double width);
    void goldBorder(const Shape& shape, double width);
    void grain(double strength);  ///< The tooth of the paper, over everything drawn so far.

private:
    enum class Ends { Open, Joined };

    void trace(const Shape& shape, Ends ends = Ends::Joined);
    void gild(const Shape& shape, double width, Ends ends);

    int m_width;
    int m_height;
    cairo_surface_t* m_surface;
    cairo_t* m_cairo;
    std::mt19937 m_random;
};
