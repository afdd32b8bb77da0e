/*
 * Builds the battle controls from a layout and turns presses on them into a selected action and
 * calls to the listener. onLoadCompleted creates the buttons that the layout lacks, and each of
 * them reports to onBattleBtnSelected, which passes the press to a handler for its type. A handler
 * stores the action in m_selectedUIData, describes it in the info box and tells the listener;
 * handleBtnConfirm later sends the stored action. The view state decides which presses count, and
 * setViewState reports its changes. Automatic mode is kept in TAVBattleHistory as well, so it
 * outlives this view.
 */
#include "game/view/battle/PanelBattle.h"

#include <algorithm>
#include <iterator>

#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/config/TAVConfig.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/view/chat/PanelChatText.h"
#include "game/view/tutorial/TutorialData.h"
#include "game/view/tutorial/TutorialMgr.h"
#include "game/view/widget/Buttons.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "game/world/CPlayer.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/input/Touch.h"
#include "platform/engine/input/TouchListener.h"
#include "platform/engine/text/DigitLabel.h"
#include "platform/engine/text/Label.h"

using engine::Button;
using engine::log;
using engine::Point;

namespace {

/// Tags of the action buttons in their menus. Skills have the tags 0 to 3.
enum ButtonTag { AttackTag = 205, PetTag = 206, CatchTag = 207 };
// Tags of the children of the info layer. The layout must use the same numbers, since
// showInfoLayer finds the texts and the arrow by them.
enum InfoTag { NameTag = 101, DescriptionTag = 102, ArrowTag = 103 };

// Also the size of the SkillButtons arrays in the header. The loops index these arrays up to this
// count, so both must change together.
constexpr int kSkillCount = 4;
constexpr float kButtonDistance = 70;
constexpr float kInfoY = 98, kInfoAbovePetsY = 202;
// An x left of the screen. The highlight is moved here instead of being made invisible, so setting
// a position is enough to bring it back.
constexpr float kHighlightAway = -40;
constexpr int kFirstCatchGroup = 185;  // new players learn to catch in this fight, so it isn't automatic

// Without a player object the answer is no, and the menus are built as for a single player.
bool isInTeam() {
    CPlayer* player = CWorld::instance()->getMyPlayer();
    return player && player->hasTeam();
}

}  // namespace

// The strings are names in the layout and must match it letter by letter, including spellings such
// as imgHeightLight.
const LayoutBindings<PanelBattle> PanelBattle::s_bindings = {
    member("imgSpeed", &PanelBattle::m_speed),
    member("btnSpeed", &PanelBattle::m_speedButton),
    member("btnAuto", &PanelBattle::m_autoButton),
    member("btnView", &PanelBattle::m_viewButton),
    member("btnSkip", &PanelBattle::m_skipButton),
    member("labelRound", &PanelBattle::m_round),
    member("catchItemCount", &PanelBattle::m_catchItemCount),
    member("layerInfo", &PanelBattle::m_infoLayer),
    member("playerMenu", &PanelBattle::m_playerMenu),
    member("petMenu", &PanelBattle::m_petMenu),
    member("imgHeightLight", &PanelBattle::m_highlight),
    member("btnBattleOk", &PanelBattle::m_okButton),
    member("imgChangePetBg", &PanelBattle::m_petSwitchBoard),
    member("changePetMenu", &PanelBattle::m_petSwitchMenu),
    handler("onAutoPressed", &PanelBattle::handleAutoPlan),
    handler("onViewPressed", &PanelBattle::onViewPressed),
    handler("onSkipPressed", &PanelBattle::onSkipPressed),
    handler("onSpeedPressed", &PanelBattle::toggleSpeedButton),
    handler("onConfirmPressed", &PanelBattle::handleBtnConfirm),
};

PanelBattle::PanelBattle() = default;
PanelBattle::~PanelBattle() = default;

// ---- Building

