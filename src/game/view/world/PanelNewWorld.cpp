/*
 * Runs the main panel over the world map: player and team display, menu buttons with their news
 * dots, the walk to the next target, and the animations on entering a map. Loading sets everything
 * up once, and update then polls each frame for pending animations and changed tips. Much of the
 * state lives in singletons such as CWorld, whose one-time flags are cleared as they are used, so
 * that a new panel doesn't repeat the work. Menu buttons are found by tag, so the tags in the
 * layout have to agree with OpenMenuID.
 */
#include "game/view/world/PanelNewWorld.h"

#include <algorithm>

#include "game/data/item/TAVShopItem.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/social/TAVTeam.h"
#include "game/data/style/CStyle.h"
#include "game/data/world/TAVDungeon.h"
#include "game/data/world/TAVMapInfo.h"
#include "game/net/requests/LadderRequests.h"
#include "game/net/requests/PlayerRequests.h"
#include "game/net/requests/ShopRequests.h"
#include "game/view/chat/PanelChatText.h"
#include "game/view/guild/TAVGuildScene.h"
#include "game/view/notification/NotificationPanel.h"
#include "game/view/player/PanelNewPlayerSkill.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/scene/RunningScene.h"
#include "game/view/scene/TAVSceneManager.h"
#include "game/view/schedule/ScheduleView.h"
#include "game/view/setting/TAVSettingPopupViewNew.h"
#include "game/view/team/MayWalk.h"
#include "game/view/team/PanelTeamHeadIcon.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Pictures.h"
#include "game/view/widget/PlayedOnce.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/view/widget/Touches.h"
#include "game/view/world/BlockLayer.h"
#include "game/view/world/OpenMenuID.h"
#include "game/view/world/TAVLoginRewardPopupView.h"
#include "game/view/world/TAVWorldMapScene.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/view/world/WorldMenuOpenMgr.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "game/world/FindPathMgr.h"
#include "game/world/TAVNotificationMgr.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "game/world/mission/TAVDungeonTargetManager.h"
#include "game/world/mission/TAVMission.h"
#include "game/world/mission/TAVMissionManager.h"
#include "game/world/mission/TargetData.h"
#include "game/world/social/MailMgr.h"
#include "game/world/trade/TradeMgr.h"
#include "platform/engine/action/InstantActions.h"
#include "platform/engine/action/MoveActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Button;
using engine::Point;
using engine::Ref;

namespace {

// Tag of the dialog that askForLevel opens; confrimOkPressed compares it to know which question
// was answered.
constexpr int kLevelQuestion = 0;
// A menu that isn't open yet shows another button. Its tag is this number plus the menu's id
constexpr int kLockTag = 1000;
// The menu waits 480 to the right of its place and the bar goes 130 down, so the two leave in
// different directions.
constexpr Point kInPlace{0, 0}, kMenuAway{480, 0}, kBarAway{0, -130};

// Null for a missing layer, a missing tag or a child that isn't a button; the callers rely on that
// to skip such menus.
Button* buttonIn(const engine::Node* layer, int tag) {
    return layer ? dynamic_cast<Button*>(layer->childByTag(tag)) : nullptr;
}

bool isUnlocked(const engine::Node* layer, int menu) {
    const Button* button = buttonIn(layer, menu);
    return button && button->isVisible() && button->isEnabled();
}

/// Moves the layer, and hides it when it has left the screen.
void slide(engine::Node* layer, const Point& goal) {
    constexpr float kTime = 0.3f;
    if (!layer) return;
    // An earlier slide may still have its hiding step ahead, which would make the layer vanish
    // after it was called back.
    layer->stopAllActions();
    layer->setVisible(true);
    engine::IntervalAction* move = engine::MoveTo::create(kTime, goal);
    // A layer that moves into place has to stay visible, so it gets no hiding step.
    engine::IntervalAction* hide = goal == kInPlace ? nullptr : engine::Hide::create();
    layer->runAction(engine::Sequence::create({move, hide}));
}

/// Switches the hint for idle players on or off.
void setIdleHint(bool isOn) {
    TutorialMgr* tutorials = TutorialMgr::instance();
    tutorials->setHintEnabled(isOn);
    // Sets the idle time back to 0, so that time spent in a menu or an animation doesn't count.
    if (isOn) tutorials->update5SecondAutoFindPath(0);
}

}  // namespace

