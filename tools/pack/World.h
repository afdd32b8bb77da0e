#pragma once

#include <filesystem>

namespace pack {

/// Packs the sources, with the pictures and the sounds made for them, into a new `world`. It replaces the old
/// one only at the end: when a source can't be used, the old one stays, and SourceError says what is wrong.
///
///     world/package/    what comes with the application: layouts, pictures, names, texts
///     world/res/        what updates bring: big files, sounds, table.db, .flist, .version
///     world/package/res_c_N.zip         the same in version N, for a first start without a network
///     world/patches/res_p_M_N.zip       from version M to the next one, N
///
/// The version grows whenever something in `res` has changed.
void packWorld(const std::filesystem::path& sources, const std::filesystem::path& pictures,
               const std::filesystem::path& sounds, const std::filesystem::path& world);

}  // namespace pack
