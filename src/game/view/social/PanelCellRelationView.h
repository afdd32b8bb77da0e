#pragma once

#include "game/view/LayoutView.h"

class TAVPlayerRelation;

/// A row of the player's friends.
class PanelCellRelationView : public LayoutView<PanelCellRelationView> {
public:
    static constexpr const char* LAYOUT = "cellRelation";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellRelationView> s_bindings;

    void setCellRelationData(const TAVPlayerRelation& relation);

private:
    engine::Weak<engine::Sprite> m_flagIcon;
    engine::Weak<engine::Label> m_levelLabel;
    engine::Weak<engine::Label> m_nameLabel;
};
