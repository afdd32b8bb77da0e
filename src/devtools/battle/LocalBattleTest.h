#pragma once

#include "devtools/navigator/BaseTest.h"

class CBattlePlan;
class TAVBattleMainView;

/// A whole fight as in the game, but without a server. At its end, the tree of tests shows again.
class LocalBattleTest : public BaseTest {
public:
    static const char* getName() { return "Battle.Local Battle"; }
    static LocalBattleTest* create() { return new LocalBattleTest; }
    LocalBattleTest();
    ~LocalBattleTest() override;
    void onEnter() override;

private:
    void onEventAction(int event);
    void onPlanReady();
    void handlePlan(const CBattlePlan& plan);

    engine::Ref<TAVBattleMainView> m_view;
};
