#pragma once

#include <filesystem>
#include <map>
#include <string>

#include "tools/pack/drawings/Sketch.h"

namespace figures {

/// One part of a piece, as figures place it.
struct Part {
    int fragment = 0;       ///< Its number in the file of the piece.
    drawings::Spot centre;  ///< Its middle, relative to the joint, in pixels on the map.
    double fineness = 1;    ///< Pixels of the picture for each pixel on the map.
};

/// The pieces that figures are made of: hair, coats, swords, the legs of beasts, the sparks of spells. Each
/// piece has a file of its own, "fra/NUMBER.fra". All pieces of one kind fit the same joints: to change a
/// figure's coat, the game only reads another file.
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
