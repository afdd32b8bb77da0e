/*
 * Keeps one texture for each full path and shares it between callers. A load asks the map first
 * and reads the picture only on a miss, then stores the result through add. The map's own
 * reference keeps a texture alive until dropUnused or clear.
 */
#include "platform/engine/draw/TextureCache.h"

#include "platform/engine/base/Files.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Texture.h"

namespace engine {

TextureCache* TextureCache::instance() {
    static TextureCache* const cache = new TextureCache;  // never destroyed: static destructors still ask it
    return cache;
}

Texture* TextureCache::load(const std::string& path) {
    if (Texture* known = get(path)) return known;
    const Ref<Image> image = adopt(new Image);
    return image->load(path) ? add(image, path) : nullptr;
}

Texture* TextureCache::add(const Image* image, const std::string& key) {
    if (Texture* known = get(key)) return known;
    Texture* texture = Texture::create(image);
    // A failed creation isn't stored, so the next call for the key tries again.
    if (texture) m_textures[Files::fullPath(key)] = texture;
    return texture;
}

Texture* TextureCache::get(const std::string& key) const {
    const auto found = m_textures.find(Files::fullPath(key));
    return found == m_textures.end() ? nullptr : found->second.get();
}

void TextureCache::dropUnused() {
    // A count of 1 is the map's own reference.
    std::erase_if(m_textures, [](const auto& entry) { return entry.second->referenceCount() == 1; });
}

void TextureCache::clear() {
    m_textures.clear();
}

}  // namespace engine