void PanelBattle::onLoadCompleted() {
    constexpr float kChatY = 735, kOutline = 2;
    constexpr engine::Color3 kBlack{0, 0, 0}, kBrown{56, 20, 0};
    m_chatText = PanelChatText::createView();
    if (m_chatText) {
        m_chatText->setY(kChatY);
        addChild(m_chatText);
    }
    Texts::setLabelTTFStroke(m_round, kBlack, kOutline);
    auto* name = m_infoLayer ? dynamic_cast<engine::Label*>(m_infoLayer->childByTag(NameTag)) : nullptr;
    Texts::setLabelTTFStroke(name, kBrown, kOutline);
    addRoundTimer();
    addAutoMark();
    for (Button* button : {m_autoButton.get(), m_viewButton.get(), m_skipButton.get()})
        Buttons::setButtonToGray(button, engine::ControlState::Disabled);
    // Comes before hideAllSecondLevelMenu, so the pet menu is already filled when it is hidden.
    addBattleUIBtn();
    refreshSpeedButton();
    if (TAVConfig::isDebug) setShown(m_skipButton, true);
    hideAllSecondLevelMenu();
    coverByInfoLayer();
    // The button starts with the setting that was remembered from earlier fights, not with a fixed
    // default.
    const bool isInfoShown = TAVBattleHistory::instance()->isInfoShown();
    setBattleButtonState(ViewButton,
                         isInfoShown ? engine::ControlState::Selected : engine::ControlState::Normal);
}

void PanelBattle::addRoundTimer() {
    constexpr int kDigitWidth = 20, kDigitHeight = 36;
    constexpr int kMostSeconds = 99;
    constexpr float kY = 700;
    m_timer = engine::DigitLabel::create("", "game/gui/panelResources/battle/battle_number1.png", kDigitWidth,
                                         kDigitHeight, '0');
    if (!m_timer) return;
    addChild(m_timer);
    setTime(kMostSeconds);
    // Places the timer one digit height below the lower edge of the round label. With a label at y
    // 760 that is 30 high, this gives 760 - 15 - 36 = 709. setTime sets only x, so y has to be set
    // here.
    m_timer->setY(m_round ? m_round->y() - m_round->contentSize().height / 2 - kDigitHeight : kY);
}

/// The mark on the button is visible in automatic mode.
void PanelBattle::addAutoMark() {
    auto* mark = engine::Sprite::create("game/gui/panelResources/battle/btn_auto_3.png");
    if (!m_autoButton || !mark) return;
    const engine::Size size = m_autoButton->preferredSize();
    mark->setPosition(size.width / 2, size.height / 2);
    mark->setVisible(false);
    // The last 0 is the tag by which showAuto finds the mark again.
    m_autoButton->addChild(mark, 0, 0);
}

void PanelBattle::addBattleUIBtn() {
    // The x of the pet's first button is 93 - 70 = 23, the same as the player's, so the columns of
    // both menus line up.
    constexpr Point kFirstOfPlayer{23, 12}, kFirstOfPet{93 - kButtonDistance, 12};
    const auto placeIn = [](const Point& first, int index) {
        return Point{first.x + kButtonDistance * static_cast<float>(index), first.y};
    };
    using Type = PanelBattleUIBtn;
    addButton(m_playerMenu, Type::Attack, AttackTag, kFirstOfPlayer);
    if (auto* attack = addButton(m_petMenu, Type::Attack, AttackTag, kFirstOfPet)) attack->setIsPet(true);
    for (int i = 0; i < kSkillCount; ++i) {
        const auto index = static_cast<size_t>(i);
        // The attack button has place 0, so skill i takes place i + 1: skill 0 is at x 23 + 70 =
        // 93 and skill 3 at 23 + 280 = 303. The tag is the skill index itself, which
        // onBattleBtnSelected hands to handleSkillUse.
        m_playerSkills[index] = addButton(m_playerMenu, Type::Skill, i, placeIn(kFirstOfPlayer, i + 1));
        m_petSkills[index] = addButton(m_petMenu, Type::Skill, i, placeIn(kFirstOfPet, i + 1));
        if (m_petSkills[index]) m_petSkills[index]->setIsPet(true);
    }
    // The place after the four skills: x is 23 + 5 * 70 = 373. It holds either the button for the
    // pet menu or the net, depending on the team.
    const Point last = placeIn(kFirstOfPlayer, kSkillCount + 1);
    if (isInTeam()) {
        addButton(m_playerMenu, Type::Pet, PetTag, last);
        addBattlePetMenuBtn();
    } else {
        addCatchButton(m_playerMenu, CatchTag, last);
    }
}

