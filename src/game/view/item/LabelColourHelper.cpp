/*
 * Picks the colour of an item's name from a table, with the item's quality as the index.
 */
#include "game/view/item/LabelColourHelper.h"

#include "game/data/item/TAVItem.h"
#include "platform/engine/text/Label.h"

void LabelColourHelper::setItemNameColor(const TAVItem* item, engine::Label* label) {
    static constexpr engine::Color3 kColors[] = {
        {255, 255, 255}, {255, 255, 255}, {0, 200, 0},   {51, 204, 204},
        {138, 43, 226},  {255, 102, 0},   {255, 0, 255},
    };
    if (!item || !label) return;
    // The table has seven colours for the qualities 0 to 6. Quality 4 gives {138, 43, 226}, while
    // -1 or 9 falls back to the white at index 0.
    const bool isKnown = item->quality >= 0 && item->quality < static_cast<int>(std::size(kColors));
    label->setColor(kColors[isKnown ? item->quality : 0]);
}
