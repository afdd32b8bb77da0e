/*
 * Declares the row view for a nearby player, the data object that keeps the player's record, and
 * the table that makes rows from a vector of records. When a row is filled, its data passes the
 * record to setCellRoundInfo, which spreads it over the labels and pictures.
 */
#pragma once

#include "game/data/social/TAVAroundInfo.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A row of the list of players nearby.
class PanelCellNearbyPlayerList : public LayoutView<PanelCellNearbyPlayerList> {
public:
    static constexpr const char* LAYOUT = "cellNearbyPlayer";
    static constexpr engine::Size ROW_SIZE{390, 70};
    static const LayoutBindings<PanelCellNearbyPlayerList> s_bindings;

    // The record is read at once, so it must not be null.
    void setCellRoundInfo(TAVAroundInfo* player);  ///< Does all that follows.
    /// Shows whether the player leads a team or is in one. Changes nothing when he isn't on this map.
    void setIdentityImg(int playerId);
    void setName(const char* name);
    void setInfo(int level, int job);
    void setLadderRank(int rank);
    // Only the value 1 shows the battle icon.
    void setStatus(int status);

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Label> m_labelName;
    engine::Weak<engine::Label> m_labelInfo;
    engine::Weak<engine::Label> m_ladderRank;
    engine::Weak<engine::Sprite> m_identityImg;
    engine::Weak<engine::Sprite> m_status;
};

class PanelCellNearbyPlayerListData : public ViewCellData<PanelCellNearbyPlayerList> {
public:
    explicit PanelCellNearbyPlayerListData(TAVAroundInfo* player) : m_player(player) {}

    TAVAroundInfo* getAroundInfo() const { return m_player; }
    // Replaces the record alone. A view that is already filled keeps its old texts until the next
    // fill.
    void setAroundInfo(TAVAroundInfo* player) { m_player = player; }

private:
    void fill(PanelCellNearbyPlayerList* view) override { view->setCellRoundInfo(m_player); }

    // Kept by Ref, as the row may be filled again long after the vector it came from is gone.
    engine::Ref<TAVAroundInfo> m_player;
};

class PanelCellNearbyPlayerListTable : public ListLayer<PanelCellNearbyPlayerListData> {
public:
    void updateModelList(const std::vector<TAVAroundInfo*>& players) {
        // EndsTheList is the rule for a null entry: what comes after it isn't listed.
        showRecords(players, NullRecord::EndsTheList);
    }
};