void PanelBattle::addBattlePetMenuBtn() {
    constexpr Point kFirst{50, 18};
    const auto place = [&kFirst](int i) {
        return Point{kFirst.x + kButtonDistance * static_cast<float>(i), kFirst.y};
    };
    // The tags 0 to 3 are what handlePetMenu looks up to fill the faces. The net gets the next
    // tag, 4, so it can't be mistaken for a face.
    for (int i = 0; i < kSkillCount; ++i) addButton(m_petSwitchMenu, PanelBattleUIBtn::PetFace, i, place(i));
    addCatchButton(m_petSwitchMenu, kSkillCount, place(kSkillCount));
}

/// The button that throws a net also shows how many nets are left.
void PanelBattle::addCatchButton(engine::Node* menu, int tag, const Point& place) {
    constexpr Point kUpperCorner{57, 80};
    if (!addButton(menu, PanelBattleUIBtn::Catch, tag, place) || !m_catchItemCount) return;
    // m_catchItemCount is only a weak reference. This strong one keeps the label alive between
    // leaving its old parent and joining the menu.
    const engine::Ref<engine::Label> count = m_catchItemCount.get();
    count->removeFromParent();
    // The label becomes a sibling of the button, not its child, so its position is in the menu's
    // coordinates. For a button at (373, 12) it is (430, 92).
    count->setPosition(place + kUpperCorner);
    menu->addChild(count);
}

// Returns null when the menu is missing or the view can't be created, so callers must check before
// they use the button.
PanelBattleUIBtn* PanelBattle::addButton(engine::Node* menu, PanelBattleUIBtn::BATTLE_BTN_TYPE type, int tag,
                                         const Point& place) {
    PanelBattleUIBtn* button = menu ? PanelBattleUIBtn::createView() : nullptr;
    if (!button) return nullptr;
    button->setBattleBtnType(type);
    button->setListener(this);
    button->setPosition(place);
    menu->addChild(button, 0, tag);
    return button;
}

/// The description of an action covers a part of the stage. A touch on it chooses no target.
void PanelBattle::coverByInfoLayer() {
    constexpr bool kSwallows = true;
    const engine::Node* words = m_infoLayer;
    auto* finger = engine::TouchListener::create(kSwallows);
    // Claims only touches inside the box. As the listener swallows what it claims, those touches
    // don't reach the stage behind it.
    finger->onBegan = [words](engine::Touch* touch) { return words->isWithinReach(touch->location()); };
    engine::Dispatcher::instance()->add(finger, m_infoLayer);
}

void PanelBattle::onEnter() {
    LayoutView::onEnter();
    // Also shows the remembered automatic mode on the button. The listener hears of that mode only
    // through toggleAuto below.
    enterStateNone();
    if (!TAVBattleHistory::instance()->isAuto()) return;
    // toggleAuto takes the old value and switches to its opposite. In group 185 it gets true, so
    // automatic mode goes off and the setting is cleared; in other groups it gets false, so the
    // mode stays on. Both ways the listener is told.
    toggleAuto(CWorld::instance()->getCurrentBattleMonsterGroup() == kFirstCatchGroup);
}

// ---- States

void PanelBattle::changeState(TAVBattleViewState state) {
    switch (state) {
        case TAVBattleViewState::None:
            return enterStateNone();
        case TAVBattleViewState::Menu:
            TutorialMgr::instance()->startTutorial(this, TutorialData::BattleAutoAttack);
            // The tutorial points at the net. In a team, the net is in another menu, which isn't open yet.
            if (!isInTeam()) TutorialMgr::instance()->startTutorial(this, TutorialData::CatchPet);
            return enterStateMenu();
        case TAVBattleViewState::Confirm:
            return enterStateConfirm();
        case TAVBattleViewState::Auto:
            // Uses the default of enterStateAuto, so a state change from outside doesn't come back
            // as onAutoPressed.
            return enterStateAuto();
        case TAVBattleViewState::NotPlan:
            return enterStateNotPlan();
    }
}

// Entering the current state again is silent. The field is set before the call, so a listener that
// asks for the state, or changes it again, works with the new one.
void PanelBattle::setViewState(TAVBattleViewState state) {
    if (state == m_viewState) return;
    m_viewState = state;
    if (m_listener) m_listener->viewStateChanged(this, state);
}

