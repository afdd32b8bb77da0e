#pragma once

#include <filesystem>

namespace drawings {

/// Draws every picture that the texts in `lists` name, as a PNG file below `folder`, at the path that the
/// game asks for. The same texts give the same bytes. Works on all cores.
///
/// Throws a std::runtime_error that says "FILE:LINE: REASON" when a line can't be drawn. Pictures of other
/// lines may lie in the folder by then.
///
/// A list holds one picture a line; a '#' starts a comment:
///
///     folder game/gui/panelResources/item_icon
///     item_12.png  64x64  sword  blade=steel grip=red jewel
///
/// First comes the picture's name below the folder, then its size in pixels, the recipe, and the details in
/// which it differs from the usual. Colours are names of Palette.h, or #rrggbb. `draw_pictures --recipes`
/// lists all recipes.
///
/// Details that many lines of a list share can get a name: "$miner = hat=cap cloth=teal", and then
/// "head_3.png 220x260 portrait $miner".
void drawPictures(const std::filesystem::path& lists, const std::filesystem::path& folder);

}  // namespace drawings
