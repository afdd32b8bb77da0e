/*
 * Remembers one action for the player and one for his pet, and fits them to the battle before they
 * are used again. `setHistory` copies a choice in, `resetHistoryAtBattleStart` drops what
 * shouldn't carry over, and `modifyHistory` checks the action by its kind against the current
 * state of TAVBattle. Changes are written into the existing objects, so pointers from
 * `getHistoryData` stay valid until `clear`.
 */
#include "game/battle/TAVBattleHistory.h"

#include "game/battle/TAVBattleUtil.h"
#include "platform/engine/base/Log.h"

using engine::log;

TAVBattleHistory* TAVBattleHistory::instance() {
    static TAVBattleHistory history;
    return &history;
}

TAVBattleHistory::TAVBattleHistory()
    : m_playerAction(TAVBattleUtil::createAttackData(true)),
      m_petAction(TAVBattleUtil::createAttackData(false)) {}

// Puts new action objects in place of the old ones, and also resets the automatic mode, the speed
// and the display of names and bars.
void TAVBattleHistory::clear() {
    *this = {};
}

// ---- The last actions

TAVBattleUIData* TAVBattleHistory::getHistoryData(TAVBattleActorType type) const {
    if (type == TAVBattleActorType::Player) return m_playerAction;
    return type == TAVBattleActorType::Pet ? m_petAction.get() : nullptr;
}

void TAVBattleHistory::setHistory(TAVBattleActorType type, const TAVBattleUIData& data, int8_t target) {
    TAVBattleUIData* remembered = getHistoryData(type);
    if (!remembered) return log("setHistory: no historyData for type=%d", static_cast<int>(type));
    remembered->setWithData(data);
    // With 12 in the data, a target of 15 gives 15, and a target of -1 leaves 12.
    if (target >= 0) remembered->target = target;
}

// Skills, items and catches stay as they are here; `modifyHistory` tests those.
void TAVBattleHistory::resetHistoryAtBattleStart() {
    for (TAVBattleUIData* data : {m_playerAction.get(), m_petAction.get()}) {
        const bool isUnfit =
            data->actionType == TAVBattleUtil::Defend || data->actionType == TAVBattleUtil::Escape;
        if (isUnfit) setHistoryToAttack(*data, data == m_playerAction);
    }
}

// A pet can't use items or catch, so such an action becomes a defence, as does an unknown kind.
// Defence and escape need no target and stay.
void TAVBattleHistory::modifyHistory(TAVBattleActorType type) {
    TAVBattleUIData* data = getHistoryData(type);
    if (!data) return;
    const bool isPlayer = TAVBattleUtil::isActorPlayer(type);
    switch (data->actionType) {
        case TAVBattleUtil::UseSkill:
            return modifySkill(*data, isPlayer);
        case TAVBattleUtil::UseItem:
            return isPlayer ? modifyItem(*data) : setHistoryToDefend(*data, isPlayer);
        case TAVBattleUtil::CatchPet:
            return isPlayer ? modifyCatch(*data) : setHistoryToDefend(*data, isPlayer);
        case TAVBattleUtil::Attack:
            return modifyAttack(*data);
        case TAVBattleUtil::Defend:
        case TAVBattleUtil::Escape:
            return;
        default:
            return setHistoryToDefend(*data, isPlayer);
    }
}

void TAVBattleHistory::modifySkill(TAVBattleUIData& data, bool isPlayer) {
    TAVBattle* battle = TAVBattle::instance();
    const CBattleModel* model = battle->getMyModel(isPlayer);
    battle->updateSkillList();  // another pet or another character may fight now, and may not know the skill
    const TAVModelSkill* learned = battle->getModelSkill(isPlayer, data.actionArg);
    const bool isUsable =
        learned && battle->canActorUseSkill(model, learned->getSkill()) == TAVBattle::Usable;
    // Resting counts as unusable, too. The attack overwrites the remembered skill, which doesn't
    // come back by itself when it has rested.
    if (!isUsable) return setHistoryToAttack(data, isPlayer);
    // The old target goes in as the preferred one, so the player's aim is kept while somebody can
    // be hit there.
    data.target = battle->getDefaultPos(getActorPosition(isPlayer), data.targetRange,
                                        TAVBattleUtil::kAimsAtTeam, data.target);
}

void TAVBattleHistory::modifyItem(TAVBattleUIData& data) {
    const TAVBattle* battle = TAVBattle::instance();
    if (battle->getBattleUseItemCount(data.actionArg) < 1) return setHistoryToAttack(data, true);
    TAVBattleUtil::updateForItemDataCount(data);
    data.target = battle->suggestTargetPos(data.target, data.targetRange, false);
}

void TAVBattleHistory::modifyCatch(TAVBattleUIData& data) {
    const TAVBattle* battle = TAVBattle::instance();
    // The item found may differ from the remembered one, so its id is stored below. Without an
    // item or a pet to catch, the action becomes the attack.
    const int32_t item = TAVBattleUtil::getCatchItem(data.actionArg);
    if (!battle->hasAnyCatchablePet() || item <= 0) return setHistoryToAttack(data, true);
    data.actionArg = item;
    TAVBattleUtil::updateForCatchData(data, true);
    // This may aim at the own side. No net is thrown there, as the menu begins with the attack.
    data.target = battle->suggestTargetPos(data.target, data.targetRange, false);
}

void TAVBattleHistory::modifyAttack(TAVBattleUIData& data) {
    const TAVBattle* battle = TAVBattle::instance();
    const bool canAct = battle->canAct(data.target);
    log("modifyAttack: target=%d canAct=%d", data.target, canAct);
    // If the fighter on 12 is dead, caught or gone, the attack moves to the first enemy. An
    // invalid position such as -1 has no fighter and is replaced, too.
    if (!canAct) data.target = battle->getFirstEnemyPos();
}

void TAVBattleHistory::setHistoryToAttack(TAVBattleUIData& data, bool isPlayer) {
    data.setWithData(*TAVBattleUtil::createAttackData(isPlayer));
}

void TAVBattleHistory::setHistoryToDefend(TAVBattleUIData& data, bool isPlayer) {
    data.setWithData(*TAVBattleUtil::createDefendData(isPlayer));
}

// When there is no such fighter, this gives 0 for the player but -1 for the pet.
int8_t TAVBattleHistory::getActorPosition(bool isPlayer) {
    const TAVBattle* battle = TAVBattle::instance();
    return isPlayer ? battle->getMyselfPos() : battle->getPetPos();
}

std::string TAVBattleHistory::toString() const {
    return "PLAYER: " + m_playerAction->toString() + "\nPET: " + m_petAction->toString() + "\n";
}
