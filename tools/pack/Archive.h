#pragma once

#include <filesystem>
#include <string>

namespace pack {

/// Writes a zip file. The same entries give the same bytes, on any day and any machine. Every operation
/// throws when it fails. The file is complete only after close().
class Archive {
public:
    explicit Archive(const std::filesystem::path& file);
    ~Archive();
    Archive(const Archive&) = delete;
    Archive& operator=(const Archive&) = delete;

    void add(const std::string& name, const std::string& bytes);
    void close();

private:
    [[noreturn]] void fail() const;

    std::filesystem::path m_file;
    void* m_zip;
};

}  // namespace pack
