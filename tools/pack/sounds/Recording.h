#pragma once

#include <filesystem>

namespace pack {

/// Plays the scores in `sources` and writes them under the names by which the game asks for them:
/// "music/bgm_login.score" becomes "raw/bgm_login.m4a" in `folder`, "effects/sfx_100.score" becomes
/// "sfx/sfx_100.m4a". Score.h tells how a score is written.
void recordSounds(const std::filesystem::path& sources, const std::filesystem::path& folder);

}  // namespace pack
