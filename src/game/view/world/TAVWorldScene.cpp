#include "game/view/world/TAVWorldScene.h"

#include <algorithm>

#include "engine/util/QVTimeUtil.h"
#include "game/battle/TAVBattle.h"
#include "game/data/TAVAction.h"
#include "game/data/TAVActionType.h"
#include "game/data/guild/TAVGTerritory.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/TAVMsgHelper.h"
#include "game/net/TAVSyncManager.h"
#include "game/net/msg/TAVMsgRelation.h"
#include "game/view/TAVViewHelper.h"
#include "game/view/chat/PanelChat.h"
#include "game/view/dungeon/DungeonEnterView.h"
#include "game/view/dungeon/TAVDungeonLotteryPopupView.h"
#include "game/view/dungeon/TAVDungeonProgressPopupView.h"
#include "game/view/guild/GuildBattleView.h"
#include "game/view/guild/PanelGuildBattlePointUI.h"
#include "game/view/guild/TAVGuildBattleResultPopupView.h"
#include "game/view/popup/TAVBasePopupView.h"
#include "game/view/scene/ActionRequest.h"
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
constexpr bool kWithDim = true;  // popups darken the map

enum Notification { TeamNotice = 4, DungeonNotice = 6 };

constexpr ActionRequest kRequests[] = {
    {TAVActionType::AcceptPk, TAVMsgHelper::sendAcceptPK},
    {TAVActionType::AcceptInvite, TAVMsgHelper::sendAcceptReqInvite},
    {TAVActionType::AcceptJoin, TAVMsgHelper::sendAcceptReqJoin},
    {TAVActionType::FollowMember, TAVMsgHelper::sendFollow},
    {TAVActionType::Unfollow, TAVMsgHelper::sendUnFollow},
    {TAVActionType::KickMember, TAVMsgHelper::sendKick},
    {TAVActionType::AppointLeader, TAVMsgHelper::sendAppoint},
    {TAVActionType::LeaveTeam, TAVMsgHelper::sendLeave},
    {TAVActionType::DissolveTeam, TAVMsgHelper::sendDissolve},
    {TAVActionType::ForcePk, TAVMsgHelper::sendForcePKStart},
    {TAVActionType::JoinTeam, TAVMsgHelper::sendReqJoin},
    {TAVActionType::ShowPlayerInfo, TAVMsgHelper::sendGetPlayerInfo},
    {TAVActionType::RemoveRelation, TAVMsgHelper::sendRemoveRelation},
    {TAVActionType::EnterDungeon, TAVMsgHelper::sendJumpDungeonIn},
    {TAVActionType::ClaimDungeonReward, TAVMsgHelper::sendGetDungeonRewrad},
    {TAVActionType::BuyChallenges, TAVMsgHelper::sendBuyChallengeCount},
    {TAVActionType::OccupyTerritory, TAVMsgHelper::sendOccupy},
    {TAVActionType::EnterGuildBattle, TAVMsgHelper::sendJumpInGuildBattle},
};

void addFriend(int32_t id) {
    TAVMsgHelper::sendAddRelation(TAVMsgRelation::Friend, id);
}

/// To the player who was chosen in a menu.
constexpr ActionRequest kRequestsToSelected[] = {
    {TAVActionType::RequestPk, TAVMsgHelper::sendRequestPK},
    {TAVActionType::InvitePlayer, TAVMsgHelper::sendReqInvite},
    {TAVActionType::AddFriend, addFriend},
};

template <class... Views>
bool hasChildAmong(const engine::Node* node) {
    return node && std::ranges::any_of(node->children(), [](engine::Node* child) {
               return (dynamic_cast<Views*>(child) || ...);
           });
}

}  // namespace

TAVWorldScene::TAVWorldScene() {
    m_syncEnabled = true;
    CWorld::instance()->setLastBattleNPCIndex(kNobody);
    TAVGameEventManager* events = TAVGameEventManager::instance();
    if (!events->isWaitingForBattle()) events->resetEventSystem();
}

