/*
 * Prepares a stage for a fixed little scene: init() clears the shared battle, then lets the
 * subclass add fighters and queue steps. Fighters live in TAVBattle and steps in the processor,
 * both shared, so stages can't be prepared side by side.
 */
#include "devtools/battle/BattleAniSceneLayer.h"

#include <cstdlib>

#include "devtools/mock/TAVMock.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"

namespace {

// Full health, 100 of 100 points.
engine::Ref<TAVBattleModel> healthy(int8_t pos, TAVBattleModel::ModelType type) {
    constexpr int32_t kHitPoints = 100;
    engine::Ref<TAVBattleModel> record = engine::adopt(new TAVBattleModel);
    record->pos = pos;
    record->type = type;
    record->hp = kHitPoints;
    record->hpMax = kHitPoints;
    return record;
}

}  // namespace

BattleAniSceneLayer::~BattleAniSceneLayer() {
    // Don't stop another stage that may have begun to play.
    if (!TAVAniControlProcessor::instance()->getLayer()) TAVAniControlProcessor::instance()->cleanup();
}

// If the base class fails, the shared battle is left as it was. The data must come before the
// controls, since clearing would remove the fighters that setupControls() adds.
bool BattleAniSceneLayer::init() {
    if (!TAVBattleSceneLayer::init()) return false;
    setupBattleData();
    setupControls();
    return true;
}

void BattleAniSceneLayer::setupBattleData() {
    clearStage();
}

// The steps end before the fighters go, because steps refer to fighters by position.
void BattleAniSceneLayer::clearStage() {
    TAVAniControlProcessor* player = TAVAniControlProcessor::instance();
    player->finish();
    player->cleanup();
    TAVBattle* battle = TAVBattle::instance();
    for (int pos = 0; pos < TAVBattle::POSITIONS; pos++) battle->removeModel(pos);
    battle->resetBattleModel();
}

void BattleAniSceneLayer::addPlayer(int8_t pos) {
    const engine::Ref<TAVBattleModel> record = healthy(pos, TAVBattleModel::Player);
    TAVMock::fillIconWithWeapon(record->icon, lrand48() % 2 == 0 ? TAVMock::Male : TAVMock::Female);
    // Set after the icon is filled, so that the filling can't replace these weapons.
    record->icon.set(QVIcon::Weapon1, getRandomWeaponID());
    record->icon.set(QVIcon::Weapon2, getRandomWeaponID());
    addFighter(record);
}

void BattleAniSceneLayer::addCharacter(int8_t pos, TAVBattleModel::ModelType type, int32_t spriteId) {
    const engine::Ref<TAVBattleModel> record = healthy(pos, type);
    record->spriteID = spriteId;
    addFighter(record);
}

void BattleAniSceneLayer::addFighter(const engine::Ref<TAVBattleModel>& record) {
    TAVBattle* battle = TAVBattle::instance();
    battle->addBattleModel(record);
    // Asks the battle for the model at this position instead of using the record that was passed
    // in.
    battle->getModel(record->pos)->setupDisplayValue();
}

// lrand48() is never negative, so the kind is 0 to 11 and the numbers run from 100011 by way of
// 110011 to 210011.
int BattleAniSceneLayer::getRandomWeaponID() {
    constexpr int kFirst = 100011, kNumbersOfAKind = 10000, kKinds = 12;
    return kFirst + kNumbersOfAKind * static_cast<int>(lrand48() % kKinds);
}

void BattleAniSceneLayer::play(TAVAniControl* steps) {
    TAVAniControlProcessor::instance()->addControl(steps);
}