// The strings are the names used in the layout. They can differ from the C++ names:
// onAssociationPressed runs guildPressed, and onPlayerPressed runs playerInfoPressed.
const LayoutBindings<PanelNewWorld> PanelNewWorld::s_bindings = {
    member("autoMoveButton", &PanelNewWorld::m_autoMoveButton),
    member("mainButtonEffect", &PanelNewWorld::m_mainButtonEffect),
    member("menuButton", &PanelNewWorld::m_menuButton),
    member("menuLayer", &PanelNewWorld::m_menuLayer),
    member("missionText", &PanelNewWorld::m_missionText),
    member("normalLayer", &PanelNewWorld::m_normalLayer),
    member("socialNumLayer", &PanelNewWorld::m_socialNumLayer),
    member("socialNumLabel", &PanelNewWorld::m_socialNumLabel),
    member("playerLayer", &PanelNewWorld::m_playerLayer),
    member("teamLayer", &PanelNewWorld::m_teamLayer),
    member("menuTips", &PanelNewWorld::m_menuTips),
    member("playerTips", &PanelNewWorld::m_playerTips),
    member("petTips", &PanelNewWorld::m_petTips),
    member("nearbyTips", &PanelNewWorld::m_nearbyTips),
    member("forgeTips", &PanelNewWorld::m_forgeTips),
    member("blessTips", &PanelNewWorld::m_blessTips),
    member("guildTips", &PanelNewWorld::m_guildTips),
    member("spr_player_face", &PanelNewWorld::m_face),
    member("lab_player_lv", &PanelNewWorld::m_levelCaption),
    member("lab_player_vip", &PanelNewWorld::m_vipCaption),
    member("lab_player_lv_val", &PanelNewWorld::m_level),
    member("lab_player_vip_val", &PanelNewWorld::m_vip),
    member("flagLeader", &PanelNewWorld::m_flagLeader),
    handler("petInfoPressed", &PanelNewWorld::petInfoPressed),
    handler("aroundPressed", &PanelNewWorld::aroundPressed),
    handler("onPlayerPressed", &PanelNewWorld::playerInfoPressed),
    handler("missionPressed", &PanelNewWorld::missionPressed),
    handler("blessPressed", &PanelNewWorld::blessPressed),
    handler("blacksmithPressed", &PanelNewWorld::blacksmithPressed),
    handler("tradePressed", &PanelNewWorld::tradePressed),
    handler("rankPressed", &PanelNewWorld::rankPressed),
    handler("shopPressed", &PanelNewWorld::shopPressed),
    handler("onAssociationPressed", &PanelNewWorld::guildPressed),
    handler("relationPressed", &PanelNewWorld::relationPressed),
    handler("autoMovePressed", &PanelNewWorld::autoMovePressed),
    handler("menuOpenPressed", &PanelNewWorld::menuOpenPressed),
    handler("menuClosePressed", &PanelNewWorld::menuClosePressed),
    handler("mapPressed", &PanelNewWorld::mapPressed),
    handler("settingPressed", &PanelNewWorld::settingPressed),
    handler("vipPressed", &PanelNewWorld::vipPressed),
    handler("onBlankBtnPressed", &PanelNewWorld::onBlankBtnPressed),
};

PanelNewWorld::PanelNewWorld() {
    setTouchEnabled(true);
    scheduleUpdate();
}

PanelNewWorld::~PanelNewWorld() = default;

