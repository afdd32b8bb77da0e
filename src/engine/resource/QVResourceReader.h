#pragma once

#include <memory>
#include <string>

#include "engine/resource/QVMultiBigFileReader.h"
#include "engine/resource/QVPlainFileReader.h"

namespace engine {
class Image;
class Texture;
}  // namespace engine
class QVDataBlock;

/// Loads everything that the game reads by path, on the main thread. A resource comes from the big files of
/// the installed resources or from a plain file.
///
///     const auto in = QVResourceReader::instance()->readBlock("map/event/npc.dat");
///     if (!in) return;
///     const int id = in->readInt();
class QVResourceReader {
public:
    static QVResourceReader* instance();

    // Where to look first: in plain files, until the start-up has found the installed resources.
    void ToBigFileMode(const std::string& folder);  ///< Looks for big files below the folder.
    void ToPlainFileMode() { m_mode = Mode::PlainFiles; }
    void setFilePrefix(const std::string& prefix) { m_plainReader.setPrefix(prefix); }  ///< For plain files.
    QVFileReader* getActiveFileReader();

    /// Null, and a length of 0, when there is no such resource. The bytes are gone after the next `cleanup`:
    /// copy them first.
    const unsigned char* read(const std::string& name, size_t& length);
    void cleanup();

    // These call `cleanup` themselves.
    std::unique_ptr<QVDataBlock> readBlock(const std::string& name);  ///< Null when it is missing.
    // A PNG or JPEG, autoreleased; null when it is absent or damaged.
    engine::Image* readImage(const std::string& name);
    engine::Texture* readTexture(const std::string& name);

private:
    enum class Mode { PlainFiles, BigFiles };

    Mode m_mode = Mode::PlainFiles;
    QVPlainFileReader m_plainReader;
    QVMultiBigFileReader m_bigFileReader;
};
