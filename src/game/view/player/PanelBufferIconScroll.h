#pragma once

#include <vector>

#include "game/data/world/TAVWorldBuff.h"
#include "game/view/LayoutView.h"

namespace engine {
class ScrollView;
}

/// The active buffs, side by side. A buff without an end has no icon, but the row keeps space for it.
class PanelBufferIconScroll : public LayoutView<PanelBufferIconScroll> {
public:
    static constexpr const char* LAYOUT = "bufferIconScroll";
    static const LayoutBindings<PanelBufferIconScroll> s_bindings;

    void setBufferList(const std::vector<engine::Ref<TAVWorldBuff>>& buffs);

private:
    static void addBufferIconView(engine::Layer* row, const TAVWorldBuff& buff, int place);

    engine::Weak<engine::ScrollView> m_scrollView;
    engine::Weak<engine::Sprite> m_tipsLeft;  // always visible, like m_tipsRight
    engine::Weak<engine::Sprite> m_tipsRight;
};
