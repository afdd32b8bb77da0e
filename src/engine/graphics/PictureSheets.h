#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// Texture atlases: many small images on one texture, from the fragment files of sprites to the pictures of
/// maps. A market full of people, each drawn from ten files, then takes a few draw calls instead of hundreds.
///
/// A single image is never removed. Instead, `startAfresh` empties all sheets with each new scene and each
/// new map. Sprites and maps that are still there add their images again when they are next drawn.
class PictureSheets {
public:
    struct Place {
        engine::Texture* texture() const;  ///< Null without an image, and after the next `startAfresh`.

        int x = 0;  ///< Of the image's top left corner, in pixels.
        int y = 0;
        engine::Texture* sheet = nullptr;
        int start = 0;  ///< Counts the calls of `startAfresh` before it was added.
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
    Place addAlone(const engine::Image& image);  ///< Any image gets its own.
    /// Adds an image made of tiles. A tile that is drawn shows nothing of its neighbours at its edges.
    Tiles addTiles(const engine::Image& image, int width, int height);

private:
    Place addWithBorders(const engine::Image& bordered);
    void makeRoom(int width, int height);

    int m_start = 0;
    std::vector<engine::Ref<engine::Texture>> m_others;  // full sheets, and textures of single images
    engine::Ref<engine::Texture> m_sheet;                // the one that is being filled, row by row
    int m_x = 0;
    int m_y = 0;
    int m_rowHeight = 0;
};
