/*
 * Declares the replay test, which owns the player of the record and holds the stage that this
 * player supplies.
 */
#pragma once

#include <memory>

#include "devtools/navigator/BaseTest.h"

class BattleAniPlay;
class TAVBattleSceneLayer;

/// A recorded fight is played again.
class BattleRecordTest : public BaseTest {
public:
    static const char* getName() { return "BattleRecord"; }
    static BattleRecordTest* create() { return new BattleRecordTest; }
    BattleRecordTest();
    ~BattleRecordTest() override;
    void update(float seconds) override;

private:
    void initData();
    void play();

    // Empty until initData runs, so update and play check it.
    std::unique_ptr<BattleAniPlay> m_player;
    engine::Ref<TAVBattleSceneLayer> m_stage;
};