void PanelBattle::enterStateNone() {
    hideInfoLayer();
    // Passes the stored value back to itself: the setting stays, and only the button and its mark
    // are brought in line.
    showAuto(TAVBattleHistory::instance()->isAuto());
    setViewState(TAVBattleViewState::None);
}

void PanelBattle::enterStateMenu() {
    setViewState(TAVBattleViewState::Menu);
}

void PanelBattle::enterStateConfirm() {
    // Keeps a selection that the current actor may still carry out. Otherwise the default action
    // of this actor replaces it, so m_actorType must be set before this state is entered.
    if (!isSelectedUIDataValid()) setSelectedUIData(TAVBattleUtil::getDefaultUIData(m_actorType));
    // Goes through showAuto, so the remembered setting is switched off too, not just the button.
    turnOffAuto();
    setViewState(TAVBattleViewState::Confirm);
}

void PanelBattle::enterStateAuto(bool tellsListener) {
    hideAllSecondLevelMenu();
    hideHighlight();
    turnOnAuto();
    setViewState(TAVBattleViewState::Auto);  // first: the listener may answer with the next state
    if (tellsListener && m_listener) m_listener->onAutoPressed(this, true);
}

void PanelBattle::enterStateNotPlan() {
    // Nobody is planning now. The next actor has to be set with setActorType before actions are
    // chosen for him.
    m_actorType = TAVBattleActorType::None;
    setTimeVisible(false);
    hideAllSecondLevelMenu();
    hideHighlight();
    setViewState(TAVBattleViewState::NotPlan);
}

bool PanelBattle::canEnterMenu(int menu) const {
    std::string message;
    // canDoBattleAction fills `message` with the reason when it refuses.
    if (TAVBattleUtil::canDoBattleAction(m_actorType, menu, message)) return true;
    Toasts::showToastText(message);
    return false;
}

bool PanelBattle::isMenuButton(int number) {
    // The range check relies on the order of the numbers in TAVBattleUtil::Menu. AttackMenu is
    // compared separately.
    const bool isOfBattle = number >= TAVBattleUtil::BasicMenu && number <= TAVBattleUtil::ItemMenu;
    return isOfBattle || number == TAVBattleUtil::AttackMenu;
}

int PanelBattle::toButtonType(int actionType) {
    using Util = TAVBattleUtil;
    // Indexed by the action type, so the order of the entries matters. Type 2 gives SkillMenu,
    // type 4 gives CatchMenu, and -1 or 8 lie outside the eight entries and give NoMenu.
    constexpr Util::Menu kMenus[] = {Util::NoMenu,    Util::BasicMenu, Util::SkillMenu, Util::ItemMenu,
                                     Util::CatchMenu, Util::BasicMenu, Util::BasicMenu, Util::BasicMenu};
    return actionType >= 0 && actionType < std::ssize(kMenus) ? kMenus[actionType] : Util::NoMenu;
}

bool PanelBattle::isSelectedUIDataValid() const {
    // The null check must come first. canEnterMenu can also show a toast, so this question isn't
    // silent when the action is refused.
    return m_selectedUIData && canEnterMenu(toButtonType(m_selectedUIData->actionType));
}

// The handlers for attack, skills and the net change the selection only in these two states. In
// the others, their presses leave m_selectedUIData as it is.
bool PanelBattle::isChoosing() const {
    return m_viewState == TAVBattleViewState::None || m_viewState == TAVBattleViewState::Menu;
}

// ---- What shows

void PanelBattle::setRound(int round) {
    // Rounds are counted from 0 inside and from 1 on the screen: round 0 shows as 1.
    setText(m_round, engine::formatted("第 %d 回合 ", round + 1));
    setShown(m_round, true);
}

void PanelBattle::setTime(int seconds) {
    constexpr float kMiddle = 240, kTwoDigits = 20, kSign = 10;
    if (!m_timer) return;
    m_timer->setString(engine::formatted("%02d", seconds));
    // Two digits of width 20 need 40, so half of that is taken from the middle: x is 220. The text
    // for 7 is "07", so small numbers keep the same place. Below zero, x is 230.
    m_timer->setX(kMiddle - (seconds >= 0 ? kTwoDigits : kSign));
}

void PanelBattle::setTimeVisible(bool visible) {
    // Reads the remembered setting, not m_viewState, so the timer can stay hidden in other states
    // than Auto.
    setShown(m_timer, visible && !TAVBattleHistory::instance()->isAuto());
}