void TAVWorldScene::onEnter() {
    TAVBaseScene::onEnter();
    TAVSyncManager* sync = TAVSyncManager::instance();
    sync->setSyncMove(true);
    sync->setSyncInterval(kHeartbeatInterval);

    CWorld* world = CWorld::instance();
    if (!world->getMapRenderNode() && world->getMyPlayer()) {
        world->initMap();
        world->addMyPlayer();
        world->initCamera();
    }
    world->getRootNode()->removeFromParent();
    addChild(world->getRootNode());
    m_worldView = TAVWorldView::create();
    addChild(m_worldView);
    if (world->getShowGuildBattleUI()) addGuildBattleUI();

    handleDieLogic();
    CModelQueueMgr::instance()->resetAllModelQueueModel();
    TutorialMgr::instance()->setHintEnabled(true);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
}

void TAVWorldScene::onExit() {
    TAVBaseScene::onExit();
    TutorialMgr::instance()->setHintEnabled(false);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
}

// ---- Each frame

void TAVWorldScene::update(float seconds) {
    const float worldSeconds = seconds * kWorldSpeed;
    TAVBaseScene::update(worldSeconds);
    handleBattleEnd();
    CWorld::instance()->update(worldSeconds);
    if (PanelNewWorld* panel = getPanelNewWorld()) panel->refreshNotification();
    handleDungeonRewardLogic();
    handleJumpMapFindPathLogic();
    handleUpdateBattleUI();
    handle5SecondAutoFindPathLogic();
    handleTutorials();
    if (isMapFree()) CWorld::instance()->catchUp();  // views and stories keep the records that they have
}

/// Tells the story that has led to a fight how it ended. During a fade there is no scene to show what
/// follows.
void TAVWorldScene::handleBattleEnd() {
    if (hasComeIn()) TAVBattle::instance()->battleEndLogic();
}

void TAVWorldScene::handleDieLogic() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (player && player->get(TAVAttrID::Hp) <= 0) TAVMsgHelper::sendReborn();
}

void TAVWorldScene::handleDungeonRewardLogic() {
    constexpr bool kHasCloseButton = true;
    CWorld* world = CWorld::instance();
    const int32_t dungeonID = world->getRewardDungeonID();
    if (dungeonID <= 0 || world->getArrangeBag()) return;
    world->setRewardDungeonID(0);
    TAVDungeonLotteryPopupView* lottery = TAVDungeonLotteryPopupView::create();
    if (!lottery) return;
    lottery->setDungeonID(dungeonID);
    TAVViewHelper::addChildWithActionBackground(this, lottery, kWithDim);
    const std::string message = world->getRewardDungeonMsg();
    if (message.empty()) return;
    lottery->addChild(TAVViewHelper::showPopupAlert(PopupType::Small, "扫荡奖励", message, kHasCloseButton));
    world->setRewardDungeonMsg("");
}

void TAVWorldScene::handleJumpMapFindPathLogic() {
    FindPathMgr* finder = FindPathMgr::instance();
    const int32_t mapID = finder->getEndMapID2();
    if (mapID <= 0 || !TAVMapInfo::isWorldMap(CWorld::instance()->getMapID())) return;
    finder->startFindPath(mapID, finder->getEndX2(), finder->getEndY2());
    finder->setEndMapID2(0);
}

void TAVWorldScene::handleUpdateBattleUI() {
    const CWorld* world = CWorld::instance();
    const TAVMapInfo* map = world->getTAVMapInfo();
    if (TAVGTerritory* territory = map ? map->guildBattleData.get() : nullptr) {
        if (territory->pointsChanged && m_guildBattlePoints) {
            m_guildBattlePoints->refreshView(territory);
            territory->pointsChanged = false;
        }
        if (territory->resultReady) showGuildBattleResult(*territory);
    }
    if (!TAVMapInfo::isTerritoryMap(world->getMapID()))
        removeGuildBattleUI();
    else if (!m_guildBattlePoints)
        addGuildBattleUI();
}

void TAVWorldScene::showGuildBattleResult(TAVGTerritory& territory) {
    territory.resultReady = false;
    TAVGuildBattleResultPopupView* result = TAVGuildBattleResultPopupView::create();
    if (!result) return;
    TAVViewHelper::addChildWithActionBackground(this, result, kWithDim);
    result->refreshView(territory.result1, territory.result2, territory.result3, territory.result4);
}

