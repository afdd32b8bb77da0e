#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// Puts the images of many fragment files on one texture. A market full of people, each drawn from ten files,
/// then takes a few draw calls instead of hundreds.
class PictureSheets {
public:
    struct Place {
        engine::Ref<engine::Texture> texture;  ///< It lasts as long as anyone holds it.
        int x = 0;                             ///< Of the image's top left corner, in pixels.
        int y = 0;
    };

    static PictureSheets* instance();
    Place add(const engine::Image& image);  ///< A large one gets a texture of its own.

private:
    void makeRoom(int width, int height);

    engine::Ref<engine::Texture> m_sheet;  // the one that is being filled, row by row
    int m_x = 0;
    int m_y = 0;
    int m_rowHeight = 0;
};