void PanelBattle::setLayerBottomVisible(bool playerMenu, bool petMenu) {
    constexpr float kBelowTheScreen = -90;
    const auto show = [](engine::Node* menu, bool isShown) {
        setShown(menu, isShown);
        // A hidden menu is also moved down to y -90, and a shown one back to 0.
        if (menu) menu->setY(isShown ? 0 : kBelowTheScreen);
    };
    show(m_playerMenu, playerMenu);
    show(m_petMenu, petMenu);
    // With both menus gone, a highlight or a description would point at buttons that no longer
    // show.
    if (!playerMenu && !petMenu) resetUI();
}

void PanelBattle::refreshActorSkill() {
    std::string message;
    const bool isPlayer = TAVBattleUtil::isActorPlayer(m_actorType);
    for (int i = 0; i < kSkillCount; ++i) {
        // Only the actor's own row is refreshed. The other row keeps its data until its actor has
        // the turn.
        PanelBattleUIBtn* button = (isPlayer ? m_playerSkills : m_petSkills)[static_cast<size_t>(i)];
        if (button) button->updateViewWithData(TAVBattleUtil::getSkillDataAtIndex(m_actorType, message, i));
    }
}

void PanelBattle::refreshCatchLayer(bool isShown) {
    constexpr int kMost = 99;
    setShown(m_catchItemCount, isShown);
    // The count is cut at 99: 120 nets show as 99, and 5 as 5.
    setText(m_catchItemCount, std::to_string(std::min(TAVBattle::instance()->getAllCatchItemCount(), kMost)));
}

bool PanelBattle::toggleInfo() {
    if (!m_viewButton) {
        log("toggleInfo: m_btnView is NULL");
        return false;
    }
    // The button's own state is the switch: the new value is the opposite of what it shows now.
    // Without a button the answer is false.
    const bool isOn = !m_viewButton->isSelected();
    setBattleButtonState(ViewButton, isOn ? engine::ControlState::Selected : engine::ControlState::Normal);
    log("toggleInfo: flag=%d", isOn);
    return isOn;
}

void PanelBattle::refershChatMsgDisplay() {
    if (m_chatText) m_chatText->refershChatTextView();
}

// ---- Actions

void PanelBattle::setSelectedUIData(TAVBattleUIData* data) {
    m_selectedUIData = data;
}

void PanelBattle::onBattleBtnSelected(PanelBattleUIBtn* button) {
    // Happens before the handler runs, so the highlight moves even if the handler then refuses the
    // action.
    moveHighlightTo(*button);
    switch (button->getType()) {
        case PanelBattleUIBtn::Attack:
            return handleAttack();
        case PanelBattleUIBtn::Skill:
            return handleSkillUse(button->tag());
        case PanelBattleUIBtn::Pet:
            return handlePetMenu();
        case PanelBattleUIBtn::Catch:
            return handleCatch();
        case PanelBattleUIBtn::PetFace:
            return handleSwitchPet(*button);
    }
}

// Does by code what a press on the attack button does: the highlight moves first, then the common
// handler runs. A missing button costs only the highlight.
void PanelBattle::doHandleAttack(bool isPlayer) {
    const engine::Node* menu = isPlayer ? m_playerMenu : m_petMenu;
    const auto* attack = menu ? dynamic_cast<PanelBattleUIBtn*>(menu->childByTag(AttackTag)) : nullptr;
    if (attack) moveHighlightTo(*attack);
    handleAttack();
}

void PanelBattle::handleAttack() {
    constexpr float kArrowX = 30;
    hideAllSecondLevelMenu();
    // Open pet menus and the old description are closed before this check, so they disappear even
    // when the attack can't be selected.
    if (!isChoosing()) return;
    setSelectedUIData(TAVBattleUtil::getAttackData(m_actorType));
    showInfoLayer(*m_selectedUIData, kArrowX, kInfoY);
    if (m_listener) m_listener->onAttackPressed(this);
}

