/*
 * Runs the scene in which the player moves about the map. On entry it takes the world's root node
 * from CWorld and lays a TAVWorldView over it. Each frame moves the world, then looks for things
 * that wait for the map, such as a dungeon reward, a path to resume, the guild war or a tutorial.
 * Actions from the views come to actionDidExecute, which sends them as requests or opens and
 * closes windows. The last methods pass news on to views that are open. Most windows aren't kept
 * in members but looked up when needed.
 */
#include "game/view/world/TAVWorldScene.h"

#include "engine/util/QVTimeUtil.h"
#include "game/battle/TAVBattle.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/guild/TAVGTerritory.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/net/requests/BattleRequests.h"
#include "game/net/requests/DungeonRequests.h"
#include "game/net/requests/FriendRequests.h"
#include "game/net/requests/GuildRequests.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/net/requests/TeamRequests.h"
#include "game/net/requests/TravelRequests.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/dungeon/DungeonListener.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "game/view/guild/GuildBattleView.h"
#include "game/view/guild/PanelGuildBattlePointUI.h"
#include "game/view/guild/TAVGuildBattleResultPopupView.h"
#include "game/view/popup/Popups.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/ActionRequest.h"
#include "game/view/scene/FreeScene.h"
#include "game/view/scene/OpenViews.h"
#include "game/view/scene/SceneLayer.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/view/social/SNSView.h"
#include "game/view/story/PanelBasicDialog.h"
#include "game/view/story/PanelBlackDialog.h"
#include "game/view/story/PanelMugshotDialog.h"
#include "game/view/team/TAVTeamPopupView.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/world/PanelNewWorld.h"
#include "game/view/world/TAVWorldView.h"
#include "game/world/CModelMover.h"
#include "game/world/CModelQueueMgr.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/event/TAVGameEventManager.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

constexpr float kWorldSpeed = 0.3F;  // how fast the world's clock runs
constexpr float kHeartbeatInterval = 1;
constexpr int32_t kNobody = -1;
constexpr int kLastLevelWithHints = 10;

// The first number of a ShowNotification action. Other values open nothing.
enum Notification { TeamNotice = 4, DungeonNotice = 6 };

// Requests that need no more than the action's own first number. A new one of this kind takes just
// a row here and no case in actionDidExecute, which tries this table before its switch.
constexpr ActionRequest kRequests[] = {
    {TAVActionType::AcceptPk, BattleRequests::sendAcceptPK},
    {TAVActionType::AcceptInvite, TeamRequests::sendAcceptReqInvite},
    {TAVActionType::AcceptJoin, TeamRequests::sendAcceptReqJoin},
    {TAVActionType::FollowMember, TeamRequests::sendFollow},
    {TAVActionType::Unfollow, TeamRequests::sendUnFollow},
    {TAVActionType::KickMember, TeamRequests::sendKick},
    {TAVActionType::AppointLeader, TeamRequests::sendAppoint},
    {TAVActionType::LeaveTeam, TeamRequests::sendLeave},
    {TAVActionType::DissolveTeam, TeamRequests::sendDissolve},
    {TAVActionType::ForcePk, BattleRequests::sendForcePKStart},
    {TAVActionType::JoinTeam, TeamRequests::sendReqJoin},
    {TAVActionType::RemoveRelation, FriendRequests::sendRemoveRelation},
    {TAVActionType::EnterDungeon, TravelRequests::sendJumpDungeonIn},
    {TAVActionType::ClaimDungeonReward, DungeonRequests::sendGetDungeonRewrad},
    {TAVActionType::BuyChallenges, DungeonRequests::sendBuyChallengeCount},
    {TAVActionType::OccupyTerritory, GuildRequests::sendOccupy},
    {TAVActionType::EnterGuildBattle, TravelRequests::sendJumpInGuildBattle},
};

// A row of the table below can pass only an ID, so the kind of relation is filled in here.
void addFriend(int32_t id) {
    FriendRequests::sendAddRelation(TAVMsgRelation::Friend, id);
}

/// To the player whose card is open.
constexpr ActionRequest kRequestsToSelected[] = {
    {TAVActionType::RequestPk, BattleRequests::sendRequestPK},
    {TAVActionType::InvitePlayer, TeamRequests::sendReqInvite},
    {TAVActionType::AddFriend, addFriend},
};

