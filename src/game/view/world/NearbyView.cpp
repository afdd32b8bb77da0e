/*
 * Builds a window with four tab pages and connects them to the world's data. NPCs are read once,
 * at creation; players are passed in from outside; teams are collected when their tab is pressed;
 * requests are polled in every update. The lists report touches to cellSelected, which tells them
 * apart by the type of the row. A touched request travels with its confirmation dialog as the
 * subject, and comes back from there when the player answers.
 */
#include "game/view/world/NearbyView.h"

#include <map>

#include "game/data/TAVAction.h"
#include "game/data/TAVActionManager.h"
#include "game/data/TAVActionType.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/view/list/PanelCellNearbyPlayerList.h"
#include "game/view/list/PanelCellRequestList.h"
#include "game/view/list/TextWhenEmpty.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/team/MayWalk.h"
#include "game/view/team/PanelTeamNew.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/view/world/PanelCellNearbyNPC.h"
#include "game/view/world/PanelPlayerInfo.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/ReqDataMgr.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "platform/engine/draw/Sprite.h"

namespace {

// The map is keyed by team id, so a team with several members on this map is listed once, and the
// result is sorted by id. Three players in the teams 7, 3 and 7 give the list 3, 7.
std::vector<engine::Ref<TAVTeam>> teamsOnThisMap() {
    // TeamManager also remembers the teams of other maps.
    std::vector<CModel*> players = CWorld::instance()->getMapPlayerList();
    // The player's own character is added separately so that his team is included too.
    if (CPlayer* player = CWorld::instance()->getMyPlayer()) players.push_back(player);
    std::map<int32_t, engine::Ref<TAVTeam>> teams;
    for (CModel* player : players)
        if (TAVTeam* team = player->getTeam()) teams[team->id] = team;

    std::vector<engine::Ref<TAVTeam>> list;
    for (const auto& [id, team] : teams) list.push_back(team);
    return list;
}

}  // namespace

NearbyView* NearbyView::create() {
    return engine::createWithInit<NearbyView>();
}

NearbyView::NearbyView()
    : TAVBasePopupView(PopupType::Large, HAS_TAB),
      m_teams(PanelTeamNew::createView()),
      m_requestTip(engine::Sprite::create("game/gui/panelResources/common/but_tips.png")) {
    setTitle("周边");
    const engine::Size size = getContentLayer()->contentSize();
    createNearbyPlayerList(size);
    createNearbyNPCList(size);
    initReqList(size);

    TAVTabViewContainer* tabs = getFrame()->getTabContainer();
    // The order of these calls must match the enum Tab, because onTabPressed and addButtonTips use
    // its values as page indexes.
    tabs->addTabPage("玩家", m_players);
    tabs->addTabPage("NPC", m_npcs);
    tabs->addTabPage("队伍", m_teams);
    tabs->addTabPage("请求", m_requests);
    tabs->setTabListener(this);
    tabs->addButtonTips(Requests, m_requestTip);
    // A first state for the tip, from WorldMenuTipsMgr. From then on update sets it by the number
    // of requests.
    if (m_requestTip) m_requestTip->setVisible(WorldMenuTipsMgr::instance()->getHasNewNearby());
    // Needed although update refreshes the list as well: m_requestCount starts at 0, so with no
    // requests update returns early and the text for an empty list would not be set.
    refreshReqList();
    scheduleUpdate();
}

NearbyView::~NearbyView() = default;

void NearbyView::createNearbyPlayerList(const engine::Size& size) {
    engine::log("createNearbyPlayerList !!!");
    m_players = createList<PanelCellNearbyPlayerListTable>(engine::Rect({}, size), this);
}

void NearbyView::createNearbyNPCList(const engine::Size& size) {
    engine::log("createNearbyNPCList !!!");
    std::vector<CNPC*> npcs;
    CWorld::instance()->getNearbyNPCList(npcs);
    m_npcs = createList<PanelCellNearbyNPCTable>(engine::Rect({}, size), this);
    m_npcs->updateCellNearbyNPCList(npcs);
}

void NearbyView::initReqList(const engine::Size& size) {
    engine::log("createReqList !!!");
    m_requests = createList<PanelCellRequestListTable>(engine::Rect({}, size), this);
}

// This object is the listener of the three lists it creates, and each has its own row type, so the
// casts find out which list was touched. Rows without their data object are ignored.
void NearbyView::cellSelected(QVCellDataGroup* /*group*/, QVBaseCellData* data) {
    if (const auto* player = dynamic_cast<PanelCellNearbyPlayerListData*>(data)) {
        if (player->getAroundInfo()) openCardOf(*player->getAroundInfo());
    } else if (const auto* npc = dynamic_cast<PanelCellNearbyNPCData*>(data)) {
        if (npc->getNpc()) walkTo(*npc->getNpc());
    } else if (const auto* request = dynamic_cast<PanelCellRequestListData*>(data)) {
        if (request->getReqData()) askAbout(request->getReqData());
    }
}

