#pragma once

#include "game/view/LayoutView.h"
#include "game/view/trade/TAVCellItemType.h"

/// A row of the kinds of things.
class PanelCellItemType : public LayoutView<PanelCellItemType> {
public:
    static constexpr const char* LAYOUT = "cellItemType";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellItemType> s_bindings;

    void setCellItemView(const TAVCellItemType& type);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_itemTypeIcon;
    engine::Weak<engine::Label> m_itemTypeName;
};
