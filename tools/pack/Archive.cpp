/*
 * Wraps the zip writer of minizip. The constructor creates the file and its folders, add() writes
 * one whole entry at a time, and close() finishes the archive. They share the handle m_zip, which
 * is null once the archive is closed.
 */
#include "tools/pack/Archive.h"

#include <minizip/zip.h>

#include <stdexcept>
#include <utility>

namespace fs = std::filesystem;

namespace pack {

Archive::Archive(const fs::path& file) : m_file(file) {
    fs::create_directories(file.parent_path());
    m_zip = zipOpen64(file.c_str(), APPEND_STATUS_CREATE);
    if (!m_zip) fail();
}

Archive::~Archive() {
    // Reached with a handle only when close() wasn't called. The result is ignored, since a
    // destructor mustn't throw.
    if (m_zip) zipClose(m_zip, nullptr);
}

void Archive::add(const std::string& name, const std::string& bytes) {
    const zip_fileinfo undated{};
    const bool isLarge = bytes.size() >= UINT32_MAX;
    if (zipOpenNewFileInZip64(m_zip, name.c_str(), &undated, nullptr, 0, nullptr, 0, nullptr, Z_DEFLATED,
                              Z_DEFAULT_COMPRESSION, isLarge) != ZIP_OK ||
        zipWriteInFileInZip(m_zip, bytes.data(), static_cast<unsigned>(bytes.size())) != ZIP_OK ||
        zipCloseFileInZip(m_zip) != ZIP_OK)
        fail();
}

void Archive::close() {
    // The handle is cleared before the result is known, so the destructor doesn't close it again
    // when this fails.
    if (zipClose(std::exchange(m_zip, nullptr), nullptr) != ZIP_OK) fail();
}

void Archive::fail() const {
    throw std::runtime_error(m_file.string() + ": can't be written");
}

}  // namespace pack