// ---- Players and NPCs

void NearbyView::setNearbyPlayerList(const std::vector<engine::Ref<TAVAroundInfo>>& players) {
    m_players->updateModelList({players.begin(), players.end()});
    showTextWhenEmpty(*m_players, players.empty(), "附近没有别的玩家。换个热闹的地方看看吧。");
}

void NearbyView::openCardOf(const TAVAroundInfo& player) {
    engine::log("DEBUG: execute");
    // Set before the action is added, so that the card's type is already in place whenever the
    // action runs.
    CWorld::instance()->setPInfoViewType(PanelPlayerInfo::Stranger);
    TAVActionManager::instance()->addAction(new TAVAction(TAVActionType::ShowPlayerInfo, player.playerId));
}

void NearbyView::walkTo(const CNPC& npc) {
    // When walking isn't allowed, the window stays open and nothing else happens.
    if (!mayWalk()) return;
    // The path search takes the template ID of the map, not the ID the world uses for the current
    // map, hence the conversion.
    FindPathMgr::instance()->startFindPath(TAVMapInfo::getTemplateID(CWorld::instance()->getMapID()),
                                           {npc.getNPCID()});
    // Must stay the last step: the window may be destroyed when its parent lets go of it.
    removeFromParent();
}

// ---- Teams

void NearbyView::onTabPressed(int index) {
    // The teams are collected anew at each press of this tab, and don't change while it stays
    // open.
    if (index == Teams && m_teams) m_teams->refreshTeamView(teamsOnThisMap());
}

// ---- Requests of other players

void NearbyView::update(float /*seconds*/) {
    const int count = ReqDataMgr::instance()->getReqCount();
    // update runs all the time, so the list is rebuilt only when the number of requests differs
    // from the last one seen.
    if (count == m_requestCount) return;
    m_requestCount = count;
    if (m_requestTip) m_requestTip->setVisible(count > 0);
    refreshReqList();
}

void NearbyView::refreshReqList() {
    const std::vector<engine::Ref<TAVReqData>>& requests = ReqDataMgr::instance()->getReqList();
    m_requests->updateReqList({requests.begin(), requests.end()});
    showTextWhenEmpty(*m_requests, requests.empty(), "没有人在等你答复。别人找你切磋、组队，都会写在这里。");
}

void NearbyView::askAbout(TAVReqData* request) {
    constexpr int kTag = 1;
    engine::log("NearbyView::cellReqSelected create TAVConfirmPopupView!");
    TAVConfirmPopupView* question =
        Popups::showConfirm(kTag, getReqDataMenuDesc(*request), !Popups::kHasCloseButton, Popups::kTwoButtons,
                            !Popups::kRed, this);
    // Ties the request to this dialog. The answer handlers read it from there, so no member has to
    // remember which request was touched.
    question->setSubject(request);
}

// kWishes is indexed by m_type, so its order must follow the types from PK to Guild. Any other
// type uses entry 0, which leaves just the name and the question. A new type needs an entry here
// and a wider range check.
std::string NearbyView::getReqDataMenuDesc(const TAVReqData& request) {
    constexpr const char* kWishes[] = {"", "切磋 ", "邀请入队 ", "申请入队 ", "邀请入公会 "};
    const bool isKnown = request.m_type >= TAVReqData::PK && request.m_type <= TAVReqData::Guild;
    return request.m_actorName + kWishes[isKnown ? request.m_type : 0] + ",是否接受? ";
}

TAVReqData* NearbyView::getSelectedReqData(const PanelConfirm* dialog) {
    return dialog->subject<TAVReqData>();
}

// Removes the request first, so that the check of the menu tips already runs without it.
void NearbyView::forget(TAVReqData* request) {
    ReqDataMgr::instance()->removeReqData(request);
    WorldMenuTipsMgr::instance()->checkMenuTips(WorldMenuTipsMgr::Nearby);
}

// The request is handled while it is still in the list of ReqDataMgr, and only then removed.
// Accepting also closes the whole window.
void NearbyView::confrimOkPressed(PanelConfirm* dialog) {
    TAVReqData* request = getSelectedReqData(dialog);
    ReqDataMgr::instance()->handleReqData(request);
    forget(request);
    removeFromParent();
}

// Declining removes the request without calling handleReqData. The window stays open, so the list
// is refreshed here at once instead of at the next update.
void NearbyView::confrimCancelPressed(PanelConfirm* dialog) {
    forget(getSelectedReqData(dialog));
    refreshReqList();
}
