#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// Texture atlases: many small images on one texture, from the fragment files of sprites to the pictures of
/// maps. A market full of people, each drawn from ten files, then takes a few draw calls instead of hundreds.
///
/// Nothing is ever taken off a sheet. Instead all start afresh with each scene and each map, and who is still
/// there adds his image again when he is next drawn.
class PictureSheets {
public:
    struct Place {
        engine::Texture* texture() const;  ///< Null for no image, and once the sheets have started afresh.

        int x = 0;  ///< Of the image's top left corner, in pixels.
        int y = 0;
        engine::Texture* sheet = nullptr;
        int start = 0;  ///< After which it was added.
    };

    struct Tiles {
        Place place;
        int width = 0;  ///< Of one tile, in pixels.
        int height = 0;
        int columns = 0;
        int rows = 0;

        Place at(int column, int row) const;  ///< Without a texture outside the image.
    };

    static PictureSheets* instance();
    void startAfresh();

    Place add(const engine::Image& image);       ///< A large one gets a texture of its own.
    Place addAlone(const engine::Image& image);  ///< Any gets one here.
    /// An image made of tiles. Neighbours in the image don't show at their edges.
    Tiles addTiles(const engine::Image& image, int width, int height);

private:
    Place addWithBorders(const engine::Image& bordered);
    void makeRoom(int width, int height);

    int m_start = 0;
    std::vector<engine::Ref<engine::Texture>> m_others;  // full ones, and those of images that lie alone
    engine::Ref<engine::Texture> m_sheet;                // the one that is being filled, row by row
    int m_x = 0;
    int m_y = 0;
    int m_rowHeight = 0;
};
