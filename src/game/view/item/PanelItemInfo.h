#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine
class TAVItem;

/// A card that tells about an item.
class PanelItemInfo : public LayoutView<PanelItemInfo> {
public:
    static constexpr const char* LAYOUT = "itemInfo";
    static const LayoutBindings<PanelItemInfo> s_bindings;

    void refreshViewByItem(TAVItem* item);  ///< All that it tells, icon and description included.
    void refreshIcon(TAVItem* item);
    void refreshItemInfo(TAVItem* item);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_itemBg;
    engine::Weak<engine::Sprite> m_itemIcon;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Label> m_itemType;
    engine::Weak<engine::Label> m_itemReq;
    engine::Weak<engine::Label> m_itemBind;
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_noticeLabel;
};
