#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Label;
}
class TAVPlayer;

/// A row of the list of an account's characters.
class PanelCellPlayerList : public LayoutView<PanelCellPlayerList> {
public:
    static constexpr const char* LAYOUT = "cellPlayerList";
    static constexpr engine::Size ROW_SIZE{390, 80};
    static const LayoutBindings<PanelCellPlayerList> s_bindings;

    void setPlayerInfo(const TAVPlayer* player);

private:
    engine::Weak<engine::Label> m_job;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
};
