#pragma once

#include "devtools/navigator/BaseTest.h"

class TAVBattleMainView;

/// The screen of a fight. The player can give commands, but nothing follows.
class BattleMainViewTest : public BaseTest {
public:
    static const char* getName() { return "Battle.BattleMainView"; }
    static BattleMainViewTest* create() { return new BattleMainViewTest; }
    BattleMainViewTest();
    ~BattleMainViewTest() override;

private:
    void begin();
    void beginWithoutHurry();
    void showBattleView();
    void playRound();
    void onBattleViewEvent(engine::Node* sender, const void* event);

    engine::Ref<TAVBattleMainView> m_view;
};
