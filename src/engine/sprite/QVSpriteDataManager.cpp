/*
 * Finds sprite data by path through the base class and supplies the loading step for data that it
 * doesn't hold yet.
 */
#include "engine/sprite/QVSpriteDataManager.h"

#include "engine/sprite/QVSpriteData.h"
#include "platform/engine/base/Log.h"

QVSpriteData* QVSpriteDataManager::getSpriteData(const std::string& path) {
    const int before = getObjectCount();
    engine::Object* data = getObject(path);
    const bool hasLoaded = getObjectCount() > before;
    // A grown count means that the data was loaded just now. The reference from `new` is thus
    // given up once, not at every lookup.
    if (hasLoaded) data->release();
    return static_cast<QVSpriteData*>(data);
}

engine::Object* QVSpriteDataManager::loadResource(const std::string& path) {
    auto* data = new QVSpriteData;
    if (data->initWithFile(path)) return data;
    engine::log("init file Fail!");
    data->release();
    return nullptr;
}
