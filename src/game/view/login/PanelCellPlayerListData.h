/*
 * Connects a character to its row view and describes the row as text.
 */
#pragma once

#include "game/data/player/TAVPlayer.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/login/PanelCellPlayerList.h"

/// A character in the list of an account's characters.
class PanelCellPlayerListData : public ViewCellData<PanelCellPlayerList> {
public:
    explicit PanelCellPlayerListData(TAVPlayer* player) : m_player(player) {}

    TAVPlayer* getplayer() const { return m_player; }
    // Takes effect on screen at the next fill.
    void setplayer(TAVPlayer* player) { m_player = player; }

    std::string toString() const override {
        // Without a character the text ends after "index=".
        return "PanelCellPlayerListData: index=" + (m_player ? m_player->toString() : "");
    }

private:
    void fill(PanelCellPlayerList* view) override { view->setPlayerInfo(m_player); }

    // Keeps the character for later fills and for toString.
    engine::Ref<TAVPlayer> m_player;
};
