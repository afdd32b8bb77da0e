#pragma once

#include <memory>

class QVFragmentFileManager;
class QVSpriteDataManager;

/// The caches of the files that sprites need.
class QVResourceManager {
public:
    static QVResourceManager* instance();

    QVFragmentFileManager* getFragmentFileManager() { return m_fragmentFiles.get(); }
    QVSpriteDataManager* getSpriteDataManager() { return m_spriteData.get(); }
    void releaseUnusedResource();  ///< Every game scene does this when it is entered.

private:
    QVResourceManager();
    ~QVResourceManager() = delete;

    std::unique_ptr<QVFragmentFileManager> m_fragmentFiles;
    std::unique_ptr<QVSpriteDataManager> m_spriteData;
};
