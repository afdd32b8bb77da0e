/*
 * Links one fighter's record with what the screen shows of it. Changes to the record pass straight
 * through to the TAVBattleModel and do nothing without one. The displayed points are separate
 * numbers: setupDisplayValue copies them from the record, and afterwards changeDisplayHP moves
 * only the displayed hit points.
 */
#include "game/battle/CBattleModel.h"

#include <algorithm>
#include <limits>

#include "engine/sprite/QVSprite.h"
#include "game/data/config/TAVGameCfg.h"
#include "platform/engine/draw/Sprite.h"

CBattleModel::CBattleModel(TAVBattleModel* data) : m_data(data) {}
CBattleModel::~CBattleModel() = default;

// ---- The record

bool CBattleModel::isPerson() const {
    // Without a record getType gives None, so such a fighter counts as a person too.
    return getType() == TAVBattleModel::Player || getType() == TAVBattleModel::None;
}

void CBattleModel::setHP(int32_t points) {
    if (m_data) m_data->hp = points;
}

void CBattleModel::setMP(int32_t points) {
    if (m_data) m_data->mp = points;
}

void CBattleModel::addValue(int32_t attrID, int32_t value) {
    if (m_data) m_data->addValue(attrID, value);
}

void CBattleModel::setEscaped() {
    if (m_data) m_data->setEscaped();
}

void CBattleModel::setCatched() {
    if (m_data) m_data->setCatched();
}

// ---- Skills

void CBattleModel::setSkillCD(int round, int32_t skillID) {
    if (!m_data || round < 0 || round >= TAVGameCfg::MAX_BATTLE_ROUND) return;
    // Gives the list one entry for each possible round; new entries are 0, and earlier ones within
    // the limit keep their values.
    m_data->skillPerRound.resize(static_cast<size_t>(TAVGameCfg::MAX_BATTLE_ROUND));
    m_data->skillPerRound[static_cast<size_t>(round)] = skillID;
}

int CBattleModel::getSkillCDLeftCount(int32_t skillID, int cdRound, int round) const {
    // No round follows the limit, so the skill never becomes ready again.
    if (round >= TAVGameCfg::MAX_BATTLE_ROUND) return std::numeric_limits<int>::max();
    if (!m_data) return 0;
    const int last = std::max(round - 1, 0);
    const int first = std::max(round - cdRound, 0);
    const int known = static_cast<int>(m_data->skillPerRound.size());
    // Goes back from the latest round before this one, so the most recent use counts. An empty
    // list ends the loop at once.
    for (int used = std::min(last, known - 1); used >= first; --used) {
        // With cdRound 3 in round 5, last is 4 and first is 2. A use in round 4 gives 3 + 4 - 4 =
        // 3, one in round 2 gives 1, and one in round 1 is no longer looked at, which gives 0.
        if (m_data->skillPerRound[static_cast<size_t>(used)] == skillID) return cdRound + used - last;
    }
    return 0;
}

// ---- What the screen shows

void CBattleModel::setupDisplayValue() {
    m_displayHP = getHP();
    m_displayHPMax = getHPMax();
    m_displayMP = getMP();
    m_displayMPMax = getMPMax();
}

void CBattleModel::changeDisplayHP(int32_t change) {
    // Added in 64 bits, since the sum could overflow 32.
    const int64_t points = int64_t{m_displayHP} + change;
    // The inner max keeps the upper bound from falling below 0, which clamp doesn't allow. With 30
    // of 100 points, a change of -50 gives 0 and one of 90 gives 100.
    m_displayHP = static_cast<int32_t>(std::clamp<int64_t>(points, 0, std::max(m_displayHPMax, 0)));
}

float CBattleModel::getBarScale(int32_t points) const {
    // Avoids a division by zero before setupDisplayValue has run; the bar is then empty.
    if (m_displayHPMax <= 0) return 0;
    return std::clamp(static_cast<float>(points) / static_cast<float>(m_displayHPMax), 0.f, 1.f);
}

void CBattleModel::setBattleSprite(QVSprite* sprite) {
    m_battleSprite = sprite;
}

void CBattleModel::setDeadSprite(QVSprite* sprite) {
    m_deadSprite = sprite;
}

void CBattleModel::setCatchPetSign(engine::Sprite* sign) {
    m_catchPetSign = sign;
}

void CBattleModel::removeDeadSprite() {
    if (m_deadSprite) m_deadSprite->removeFromParent();
    m_deadSprite = nullptr;
}

void CBattleModel::removeSprites() {
    removeDeadSprite();
    if (m_battleSprite) m_battleSprite->removeFromParent();
    m_battleSprite = nullptr;
    m_catchPetSign = nullptr;  // it was a child of the fighter's sprite
}

std::string CBattleModel::toString() const {
    return m_data ? m_data->toString() : "data is null";
}
