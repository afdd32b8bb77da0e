#pragma once

#include "tools/pack/drawings/Details.h"
#include "tools/pack/drawings/Sketch.h"

// What all icons share. They are drawn on a sheet of 100 x 100 units.
namespace drawings {

/// A round body with an inner ink line.
void inked(Sketch& sketch, const Sketch::Shape& shape, Paint paint, double depth = 0);

/// The last touch: an ink line around everything, and a soft shadow.
void finishIcon(Sketch& sketch);

/// Draws the picture of another recipe onto this one. Both recipes use the same details.
void shownWithin(Sketch& sketch, const std::string& recipe, Details& details, Spot centre, double width);

/// A cut stone with lit and shaded faces.
void jewel(Sketch& sketch, Spot centre, double radius, Paint paint);

void mapleLeaf(Sketch& sketch, Spot centre, double radius, double turn, Paint paint);
void flame(Sketch& sketch, Spot foot, double height, Paint outer, Paint inner);
void drop(Sketch& sketch, Spot centre, double radius, Paint paint);
void heart(Sketch& sketch, Spot centre, double radius, Paint paint);
void paw(Sketch& sketch, Spot centre, double radius, Paint paint);

/// One of the five styles of clothes and weapons in the game: its colours, and the sign on each piece.
struct Make {
    Paint cloth;
    Paint trim;
    Paint metal;
    Paint stone;
    void (*sign)(Sketch& sketch, Spot centre, double radius);
    double splendour;  ///< From 0, for everyday things, to 1.

    static const Make& of(Details& details);  ///< The one that the detail "make=" names.
    static const Make& named(const std::string& name);
};

/// The light that only splendid makes give off.
void splendour(Sketch& sketch, const Make& make, const std::vector<Spot>& sparkles);

}  // namespace drawings