void PanelBattle::handleSkillUse(int index) {
    constexpr float kFirstArrowX = 100;
    constexpr int kArrowPlaces = 3;
    hideAllSecondLevelMenu();
    if (!isChoosing()) return;
    std::string message;
    TAVBattleUIData* skill = TAVBattleUtil::getSkillDataAtIndex(m_actorType, message, index);
    if (!skill) return log("No such Skill!");
    setSelectedUIData(skill);
    // The arrow moves with the buttons, 70 for each: skill 0 has it at x 100, skill 1 at 170 and
    // skill 2 at 240.
    showInfoLayer(*skill, kFirstArrowX + kButtonDistance * static_cast<float>(index % kArrowPlaces), kInfoY);
    if (m_listener) m_listener->onSkillPressed(this);
}

void PanelBattle::handleCatch() {
    constexpr float kArrowX = 390, kArrowAbovePetsX = 340;
    // The second-level menus aren't closed here, unlike for attack and skills: in a team the net
    // is itself a button in the pet menu. canEnterMenu comes second, so its toast appears only
    // while an action can be chosen.
    if (!isChoosing() || !canEnterMenu(TAVBattleUtil::CatchMenu)) return;
    std::string message;
    TAVBattleUIData* net = TAVBattleUtil::getCatchData(m_actorType, message);
    if (!net) return Toasts::showToastText(message);
    setSelectedUIData(net);
    const bool isAbovePets = isInTeam();
    // In a team, the box moves up from y 98 to 202 to leave the open pet menu free, and the arrow
    // fits the net's place there.
    showInfoLayer(*net, isAbovePets ? kArrowAbovePetsX : kArrowX, isAbovePets ? kInfoAbovePetsY : kInfoY);
    if (m_listener) m_listener->onCatchPressed(this);
}

/// Shows up to four of the player's battle pets that aren't fighting now.
void PanelBattle::handlePetMenu() {
    hideAllSecondLevelMenu();
    setShown(m_petSwitchMenu, true);
    setShown(m_petSwitchBoard, true);
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player || !m_petSwitchMenu) return;
    const TAVBattle* battle = TAVBattle::instance();
    std::vector<CBattleModel*> pets;
    for (int position = 0; position < TAVPlayer::BattlePositions; ++position) {
        CBattleModel* pet = battle->getPet(player->getBattlePetIDByPos(position));
        // Positions without a pet in this battle give null and are left out, as is the pet that is
        // fighting now.
        if (pet && pet->getID() != battle->getMyPetId()) pets.push_back(pet);
    }
    // Brings the list to exactly four: two pets are followed by two nulls, and a fifth would be
    // dropped. Every face is then updated, so none keeps a pet from an earlier opening.
    pets.resize(kSkillCount);
    for (int i = 0; i < kSkillCount; ++i) {
        auto* face = dynamic_cast<PanelBattleUIBtn*>(m_petSwitchMenu->childByTag(i));
        if (face) face->updateViewWithPetInfo(pets[static_cast<size_t>(i)]);
    }
}

void PanelBattle::handleSwitchPet(PanelBattleUIBtn& face) {
    // Ids start above 0, so a face without a pet does nothing when it is pressed.
    if (face.getSelectPetID() <= 0) return;
    setSelectPetID(face.getSelectPetID());
    if (m_listener) m_listener->onSwitchPetPressed(this, m_selectPetID);
}

void PanelBattle::showInfoLayer(const TAVBattleUIData& data, float arrowX, float boxY) {
    if (!m_infoLayer) return;
    m_infoLayer->setY(boxY);
    setText(dynamic_cast<engine::Label*>(m_infoLayer->childByTag(NameTag)), data.name);
    setText(dynamic_cast<engine::Label*>(m_infoLayer->childByTag(DescriptionTag)), data.desc);
    if (engine::Node* arrow = m_infoLayer->childByTag(ArrowTag)) arrow->setX(arrowX);
    m_infoLayer->setVisible(true);
}

void PanelBattle::hideAllSecondLevelMenu() {
    setShown(m_petSwitchMenu, false);
    setShown(m_petSwitchBoard, false);
    hideInfoLayer();
}

void PanelBattle::moveHighlightTo(const PanelBattleUIBtn& button) {
    // The button and the highlight can have different parents. The position is therefore converted
    // to the coordinates of the highlight's parent.
    if (m_highlight) m_highlight->setPosition(m_highlight->parent()->toNodeSpace(button.getHightLightPos()));
}