void PanelNewWorld::onLoadCompleted() {
    constexpr float kChatY = 735;
    m_notificationPanel = NotificationPanel::createView();
    if (m_notificationPanel) addChild(m_notificationPanel);
    setShown(m_menuLayer, true);
    // Visible but out of place, which matches a closed menu: the first opening slides it in from
    // here.
    if (m_menuLayer) m_menuLayer->setPosition(kMenuAway);
    m_chatText = PanelChatText::createView();
    if (m_chatText) {
        m_chatText->setY(kChatY);
        addChild(m_chatText);
    }

    // the walk may have begun before a window opened
    setShown(m_mainButtonEffect, FindPathMgr::instance()->isFindPath());
    updateNPCFinderButton();
    // Has to come before updateTips, which shows a dot only on a button that is enabled.
    refreshAllButtonStatus();
    for (engine::Label* caption : {m_levelCaption.get(), m_vipCaption.get()})
        Texts::setLabelTTFStroke(caption, {0, 0, 0}, CStyle::OUTLINE_WIDTH);
    WorldMenuTipsMgr::instance()->checkAllMenuTips();
    updateTips();

    CWorld* world = CWorld::instance();
    // The flag is cleared whether or not it was set, so the skills are chosen once for each time
    // it is raised.
    if (world->isAutoSkillDue()) PanelNewPlayerSkill::autoSetActiveSkillList();
    world->setAutoSkillDue(false);
    updatePlayerInfo();
    updateTeamInfo();
}

void PanelNewWorld::showLoginRewardView() {
    CWorld* world = CWorld::instance();
    if (!world->isLoginRewardDue()) return;
    // Cleared before the level check: a player at level 1 gets no popup, and the flag has to be
    // raised again for a later one.
    world->setLoginRewardDue(false);
    const TAVPlayer* player = world->getMyPlayerData();
    if (!player || player->m_level <= 1) return;
    TAVLoginRewardPopupView* popup = TAVLoginRewardPopupView::create();
    popup->refreshLoginRewardView();
    engine::Director::instance()->runningScene()->addChild(popup);
}

void PanelNewWorld::onEnter() {
    LayoutView::onEnter();
    if (!runningScene<TAVWorldScene>()) return;
    playTownName();  // first, so that a page of the story covers it
    // Before the first touch arrives: it could open a window, and the player would never see the page.
    playSpecialAnimation();
}

void PanelNewWorld::onExit() {
    // Touches are locked in CWorld, which outlives this panel. Without the unlocking here, the
    // next scene would start with touches still off.
    if (m_blockLayer) endSpecialAnimation();  // the scene ends during the animation
    LayoutView::onExit();
}

bool PanelNewWorld::onTouchBegan(engine::Touch* touch) {
    // True claims the touch. While touches are locked the panel claims every one; otherwise it
    // claims those on its buttons and lets the rest through to the map.
    return !CWorld::instance()->getIsTouchable() || Touches::isTouchedButton(this, touch);
}

// ---- Each frame

void PanelNewWorld::update(float /*seconds*/) {
    const CWorld* world = CWorld::instance();
    // Runs until the world scene is the running one and no page of the story is pending. Because
    // m_isReady then stays set, the login popup is tried once per panel.
    if (!m_isReady && !world->getIsSpecialMissionlAni()) {
        m_isReady = runningScene<TAVWorldScene>();
        if (!m_isReady) return;
        showLoginRewardView();  // after this panel, so that the popup covers it
    }
    playTownName();
    playSpecialAnimation();
    if (m_isReady) updateTips();
    TutorialMgr::instance()->startOnMap(TutorialData::UsePetEgg3);
    if (!m_notificationPanel) return;
    // Checked every frame and not through the tips' update request, so the sign-in button reacts
    // as soon as CWorld records the sign-in.
    const bool isSignInDue = !world->getHasCheckInReward();
    m_notificationPanel->updateTips(TAVNotificationMgr::LoginReward, isSignInDue);
    m_notificationPanel->scaleButton(TAVNotificationMgr::LoginReward, isSignInDue);
}

