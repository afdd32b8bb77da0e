#pragma once

#include <filesystem>
#include <string>

namespace pack {

// The first two take sealed folders of resources: see ResourceFolder.h.

/// An archive with the whole folder, for clients that have no version yet.
void writeFullPackage(const std::filesystem::path& resources, const std::filesystem::path& archive);

/// An archive with what turns the folder `old` into `fresh`: new files, and the differences in changed ones.
/// The client applies it only to the files of `old`. Returns the list of changes, as the archive has it.
std::string writePatch(const std::filesystem::path& old, const std::filesystem::path& fresh,
                       const std::filesystem::path& archive);

/// Writes the difference between two files, in the form that patches have.
void writeDifferences(const std::filesystem::path& old, const std::filesystem::path& fresh,
                      const std::filesystem::path& delta);

}  // namespace pack
