#pragma once

#include <filesystem>
#include <string>

namespace pack {

// Both take sealed folders of resources, as ResourceFolder.h makes them.

/// An archive with the whole folder, for those who have no version yet.
void writeFullPackage(const std::filesystem::path& resources, const std::filesystem::path& archive);

/// An archive with what turns the folder `old` into `fresh`: new files, and the differences in changed ones.
/// The client applies it only where it finds the files of `old`. Returns the list of changes, which the
/// archive holds, too.
std::string writePatch(const std::filesystem::path& old, const std::filesystem::path& fresh,
                       const std::filesystem::path& archive);

/// What turns one file into another, as patches hold it.
void writeDifferences(const std::filesystem::path& old, const std::filesystem::path& fresh,
                      const std::filesystem::path& delta);

}  // namespace pack