/// The node's first direct child of this class. Null when it has none, and without a node.
template <class View>
View* childOf(const engine::Node* node) {
    if (!node) return nullptr;
    for (engine::Node* child : node->children())
        if (auto* view = dynamic_cast<View*>(child)) return view;
    return nullptr;
}

template <class... Views>
bool hasChildAmong(const engine::Node* node) {
    // Stops at the first class that is found. An empty list of classes gives false.
    return (childOf<Views>(node) || ...);
}

// Null while the world view or its panel is missing, so callers test the result.
PanelNewWorld* panelOf(const TAVWorldScene& scene) {
    return scene.getWorldView() ? scene.getWorldView()->getPanelNewWorld() : nullptr;
}

bool anyViewOpened(const TAVWorldScene& scene) {
    // The chat counts only while it is visible, since a hidden panel can still be a child of the
    // scene. Popups are looked for in both the scene and the world view, as either can be their
    // parent.
    const auto* chat = childOf<PanelChat>(&scene);
    return (chat && chat->isVisible()) || hasChildAmong<TAVBasePopupView, PanelBasicDialog>(&scene) ||
           hasChildAmong<TAVBasePopupView, PanelMugshotDialog, PanelBlackDialog>(scene.getWorldView());
}

/// True when the scene is about to change. A window that opens now would disappear with the scene.
bool isLeaving() {
    return engine::Director::instance()->isChangeAsked();
}

/// True when nothing covers the map. Tutorials wait for this.
bool isMapFree(const TAVWorldScene& scene) {
    return isFree(scene) && !anyViewOpened(scene);
}

// ---- Windows

void openChat(TAVWorldScene& scene) {
    // A walk in progress ends here, even if the chat then can't be made.
    FindPathMgr::instance()->endFindPath();
    // A panel that is still a child of the scene is used again, so there is one chat at most.
    auto* chat = childOf<PanelChat>(&scene);
    if (!chat) {
        chat = PanelChat::createView();
        if (!chat) return;
        scene.addChild(chat, SceneLayer::Chat);
        TutorialMgr::instance()->setHintEnabled(false);
    }
    chat->doEnterAction();
}

void closeChat(const TAVWorldScene& scene) {
    // The panel plays its exit and isn't removed here. Hints come back on even when there was no
    // chat to close.
    if (auto* chat = childOf<PanelChat>(&scene)) chat->doExitAction();
    TutorialMgr::instance()->setHintEnabled(true);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
}

void openGuildBattle(TAVWorldScene& scene) {
    // A second request while the window is open changes nothing.
    if (childOf<GuildBattleView>(&scene)) return;
    if (GuildBattleView* window = GuildBattleView::create()) scene.addChild(window);
}

void closeGuildBattle(const TAVWorldScene& scene) {
    if (auto* window = childOf<GuildBattleView>(&scene)) window->removeFromParent();
}

void clickNotificationAction(TAVWorldScene& scene, int type) {
    if (type == TeamNotice) {
        TAVTeamPopupView* team = TAVTeamPopupView::create();
        scene.addChild(team);
        log("add TAVTeamPopupView view retainCount = %d", team->referenceCount());
    } else if (type == DungeonNotice) {
        TAVDungeonProgressPopupView::openForThisDungeon();
    }
}

// ---- The guild war

void removeGuildBattleUI(const TAVWorldScene& scene) {
    if (auto* points = childOf<PanelGuildBattlePointUI>(&scene)) points->removeFromParent();
}

void addGuildBattleUI(TAVWorldScene& scene) {
    // Takes away an older view first, so that two never lie on top of each other.
    removeGuildBattleUI(scene);
    if (PanelGuildBattlePointUI* points = PanelGuildBattlePointUI::createView()) scene.addChild(points);
}

void showGuildBattleResult(TAVGTerritory& territory) {
    // Cleared before anything else, because handleUpdateBattleUI checks the flag each frame and
    // would open the window again and again.
    territory.resultReady = false;
    TAVGuildBattleResultPopupView* result = TAVGuildBattleResultPopupView::create();
    if (!result) return;
    Popups::open(result);
    result->refreshView(territory.result1, territory.result2, territory.result3, territory.result4);
}

