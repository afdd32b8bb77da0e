#pragma once

#include <cstddef>
#include <string>

namespace engine {

/// Finds and reads files by name, on any thread.
///
/// A name is an absolute path, or a path below the package root or below one of the search paths. They are
/// tried in this order. Nothing is cached: a file written a moment ago is found.
class Files {
public:
    /// Where the application's package is unpacked; set by the host program.
    static void setPackageRoot(const std::string& folder);
    static std::string packageRoot();  ///< Ends in "/".
    /// `folder` is relative to the package root. Adding it twice is harmless.
    static void addSearchPath(const std::string& folder);

    static bool exists(const std::string& name);
    /// The absolute path of a file or folder; the name itself when nothing is found.
    static std::string fullPath(const std::string& name);
    /// `name` in the folder of `otherFile`.
    static std::string fullPathBeside(const std::string& name, const std::string& otherFile);

    /// The whole file in a buffer from `new[]`, which the caller deletes; not zero-terminated. Null, and a
    /// size of 0, when there is no such file or it can't be read. `mode` is "r" or "rb", which are the same.
    static unsigned char* read(const std::string& name, const char* mode, size_t& size);

    static std::string programFolder();  ///< Where the running program lies; ends in "/".

    static void setWritableFolder(const std::string& folder);
    static std::string writableFolder();  ///< Ends in "/".
    /// For secrets: other applications may read the writable folder, so this one lies beside it. Ends in "/".
    /// The folder may not exist yet: create it before you write to it.
    static std::string privateFolder();
};

}  // namespace engine
