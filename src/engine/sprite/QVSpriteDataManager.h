#pragma once

#include "engine/resource/QVObjectManager.h"

class QVSpriteData;

/// The animation files of sprites, by their path.
class QVSpriteDataManager : public QVObjectManager {
public:
    /// Loads it when it isn't there yet; null when that fails. The cache keeps it as long as a sprite does.
    QVSpriteData* getSpriteData(const std::string& path);

protected:
    engine::Object* loadResource(const std::string& path) override;
};
