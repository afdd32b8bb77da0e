#pragma once

#include <cstdint>

#include "game/view/LayoutView.h"
#include "platform/engine/control/EditBox.h"

class TAVPlayerItem;

/// Asks how many pieces shall be sold, and for how many diamonds together.
class PanelSellItemPopup : public LayoutView<PanelSellItemPopup>, public engine::EditBoxDelegate {
public:
    static constexpr const char* LAYOUT = "sellItemPopup";
    static const LayoutBindings<PanelSellItemPopup> s_bindings;

    void refreshByItem(const TAVPlayerItem* item);

    void onLoadCompleted() override;
    void editBoxReturn(engine::EditBox* box) override;  ///< Shows the fee of the trade house.

private:
    engine::EditBox* addBox(const std::string& placeholder, const engine::Point& position);
    void onOkPressed();

    engine::Weak<engine::Label> m_handlingCharge;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::EditBox> m_countBox;
    engine::Weak<engine::EditBox> m_priceBox;
    int16_t m_slotPos = -1;
    int32_t m_itemID = -1;
};
