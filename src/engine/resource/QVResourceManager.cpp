#include "engine/resource/QVResourceManager.h"

#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteDataManager.h"

QVResourceManager* QVResourceManager::instance() {
    // Never destroyed: its textures would outlive the GL context.
    static auto* manager = new QVResourceManager;
    return manager;
}

QVResourceManager::QVResourceManager()
    : m_fragmentFiles(std::make_unique<QVFragmentFileManager>()),
      m_spriteData(std::make_unique<QVSpriteDataManager>()) {}

void QVResourceManager::releaseUnusedResource() {
    m_spriteData->releaseUnusedObject();  // first: it holds fragment files
    m_fragmentFiles->releaseUnusedObject();
}