void handleUpdateBattleUI(TAVWorldScene& scene) {
    const CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    auto* points = childOf<PanelGuildBattlePointUI>(&scene);
    if (TAVGTerritory* territory = map ? map->guildBattleData.get() : nullptr) {
        // The flag stays set until there is a view to show the points. If they change before the
        // view exists, this frame adds the view below, and the next one finds it, refreshes it and
        // clears the flag.
        if (territory->pointsChanged && points) {
            points->refreshView(territory);
            territory->pointsChanged = false;
        }
        // While the scene is about to change, resultReady stays set and the result waits for a
        // later check.
        if (territory->resultReady && !isLeaving()) showGuildBattleResult(*territory);
    }
    // The view follows the map: it goes on any map that isn't a territory, and comes back on one
    // that is.
    if (!TAVMapInfo::isTerritoryMap(world->getMapID()))
        removeGuildBattleUI(scene);
    else if (!points)
        addGuildBattleUI(scene);
}

// ---- Other events that wait for the map

void handleDieLogic() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    // Called on entry only. A player who arrives with 0 HP or less asks to be revived.
    if (player && player->get(TAVAttrID::Hp) <= 0) BattleRequests::sendReborn();
}

void handleDungeonRewardLogic() {
    CWorld* world = CWorld::instance();
    const int32_t dungeonID = world->getRewardDungeonID();
    // The ID isn't touched on this path, so a reward that can't be shown yet is tried again in the
    // next frame.
    if (dungeonID <= 0 || world->getArrangeBag() || isLeaving()) return;
    // Marks the reward as handled, so the next frame doesn't open a second lottery.
    world->setRewardDungeonID(0);
    TAVDungeonLotteryPopupView* lottery = TAVDungeonLotteryPopupView::create();
    if (!lottery) return;
    lottery->setDungeonID(dungeonID);
    Popups::open(lottery);
    const std::string message = world->getRewardDungeonMsg();
    if (message.empty()) return;
    // The alert becomes a child of the lottery, and so belongs to that window rather than to the
    // scene.
    lottery->addChild(Popups::showPopupAlert(PopupType::Small, "扫荡奖励", message, Popups::kHasCloseButton));
    // Cleared once shown, or the next lottery would repeat it.
    world->setRewardDungeonMsg("");
}

void handleJumpMapFindPathLogic() {
    FindPathMgr* finder = FindPathMgr::instance();
    const int32_t mapID = finder->getEndMapID2();
    // A goal of 0 or less means that none is waiting. Outside a world map the goal is kept until
    // the player gets to one.
    if (mapID <= 0 || !TAVMapInfo::isWorldMap(CWorld::instance()->getMapID())) return;
    finder->startFindPath(mapID, finder->getEndX2(), finder->getEndY2());
    // Without this the same walk would start anew in each frame.
    finder->setEndMapID2(0);
}

void handle5SecondAutoFindPathLogic(const TAVWorldScene& scene) {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    // Level 10 still gets the automatic walk, level 11 doesn't.
    if (!player || !player->getPlayerData() || player->get(TAVAttrID::Level) > kLastLevelWithHints) return;
    TutorialMgr* tutorials = TutorialMgr::instance();
    // The time passed on is 0 whenever the player is busy, with a window or with walking. Only
    // when he stands still on an open map does TutorialMgr get the current second.
    if (anyViewOpened(scene)) return tutorials->update5SecondAutoFindPath(0);
    if (player->getMover()->isMoveDone())
        return tutorials->update5SecondAutoFindPath(QVTimeUtil::currentTimeSecond());
    log(engine::LogPriority::Verbose, "[ZDebug] (%s at line:%d): %s (%s)", "handle5SecondAutoFindPathLogic",
        __LINE__, "player is moving!", "src/game/scene/WorldScene");
    tutorials->update5SecondAutoFindPath(0);
}

