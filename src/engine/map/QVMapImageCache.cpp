/*
 * Shares the pictures of the current map by their number. `addImage` loads the encoded file,
 * `getImage` finds the picture again, and decoding waits until it is drawn.
 */
#include "engine/map/QVMapImageCache.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/TextureCache.h"

QVMapImageCache* QVMapImageCache::instance() {
    static auto* cache = new QVMapImageCache;  // never destroyed: static destructors may ask for it
    return cache;
}

QVMapPicture* QVMapImageCache::addImage(int id, const std::string& fileName) {
    // A number already taken keeps its first picture, whatever the new file name.
    if (QVMapPicture* known = getImage(id)) return known;
    const auto file = QVResourceReader::instance()->readBlock(MAP_IMAGE_PREFIX + fileName);
    if (!file) {
        engine::log("QVMapImageCache::addImage: no file for %s", fileName.c_str());
        return nullptr;
    }
    return m_images[id] = engine::adopt(new QVMapPicture(*file));
}

QVMapPicture* QVMapImageCache::getImage(int id) const {
    const auto found = m_images.find(id);
    return found == m_images.end() ? nullptr : found->second.get();
}

void QVMapImageCache::clearImageHash() {
    m_images.clear();
    PictureSheets::instance()->startAfresh();
    // Comes last, because textures are unused once the pictures and sheets have let go of them.
    engine::TextureCache::instance()->dropUnused();
}
