#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemInfo.h"

/// A card that tells about an item.
class PanelItemInfo : public LayoutView<PanelItemInfo, BaseItemInfo> {
public:
    static constexpr const char* LAYOUT = "itemInfo";
    static const LayoutBindings<PanelItemInfo> s_bindings;

    void refreshViewByItem(TAVItem* item);  ///< Fills the whole card.
    void refreshItemInfo(TAVItem* item);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_noticeLabel;
};