/// Most tutorials on the map point at buttons of the bar. UsePrayTicket1 points at the sliding menu, which
/// then replaces the bar.
void handleTutorials(TAVWorldScene& scene) {
    TutorialMgr* tutorials = TutorialMgr::instance();
    PanelNewWorld* panel = panelOf(scene);
    const int due = tutorials->getDueOnMap();
    // A due value of 0 means that no tutorial waits for the map.
    if (!due || !panel) return;
    const bool canShow = isMapFree(scene);
    // The menu is set before updateOnMap, so that the button to point at is already in place. With
    // the map covered the menu is left alone, but updateOnMap still learns that it can't show.
    if (canShow) panel->setMenuStatus(due == TutorialData::UsePrayTicket1);
    tutorials->updateOnMap(&scene, canShow);
}

}  // namespace

TAVWorldScene::TAVWorldScene() {
    m_syncEnabled = true;
    CWorld::instance()->setLastBattleNPCIndex(kNobody);
    // An event that waits for the end of a battle must outlive the change of scenes, so only then
    // the event system keeps its state.
    TAVGameEventManager* events = TAVGameEventManager::instance();
    if (!events->isWaitingForBattle()) events->resetEventSystem();
}

void TAVWorldScene::onEnter() {
    TAVBaseScene::onEnter();
    TAVSyncManager* sync = TAVSyncManager::instance();
    sync->setSyncMove(true);
    sync->setSyncInterval(kHeartbeatInterval);

    CWorld* world = CWorld::instance();
    // The map outlives this scene in CWorld. It is built on the first entry, and a later one finds
    // the render node and goes on with the same map, player and camera.
    if (!world->getMapRenderNode()) {
        world->initMap();
        world->addMyPlayer();
        world->initCamera();
    }
    // The root node may still hang in the scene that showed it before, and a node can have just
    // one parent.
    world->getRootNode()->removeFromParent();
    addChild(world->getRootNode());
    // Must come before the world view is made. Afterwards it would undo the view's own switching
    // off.
    TutorialMgr::instance()->setHintEnabled(true);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
    m_worldView = TAVWorldView::create();
    addChild(m_worldView);  // may begin a page of the story, which switches the hint off
    if (world->getShowGuildBattleUI()) addGuildBattleUI(*this);

    TAVBattle::instance()->battleEndLogic();  // the next views of a story show after the transition
    handleDieLogic();
    CModelQueueMgr::instance()->resetAllModelQueueModel();
}

// Turns the hints off and sets the idle time back to 0, the reverse of onEnter, so neither runs on
// in the next scene.
void TAVWorldScene::onExit() {
    TAVBaseScene::onExit();
    TutorialMgr::instance()->setHintEnabled(false);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
}

// Everything below runs on the slowed clock: a frame of 0.1 seconds moves the scene and the world
// by 0.03. The checks come after the world's update and so see its newest state.
void TAVWorldScene::update(float seconds) {
    const float worldSeconds = seconds * kWorldSpeed;
    TAVBaseScene::update(worldSeconds);
    CWorld::instance()->update(worldSeconds);
    if (PanelNewWorld* panel = panelOf(*this)) panel->refreshNotification();
    handleDungeonRewardLogic();
    handleJumpMapFindPathLogic();
    handleUpdateBattleUI(*this);
    handle5SecondAutoFindPathLogic(*this);
    handleTutorials(*this);
}

