#pragma once

#include "devtools/navigator/BaseTest.h"

class CBattlePlan;
class TAVBattleMainView;

/// A whole fight as players have it, but without a server. Its end leads back to the tree of tests.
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