void TAVWorldScene::handle5SecondAutoFindPathLogic() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || !player->getPlayerData() || player->get(TAVAttrID::Level) > kLastLevelWithHints) return;
    TutorialMgr* tutorials = TutorialMgr::instance();
    const PanelNewWorld* panel = getPanelNewWorld();
    const bool isButtonHidden = panel && panel->isMenuOpen();  // the one that the hint points at
    if (isButtonHidden || anyViewOpened()) return tutorials->update5SecondAutoFindPath(0);
    if (player->getMover()->isMoveDone())
        return tutorials->update5SecondAutoFindPath(QVTimeUtil::currentTimeSecond());
    log(engine::LogPriority::Verbose, "[ZDebug] (%s at line:%d): %s (%s)", "handle5SecondAutoFindPathLogic",
        __LINE__, "player is moving!", "src/game/scene/WorldScene");
    tutorials->update5SecondAutoFindPath(0);
}

/// What they show lies on the bar, but for one thing: that is in the menu, which takes the bar's place.
void TAVWorldScene::handleTutorials() {
    TutorialMgr* tutorials = TutorialMgr::instance();
    PanelNewWorld* panel = getPanelNewWorld();
    const int due = tutorials->getDueOnMap();
    if (!due || !panel) return;
    const bool isFree = isMapFree();
    if (isFree) panel->setMenuStatus(due == TutorialData::UsePrayTicket1);
    tutorials->updateOnMap(this, isFree);
}

/// Neither a view nor a page of the story lies over it, and nobody is telling a story.
bool TAVWorldScene::isMapFree() const {
    return CWorld::instance()->getIsTouchable() && !anyViewOpened() &&
           !TAVGameEventManager::instance()->isEventStarted();
}

bool TAVWorldScene::anyViewOpened() const {
    return (m_chat && m_chat->isVisible()) || hasChildAmong<TAVBasePopupView, PanelBasicDialog>(this) ||
           hasChildAmong<TAVBasePopupView, PanelMugshotDialog, PanelBlackDialog>(m_worldView);
}

// ---- What players ask for

void TAVWorldScene::actionDidExecute(TAVAction* action) {
    const int32_t id = action->intParams[0];
    if (sendRequest(kRequests, action->type, id)) return;
    if (sendRequest(kRequestsToSelected, action->type, m_selectPlayerID)) return;
    switch (action->type) {
        case TAVActionType::ShowNotification:
            return clickNotificationAction(id);
        case TAVActionType::WorldUpdated:
            return refreshNPCFinderButton();
        case TAVActionType::TeamChanged:
            return refreshTeamView();
        case TAVActionType::LeaveDungeon:
            return TAVMsgHelper::sendJumpDungeonOut(CWorld::instance()->getCurDungeonID());
        case TAVActionType::BuyEnergy:
            return TAVMsgHelper::sendBuyDungeonEnergy();
        case TAVActionType::OpenChat:
            return openChat();
        case TAVActionType::CloseChat:
            return closeChat();
        case TAVActionType::FindPathStarted:
            if (m_worldView) m_worldView->refreshUIStartFindPath();
            return;
        case TAVActionType::FindPathEnded:
            if (m_worldView) m_worldView->refreshUIEndFindPath();
            return;
        case TAVActionType::OpenGuildBattle:
            return openGuildBattle();
        case TAVActionType::CloseGuildBattle:
            if (m_guildBattle) m_guildBattle->removeFromParent();
            m_guildBattle = nullptr;
            return;
        case TAVActionType::ListGuildBattles:
            return TAVMsgHelper::sendGetGuildBattleList();
        case TAVActionType::ClaimOnlineReward:
            if (PanelNewWorld* panel = getPanelNewWorld()) panel->onSendGetOnlineReward();
            return;
        default:
            return;
    }
}

void TAVWorldScene::clickNotificationAction(int type) {
    if (type == TeamNotice) {
        TAVTeamPopupView* team = TAVTeamPopupView::create();
        addChild(team);
        log("add TAVTeamPopupView view retainCount = %d", team->referenceCount());
    } else if (type == DungeonNotice) {
        TAVDungeonProgressPopupView::openForThisDungeon();
    }
}

// ---- Windows

void TAVWorldScene::openChat() {
    constexpr int kOverAllElse = 1;
    FindPathMgr::instance()->endFindPath();
    if (!m_chat) {
        m_chat = PanelChat::createView();
        if (!m_chat) return;
        addChild(m_chat, kOverAllElse);
    }
    TutorialMgr::instance()->setHintEnabled(false);
    m_chat->doEnterAction();
}

