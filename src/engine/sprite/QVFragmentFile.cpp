/*
 * Keeps a file's image in encoded form together with the rectangles to cut from it. initWithBytes
 * only stores both; getTexture decodes the image when no texture is at hand and places it through
 * PictureSheets.
 */
#include "engine/sprite/QVFragmentFile.h"

#include <GLES2/gl2.h>

#include <algorithm>

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"

bool QVFragmentFile::initWithBytes(QVDataBlock& in) {
    // Fragments are appended below, so without this a second read would add to the old ones.
    clean();
    const uint8_t header = in.readByte();
    m_version = header + 1;
    // A header of 0 is version 1, which lacks these two bytes.
    if (header != 0) {
        m_reserved2 = in.readByte();
        m_reserved1 = in.readByte();
    }
    int32_t imageLength = 0;
    if (const uint8_t* image = in.readDataBlock(&imageLength))
        m_encodedImage.assign(image, image + imageLength);
    m_blendMode = in.readByte();
    for (int left = in.readByte(); left > 0 && in.canReadNext(); --left) {
        QVFragment& fragment = m_fragments.emplace_back();
        fragment.id = in.readByte();
        fragment.x = in.readShort();
        fragment.y = in.readShort();
        fragment.width = in.readShort();
        fragment.height = in.readShort();
    }
    return true;
}

void QVFragmentFile::clean() {
    m_fragments.clear();
    m_encodedImage.clear();
    m_picture = {};
}

const QVFragment* QVFragmentFile::getFragment(int id) const {
    const auto found = std::ranges::find(m_fragments, id, &QVFragment::id);
    return found == m_fragments.end() ? nullptr : &*found;
}

engine::Texture* QVFragmentFile::getTexture() {
    // The encoded bytes stay after a successful decode, so the picture can be made again whenever
    // its texture is null.
    if (!m_picture.texture() && !m_encodedImage.empty()) decodeImage();
    return m_picture.texture();
}

void QVFragmentFile::decodeImage() {
    const auto image = engine::adopt(new engine::Image);
    if (!image->decode(m_encodedImage.data(), m_encodedImage.size())) {
        engine::log("QVFragmentFile::getTexture: no picture in file %d", m_number);
        // With no bytes left, later calls return null at once instead of decoding and logging
        // again.
        m_encodedImage = {};
    } else if (isInside(*image)) {
        m_picture = PictureSheets::instance()->add(*image);
    } else {
        // On a shared sheet it would show parts of other images.
        m_picture = PictureSheets::instance()->addAlone(*image);
    }
}

bool QVFragmentFile::isInside(const engine::Image& image) const {
    // The far edge may touch the image's: in one 64 pixels wide, x 40 with width 24 fits, width 25
    // doesn't.
    return std::ranges::all_of(m_fragments, [&](const QVFragment& each) {
        return each.x >= 0 && each.y >= 0 && each.x + each.width <= image.width() &&
               each.y + each.height <= image.height();
    });
}

unsigned QVFragmentFile::getSrcBlend() const {
    return GL_SRC_ALPHA;
}

unsigned QVFragmentFile::getDestBlend() const {
    const bool addsLight = m_blendMode == 1 || m_blendMode == 2;
    return addsLight ? GL_ONE : GL_ONE_MINUS_SRC_ALPHA;
}
