#pragma once

#include <filesystem>
#include <string>

namespace pack {

/// A zip file that is being written. The same entries give the same bytes, whenever and wherever. Whatever
/// fails throws; the file is whole only after close().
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