void TAVWorldScene::closeChat() {
    if (m_chat) m_chat->doExitAction();
    TutorialMgr::instance()->setHintEnabled(true);
    TutorialMgr::instance()->update5SecondAutoFindPath(0);
}

void TAVWorldScene::openGuildBattle() {
    if (m_guildBattle) return;
    m_guildBattle = GuildBattleView::create();
    if (m_guildBattle) addChild(m_guildBattle);
}

void TAVWorldScene::addGuildBattleUI() {
    removeGuildBattleUI();
    m_guildBattlePoints = PanelGuildBattlePointUI::createView();
    if (m_guildBattlePoints) m_worldView->addChild(m_guildBattlePoints);  // below the windows over the map
}

void TAVWorldScene::removeGuildBattleUI() {
    if (m_guildBattlePoints) m_guildBattlePoints->removeFromParent();
    m_guildBattlePoints = nullptr;
}

// ---- The map's own views

TAVWorldView* TAVWorldScene::getWorldView() const {
    return m_worldView;
}

PanelNewWorld* TAVWorldScene::getPanelNewWorld() const {
    return m_worldView ? m_worldView->getPanelNewWorld() : nullptr;
}

void TAVWorldScene::setKeyBoardEnable(bool enabled) {
    if (m_worldView) m_worldView->setKeypadEnabled(enabled);
}

void TAVWorldScene::setMenuDiaplay(bool isOpen) {
    if (m_worldView) m_worldView->setMenuDiaplay(isOpen);
}

void TAVWorldScene::refreshAllButtonStatus() {
    if (m_worldView) m_worldView->refreshAllButtonStatus();
}

void TAVWorldScene::refreshNPCFinderButton() {
    if (m_worldView) m_worldView->updateNPCFinderButton();
}

void TAVWorldScene::refershChatMsgDisplay() {
    if (m_worldView) m_worldView->refershChatTextView();
}

PanelChatText* TAVWorldScene::getChatText() const {
    const PanelNewWorld* panel = getPanelNewWorld();
    return panel ? panel->getChatText() : nullptr;
}

void TAVWorldScene::refreshTeamView() {
    if (PanelNewWorld* panel = getPanelNewWorld()) panel->updateTeamInfo();
    if (auto* team = findPopup<TAVTeamPopupView>()) team->refreshUI();
}

void TAVWorldScene::showMailView() {
    m_mailView = SNSView::create();
    addChild(m_mailView);
}

// ---- For windows that may be open

SNSView* TAVWorldScene::getSNSView() {
    return m_mailView;
}

void TAVWorldScene::refreshActivity(const std::vector<engine::Ref<TAVActivity>>& activities) {
    if (auto* schedule = findPopup<ScheduleView>()) schedule->refreshActivity(activities);
}

void TAVWorldScene::refreshDailyTarget(const std::vector<engine::Ref<TAVDailyTarget>>& targets) {
    if (auto* schedule = findPopup<ScheduleView>()) schedule->refreshDailyTarget(targets);
}

void TAVWorldScene::onGetTargetReward(int targetID) {
    if (auto* schedule = findPopup<ScheduleView>()) schedule->onGetTargetReward(targetID);
}

void TAVWorldScene::refreshDungeonView() {
    if (auto* entrance = findPopup<DungeonEnterView>()) entrance->refreshView();
    if (auto* schedule = findPopup<ScheduleView>()) schedule->refreshDungeon();
}

void TAVWorldScene::refreshDungeonLotteryView(const std::vector<int>& rewards) {
    log("refreshDungeonLotteryView = %ld", static_cast<long>(rewards.size()));
    if (auto* lottery = findPopup<TAVDungeonLotteryPopupView>()) lottery->setLotteryReward(rewards);
}

void TAVWorldScene::refreshGuildBattleList(const std::vector<engine::Ref<TAVTerritory>>& territories) {
    if (m_guildBattle) m_guildBattle->refreshGuildBattleListView(territories);
}

void TAVWorldScene::refreshMailView() {
    if (m_mailView) m_mailView->refreshMailList();
}

void TAVWorldScene::addNewMsgToChatView(TAVChatMsg* message) {
    if (m_chat) m_chat->addNewMsgToChatView(message);
}

void TAVWorldScene::refreshChatViewToPrivate() {
    if (m_chat) m_chat->refreshChatViewToPrivate();
}