void TAVWorldScene::actionDidExecute(TAVAction* action) {
    // What this number means depends on the type: a player, a dungeon or a kind of notification,
    // for example.
    const int32_t id = action->intParams[0];
    if (sendRequest(kRequests, action->type, id)) return;
    // These go to the selected player, and the action's own number is ignored. After
    // ShowPlayerInfo with 77, a RequestPk goes to 77.
    if (sendRequest(kRequestsToSelected, action->type, m_selectPlayerID)) return;
    switch (action->type) {
        case TAVActionType::ShowPlayerInfo:
            // Kept for the buttons of the card, which act on this player later. It has to be set
            // again for each card.
            m_selectPlayerID = id;
            return PlayerRequests::sendGetPlayerInfo(id);
        case TAVActionType::ShowNotification:
            return clickNotificationAction(*this, id);
        case TAVActionType::WorldUpdated:
            return refreshNPCFinderButton();
        case TAVActionType::TeamChanged:
            return refreshTeamView();
        case TAVActionType::LeaveDungeon:
            // The dungeon is the one the world says the player is in, not one named by the action.
            return TravelRequests::sendJumpDungeonOut(CWorld::instance()->getCurDungeonID());
        case TAVActionType::BuyEnergy:
            return DungeonRequests::sendBuyDungeonEnergy();
        case TAVActionType::OpenChat:
            return openChat(*this);
        case TAVActionType::CloseChat:
            return closeChat(*this);
        case TAVActionType::FindPathStarted:
            if (m_worldView) m_worldView->refreshUIStartFindPath();
            return;
        case TAVActionType::FindPathEnded:
            if (m_worldView) m_worldView->refreshUIEndFindPath();
            return;
        case TAVActionType::OpenGuildBattle:
            return openGuildBattle(*this);
        case TAVActionType::CloseGuildBattle:
            return closeGuildBattle(*this);
        case TAVActionType::ListGuildBattles:
            return GuildRequests::sendGetGuildBattleList();
        case TAVActionType::ClaimOnlineReward:
            if (PanelNewWorld* panel = panelOf(*this)) panel->onSendGetOnlineReward();
            return;
        default:
            return;
    }
}

// Null before onEnter has made the view, which is why the methods here test m_worldView first.
TAVWorldView* TAVWorldScene::getWorldView() const {
    return m_worldView;
}

void TAVWorldScene::setKeyBoardEnable(bool enabled) {
    if (m_worldView) m_worldView->setKeypadEnabled(enabled);
}

void TAVWorldScene::showMailView() {
    addChild(SNSView::create());
}

// ---- Passed on to the open views

void TAVWorldScene::setMenuDiaplay(bool isOpen) {
    if (m_worldView) m_worldView->setMenuDiaplay(isOpen);
}

void TAVWorldScene::refreshAllButtonStatus() {
    if (m_worldView) m_worldView->refreshAllButtonStatus();
}

void TAVWorldScene::refreshNPCFinderButton() {
    if (m_worldView) m_worldView->updateNPCFinderButton();
}

void TAVWorldScene::refreshTeamView() {
    // The team shows in two places: on the panel of the map, and in each team window that is open.
    if (PanelNewWorld* panel = panelOf(*this)) panel->updateTeamInfo();
    for (auto* team : openViews<TAVTeamPopupView>()) team->refreshUI();
}

void TAVWorldScene::refershChatMsgDisplay() {
    if (m_worldView) m_worldView->refershChatTextView();
}

void TAVWorldScene::addNewMsgToChatView(TAVChatMsg* message) {
    // With no chat open the loop does nothing, and the message isn't stored here. The other loops
    // over openViews work the same way.
    for (auto* chat : openViews<PanelChat>()) chat->addNewMsgToChatView(message);
}

void TAVWorldScene::refreshChatViewToPrivate() {
    for (auto* chat : openViews<PanelChat>()) chat->refreshChatViewToPrivate();
}

void TAVWorldScene::refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities) {
    for (auto* schedule : openViews<ScheduleView>()) schedule->refreshActivity(activities);
}

void TAVWorldScene::refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
    for (auto* schedule : openViews<ScheduleView>()) schedule->refreshDailyTarget(targets);
}

void TAVWorldScene::onGetTargetReward(int targetID) {
    for (auto* schedule : openViews<ScheduleView>()) schedule->onGetTargetReward(targetID);
}

void TAVWorldScene::refreshDungeonView() {
    // Asks for the interface and not for a class, so a new kind of dungeon window gets the news by
    // implementing DungeonListener, with no change here.
    for (auto* window : openViews<DungeonListener>()) window->onDungeonsChanged();
}

void TAVWorldScene::refreshDungeonLotteryView(const std::vector<int>& rewards) {
    for (auto* lottery : openViews<TAVDungeonLotteryPopupView>()) lottery->setLotteryReward(rewards);
}

void TAVWorldScene::refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& territories) {
    for (auto* war : openViews<GuildBattleView>()) war->refreshGuildBattleListView(territories);
}

void TAVWorldScene::refreshMailView() {
    for (auto* mails : openViews<SNSView>()) mails->refreshMailList();
}
