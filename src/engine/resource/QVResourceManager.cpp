#include "engine/resource/QVResourceManager.h"

#include "engine/sprite/QVFragmentFileManager.h"
#include "engine/sprite/QVSpriteDataManager.h"

QVResourceManager* QVResourceManager::instance() {
    static QVResourceManager manager;
    return &manager;
}

QVResourceManager::QVResourceManager()
    : m_fragmentFiles(std::make_unique<QVFragmentFileManager>()),
      m_spriteData(std::make_unique<QVSpriteDataManager>()) {}

QVResourceManager::~QVResourceManager() = default;

void QVResourceManager::releaseUnusedResource() {
    m_fragmentFiles->releaseUnusedObject();
    m_spriteData->releaseUnusedObject();
}
