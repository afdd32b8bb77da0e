#pragma once

#include <filesystem>

namespace pack {

/// Writes the records and replies that the client's self-checks read: "test/data/FILE.txt" in the package,
/// which holds the bytes of each as hexadecimal digits, "NAME:0A0B~".
///
/// The source has a file at the edge of the page, its samples below, and below each of these its fields in
/// the order of the bytes: what it is, how it is written, and its value.
///
///     sampledata
///      Member
///       id       int    10001
///       name     text   红莲
///      Team
///       id       int    7
///       members  list                  how many there are, and then these
///        first   record Member         the length, and then the bytes of a sample above
///        second  record                the same with fields of its own
///         id     int    10002
///
/// A number is a `byte`, a `short`, an `int` or a `long`; `ints` are several. `zeros` are so many bytes,
/// `map` is a map of the open world, and `bytes` are those of a sample above without their length.
void writeSamples(const std::filesystem::path& source, const std::filesystem::path& folder);

}  // namespace pack
