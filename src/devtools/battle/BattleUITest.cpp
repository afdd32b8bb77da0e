/*
 * Shows the battle panel over a mock fight of a player and a pet, without the rest of the battle
 * screen. The menu makes a new panel or acts on the one in m_panel. The test is also the panel's
 * listener: it logs reports and answers some of them by driving the panel, such as from the
 * player's confirmed action to the pet's choice.
 */
#include "devtools/battle/BattleUITest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattleUIData.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/view/battle/PanelBattle.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::ControlState;
using engine::log;

BattleUITest::BattleUITest() {
    createDisplayLayer();
    TAVMock::setupWorld();
    BattleAniSceneLayer::clearStage();
    // The battle is made once, before the first panel, so what exhaustPlayer changes in it
    // outlasts a change of panel.
    TAVMockBattle::create1Player1PetBattle();
    const auto showNothing = [] {};
    createTestMenu({
        {"BattlePanel", [this] { testBattlePanel(); }},
        {"Clear", [this] { testBattlePanel(); }},
        {"ChangeState", [this] { changeButtonState(); }},
        {"SetRound", [this] { setRound(); }},
        {"ConfirmPanel", showNothing},
        {"MenuPanel", showNothing},
        {"MenuItemPanel", showNothing},
        {"InfoPanel", showNothing},
        {"menuItemTablePanel", showNothing},
        {"ConfirmSetter", showNothing},
        {"ConfirmAction", showNothing},
        {"MenuItemSetter", showNothing},
        {"MenuTableSetter", testMenuTableSetter},
        {"ShowBattleMenu", [this] { exhaustPlayer(); }},
        {"ShowPetBattle", [this] { showPetBattle(); }},
    });
    setMenuPosition(230, 260);  // between the buttons
}

BattleUITest::~BattleUITest() = default;

void BattleUITest::onEnter() {
    BaseTest::onEnter();
    // Entering again makes a new panel; testBattlePanel takes the earlier one away first, so there
    // are not two.
    testBattlePanel();
}

/// Not on the display layer, which is emptied before each part of the test.
void BattleUITest::testBattlePanel() {
    // The old panel must leave the tree before m_panel is assigned, or it would stay beside the
    // new one and still report to this test.
    if (m_panel) m_panel->removeFromParent();
    m_panel = PanelBattle::createView();
    // If no view is made, m_panel stays empty, which is why the methods that use it check it
    // first.
    if (!m_panel) return log("testBattlePanel: the view is NULL");
    m_panel->setListener(this);
    addChild(m_panel);
}

void BattleUITest::changeButtonState() {
    constexpr int kButtons = 10;
    if (!m_panel) return;
    // Goes from Normal to Selected, to Disabled and back to Normal. The state belongs to the test,
    // so a new panel does not restart the cycle.
    m_buttonState = m_buttonState == ControlState::Normal     ? ControlState::Selected
                    : m_buttonState == ControlState::Selected ? ControlState::Disabled
                                                              : ControlState::Normal;
    for (int button = 0; button < kButtons; button++) m_panel->setBattleButtonState(button, m_buttonState);
    Toasts::showToastText(engine::formatted("change state to %d", static_cast<int>(m_buttonState)));
}

void BattleUITest::setRound() {
    static int round = 0;  // a new scene goes on with it
    // The first choice with a panel sends 0. Without a panel the count stands still.
    if (m_panel) m_panel->setRound(round++);
}

/// Only makes the entries.
void BattleUITest::testMenuTableSetter() {
    // Plain ints for short rows. range is narrowed to int8_t below, so it must fit there.
    struct Entry {
        const char* text;
        int action, argument, range, rounds, count, icon;
    };
    // The names differ in length and script, from one short word to thirty Chinese characters.
    // Only the item row has a count, 5; the others have -1.
    constexpr Entry kEntries[] = {
        {"Hello ", TAVBattleUtil::Attack, 0, 1, 0, -1, 1},
        {"一二三四五六七八九十一二三四五六七八九十一二三四五六七八九十 ", TAVBattleUtil::Defend, 0, 1, 0, -1,
         2},
        {"(冷却一回合，近战)", TAVBattleUtil::UseSkill, 1201, 1, 1, -1, 3},
        {"100 MP ", TAVBattleUtil::UseSkill, 1202, 2, 0, -1, 4},
        {"单人 ", TAVBattleUtil::UseItem, 1, 1, 0, 5, 5},
    };
    log("testMenuTableSetter");
    for (const Entry& entry : kEntries) {
        TAVBattleUIData* data = TAVBattleUIData::create(entry.action, entry.argument, -1);
        data->name = entry.text;
        data->targetRange = static_cast<int8_t>(entry.range);
        data->roundsLeft = entry.rounds;
        data->count = entry.count;
        data->iconValue = entry.icon;
    }
}

void BattleUITest::exhaustPlayer() {
    if (!m_panel) testBattlePanel();
    // Changes the player's model in the battle, not the panel, and does nothing if no such model
    // is found.
    if (CBattleModel* player = TAVBattle::instance()->getModelWithType(TAVBattleActorType::Player)) {
        player->setHP(1);
        player->setMP(0);
    }
}

void BattleUITest::showPetBattle() {
    if (!m_panel) testBattlePanel();
    // Checked again, since testBattlePanel can fail to make a panel.
    if (m_panel) m_panel->setActorType(TAVBattleActorType::Pet);
}

// What the player decides

void BattleUITest::viewStateChanged(PanelBattle* /*panel*/, TAVBattleViewState state) {
    log("view is changeState to %d", static_cast<int>(state));
}

void BattleUITest::onConfirmPressed(PanelBattle* panel, int actionType, int32_t argument,
                                    TAVBattleActorType actor) {
    log("actionConfirmed: actorType=%d actionType=%d actionArg=%d", static_cast<int>(actor), actionType,
        argument);
    // An action confirmed for the player leads on to the pet. One confirmed for another actor ends
    // the choosing, and the panel goes to None.
    if (actor != TAVBattleActorType::Player) return panel->changeState(TAVBattleViewState::None);
    panel->setActorType(TAVBattleActorType::Pet);
    // The pet's default choice is set before the change to Confirm, so that the panel does not
    // enter that state with the player's choice.
    panel->setSelectedUIData(TAVBattleUtil::getDefaultUIData(TAVBattleActorType::Pet));
    panel->changeState(TAVBattleViewState::Confirm);
}

void BattleUITest::onAutoPressed(PanelBattle* /*panel*/, bool isOn) {
    // The bool reaches %d as an int, so the log shows 0 or 1.
    log("onAutoPressed! flag=%d", isOn);
}

void BattleUITest::onSkipPressed(PanelBattle* /*panel*/) {
    log("onSkipPressed!");
}

void BattleUITest::onViewPressed(PanelBattle* panel) {
    const bool isShown = panel->toggleInfo();
    log("onInfoPressed! flag=%d", isShown);
}
