/*
 * Decodes PNG and JPEG bytes into tightly packed RGBA rows and writes such rows as PNG. decode
 * picks the format by the first bytes; libpng reads one kind, and SDL_image the other after
 * isSoundJpeg has checked it. Both ways call resize once the size is known, which keeps width,
 * height and buffer in step, and then fill the pixels. When a step fails, decode drops whatever
 * was filled so far.
 */
#include "platform/engine/draw/Image.h"

#include <SDL_image.h>
#include <png.h>

#include <cstring>
#include <memory>

#include "platform/engine/base/Files.h"

namespace engine {

namespace {

constexpr int kBytesPerPixel = 4;
constexpr unsigned kLongestSide = 8192;  // what every GPU takes; a broken header may ask for terabytes

using Surface = std::unique_ptr<SDL_Surface, void (*)(SDL_Surface*)>;

bool isJpeg(const unsigned char* bytes, size_t length) {
    return length > 2 && bytes[0] == 0xFF && bytes[1] == 0xD8;
}

/// Whether the file is complete and the picture not too large. The decoder doesn't check this: it fills an
/// incomplete picture with grey, and takes memory for any size that the header claims.
bool isSoundJpeg(const unsigned char* bytes, size_t length) {
    constexpr unsigned char kMarker = 0xFF, kStartOfScan = 0xDA, kEndOfImage = 0xD9;
    constexpr size_t kHeight = 5, kWidth = 7;  // from the marker of a frame on
    // Numbers in a JPEG have the high byte first: 0x04 0x38 is 1080.
    const auto number = [bytes](size_t at) { return static_cast<unsigned>(bytes[at] << 8 | bytes[at + 1]); };
    const auto startsFrame = [](unsigned char kind) {
        // The three exceptions lie in the range of the frame markers but hold tables or are
        // reserved, so their bytes are no picture size.
        return kind >= 0xC0 && kind <= 0xCF && kind != 0xC4 && kind != 0xC8 && kind != 0xCC;
    };
    size_t at = 2;
    // The furthest byte read below is at + 8, which this limit keeps inside the data.
    while (at + kWidth + 2 <= length && bytes[at] == kMarker && bytes[at + 1] != kStartOfScan) {
        const unsigned char kind = bytes[at + 1];
        if (kind == kMarker) {  // padding
            ++at;
            continue;
        }
        if (startsFrame(kind) && std::max(number(at + kHeight), number(at + kWidth)) > kLongestSide)
            return false;
        // A segment's length counts its own two bytes but not the marker: length 16 moves on by
        // 18. Even length 0 moves on by 2, so the loop ends.
        at += 2 + number(at + 2);
    }
    for (; at + 2 <= length; ++at) {
        if (bytes[at] == kMarker && bytes[at + 1] == kEndOfImage) return true;
    }
    return false;
}

}  // namespace

Image::Image(int width, int height) {
    resize(width, height);
}

void Image::resize(int width, int height) {
    m_width = width;
    m_height = height;
    // The cast comes first so that the product is computed in size_t rather than int.
    m_pixels.assign(static_cast<size_t>(width) * height * kBytesPerPixel, 0);
}

bool Image::decode(const unsigned char* bytes, size_t length) {
    const bool whole =
        bytes && (isJpeg(bytes, length) ? decodeJpeg(bytes, length) : decodePng(bytes, length));
    if (!whole) resize(0, 0);
    return whole;
}

bool Image::decodePng(const unsigned char* bytes, size_t length) {
    png_image png{};
    png.version = PNG_IMAGE_VERSION;
    if (!png_image_begin_read_from_memory(&png, bytes, length)) return false;
    // Must follow the begin call, which fills in the format of the file itself.
    png.format = PNG_FORMAT_RGBA;
    if (png.width > kLongestSide || png.height > kLongestSide) {
        // A successful begin holds memory until the finish call or this one releases it.
        png_image_free(&png);
        return false;
    }
    resize(static_cast<int>(png.width), static_cast<int>(png.height));
    // A row stride of 0 means rows without gaps, which is how resize lays out the buffer.
    return png_image_finish_read(&png, nullptr, m_pixels.data(), 0, nullptr);
}

bool Image::decodeJpeg(const unsigned char* bytes, size_t length) {
    if (!isSoundJpeg(bytes, length)) return false;
    // The true makes SDL_image close the stream, also when loading fails.
    const Surface decoded(IMG_Load_RW(SDL_RWFromConstMem(bytes, static_cast<int>(length)), true),
                          SDL_FreeSurface);
    if (!decoded) return false;
    const Surface rgba(SDL_ConvertSurfaceFormat(decoded.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    if (!rgba) return false;
    resize(rgba->w, rgba->h);
    const size_t rowBytes = static_cast<size_t>(m_width) * kBytesPerPixel;
    // Rows are copied one by one because the surface's pitch may be larger than width times 4.
    for (int row = 0; row < m_height; ++row) {
        std::memcpy(m_pixels.data() + row * rowBytes,
                    static_cast<const uint8_t*>(rgba->pixels) + static_cast<ptrdiff_t>(row) * rgba->pitch,
                    rowBytes);
    }
    return true;
}

bool Image::load(const std::string& name) {
    size_t length = 0;
    const std::unique_ptr<unsigned char[]> bytes(Files::read(name, "rb", length));
    // Null bytes count as a failed decode, so the result of the read needs no check here.
    return decode(bytes.get(), length);
}

bool Image::savePng(const std::string& path) const {
    png_image png{};
    png.version = PNG_IMAGE_VERSION;
    png.format = PNG_FORMAT_RGBA;
    png.width = static_cast<unsigned>(m_width);
    png.height = static_cast<unsigned>(m_height);
    return png_image_write_to_file(&png, path.c_str(), false, m_pixels.data(), 0, nullptr);
}

}  // namespace engine
