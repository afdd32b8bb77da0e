#include "engine/sprite/QVFragmentFileManager.h"

#include "engine/util/NotBuilt.h"
#include "engine/util/QVLogger.h"

engine::Object* QVFragmentFileManager::getIntObject(int number) {
    engine::Object* file = QVObjectManager::getIntObject(number);
    return file ? file : addFragmentFile(number);
}

engine::Object* QVFragmentFileManager::addFragmentFile(int) {
    notBuilt("QVFragmentFileManager::addFragmentFile");
    return nullptr;
}

engine::Object* QVFragmentFileManager::loadResource(const std::string&) {
    QVLogger::instance()->log("[Error]Calling unexpected QVFragmentFileManager::loadResource");
    return nullptr;
}