void PanelNewWorld::playTownName() {
    constexpr Point kPlace{240, 600};
    CWorld* world = CWorld::instance();
    if (m_townName || world->getHasPlayTownAni()) return;
    // Set before playing, and kept in CWorld, so a panel built again on the same map doesn't
    // repeat the name until the flag is reset.
    world->setHasPlayTownAni(true);
    // The file is chosen by the map's template, not by the map id itself.
    const int map = TAVMapInfo::getTemplateID(world->getMapID());
    m_townName = PlayedOnce::play(engine::formatted("ani/city_name_%d.ani", map), this, kPlace);
}

/// Plays a page of the story. Until it ends, the player can't touch anything.
void PanelNewWorld::playSpecialAnimation() {
    constexpr Point kPlace{240, 400};
    CWorld* world = CWorld::instance();
    if (m_specialAnimation || !world->getIsSpecialMissionlAni()) return;
    // The file name has to be built before the id is set to 0 below.
    const std::string file = engine::formatted("ani/sp_%d.ani", world->getSpecialMissionlAniID());
    // Clearing the request keeps later frames from starting the same page again.
    world->setIsSpecialMissionlAni(false);
    world->setSpecialMissionlAniID(0);
    world->setIsTouchable(false);
    setIdleHint(false);
    m_blockLayer = engine::autoreleased(new BlockLayer);
    // Added to the scene and not to this panel, so that it can also cover the panel's siblings.
    engine::Director::instance()->runningScene()->addChild(m_blockLayer);
    m_specialAnimation = PlayedOnce::play(file, this, kPlace, [this] {
        // Touches come back before the tutorial starts, as its step may need them. On leaving the
        // scene early, onExit calls endSpecialAnimation alone, and no tutorial starts.
        endSpecialAnimation();
        TutorialMgr::instance()->startOnMap(TutorialData::FindPath1);
    });
}

void PanelNewWorld::endSpecialAnimation() {
    CWorld::instance()->setIsTouchable(true);
    // Also tells onExit that nothing is left to undo, as the pointer is null from here on.
    if (m_blockLayer) m_blockLayer->removeFromParent();
    m_blockLayer = nullptr;
    setIdleHint(true);
}

// ---- The way to the next target

void PanelNewWorld::setTargetData(TargetData* target) {
    m_targetData = target;
}

// The world map follows the schedule and a dungeon follows its own targets. Any other map has no
// target, which setAutoMove answers with a message.
Ref<TargetData> PanelNewWorld::getFinderButtonTarget() const {
    const int64_t map = CWorld::instance()->getMapID();
    if (TAVMapInfo::isWorldMap(map)) return TAVMissionManager::instance()->getScheduleTarget();
    if (TAVMapInfo::isDungeonMap(map)) return TAVDungeonTargetManager::getDungeonTarget();
    return nullptr;
}

void PanelNewWorld::updateNPCFinderButton() {
    // Size in bytes of one Chinese character in UTF-8. "无" has 3 bytes and gets the large font,
    // "暂无" has 6 and gets the small one.
    constexpr size_t kOneCharacter = 3;
    constexpr float kLarge = 24, kSmall = 18;
    // Stored before the label is checked, because setAutoMove needs the target even if the layout
    // has no text for it.
    setTargetData(getFinderButtonTarget());
    std::string text = m_targetData ? m_targetData->npcName : "暂无";
    if (TAVMapInfo::isTerritoryMap(CWorld::instance()->getMapID())) text = "无";
    if (!m_missionText) return;
    m_missionText->setFontSize(text.size() > kOneCharacter ? kSmall : kLarge);
    m_missionText->setString(text);
}

