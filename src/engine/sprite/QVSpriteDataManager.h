#pragma once

#include "engine/resource/QVObjectManager.h"

/// The animation files of sprites, by their path.
class QVSpriteDataManager : public QVObjectManager {
protected:
    engine::Object* loadResource(const std::string& path) override;
};
