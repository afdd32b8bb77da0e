#pragma once

#include "game/view/LayoutView.h"

/// A row of the list of the pages of the story.
class PanelMissionAniList : public LayoutView<PanelMissionAniList> {
public:
    static constexpr const char* LAYOUT = "cellPlayerList";
    static constexpr engine::Size ROW_SIZE{390, 80};
    static const LayoutBindings<PanelMissionAniList> s_bindings;

    void setData(int animationID);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_job;
    engine::Weak<engine::Label> m_level;
    engine::Weak<engine::Label> m_name;
};
