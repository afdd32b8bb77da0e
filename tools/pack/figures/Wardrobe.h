#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "tools/pack/drawings/Sketch.h"

namespace figures {

/// One part of a piece, as figures place it.
struct Part {
    int fragment = 0;       ///< Its number in the file of the piece.
    drawings::Spot centre;  ///< Where its middle lies, seen from the joint, in pixels of the map.
    double fineness = 1;    ///< Pixels of the picture in a pixel of the map.
};

/// Everything that figures are put together from: hair, coats, swords, the legs of beasts, the sparks of
/// spells. Each piece lies in a file of its own, "fra/NUMBER.fra". Those of one kind fit the same joints, so
/// that a figure changes its coat by looking into another file.
///
///     10001  hair  hair=spiky hair-colour=#8a4a24    a kind from Kind.h, and what is special about this one
///     4001   pictures                                pictures as the lists in resources/drawings have them,
///       loaf  40x40  bread                           each with its name
class Wardrobe {
public:
    /// Draws all pieces of a list, on all cores. Throws pack::SourceError for a line that can't be drawn.
    explicit Wardrobe(const std::filesystem::path& list);

    bool has(int piece) const { return m_pieces.contains(piece); }
    const Part* part(int piece, const std::string& name) const;  ///< Null when there is none.

    void writeFiles(const std::filesystem::path& folder) const;

private:
    struct Piece {
        std::map<std::string, Part> parts;
        std::string file;
    };
    std::map<int, Piece> m_pieces;
};

}  // namespace figures
