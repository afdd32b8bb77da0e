/*
 * Loads fragment files by number on first use and keeps them in the QVObjectManager base. Numbers
 * that couldn't be read are remembered, so a sprite that asks in each draw doesn't cause a read
 * each time.
 */
#include "engine/sprite/QVFragmentFileManager.h"

#include "engine/resource/QVResourceReader.h"
#include "engine/sprite/QVFragmentFile.h"
#include "engine/sprite/QVSpriteData.h"
#include "engine/util/QVDataBlock.h"
#include "engine/util/QVLogger.h"

QVFragmentFile* QVFragmentFileManager::getFragmentFile(int number) {
    return dynamic_cast<QVFragmentFile*>(getIntObject(number));
}

engine::Object* QVFragmentFileManager::getIntObject(int number) {
    // The base class is named on purpose: a plain call would come back to this override and never
    // end.
    if (engine::Object* file = QVObjectManager::getIntObject(number)) return file;
    return m_missing.contains(number) ? nullptr : addFragmentFile(number);
}

engine::Object* QVFragmentFileManager::addFragmentFile(int number) {
    const auto in = QVResourceReader::instance()->readBlock(QVSpriteData::getFragmentFullPathByID(number));
    if (!in) {
        m_missing.insert(number);
        return nullptr;
    }
    const auto file = engine::adopt(new QVFragmentFile(number));
    file->initWithBytes(*in);
    // Stored before it is returned, because the local reference ends with this method.
    insertIntObject(number, file);
    return QVObjectManager::getIntObject(number);
}

void QVFragmentFileManager::releaseUnusedObject() {
    QVObjectManager::releaseUnusedObject();
    m_missing.clear();
}

engine::Object* QVFragmentFileManager::loadResource(const std::string&) {
    QVLogger::error("[Error]Calling unexpected QVFragmentFileManager::loadResource");
    return nullptr;
}
