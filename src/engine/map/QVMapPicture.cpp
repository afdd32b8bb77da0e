/*
 * Turns the encoded bytes of a map picture into a place on the shared sheets, at the first request
 * and again when that place has no texture. The whole picture and its tiles are kept apart, so
 * asking for both decodes twice.
 */
#include "engine/map/QVMapPicture.h"

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"

using engine::Image;
using engine::Ref;

QVMapPicture::QVMapPicture(QVDataBlock& file) : m_encoded(file.readByteArray(file.available())) {}

const PictureSheets::Place& QVMapPicture::getPlace() {
    if (m_place.texture() || m_encoded.empty()) return m_place;
    if (const Ref<Image> image = decode()) {
        m_place = PictureSheets::instance()->add(*image);
        m_width = image->width();
        m_height = image->height();
    }
    return m_place;
}

PictureSheets::Place QVMapPicture::getTile(int column, int row, int tileWidth, int tileHeight) {
    // The tile size counts when the picture is cut; while those tiles have a texture, another size
    // changes nothing.
    if (!m_tiles.place.texture() && !m_encoded.empty()) {
        if (const Ref<Image> image = decode())
            m_tiles = PictureSheets::instance()->addTiles(*image, tileWidth, tileHeight);
    }
    return m_tiles.at(column, row);
}

Ref<Image> QVMapPicture::decode() {
    Ref<Image> image = engine::adopt(new Image);
    if (image->decode(m_encoded.data(), m_encoded.size())) return image;
    engine::log("QVMapPicture::decode: a file of the map is no picture");
    // Without bytes, both getters stop trying, so a bad file is decoded and logged once.
    m_encoded = {};
    return nullptr;
}
