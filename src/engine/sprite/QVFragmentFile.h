#pragma once

#include <cstdint>
#include <vector>

#include "engine/graphics/PictureSheets.h"
#include "platform/engine/base/Object.h"

class QVDataBlock;

/// One picture of a fragment file, in pixels from the top left of the file's image.
struct QVFragment {
    int16_t id = 0;
    int16_t x = 0;
    int16_t y = 0;
    int16_t width = 0;
    int16_t height = 0;
};

/// One piece of a figure, such as a hat or a sword. Its image has a picture of the piece from each side; the
/// fragments tell where these pictures lie. All sprites that wear the piece share the file.
class QVFragmentFile : public engine::Object {
public:
    explicit QVFragmentFile(int number) : m_number(number) {}
    bool initWithBytes(QVDataBlock& in);
    void clean();

    int getNumber() const { return m_number; }
    int getFragmentCount() const { return static_cast<int>(m_fragments.size()); }
    const QVFragment* getFragment(int id) const;  ///< The first with this id, or null.

    /// Null when the file has no image, or one that can't be decoded. The first call in each scene decodes
    /// the image, which takes time: code that only measures a figure doesn't call this.
    engine::Texture* getTexture();
    // Where the image begins in the texture, which also holds other images. Only known after `getTexture`.
    int getTextureX() const { return m_picture.x; }
    int getTextureY() const { return m_picture.y; }
    unsigned getSrcBlend() const;
    unsigned getDestBlend() const;

private:
    void decodeImage();
    bool isInside(const engine::Image& image) const;

    int m_number;
    int m_blendMode = 0;
    std::vector<QVFragment> m_fragments;
    std::vector<uint8_t> m_encodedImage;
    PictureSheets::Place m_picture;

    // Values of the header that nobody uses yet.
    int m_version = 0;
    int16_t m_reserved1 = 0;
    int16_t m_reserved2 = 0;
};
