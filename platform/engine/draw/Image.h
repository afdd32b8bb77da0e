#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"

namespace engine {

/// A picture in memory: 4 bytes a pixel (red, green, blue, straight alpha), row 0 on top.
class Image : public Object {
public:
    Image() = default;
    Image(int width, int height);  ///< Transparent black.

    /// PNG or JPEG, recognised by their content. When it returns false, the image is empty.
    bool decode(const unsigned char* bytes, size_t length);
    bool load(const std::string& name);
    bool savePng(const std::string& path) const;

    int width() const { return m_width; }
    int height() const { return m_height; }
    uint8_t* pixels() { return m_pixels.data(); }
    const uint8_t* pixels() const { return m_pixels.data(); }

private:
    void resize(int width, int height);
    bool decodePng(const unsigned char* bytes, size_t length);
    bool decodeJpeg(const unsigned char* bytes, size_t length);

    int m_width = 0;
    int m_height = 0;
    std::vector<uint8_t> m_pixels;
};

}  // namespace engine
