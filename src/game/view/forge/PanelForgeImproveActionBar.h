#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"

namespace engine {
class Label;
}

/// The button that improves a piece of equipment by one level. It shows the price, and how often the
/// improvement succeeds.
class PanelForgeImproveActionBar : public LayoutView<PanelForgeImproveActionBar> {
public:
    static constexpr const char* LAYOUT = "forgeImproveActionBar";
    static const LayoutBindings<PanelForgeImproveActionBar> s_bindings;

    void refreshByData(TAVPlayerItem* item);

private:
    void onIntensifyPressed();

    engine::Weak<engine::Layer> m_canIntensifyLayer;
    engine::Weak<engine::Layer> m_intensifyEndLayer;
    engine::Weak<engine::Label> m_cost;
    engine::Weak<engine::Label> m_successRate;
    engine::Weak<TAVPlayerItem> m_item;
};
