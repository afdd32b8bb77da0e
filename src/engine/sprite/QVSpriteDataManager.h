#pragma once

#include "engine/resource/QVObjectManager.h"

class QVSpriteData;

/// The animation files of sprites, by their path.
class QVSpriteDataManager : public QVObjectManager {
public:
    /// Loads the file when it isn't there yet; null when that fails. The cache keeps the data at least as
    /// long as a sprite uses it.
    QVSpriteData* getSpriteData(const std::string& path);

protected:
    engine::Object* loadResource(const std::string& path) override;
};
