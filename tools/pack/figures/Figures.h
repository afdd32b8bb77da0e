#pragma once

#include <filesystem>

namespace figures {

/// Makes the game's sprites, "ani/NAME.ani" and "fra/NUMBER.fra" below `folder`, from the texts in `sources`:
/// wardrobe.txt, figures.txt, and the texts that figures.txt names. The same texts give the same bytes.
///
/// Each line of figures.txt is one figure: its name, the texts that describe it (Figure.h), and what else it
/// wears:
///
///     man_sword_m  person man on-map sword  sword=100001
///
/// Throws pack::SourceError, or another std::exception, when a text can't be used.
void drawFigures(const std::filesystem::path& sources, const std::filesystem::path& folder);

}  // namespace figures
