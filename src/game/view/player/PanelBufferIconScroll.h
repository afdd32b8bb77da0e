#pragma once

#include <vector>

#include "game/data/world/TAVWorldBuff.h"
#include "game/view/LayoutView.h"

namespace engine {
class ScrollView;
}

/// The buffs that hold just now, side by side. One without an end has its room, but no icon.
class PanelBufferIconScroll : public LayoutView<PanelBufferIconScroll> {
public:
    static constexpr const char* LAYOUT = "bufferIconScroll";
    static const LayoutBindings<PanelBufferIconScroll> s_bindings;

    void setBufferList(const std::vector<engine::Ref<TAVWorldBuff>>& buffs);

private:
    static void addBufferIconView(engine::Layer* row, const TAVWorldBuff& buff, int place);

    engine::Weak<engine::ScrollView> m_scrollView;
    engine::Weak<engine::Sprite> m_tipsLeft;  // always there, like the next
    engine::Weak<engine::Sprite> m_tipsRight;
};