void PanelBattle::hideHighlight() {
    if (m_highlight) m_highlight->setX(kHighlightAway);
}

void PanelBattle::resetUI() {
    hideHighlight();
    hideInfoLayer();
}

// ---- Buttons of the layout

void PanelBattle::handleAutoPlan() {
    log("handle AutoPlan!");
    switch (m_viewState) {
        case TAVBattleViewState::None:
        case TAVBattleViewState::NotPlan:
            // Between plans only the setting changes and the listener is told; the view state
            // stays. The button's selected look, which showAuto keeps up to date, serves as the
            // old value.
            toggleAuto(m_autoButton && m_autoButton->isSelected());
            return;
        case TAVBattleViewState::Menu:
            return enterStateAuto(true);
        // While a selection waits to be confirmed, the button is ignored.
        case TAVBattleViewState::Confirm:
            return;
        case TAVBattleViewState::Auto:
            turnOffAuto();
            // The state changes first, so the listener gets viewStateChanged with Menu before it
            // hears that automatic mode is off.
            enterStateMenu();
            if (m_listener) m_listener->onAutoPressed(this, false);
            return;
    }
}

bool PanelBattle::toggleAuto(bool wasOn) {
    showAuto(!wasOn);
    if (m_listener) m_listener->onAutoPressed(this, !wasOn);
    return !wasOn;
}

// The one place that changes automatic mode. The mark, the button's state and the remembered
// setting are set together, so they can't disagree.
void PanelBattle::showAuto(bool isOn) {
    if (m_autoButton) setShown(m_autoButton->childByTag(0), isOn);
    setBattleButtonState(AutoButton, isOn ? engine::ControlState::Selected : engine::ControlState::Normal);
    TAVBattleHistory::instance()->setAuto(isOn);
}

void PanelBattle::onViewPressed() {
    if (m_listener) m_listener->onViewPressed(this);
}

void PanelBattle::onSkipPressed() {
    if (m_listener) m_listener->onSkipPressed(this);
}

void PanelBattle::handleBtnConfirm() {
    log("handle Confirm!");
    if (!m_selectedUIData) return log("onConfirm: m_selectedUIData is NULL");
    // Clears only the highlight and the description. The selected data stays and is still read
    // below.
    resetUI();
    if (!m_listener) return;
    m_listener->onConfirmPressed(this, m_selectedUIData->actionType, m_selectedUIData->actionArg,
                                 m_actorType);
}

void PanelBattle::toggleSpeedButton() {
    constexpr int kLevelForDouble = 20, kDouble = 2, kTriple = 3;
    const TAVPlayer* player = CWorld::instance()->getMyPlayerData();
    if (!player) return;
    const bool isVip = player->getRealVipLevel() >= 1;
    // A VIP level of 1 or more replaces the need for level 20.
    if (!isVip && player->get(TAVAttrID::Level) < kLevelForDouble)
        return Toasts::showToastText("20级开放2倍加速");
    TAVBattleHistory* history = TAVBattleHistory::instance();
    const int speed = history->getSpeed(), fastest = isVip ? kTriple : kDouble;
    // Steps through the speeds in a circle. With 3 as the fastest: 1 % 3 + 1 = 2, then 3, then 3 %
    // 3 + 1 = 1. With 2 as the fastest it alternates between 1 and 2.
    if (speed <= fastest) history->setSpeed(speed % fastest + 1);
    refreshSpeedButton();
}

void PanelBattle::refreshSpeedButton() {
    // The speed is part of the file name, so each speed that can be set needs its own picture.
    setPicture(m_speed, engine::formatted("game/gui/panelResources/battle/lbl_speed%d.png",
                                          TAVBattleHistory::instance()->getSpeed()));
}

Button* PanelBattle::getBattleButton(int number) const {
    switch (number) {
        case AutoButton:
            return m_autoButton;
        case ViewButton:
            return m_viewButton;
        case SkipButton:
            return m_skipButton;
        default:
            return nullptr;
    }
}

void PanelBattle::setBattleButtonState(int number, engine::ControlState state) const {
    Button* button = getBattleButton(number);
    // Unknown numbers and buttons that the layout lacks both arrive here as null, and are logged
    // instead of used.
    if (!button) return log("setBattleButtonState: Button is NULL. type=%d", number);
    Buttons::setButtonState(button, state);
}
