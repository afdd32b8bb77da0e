/*
 * Finds resources by path in one of two readers, big files or plain files. The mode only decides
 * which is asked first, as read() falls back to the other. The loaders for blocks and images build
 * their object from the borrowed bytes and then call cleanup().
 */
#include "engine/resource/QVResourceReader.h"

#include "engine/util/QVDataBlock.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Image.h"
#include "platform/engine/draw/Texture.h"

QVResourceReader* QVResourceReader::instance() {
    static QVResourceReader reader;
    return &reader;
}

void QVResourceReader::ToBigFileMode(const std::string& folder) {
    m_mode = Mode::BigFiles;
    m_bigFileReader.setBaseDirectory(folder);
}

QVFileReader* QVResourceReader::getActiveFileReader() {
    if (m_mode == Mode::BigFiles) return &m_bigFileReader;
    return &m_plainReader;
}

const unsigned char* QVResourceReader::read(const std::string& name, size_t& length) {
    if (const unsigned char* bytes = getActiveFileReader()->read(name, length)) return bytes;
    // Reached when the active reader has nothing: the other one is asked, so a resource missing
    // from the big files can still come from a plain file.
    if (m_mode == Mode::BigFiles) return m_plainReader.read(name, length);
    return m_bigFileReader.read(name, length);
}

void QVResourceReader::cleanup() {
    // The bytes may have come from either reader, whatever the mode, so both are emptied.
    m_plainReader.cleanup();
    m_bigFileReader.cleanup();
}

std::unique_ptr<QVDataBlock> QVResourceReader::readBlock(const std::string& name) {
    size_t length = 0;
    const unsigned char* bytes = read(name, length);
    if (!bytes) return nullptr;
    auto block = std::make_unique<QVDataBlock>(bytes, static_cast<uint32_t>(length));
    // The block must not depend on the reader's bytes any more, as they end here.
    cleanup();
    return block;
}

engine::Image* QVResourceReader::readImage(const std::string& name) {
    size_t length = 0;
    const unsigned char* bytes = read(name, length);
    if (!bytes) {
        engine::log("QVResourceReader::readTexture error fileData is null path = %s", name.c_str());
        return nullptr;
    }
    engine::Image* image = engine::autoreleased(new engine::Image);
    const bool isDecoded = image->decode(bytes, length);
    // Comes before the test, so that a failed decoding gives up the bytes too.
    cleanup();
    if (isDecoded) return image;
    engine::log("QVResourceReader::readImage: no picture in %s", name.c_str());
    return nullptr;
}

engine::Texture* QVResourceReader::readTexture(const std::string& name) {
    return engine::Texture::create(readImage(name));
}
