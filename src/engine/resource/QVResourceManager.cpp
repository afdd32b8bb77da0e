#include "engine/resource/QVResourceManager.h"

#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteDataManager.h"

QVResourceManager* QVResourceManager::instance() {
    static auto* manager =
        new QVResourceManager;  // never destroyed: its textures would outlive the GL context
    return manager;
}

QVResourceManager::QVResourceManager()
    : m_fragmentFiles(std::make_unique<QVFragmentFileManager>()),
      m_spriteData(std::make_unique<QVSpriteDataManager>()) {}

void QVResourceManager::releaseUnusedResource() {
    m_spriteData->releaseUnusedObject();  // first: it holds fragment files
    m_fragmentFiles->releaseUnusedObject();
}
