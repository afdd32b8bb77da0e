/*
 * Declares the row view for a character, the data object that keeps the character, and the table
 * that lists them. A fill passes the character to setPlayerInfo, which accepts null.
 */
#pragma once

#include "game/data/player/TAVPlayer.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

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

class PanelCellPlayerListData : public ViewCellData<PanelCellPlayerList> {
public:
    explicit PanelCellPlayerListData(TAVPlayer* player) : m_player(player) {}

    TAVPlayer* getplayer() const { return m_player; }
    // The view isn't refreshed here. It shows the new character at the next fill.
    void setplayer(TAVPlayer* player) { m_player = player; }

    std::string toString() const override {
        // What follows "index=" is the character's own text, not a row number.
        return "PanelCellPlayerListData: index=" + (m_player ? m_player->toString() : "");
    }

private:
    void fill(PanelCellPlayerList* view) override { view->setPlayerInfo(m_player); }

    engine::Ref<TAVPlayer> m_player;
};

class PanelCellPlayerListTable : public ListLayer<PanelCellPlayerListData> {
public:
    void updateCellPlayerListList(const std::vector<engine::Ref<TAVPlayer>>& players) {
        // Entries are already held by Ref, and a null one ends the list.
        showRecords(players, NullRecord::EndsTheList);
    }
};
