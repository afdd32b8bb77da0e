/*
 * Turns a list of pieces into one file for each, kept in memory until writeFiles. The blocks of
 * the list become DrawnPieces, which draw() fills in parallel, either from a Kind or from single
 * recipes. Only when all are drawn can middlesOf find the middle that pieces of one kind share for
 * each part. The constructor then goes through the pieces in the order of the list, lays the parts
 * of each out on one sheet and notes their places for part().
 */
#include "tools/pack/figures/Wardrobe.h"

#include <algorithm>
#include <cmath>
#include <memory>
#include <vector>

#include "tools/pack/ByteWriter.h"
#include "tools/pack/Source.h"
#include "tools/pack/drawings/OnAllCores.h"
#include "tools/pack/drawings/Palette.h"
#include "tools/pack/drawings/Recipe.h"
#include "tools/pack/figures/Kind.h"

namespace fs = std::filesystem;

namespace figures {

namespace {

// The names are compared as text, and the first match wins. The pointer leads into the global
// lists, so it outlives the search.
const Kind* findKind(const std::string& name) {
    for (const std::vector<Kind>* book :
         {&kBeastKinds, &kClothesKinds, &kEffectKinds, &kHeadKinds, &kMountKinds, &kWeaponKinds})
        for (const Kind& kind : *book)
            if (kind.name == name) return &kind;
    return nullptr;
}

/// A part without the empty sheet around it.
struct DrawnPart {
    std::string name;
    std::unique_ptr<Sketch> picture;
    Sketch::Area area;  ///< Seen from the joint, in pixels of the picture.
};

// One job for draw(): the source is set beforehand, and draw() fills in the rest. Fineness stays 1
// for "pictures", whose pixels are pixels on the map.
struct DrawnPiece {
    pack::SourceBlock source;
    int number = 0;
    std::string kind = {};
    double fineness = 1;
    std::vector<DrawnPart> parts = {};
};

/// The words that are left, up to a remark.
std::vector<std::string> detailsIn(pack::SourceLine& line) {
    std::vector<std::string> details;
    while (!line.atEnd() && !line.startsWith('#')) details.push_back(line.word("a detail"));
    return details;
}

/// Cuts the part out of a square sheet with the joint in its middle.
DrawnPart cutOut(const std::string& name, const Sketch& sheet, int middle) {
    Sketch::Area area = sheet.covered();
    // Nothing was drawn, as for the wing of a beast without wings. One pixel at the joint keeps
    // the part in the file and its picture from having no size.
    if (area.right == 0)
        area = {middle, middle, middle + 1, middle + 1};  // it is there, though it doesn't show
    // Whatever touches the border may have been cut off there, so touching already counts as too
    // far. With a middle of 65 the sheet is 130 wide, and a part must stay within 1 to 129.
    if (std::min(area.left, area.top) == 0 || std::max(area.right, area.bottom) == 2 * middle)
        throw std::runtime_error("its part \"" + name + "\" reaches too far from its joint");
    auto picture = std::make_unique<Sketch>(area.right - area.left, area.bottom - area.top, 0);
    const double joint = middle;
    // Keeps the scale and only shifts. For an area from (50, 40) to (90, 100) and a middle of 65,
    // the joint lands at (15, 25) of a 40x60 picture, and the area returned is -15, -25, 25, 35.
    picture->stamp(sheet, {joint - area.left, joint - area.top}, 2 * joint);
    return {name,
            std::move(picture),
            {area.left - middle, area.top - middle, area.right - middle, area.bottom - middle}};
}

void drawKind(const Kind& kind, Details& details, DrawnPiece& piece) {
    constexpr double kInkWidth = 0.85;
    piece.fineness = kind.fineness;
    // Half the side of the sheet in picture pixels, rounded up: a reach of 90 at size 0.36 and
    // fineness 2 gives 64.8, so 65.
    const int middle = static_cast<int>(std::ceil(kind.reach * kind.size * kind.fineness));
    for (const std::string& part : kind.parts) {
        // The units across follow from the rounded size, so rounding adds room and leaves the
        // scale alone: 130 pixels at 0.72 a unit are about 180.6 units.
        Sketch sheet(2 * middle, 2 * middle, 1, 2 * middle / (kind.size * kind.fineness));
        sheet.placed({sheet.width() / 2, sheet.height() / 2}, 0, 1, [&] { kind.draw(sheet, details, part); });
        // The ink width is in pixels on the map; dividing by the size turns it into units, so that
        // large and small kinds get equally thick lines.
        if (kind.isInked && !sheet.isEmpty()) sheet.rim(kInkWidth / kind.size, drawings::kInk.darker(0.3));
        piece.parts.push_back(cutOut(part, sheet, middle));
    }
}

void drawPicture(pack::SourceLine line, DrawnPiece& piece) {
    const std::string name = line.word("the name of a part");
    const auto [width, height] = line.pair("a size", 'x', 1, 1024);
    const std::string recipeName = line.word("a recipe");
    const drawings::Recipe* recipe = drawings::findRecipe(recipeName);
    if (!recipe) line.refuse("no recipe draws a \"" + recipeName + "\"");
    Details details(detailsIn(line));
    auto picture = std::make_unique<Sketch>(width, height, 1, recipe->units);
    recipe->draw(*picture, details);
    details.expectAllUsed();
    // The joint of a picture is its middle. A width of 41 reaches from -20 to 21.
    const int left = -width / 2, top = -height / 2;
    piece.parts.push_back({name, std::move(picture), {left, top, left + width, top + height}});
}

// Runs on several threads at once and writes to its own piece only. It works on a copy of the
// line, which also says where an error is reported.
void draw(DrawnPiece& piece) {
    pack::SourceLine line = piece.source.line;
    try {
        piece.number = line.integer("the number of a piece", 1, INT32_MAX);
        piece.kind = line.word("a kind of piece");
        if (piece.kind == "pictures") {
            for (const pack::SourceBlock& picture : piece.source.inner) {
                // From here on, errors are reported at the line of this picture instead of the
                // first line of the piece.
                line = picture.line;
                drawPicture(line, piece);
            }
            return;
        }
        const Kind* kind = findKind(piece.kind);
        if (!kind) line.refuse("there is no kind \"" + piece.kind + "\"");
        Details details(detailsIn(line));
        drawKind(*kind, details, piece);
        // Checked after all parts are drawn, because a detail may matter to just one of them.
        details.expectAllUsed();
    } catch (const pack::SourceError&) {
        // This error already names its line, so it must not be wrapped again below.
        throw;
    } catch (const std::exception& error) {
        line.refuse(error.what());
    }
}

std::vector<DrawnPiece> drawAll(const fs::path& list) {
    std::vector<DrawnPiece> pieces;
    // The vector is complete before the drawing starts; growing it later would move pieces that
    // other threads are filling.
    for (const pack::SourceBlock& block : pack::readBlocks(list)) pieces.push_back({.source = block});

    drawings::onAllCores(pieces.size(), [&](size_t at) { draw(pieces[at]); });
    return pieces;
}

/// Where the parts of one kind have their middle: half-way between the farthest edges that any of them
/// reaches.
using Middles = std::map<std::pair<std::string, std::string>, std::pair<int, int>>;

// Joins the areas of each part over all pieces of a kind. The first area seeds the union, since a
// start from zeros would always draw in the joint. Areas from -15 to 25 and from -20 to 24 join to
// -20 to 25, whose middle is 2 after integer division.
Middles middlesOf(const std::vector<DrawnPiece>& pieces) {
    std::map<std::pair<std::string, std::string>, Sketch::Area> reached;
    for (const DrawnPiece& piece : pieces)
        for (const DrawnPart& part : piece.parts) {
            Sketch::Area& all = reached.try_emplace({piece.kind, part.name}, part.area).first->second;
            all = {std::min(all.left, part.area.left), std::min(all.top, part.area.top),
                   std::max(all.right, part.area.right), std::max(all.bottom, part.area.bottom)};
        }
    Middles middles;
    for (const auto& [part, area] : reached)
        middles[part] = {(area.left + area.right) / 2, (area.top + area.bottom) / 2};
    return middles;
}

}  // namespace

Wardrobe::Wardrobe(const fs::path& list) {
    const std::vector<DrawnPiece> drawn = drawAll(list);
    const Middles middles = middlesOf(drawn);
    constexpr int kWidest = 1024, kGap = 2;  // a gap, so that no part shows the edge of the next one

    for (const DrawnPiece& piece : drawn) {
        // The drawing is done by now, so of two pieces with one number the later in the list is
        // refused.
        if (has(piece.number)) piece.source.line.refuse("this number is taken");
        Piece& made = m_pieces[piece.number];

        // The parts lie in rows, each with its middle in the middle of its place.
        pack::ByteWriter places;
        places.byte(0);  // covers what lies behind
        places.byte(static_cast<int>(piece.parts.size()));
        std::vector<drawings::Spot> centres;
        int x = 0, y = 0, rowHeight = 0, width = 1;
        for (const DrawnPart& part : piece.parts) {
            const auto [middleX, middleY] = middles.at({piece.kind, part.name});
            // The place is symmetric around the shared middle, so it can be wider than the part:
            // with a middle of 2, an area from -15 to 25 gets a half width of 23, thus 46 pixels
            // for 40. That way a part sits right whichever piece of its kind is worn.
            const int halfWidth = std::max(middleX - part.area.left, part.area.right - middleX),
                      halfHeight = std::max(middleY - part.area.top, part.area.bottom - middleY);
            // A part that is too wide by itself still gets a row, since x is 0 there.
            if (x > 0 && x + 2 * halfWidth > kWidest) {
                x = 0;
                y += rowHeight + kGap;
                rowHeight = 0;
            }
            // Taken before the part is added below, so the first one gets 0.
            const int fragment = static_cast<int>(made.parts.size());
            made.parts[part.name] = {
                fragment, {middleX / piece.fineness, middleY / piece.fineness}, piece.fineness};
            places.byte(fragment);
            for (const int value : {x, y, 2 * halfWidth, 2 * halfHeight}) places.shortInt(value);
            const Sketch::Area& area = part.area;
            // The middle of the part's own area, which is where stamp() wants it. In the example
            // above with x at 0 this is 23 - 2 + 5 = 26, so the 40 pixels cover 6 to 46.
            centres.push_back({x + halfWidth - middleX + (area.left + area.right) / 2.0,
                               y + halfHeight - middleY + (area.top + area.bottom) / 2.0});
            x += 2 * halfWidth + kGap;
            width = std::max(width, x);
            rowHeight = std::max(rowHeight, 2 * halfHeight);
        }
        // The size is known only after all places are, hence the second loop for the stamping.
        // Without any parts the sheet is still one pixel.
        Sketch sheet(width, std::max(1, y + rowHeight), 0);
        for (size_t i = 0; i < centres.size(); ++i)
            sheet.stamp(*piece.parts[i].picture, centres[i],
                        piece.parts[i].area.right - piece.parts[i].area.left);

        pack::ByteWriter file;
        file.byte(0);
        const std::string image = sheet.png();
        file.integer(static_cast<int32_t>(image.size()));
        file.raw(image);
        file.raw(places.bytes());
        made.file = file.bytes();
    }
}

// The pointer leads into this wardrobe and is good for as long as the wardrobe lives.
const Part* Wardrobe::part(int piece, const std::string& name) const {
    const auto found = m_pieces.find(piece);
    if (found == m_pieces.end()) return nullptr;
    const auto part = found->second.parts.find(name);
    return part == found->second.parts.end() ? nullptr : &part->second;
}

void Wardrobe::writeFiles(const fs::path& folder) const {
    for (const auto& [number, piece] : m_pieces)
        pack::writeFile(folder / "fra" / (std::to_string(number) + ".fra"), piece.file);
}

}  // namespace figures
