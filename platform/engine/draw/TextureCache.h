#pragma once

#include <string>
#include <unordered_map>

#include "platform/engine/base/Ref.h"

namespace engine {

class Image;
class Texture;

/// One texture per picture. Paths and keys both go through Files::fullPath, so that one file has one texture
/// however it is named.
class TextureCache {
public:
    static TextureCache* instance();

    Texture* load(const std::string& path);  ///< Null when there is no such picture, or it is broken.
    /// The texture that is already stored under the key, or a new one from the image.
    Texture* add(const Image* image, const std::string& key);
    Texture* get(const std::string& key) const;  ///< Null when there is none yet.
    void dropUnused();                           ///< Drops textures that nobody else holds.
    void clear();                                ///< Drops all, when the GL context goes.

private:
    std::unordered_map<std::string, Ref<Texture>> m_textures;
};

}  // namespace engine
