#pragma once

#include <map>
#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/draw/Texture.h"

/// The pictures of the map that was read last, by their number in its file.
class QVMapImageCache {
public:
    static constexpr const char* MAP_IMAGE_PREFIX = "map/png/";

    static QVMapImageCache* instance();

    engine::Texture* addImage(int id,
                              const std::string& fileName);  ///< Null for a missing or broken picture.
    engine::Texture* getImage(int id) const;
    int getCount() const { return static_cast<int>(m_images.size()); }
    void clearImageHash();

private:
    std::map<int, engine::Ref<engine::Texture>> m_images;
};
