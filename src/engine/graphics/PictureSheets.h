#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// Puts many small images on one texture: the fragment files of sprites, and the tiles of maps. A market full
/// of people, each drawn from ten files, then takes a few draw calls instead of hundreds.
class PictureSheets {
public:
    struct Place {
        engine::Ref<engine::Texture> texture;  ///< It lasts as long as anyone holds it.
        int x = 0;                             ///< Of the image's top left corner, in pixels.
        int y = 0;
    };

    struct Tiles {
        Place sheet;
        int width = 0;  ///< Of one tile, in pixels.
        int height = 0;
        int columns = 0;
        int rows = 0;

        Place at(int column, int row) const;  ///< Without a texture outside the image.
    };

    static PictureSheets* instance();
    Place add(const engine::Image& image);  ///< A large one gets a texture of its own.
    /// An image made of tiles. Neighbours in the image don't show at their edges.
    Tiles addTiles(const engine::Image& image, int width, int height);

private:
    Place addWithBorders(const engine::Image& bordered);
    void makeRoom(int width, int height);

    engine::Ref<engine::Texture> m_sheet;  // the one that is being filled, row by row
    int m_x = 0;
    int m_y = 0;
    int m_rowHeight = 0;
};
