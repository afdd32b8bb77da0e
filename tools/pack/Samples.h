#pragma once

#include <filesystem>

namespace pack {

/// Writes the sample records and replies that the client's self-checks read, into "test/data/FILE.txt" of the
/// package. Each sample there is its name and its bytes as hexadecimal digits: "NAME:0A0B~".
///
/// In the source, a line without indent names a file. Its samples are indented below it, and the fields of a
/// sample below that, in the order of the bytes: the field's name, how it is written, and its value.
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
/// A number is a `byte`, a `short`, an `int` or a `long`, and `ints` are several numbers. `zeros 3` are three
/// bytes, `map` is a map of the open world, and `bytes` are those of a sample above, without their length.
void writeSamples(const std::filesystem::path& source, const std::filesystem::path& folder);

}  // namespace pack
