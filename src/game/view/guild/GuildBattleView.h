#pragma once

#include <vector>

#include "game/view/popup/TAVBasePopupView.h"

class PanelGuildBattleListView;
class TAVTerritory;

/// The window of the guild war: the territories that guilds fight for. The window asks for the territories
/// when it opens.
class GuildBattleView : public TAVBasePopupView {
public:
    static GuildBattleView* create();
    GuildBattleView();
    ~GuildBattleView() override;

    void refreshGuildBattleListView(const std::vector<engine::Ref<TAVTerritory>>& territories);

    void onEnter() override;
    void onClose() override;  ///< Posts an action: the scene removes the window.

private:
    engine::Ref<PanelGuildBattleListView> m_list;  // null without its layout
};
