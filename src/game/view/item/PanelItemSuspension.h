#pragma once

#include "game/view/LayoutView.h"

/// A card about an item, which the next touch anywhere removes. Add it to the running scene, in the
/// foreground.
class PanelItemSuspension : public LayoutView<PanelItemSuspension> {
public:
    static constexpr const char* LAYOUT = "itemSuspension";
    static const LayoutBindings<PanelItemSuspension> s_bindings;
    PanelItemSuspension();

    void setItem(int itemId);

    bool onTouchBegan(engine::Touch*) override { return true; }
    void onTouchEnded(engine::Touch*) override { removeFromParent(); }
    void onLoadCompleted() override;

private:
    engine::Weak<engine::Layer> m_itemInfoLayer;
};
