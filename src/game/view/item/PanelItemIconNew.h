#pragma once

#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemIcon.h"

/// An item as an icon of 64 x 64 points. A tap opens a card about the item. The item's name can be shown
/// below the icon.
class PanelItemIconNew : public LayoutView<PanelItemIconNew, BaseItemIcon> {
public:
    static constexpr const char* LAYOUT = "itemIconNew";
    static const LayoutBindings<PanelItemIconNew> s_bindings;

    void setIconView(int itemId, int count, bool showCount);

    // To reveal a reward: first a glow, then the name with a sparkle
    void addBright();
    void setIconName(const std::string& name) { setText(m_itemName, name); }
    void showName();

    void onLoadCompleted() override;

private:
    void onItemPressed();

    int m_itemId = 0;
    engine::Weak<engine::Label> m_itemName;
    engine::Weak<engine::Sprite> m_glow;
};
