/*
 * Runs the battle main view on a mock fight of one player and one pet. The menu starts the fight,
 * with or without a longer time to choose, or plays a sample round on the view that is there. The
 * view is made once and kept in m_view, and each start sets it up again for the new battle. Its
 * events are logged, and one that comes in the Plan state moves it on to Wait.
 */
#include "devtools/battle/BattleMainViewTest.h"

#include "devtools/battle/BattleAniSceneLayer.h"
#include "devtools/battle/SampleRound.h"
#include "devtools/mock/TAVMock.h"
#include "devtools/mock/TAVMockBattle.h"
#include "game/battle/TAVBattle.h"
#include "game/view/battle/TAVBattleMainView.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/base/Log.h"

using engine::log;

BattleMainViewTest::BattleMainViewTest() {
    createDisplayLayer();
    scheduleUpdate();
    TAVMock::setupWorld();
    createTestMenu({
        {"showMain", [this] { begin(); }},
        {"test1Player", [this] { beginWithoutHurry(); }},
        {"1PlayerAnime", [this] { playRound(); }},
    });
    setMenuPosition(230, 250);  // above the buttons
}

BattleMainViewTest::~BattleMainViewTest() = default;

void BattleMainViewTest::begin() {
    BattleAniSceneLayer::clearStage();
    TAVMockBattle::create1Player1PetBattle();
    TAVMockBattle::logBattle();
    log("%s", TAVBattle::instance()->infoModelList().c_str());
    showBattleView();
    if (!m_view) return;
    m_view->setupForBattle();
    m_view->setOnEventAction(
        this, [this](engine::Node* sender, const void* event) { onBattleViewEvent(sender, event); });
}

void BattleMainViewTest::beginWithoutHurry() {
    constexpr float kSeconds = 1000;
    begin();
    // begin can return without a view, so m_view is checked again here.
    if (m_view) m_view->setTimeToChoose(kSeconds);
}

/// Not on the display layer, which is emptied before each part of the test.
void BattleMainViewTest::showBattleView() {
    if (m_view) return;
    log("BattleMainViewTest::showBattleView 1111111111");
    m_view = TAVBattleMainView::create();
    log("BattleMainViewTest::showBattleView 22222222");
    if (m_view) addChild(m_view);
}

void BattleMainViewTest::playRound() {
    constexpr int kNextRound = 2;
    // The round needs a view, so showMain or test1Player must come first; otherwise only a toast
    // appears.
    if (!m_view) return Toasts::showToastText("Main View not ready!!!");
    TAVMockBattle::logBattle();
    m_view->playAnimation(kNextRound, createSampleRound());
}

void BattleMainViewTest::onBattleViewEvent(engine::Node* sender, const void* event) {
    // An event without data is logged as -1. Other data must point to an int32_t, since it is read
    // as one without a check.
    log("received event: %d", event ? *static_cast<const int32_t*>(event) : -1);
    if (sender != m_view) return;
    log("plan=%s", TAVBattle::instance()->getPlan()->toString().c_str());
    if (m_view->getState() == TAVBattle::BattleState::Plan) m_view->changeState(TAVBattle::BattleState::Wait);
}
