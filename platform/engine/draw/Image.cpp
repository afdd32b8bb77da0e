#include "platform/engine/draw/Image.h"

#include <SDL_image.h>

#include <cstring>
#include <memory>

#include "platform/engine/base/Files.h"

namespace engine {

namespace {

constexpr int kBytesPerPixel = 4;

using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;

/// A cut JPEG decodes to a picture with a grey rest; a whole one ends its pixels with a mark.
bool isCutJpeg(const unsigned char* bytes, size_t length) {
    constexpr unsigned char kMarker = 0xFF, kStartOfScan = 0xDA, kEndOfImage = 0xD9;
    size_t at = 2;
    while (at + 4 <= length && bytes[at] == kMarker && bytes[at + 1] != kStartOfScan) {
        if (bytes[at + 1] == kMarker) {  // padding
            ++at;
        } else {
            at += 2 + static_cast<size_t>(bytes[at + 2] << 8 | bytes[at + 3]);
        }
    }
    for (; at + 2 <= length; ++at) {
        if (bytes[at] == kMarker && bytes[at + 1] == kEndOfImage) return false;
    }
    return true;
}

Surface decodeSurface(const unsigned char* bytes, size_t length) {
    SDL_Surface* surface = nullptr;
    SDL_RWops* stream = SDL_RWFromConstMem(bytes, static_cast<int>(length));
    if (stream) {
        if (IMG_isPNG(stream)) {
            surface = IMG_LoadPNG_RW(stream);
        } else if (IMG_isJPG(stream) && !isCutJpeg(bytes, length)) {
            surface = IMG_LoadJPG_RW(stream);
        }
        SDL_RWclose(stream);
    }
    return {surface, SDL_FreeSurface};
}

}  // namespace

Image::Image(int width, int height)
    : m_width(width), m_height(height), m_pixels(static_cast<size_t>(width) * height * kBytesPerPixel) {}

bool Image::decode(const unsigned char* bytes, size_t length) {
    m_width = m_height = 0;
    m_pixels.clear();
    if (!bytes || length == 0) return false;
    const Surface decoded = decodeSurface(bytes, length);
    if (!decoded) return false;
    const Surface rgba(SDL_ConvertSurfaceFormat(decoded.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    if (!rgba) return false;
    m_width = rgba->w;
    m_height = rgba->h;
    const size_t rowBytes = static_cast<size_t>(m_width) * kBytesPerPixel;
    m_pixels.resize(rowBytes * m_height);
    for (int row = 0; row < m_height; ++row) {
        std::memcpy(&m_pixels[row * rowBytes],
                    static_cast<const uint8_t*>(rgba->pixels) + static_cast<ptrdiff_t>(row) * rgba->pitch,
                    rowBytes);
    }
    return true;
}

bool Image::load(const std::string& name) {
    size_t length = 0;
    const std::unique_ptr<unsigned char[]> bytes(Files::read(name, "rb", length));
    return decode(bytes.get(), length);
}

bool Image::savePng(const std::string& path) const {
    const Surface surface(
        SDL_CreateRGBSurfaceWithFormatFrom(const_cast<uint8_t*>(m_pixels.data()), m_width, m_height, 32,
                                           m_width * kBytesPerPixel, SDL_PIXELFORMAT_RGBA32),
        SDL_FreeSurface);
    return surface && IMG_SavePNG(surface.get(), path.c_str()) == 0;
}

}  // namespace engine
