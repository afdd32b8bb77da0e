#include "engine/map/QVMapImageCache.h"

#include "engine/resource/QVResourceReader.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/TextureCache.h"

QVMapImageCache* QVMapImageCache::instance() {
    static auto* cache = new QVMapImageCache;  // never destroyed: textures belong to the GL context
    return cache;
}

engine::Texture* QVMapImageCache::addImage(int id, const std::string& fileName) {
    if (engine::Texture* known = getImage(id)) return known;
    const std::string path = MAP_IMAGE_PREFIX + fileName;
    const engine::Image* image = QVResourceReader::instance()->readImage(path);
    if (!image) return nullptr;
    engine::Texture* texture = engine::TextureCache::instance()->add(image, path);
    if (texture) m_images[id] = texture;
    return texture;
}

engine::Texture* QVMapImageCache::getImage(int id) const {
    const auto found = m_images.find(id);
    return found == m_images.end() ? nullptr : found->second.get();
}

void QVMapImageCache::clearImageHash() {
    m_images.clear();
    engine::TextureCache::instance()->dropUnused();
}
