#pragma once

namespace engine {
class Label;
}
class TAVItem;

class LabelColourHelper {
public:
    /// Gives an item's name the colour of its quality; null changes nothing.
    static void setItemNameColor(const TAVItem* item, engine::Label* label);
};