void PanelNewWorld::setAutoMove() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    if (!player || !player->getPlayerData()) return Toasts::showToastText("失败");
    if (TAVMapInfo::isTerritoryMap(CWorld::instance()->getMapID()))
        return Toasts::showToastText("该地图不能寻路");
    // The target is the one from the last updateNPCFinderButton; it isn't looked up again here.
    if (!m_targetData) return Toasts::showToastText("没有目标");
    if (player->isTeamMember()) return Toasts::showToastText("组队时，队员不能寻路哦!");
    // Targets without a mission, with an id of 0 or less, skip the level check and are walked to
    // directly.
    if (m_targetData->missionID > 0) {
        const TAVMission* mission = TAVMissionManager::instance()->getMission(m_targetData->missionID);
        if (!mission) return;
        // With a required level of 20, a player at 19 gets the question instead of a walk, while
        // one at 20 sets off.
        if (mission->getReqLevel() > player->get(TAVAttrID::Level)) return askForLevel(*mission);
    }
    // Drops the target chosen on the map before the new walk begins.
    player->clearTargetModel();
    FindPathMgr::instance()->startFindPath(m_targetData->mapID, {m_targetData->npcID});
}

void PanelNewWorld::autoMovePressed() {
    setAutoMove();
}

void PanelNewWorld::askForLevel(const TAVMission& mission) {
    // The panel passes itself as the receiver, so the answer comes back to confrimOkPressed.
    Popups::showConfirm2(engine::Director::instance()->runningScene(), PopupType::Middle, kLevelQuestion,
                         engine::formatted("下一任务：%s \n需要等级：%d\n\n"
                                           "你现在可以前往副本或天榜获得更多经验，点击确定前往副本传送员。",
                                           mission.getName().c_str(), mission.getReqLevel()),
                         this);
}

void PanelNewWorld::confrimOkPressed(PanelConfirm* dialog) {
    // Checked again on confirming, since the team may have changed while the dialog was open.
    if (dialog->tag() != kLevelQuestion || !mayWalk()) return;
    TableRows<TAVDungeon> dungeons;
    CWorld::instance()->getScheduleDungeonList(dungeons);
    // Takes the first experience dungeon in the order of the schedule list, then walks to the
    // place its record names, not to an NPC.
    const auto found = std::ranges::find_if(
        dungeons, [](const TAVDungeon* dungeon) { return dungeon->rewardType == TAVDungeon::Experience; });
    if (found == dungeons.end()) return Toasts::showToastText("没有经验副本!");
    FindPathMgr::instance()->startFindPath((*found)->rebornMap, (*found)->rebornGx, (*found)->rebornGy);
}

void PanelNewWorld::startAutoFindPath() {
    // Shows the effect on the button and nothing more; the walk itself belongs to FindPathMgr.
    setShown(m_mainButtonEffect, true);
}

void PanelNewWorld::endAutoFindPath() {
    setShown(m_mainButtonEffect, false);
}

// ---- The menus

void PanelNewWorld::refreshAllButtonStatus() {
    // These three buttons are looked for in both layers. The layer that lacks one gives null,
    // which refreshButtonStatus ignores.
    for (const int menu : {OpenMenuID::Pet, OpenMenuID::Nearby, OpenMenuID::Player}) {
        refreshButtonStatus(buttonIn(m_normalLayer, menu));
        refreshButtonStatus(buttonIn(m_playerLayer, menu));
    }
    // Ids 3 to 10 sit in the sliding menu. A menu added before Count is covered without a change
    // here.
    for (int menu = OpenMenuID::Schedule; menu < OpenMenuID::Count; ++menu)
        refreshButtonStatus(buttonIn(m_menuLayer, menu));
}

