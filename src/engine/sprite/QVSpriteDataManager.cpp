#include "engine/sprite/QVSpriteDataManager.h"

#include "engine/util/NotBuilt.h"

engine::Object* QVSpriteDataManager::loadResource(const std::string&) {
    notBuilt("QVSpriteDataManager::loadResource");
    return nullptr;
}
