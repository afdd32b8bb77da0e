#pragma once

#include <map>
#include <string>

#include "engine/map/QVMapPicture.h"
#include "platform/engine/base/Ref.h"

/// The pictures of the map that was read last, by their number in its file.
class QVMapImageCache {
public:
    static constexpr const char* MAP_IMAGE_PREFIX = "map/png/";

    static QVMapImageCache* instance();

    QVMapPicture* addImage(int id, const std::string& fileName);  ///< Null for a missing file.
    QVMapPicture* getImage(int id) const;
    int getCount() const { return static_cast<int>(m_images.size()); }
    void clearImageHash();  ///< Called before each map is read. Also empties PictureSheets.

private:
    std::map<int, engine::Ref<QVMapPicture>> m_images;
};