void PanelNewWorld::refreshButtonStatus(Button* button) {
    if (!button) return;
    const int menu = button->tag();
    const bool isOpen = WorldMenuOpenMgr::instance()->canOpen(menu);
    button->setEnabled(isOpen);
    // The lock is enabled exactly when the menu isn't: for Trade, id 6, the lock has tag 1006. It
    // is searched in both layers, as the button alone doesn't tell which one holds it.
    for (const engine::Layer* layer : {m_normalLayer.get(), m_menuLayer.get()})
        if (Button* lock = buttonIn(layer, kLockTag + menu)) lock->setEnabled(!isOpen);
}

void PanelNewWorld::onBlankBtnPressed() {
    Toasts::showToastText("主线任务完成后开放!");
}

void PanelNewWorld::updateTips() {
    WorldMenuTipsMgr* tips = WorldMenuTipsMgr::instance();
    // Called every frame, so the work is done only on request. Code that changes a tip has to
    // raise this flag for the dots to follow.
    if (!tips->getReqUpdateTips()) return;
    tips->setReqUpdateTips(false);

    const auto show = [](engine::Node* dot, const engine::Node* layer, int menu, bool hasNews) {
        // News for a menu that is still locked shows no dot, so the player isn't sent to a button
        // that can't be pressed.
        setShown(dot, hasNews && isUnlocked(layer, menu));
    };
    show(m_playerTips, m_playerLayer, OpenMenuID::Player, tips->getHasNewPlayerSkill());
    show(m_petTips, m_normalLayer, OpenMenuID::Pet, tips->getHasNewPetSkill());
    show(m_nearbyTips, m_normalLayer, OpenMenuID::Nearby, tips->getHasNewNearby());
    show(m_forgeTips, m_menuLayer, OpenMenuID::Blacksmith, tips->getHasNewForge());
    show(m_socialNumLayer, m_menuLayer, OpenMenuID::Social, tips->getHasNewMail());
    setText(m_socialNumLabel, std::to_string(MailMgr::instance()->newMailCount));
    // One dot stands for two kinds of news: a free donation or a free prayer is enough.
    show(m_blessTips, m_menuLayer, OpenMenuID::Blessing,
         tips->getHasFreeDonate() || tips->getHasFreeParyer());
    show(m_guildTips, m_menuLayer, OpenMenuID::Guild, tips->getHasGuildApply());

    const std::initializer_list<const engine::Node*> slidesIn = {m_forgeTips, m_socialNumLayer, m_blessTips,
                                                                 m_guildTips};
    // The menu button sums up the dots hidden in the sliding menu, so they have to be set first.
    // Player, pet and nearby are left out, as their buttons are outside it.
    setShown(m_menuTips,
             std::ranges::any_of(slidesIn, [](const engine::Node* dot) { return dot && dot->isVisible(); }));
}

void PanelNewWorld::setMenuStatus(bool isOpen) {
    // Without this, closing a closed menu would restart both slides and reset the idle time.
    if (isOpen == m_isMenuOpen) return;
    m_isMenuOpen = isOpen;
    slide(m_normalLayer, isOpen ? kBarAway : kInPlace);
    slide(m_menuLayer, isOpen ? kInPlace : kMenuAway);
    // An open menu means the player is busy, so the hint waits until it closes.
    setIdleHint(!isOpen);
}

void PanelNewWorld::menuOpenPressed() {
    setMenuStatus(true);
}

void PanelNewWorld::menuClosePressed() {
    setMenuStatus(false);
}

// The windows of the menus

void PanelNewWorld::petInfoPressed() {
    // Ends the walk before the scene changes. Handlers that only send a request or open a popup
    // leave it running.
    FindPathMgr::instance()->endFindPath();
    TAVSceneManager::gotoPet();
}

void PanelNewWorld::aroundPressed() {
    // Sends a request and opens nothing here; the same holds for the ladder and the shop.
    PlayerRequests::sendBrowseAround();
}

void PanelNewWorld::playerInfoPressed() {
    FindPathMgr::instance()->endFindPath();
    TAVSceneManager::gotoPlayer();
}

void PanelNewWorld::missionPressed() {
    engine::Director::instance()->runningScene()->addChild(ScheduleView::create());
}

