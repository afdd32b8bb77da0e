#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"

namespace engine {
class ColorLayer;
class EditBox;
}  // namespace engine
class TAVPlayerItem;

/// Asks how many pieces of a stack shall be used at once.
class PanelUseItemCount : public LayoutView<PanelUseItemCount> {
public:
    static constexpr const char* LAYOUT = "useItemCountPopup";
    static const LayoutBindings<PanelUseItemCount> s_bindings;

    void setPlayerItem(const TAVPlayerItem* item);
    void setDesc(const std::string& text) { setText(m_itemDesc, text); }

    void onLoadCompleted() override;

private:
    void okPressed();
    void cancelPressed();

    engine::Weak<engine::ColorLayer> m_itemCountEditArea;  // marks the place of the box
    engine::Weak<engine::Label> m_itemDesc;
    engine::Weak<engine::EditBox> m_countBox;
    int32_t m_itemID = 0;
    int16_t m_slotPos = -1;
    int m_itemCount = 0;
};
