#pragma once

#include <cstdint>
#include <string>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/widget/TAVTabViewListener.h"

namespace engine {
class Sprite;
}
class CNPC;
class PanelCellNearbyNPCTable;
class PanelCellNearbyPlayerListTable;
class PanelCellRequestListTable;
class PanelTeamNew;
class TAVAroundInfo;
class TAVReqData;

/// Shows who is nearby, in four tabs: players, NPCs, teams, and requests of other players. A touch on a
/// player opens his card. After a touch on an NPC, the player walks there. A touch on a request lets the
/// player answer it.
class NearbyView : public TAVBasePopupView,
                   public QVCellDataGroupListener,
                   public PanelConfirmListener,
                   public TAVTabViewListener {
public:
    static NearbyView* create();
    NearbyView();
    ~NearbyView() override;

    void setNearbyPlayerList(const std::vector<engine::Ref<TAVAroundInfo>>& players);
    void refreshReqList();

    void update(float seconds) override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* data) override;
    void onTabPressed(int index) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* dialog) override;

private:
    enum Tab { Players = 0, Npcs = 1, Teams = 2, Requests = 3 };

    void createNearbyPlayerList(const engine::Size& size);
    void createNearbyNPCList(const engine::Size& size);
    void initReqList(const engine::Size& size);

    void openCardOf(const TAVAroundInfo& player);
    void walkTo(const CNPC& npc);
    void askAbout(TAVReqData* request);
    static std::string getReqDataMenuDesc(const TAVReqData& request);
    static TAVReqData* getSelectedReqData(const PanelConfirm* dialog);  ///< What the question is about.
    static void forget(TAVReqData* request);

    engine::Ref<PanelCellNearbyPlayerListTable> m_players;
    engine::Ref<PanelCellNearbyNPCTable> m_npcs;
    engine::Ref<PanelTeamNew> m_teams;
    engine::Ref<PanelCellRequestListTable> m_requests;
    engine::Ref<engine::Sprite> m_requestTip;
    int m_requestCount = 0;
};
