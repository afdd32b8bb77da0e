/*
 * Decodes a recorded battle from a sample file and plays it back. initData replaces the player and
 * its stage, play starts the player, and update drives it.
 */
#include "devtools/battle/BattleRecordTest.h"

#include "devtools/TestHelper.h"
#include "devtools/battle/BattleAniSceneLayer.h"
#include "game/answers/TAVControlDecoder.h"
#include "game/battle/BattleAniPlay.h"
#include "game/net/TAVControl.h"

BattleRecordTest::BattleRecordTest() {
    createDisplayLayer();
    scheduleUpdate();
    const auto doNothing = [] {};
    createTestMenu({
        {"initData", [this] { initData(); }},
        {"play", [this] { play(); }},
        {"pause", doNothing},
        {"stop", doNothing},
    });
}

BattleRecordTest::~BattleRecordTest() = default;

void BattleRecordTest::update(float seconds) {
    BaseTest::update(seconds);
    if (m_player) m_player->update();
}

void BattleRecordTest::initData() {
    int length = 0;
    const std::unique_ptr<unsigned char[]> bytes(
        TestHelper::getSampleData("test/data/battles.txt", "BattleRecord", length));
    TAVControlDecoder::ControlList controls;
    // Without data the list stays empty, and the player is still made from it.
    if (bytes) TAVControlDecoder::decodeBattle(bytes.get(), length, controls);

    BattleAniSceneLayer::clearStage();
    // Must come while m_stage still refers to the old stage; after the assignment below, that one
    // would stay in the tree beside the new one.
    if (m_stage) m_stage->removeFromParent();
    m_player = std::make_unique<BattleAniPlay>();
    m_player->initWithControlList(controls);
    m_stage = m_player->getStage();
    // Not on the display layer, which is emptied before each part of the test
    if (m_stage) addChild(m_stage);
}

void BattleRecordTest::play() {
    // Does nothing until initData has made a player.
    if (m_player) m_player->start();
}