void PanelNewWorld::blessPressed() {
    FindPathMgr::instance()->endFindPath();
    TAVSceneManager::gotoBlessing();
}

void PanelNewWorld::blacksmithPressed() {
    FindPathMgr::instance()->endFindPath();
    TAVSceneManager::gotoForge();
}

void PanelNewWorld::tradePressed() {
    // Empties the trade data before the trade scene opens, so that it doesn't start with what an
    // earlier visit left.
    TradeMgr::instance()->clear();
    TAVSceneManager::gotoTrade();
}

void PanelNewWorld::rankPressed() {
    LadderRequests::sendBrowseChallengeLadder();
}

void PanelNewWorld::shopPressed() {
    constexpr int kFirstShop = 1;
    ShopRequests::sendBrowseShop(kFirstShop);
}

void PanelNewWorld::guildPressed() {
    FindPathMgr::instance()->endFindPath();
    engine::Director::instance()->replaceScene(engine::adopt(new TAVGuildScene));
}

void PanelNewWorld::relationPressed() {
    // Does nothing unless the world scene is running, since that scene owns the mail view.
    if (auto* scene = runningScene<TAVWorldScene>()) scene->showMailView();
}

void PanelNewWorld::mapPressed() {
    FindPathMgr::instance()->endFindPath();
    engine::Director::instance()->replaceScene(engine::adopt(new TAVWorldMapScene));
}

void PanelNewWorld::settingPressed() {
    addChild(TAVSettingPopupViewNew::create());
}

void PanelNewWorld::vipPressed() {
    constexpr int kVipTab = 3;
    constexpr bool kFlag = true;
    TAVSceneManager::gotoShop({}, kVipTab, kFlag);
    // Harmless when the menu is already closed, because setMenuStatus ignores an unchanged state.
    setMenuStatus(false);
}

// ---- What has changed

void PanelNewWorld::updatePlayerInfo() {
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    setText(m_level, std::to_string(player->m_level));
    setText(m_vip, std::to_string(player->getRealVipLevel()));
    Pictures::showPlayerFace(m_face, player->getJob(), player->getSex());
}

void PanelNewWorld::updateTeamInfo() {
    if (!m_teamLayer) return;
    // Rebuilt from nothing each time. It happens before the player is checked, so without a player
    // no old heads stay behind.
    m_teamLayer->removeAllChildren();
    CPlayer* player = CWorld::instance()->getMyPlayer();
    setShown(m_flagLeader, player && player->isTeamLeader());
    if (!player) return;

    constexpr float kScale = 0.7f, kApart = 50;
    constexpr Point kFirst{-45, -140};
    std::vector<TAVMember*> members;
    player->getTeamMembersWithoutMe(members);
    // Brings the leader to the front and keeps the order of the others, so heads don't swap places
    // between updates.
    std::ranges::stable_partition(members, &TAVMember::isLeader);
    Point place = kFirst;
    for (const TAVMember* member : members) {
        PanelTeamHeadIcon* head = PanelTeamHeadIcon::createView();
        if (!head) return;
        head->setScale(kScale);
        head->setPosition(place);
        head->setMember(*member);
        m_teamLayer->addChild(head);
        // The heads go downwards: y is -140 for the first, -190 for the second and -240 for the
        // third.
        place.y -= kApart;
    }
}

void PanelNewWorld::refershChatTextView() {
    if (m_chatText) m_chatText->refershChatTextView();
}

void PanelNewWorld::refreshNotification() {
    constexpr bool kEvenUnchanged = true;
    // Passes false, so the panel isn't made to refresh when nothing has changed.
    if (m_notificationPanel) m_notificationPanel->refreshView(!kEvenUnchanged);
}

void PanelNewWorld::onSendGetOnlineReward() {
    if (m_notificationPanel) m_notificationPanel->onSendOnlineReward();
}
