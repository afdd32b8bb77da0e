#pragma once

#include <filesystem>
#include <fstream>
#include <iterator>
#include <stdexcept>
#include <string>

/// An empty folder for one test, gone with everything in it afterwards.
class TemporaryFolder {
public:
    TemporaryFolder() {
        std::string name = std::filesystem::temp_directory_path() / "tav-XXXXXX";
        if (!mkdtemp(name.data())) throw std::runtime_error("no folder " + name);
        m_path = name + "/";
    }
    ~TemporaryFolder() { std::filesystem::remove_all(m_path); }
    TemporaryFolder(const TemporaryFolder&) = delete;
    TemporaryFolder& operator=(const TemporaryFolder&) = delete;

    /// The folder itself, ending in "/", or what lies in it.
    std::string path(const std::string& name = {}) const { return m_path + name; }

    /// Makes the file and its folders; returns its path.
    std::string write(const std::string& name, const std::string& bytes) const {
        std::filesystem::create_directories(std::filesystem::path(path(name)).parent_path());
        std::ofstream(path(name), std::ios::binary) << bytes;
        return path(name);
    }

    /// The bytes of a file, or "absent".
    std::string read(const std::string& name) const {
        std::ifstream file(path(name), std::ios::binary);
        if (!file || std::filesystem::is_directory(path(name))) return "absent";
        return {std::istreambuf_iterator<char>(file), {}};
    }

private:
    std::string m_path;
};
