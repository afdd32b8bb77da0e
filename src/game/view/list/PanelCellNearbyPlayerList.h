#pragma once

#include "game/view/LayoutView.h"

namespace engine {
class Label;
class Sprite;
}  // namespace engine
class TAVAroundInfo;

/// A row of the players nearby.
class PanelCellNearbyPlayerList : public LayoutView<PanelCellNearbyPlayerList> {
public:
    static constexpr const char* LAYOUT = "cellNearbyPlayer";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellNearbyPlayerList> s_bindings;

    void setCellRoundInfo(TAVAroundInfo* player);  ///< All of what follows.
    /// Whether he leads a team, or is in one. Of somebody who isn't on the map nobody knows.
    void setIdentityImg(int playerId);
    void setName(const char* name);
    void setInfo(int level, int job);
    void setLadderRank(int rank);
    void setStatus(int status);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Label> m_labelInfo;
    engine::Weak<engine::Label> m_ladderRank;
    engine::Weak<engine::Sprite> m_identityImg;
    engine::Weak<engine::Sprite> m_status;
};
