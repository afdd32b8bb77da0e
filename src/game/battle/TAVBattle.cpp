/*
 * Keeps the state of the player's battle: who stands at which position, which fighters are the
 * player's own, the commands of the round, and the things and skills at hand. A record waits in
 * m_savedData until updateBattleData() hands it to setBattleData(), which builds the rest from it.
 * As fighters are placed, their entrances go to TAVAniControlProcessor to be played. Later calls
 * look fighters up by position, pick targets among those who can act, and pass new commands to the
 * plan handler. A pet can be in m_positions and m_petHash at once, as the same object.
 */
#include "game/battle/TAVBattle.h"

#include <numeric>

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlAddCharacter.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVAniControlShowDead.h"
#include "game/battle/TAVBattleAniHelper.h"
#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattlePlanEventHandler.h"
#include "game/battle/TAVBattleUtil.h"
#include "game/data/RecordText.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/OwnCharacter.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CWorld.h"
#include "platform/engine/action/Repeat.h"
#include "platform/engine/action/ScaleActions.h"
#include "platform/engine/action/Sequence.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/Sprite.h"

using engine::formatted;
using engine::log;
using engine::Ref;

TAVBattle* TAVBattle::instance() {
    return OwnCharacter::part<TAVBattle>();
}

// Assigning a fresh object puts all fields back to their defaults, so a field added later is
// covered too.
void TAVBattle::clear() {
    *this = {};
}

// ---- How it begins and goes on

void TAVBattle::saveBattleData(TAVBattleData* data) {
    // Saving again before updateBattleData() replaces the record that was waiting.
    m_savedData = data;
}

void TAVBattle::updateBattleData() {
    // The exchange empties m_savedData, so a record is used once. A second call passes null, and
    // setBattleData() then leaves the battle as it is.
    const Ref<TAVBattleData> data = std::exchange(m_savedData, nullptr);
    setBattleData(data);
}

void TAVBattle::setBattleData(TAVBattleData* data) {
    if (!data) return;
    m_battleID = data->getID();
    m_isEnd = false;
    m_nextGroup.clear();  // left by an interrupted battle
    m_round = data->getRound();
    // The order matters from here on: createFighter() looks for pets in m_petHash,
    // updateCatchList() reads the positions, and updateSkillList() needs m_myPet.
    updatePetHash(*data);
    setupModelToBattle(data->getModels());
    updateCatchList();
    updateItemCount();
    updateSkillList();
    m_isDungeonBattle = data->getIsDungeonBattle();
    CWorld::instance()->setCurrentBattleMonsterGroup(data->getMonsterGroupID());
    log("setBattleData: default round: %d", m_round);
    log("setBattleData: m_isEnd=%d", m_isEnd);
}

void TAVBattle::updatePetHash(const TAVBattleData& data) {
    m_petHash.clear();
    for (TAVBattleModel* record : data.getReservePets()) {
        const Ref<CBattleModel> pet = engine::adopt(new CBattleModel(record));
        pet->setupDisplayValue();
        m_petHash[record->id] = pet;
    }
}

void TAVBattle::setupModelToBattle(const TAVBattleData::ModelList& records) {
    // Drops the fighters of the last battle but not m_petHash, which has just been filled for this
    // one.
    resetBattleModel();
    const int32_t myID = CWorld::instance()->getMyModelID();
    log("DEBUG: myID=%d myPet=%d", myID, CWorld::instance()->getMainBattlePetID());
    for (TAVBattleModel* record : records) {
        addBattleModel(record);
        CBattleModel* fighter = getModel(record->pos);
        if (fighter && record->id == myID) m_myself = fighter;
    }
    // Without the own player among the records the side is 2. findMyPet() and FindSide both read
    // m_mySide, so it is set before them.
    m_mySide = static_cast<int8_t>(m_myself ? getSide(getMyselfPos()) : 2);
    findMyPet();
    doAllModelAction(FindSide);
    updateAllDisplayValue();
}

/// The pet stands beside its master in the same row, nearer to the enemy.
void TAVBattle::findMyPet() {
    if (!m_myself) return;
    // On side 1 a master at 3 has the pet at 4; on side 2 a master at 13 has it at 12. Past the
    // ends getModel() gives null.
    CBattleModel* candidate = getModel(getMyselfPos() + (m_mySide == 1 ? 1 : -1));
    // The neighbour may be a stranger, so it must also be one of the player's own pets.
    if (candidate && CWorld::instance()->getMyPet(candidate->getID())) m_myPet = candidate;
}

int TAVBattle::handleNextGroup() {
    int placed = 0;
    // The list is emptied before anyone is placed, so a record can't enter twice.
    for (TAVBattleModel* record : std::exchange(m_nextGroup, {})) {
        record->entersFromOffScreen = true;
        CBattleModel* fighter = replaceBattleModel(record);
        // A record with an invalid position places nobody and isn't counted.
        if (!fighter) continue;
        fighter->setupDisplayValue();
        ++placed;
    }
    return placed;
}

// ---- How it ends

bool TAVBattle::isModelWin(int pos) const {
    // False until the battle has ended, whatever m_result holds.
    return m_isEnd && m_result == (getSide(pos) == 1 ? Side1Won : Side2Won);
}

bool TAVBattle::isModelLose(int pos) const {
    // BothLost makes this true for either side, so it isn't simply the opposite of isModelWin().
    return m_isEnd && (m_result == BothLost || m_result == (getSide(pos) == 1 ? Side2Won : Side1Won));
}

void TAVBattle::battleEndLogic() {
    if (m_battleEndState == NoEnd) return;
    const bool hasWon = m_battleEndState == Won;
    // Reset before the world is told, so that a further call, even one made during that event,
    // returns at once.
    m_battleEndState = NoEnd;
    CWorld::instance()->battleEventEnded(hasWon);
    TAVAniControlProcessor::instance()->cleanup();
}

// ---- Who stands where

CBattleModel* TAVBattle::getModel(int pos) const {
    // An invalid position gives null like an empty one, so callers may ask for a neighbour without
    // checking the range first.
    return isBattlePositionValid(pos) ? m_positions[static_cast<size_t>(pos)].get() : nullptr;
}

TAVBattle::FighterList TAVBattle::getValidModel(int from, int to) const {
    FighterList list;
    // The end isn't included: 0 to 3 looks at 0, 1 and 2.
    for (int pos = from; pos < to; ++pos) {
        if (canAct(pos)) list.push_back(getModel(pos));
    }
    return list;
}

void TAVBattle::addBattleModel(TAVBattleModel* record) {
    const int8_t pos = record->pos;
    if (!isBattlePositionValid(pos)) return log("[Error] invalid position:%i", pos);
    const Ref<CBattleModel> fighter = createFighter(record);
    fighter->getData()->pos = pos;  // the record of a pet may still have an old position
    // The steps below are given just the position, so the fighter takes its place before they are
    // made.
    m_positions[static_cast<size_t>(pos)] = fighter;
    // Someone caught or escaped keeps the position but gets no entrance.
    if (fighter->isCatched() || fighter->isEscaped()) return;

    TAVAniControlProcessor* stage = TAVAniControlProcessor::instance();
    if (fighter->isDead()) return stage->addControl(TAVAniControlShowDead::create(pos));
    TAVAniControlGroup* entrance = TAVAniControlGroup::create();
    entrance->addControl(TAVAniControlAddCharacter::create(pos, record->entersFromOffScreen));
    if (record->entersFromOffScreen) TAVBattleAniHelper::runIn(entrance, pos);
    stage->addControl(entrance);
}

/// A pet that may be switched in has one fighter, on the field and beside it.
Ref<CBattleModel> TAVBattle::createFighter(TAVBattleModel* record) const {
    // For a pet found in m_petHash the record serves only to find it; the fighter made earlier is
    // used with its own data. Others get a new fighter.
    CBattleModel* pet = record->type == TAVBattleModel::Pet ? getPet(record->id) : nullptr;
    return pet ? Ref<CBattleModel>(pet) : engine::adopt(new CBattleModel(record));
}

CBattleModel* TAVBattle::replaceBattleModel(TAVBattleModel* record) {
    // addBattleModel() merely overwrites the place, so the sprites of the old fighter have to be
    // removed first.
    removeModel(record->pos);
    addBattleModel(record);
    return getModel(record->pos);
}

void TAVBattle::removeModel(int pos) {
    CBattleModel* fighter = getModel(pos);
    if (!fighter) return;
    fighter->removeSprites();
    m_positions[static_cast<size_t>(pos)] = nullptr;
}

void TAVBattle::resetBattleModel() {
    m_positions = {};
    m_myself = nullptr;
    m_myPet = nullptr;
}

// ---- The own player and pet

CBattleModel* TAVBattle::getModelWithType(TAVBattleActorType type) const {
    switch (type) {
        case TAVBattleActorType::Player:
            return m_myself;
        case TAVBattleActorType::Pet:
            return m_myPet;
        default:
            return nullptr;
    }
}

TAVPet* TAVBattle::getMyMainPet() const {
    return m_myPet ? CWorld::instance()->getMyPet(m_myPet->getID()) : nullptr;
}

CBattleModel* TAVBattle::getPet(int32_t petId) const {
    const auto found = m_petHash.find(petId);
    return found == m_petHash.end() ? nullptr : found->second.get();
}

void TAVBattle::switchBattlePet(int32_t petId, int pos) {
    if (!isBattlePositionValid(pos)) return log("[Error] invalid position:%i", pos);
    CBattleModel* pet = getPet(petId);
    if (!pet) return log("[Error] switchBattlePet, unknown pet:%i", petId);
    // The pet's own position is written along with the place, so that getPos() and m_positions
    // agree. No sprite is made or moved here.
    pet->getData()->pos = static_cast<int8_t>(pos);
    m_positions[static_cast<size_t>(pos)] = pet;
}

// ---- Whom to aim at

int8_t TAVBattle::getFirstPos(int from, int to) const {
    for (int pos = from; pos < to; ++pos) {
        if (canAct(pos)) return static_cast<int8_t>(pos);
    }
    // Also the answer when nobody in the range can act, so 0 doesn't prove that someone stands
    // there.
    return 0;
}

int8_t TAVBattle::getFirstTeamPos() const {
    return m_mySide == 1 ? getFirstPos(0, POSITIONS_OF_SIDE) : getFirstPos(POSITIONS_OF_SIDE, POSITIONS);
}

int8_t TAVBattle::getFirstEnemyPos() const {
    return m_mySide == 1 ? getFirstPos(POSITIONS_OF_SIDE, POSITIONS) : getFirstPos(0, POSITIONS_OF_SIDE);
}

int8_t TAVBattle::getDefaultPos(int8_t actor, int8_t range, bool isTeam, int8_t preferred) const {
    switch (TAVBattleUtil::getRangeType(range)) {
        case TAVBattleUtil::Self:
            return actor;
        case TAVBattleUtil::Team:
            return getDefaultTeamPos(actor, preferred);
        case TAVBattleUtil::Enemy:
            return getDefaultEnemyPos(actor, preferred, range);
        default:
            // Other range types don't settle the side themselves, so isTeam decides.
            return isTeam ? getDefaultTeamPos(actor, preferred) : getDefaultEnemyPos(actor, preferred, range);
    }
}

int8_t TAVBattle::getDefaultEnemyPos(int8_t actor, int8_t preferred, int8_t range) const {
    // The preferred target stays if it is on the other side and the range would hit at least one
    // from there. A negative value means no preference.
    if (preferred >= 0 && !isSameSide(preferred, actor) &&
        TAVBattleUtil::getRangeHitCount(this, preferred, range) > 0) {
        return preferred;
    }
    const int8_t best = TAVBattleUtil::getBestTargetPos(this, range, actor, false);
    if (best >= 0) return best;
    // With no best target the first position of the other side is returned, whether or not anyone
    // stands there.
    return static_cast<int8_t>(getFirstPosOfSide(getOtherSide(actor)));
}

int8_t TAVBattle::getDefaultTeamPos(int8_t actor, int8_t preferred) const {
    const bool isOnOwnSide = preferred >= 0 && isSameSide(preferred, actor);
    const int first = getFirstPosOfSide(getSide(actor));
    // A preference on the other side is ignored, and the actor becomes the wanted position.
    return getMidTarget(first, first + POSITIONS_OF_SIDE, isOnOwnSide ? preferred : actor);
}

int8_t TAVBattle::getMidTarget(int from, int to, int8_t wanted) const {
    const FighterList standing = getValidModel(from, to);
    if (standing.empty()) return static_cast<int8_t>(from);
    if (from <= wanted && wanted < to && canAct(wanted)) return wanted;
    // The middle is counted among those who can act, not among the places: with fighters at 0, 3
    // and 4 the index is 3 / 2 = 1, which gives position 3.
    return standing[standing.size() / 2]->getPos();
}

int8_t TAVBattle::suggestTargetPos(int8_t pos, int8_t /*range*/, bool toEnemy) const {
    // A target who can act is kept whichever side it is on; toEnemy matters just for the
    // replacement.
    if (canAct(pos)) return pos;
    return toEnemy ? getFirstEnemyPos() : getFirstTeamPos();
}

std::pair<int, int> TAVBattle::getStartEndByRange(int8_t actor, int8_t range, bool isTeam) {
    const TAVBattleUtil::RangeType type = TAVBattleUtil::getRangeType(range);
    // The end isn't included, so an actor at 7 gives 7 and 8, a range of one.
    if (type == TAVBattleUtil::Self) return {actor, actor + 1};
    const bool isOwnSide = type == TAVBattleUtil::Team || (type == TAVBattleUtil::Generic && isTeam);
    const int first = getFirstPosOfSide(isOwnSide ? getSide(actor) : getOtherSide(actor));
    return {first, first + POSITIONS_OF_SIDE};
}

TAVBattle::FighterList TAVBattle::getValidModelByRange(int8_t actor, int8_t range, bool isTeam) const {
    const auto [from, to] = getStartEndByRange(actor, range, isTeam);
    return getValidModel(from, to);
}

// ---- The commands of this round

void TAVBattle::setPlayerPlan(std::unique_ptr<QVPlan> plan) {
    m_plan.setPlayerPlan(std::move(plan));
    tellPlanHandler();
}

void TAVBattle::setPetPlan(std::unique_ptr<QVPlan> plan) {
    m_plan.setPetPlan(std::move(plan));
    tellPlanHandler();
}

void TAVBattle::setPlanEventHandler(TAVBattlePlanEventHandler* handler) {
    m_planEventHandler = handler;
}

void TAVBattle::tellPlanHandler() {
    // The handler gets the whole plan after either half changes, so it has to check for itself
    // which half is ready.
    if (m_planEventHandler) m_planEventHandler->handlePlan(&m_plan);
}

void TAVBattle::setPlan(const CBattleModel* model, std::unique_ptr<QVPlan> plan) {
    if (!model || !plan) return;
    // The position is taken from the fighter, so the caller needn't fill it in.
    plan->setActor(model->getPos());
    if (model == m_myself) return setPlayerPlan(std::move(plan));
    // A plan for anyone but the own player or pet is dropped here.
    if (model == m_myPet) setPetPlan(std::move(plan));
}

bool TAVBattle::isPlanReady(TAVBattleActorType type) const {
    // Any type other than Player is answered for the pet.
    return type == TAVBattleActorType::Player ? m_plan.isPlayerReady() : m_plan.isPetReady();
}

bool TAVBattle::isPlanReady() const {
    // Without an own pet the player's command alone is enough.
    return m_plan.isPlayerReady() && (!m_myPet || m_plan.isPetReady());
}

TAVBattleActorType TAVBattle::getNextActor() const {
    for (const TAVBattleActorType type : {TAVBattleActorType::Player, TAVBattleActorType::Pet}) {
        // The player is asked before the pet, and one who can't act is passed over. None means
        // that no command is awaited.
        if (canActWithType(type) && !isPlanReady(type)) return type;
    }
    return TAVBattleActorType::None;
}

// ---- Things to use, and pets to catch with them

void TAVBattle::updateItemCount() {
    constexpr int kToUse = 0, kToCatch = 1;
    TAVBag::instance()->getItemCount(kToUse, m_battleItems);
    TAVBag::instance()->getItemCount(kToCatch, m_catchItems);
}

int TAVBattle::getBattleUseItemCount(int32_t itemID) const {
    const auto found = m_battleItems.find(itemID);
    return found == m_battleItems.end() ? 0 : found->second;
}

int TAVBattle::getAllCatchItemCount() const {
    // Adds up the pieces and not the kinds: 2 of one and 3 of another make 5.
    return std::accumulate(m_catchItems.begin(), m_catchItems.end(), 0,
                           [](int sum, const auto& item) { return sum + item.second; });
}

/// Wild pets stand on side 1 only.
void TAVBattle::updateCatchList() {
    m_catchList.clear();
    for (CBattleModel* fighter : getValidModel(0, POSITIONS_OF_SIDE)) {
        if (fighter->canCatch()) m_catchList.emplace_back(fighter);
    }
}

void TAVBattle::showCatchPetSign(bool show) const {
    constexpr float kSeconds = 0.4f, kSmaller = 0.88f;
    for (const CBattleModel* fighter : m_positions) {
        engine::Sprite* sign = fighter ? fighter->getCatchPetSign() : nullptr;
        if (!sign) continue;
        sign->setVisible(show);
        // Stops the old pulse first; otherwise each further call would run one more on the same
        // sign. Hiding needs it too, as the pulse repeats forever.
        sign->stopAllActions();
        if (!show) continue;
        sign->runAction(engine::RepeatForever::create(engine::Sequence::create(
            {engine::ScaleTo::create(kSeconds, kSmaller), engine::ScaleTo::create(kSeconds, 1)})));
    }
}

// ---- Skills

void TAVBattle::updateSkillList() {
    const auto update = [](SkillList& list, const TAVModel* model, const char* whose) {
        // Cleared before the check, so without a model the list is empty and doesn't keep the
        // skills of an earlier pet.
        list.clear();
        if (model) return model->getActiveSkillList(list);
        log("updateModelSkillList: model is null");
        log("updateSkillList: fail to update %s skill", whose);
    };
    update(m_playerSkills, CWorld::instance()->getMyPlayerData(), "player");
    update(m_petSkills, getMyMainPet(), "pet");
}

const TAVBattle::SkillList& TAVBattle::getSkillList(bool isPlayer) {
    // Refreshed at each call. The reference returned is to the member itself, so its content
    // changes with the next update.
    updateSkillList();
    return isPlayer ? m_playerSkills : m_petSkills;
}

TAVModelSkill* TAVBattle::getModelSkill(bool isPlayer, int32_t skillID) const {
    // Searches the lists as last updated, without refreshing them.
    for (TAVModelSkill* learned : isPlayer ? m_playerSkills : m_petSkills) {
        if (learned->m_skillID == skillID) return learned;
    }
    return nullptr;
}

int TAVBattle::getModelSkillLevel(bool isPlayer, int32_t skillID) const {
    const TAVModelSkill* learned = getModelSkill(isPlayer, skillID);
    // A skill that isn't in the list counts as level 1.
    return learned ? learned->m_skillLevel : 1;
}

TAVBattle::SkillState TAVBattle::canActorUseSkill(const CBattleModel* model, const TAVSkill* skill) const {
    if (!model || !skill) return NoSkill;
    // Resting as long as rounds are left at m_round, so the answer can change from one round to
    // the next.
    return model->getSkillCDLeftCount(skill->id, skill->cdRound, m_round) > 0 ? Resting : Usable;
}

TAVBattle::SkillState TAVBattle::canActorUseSkill(const CBattleModel* model, int32_t skillID) const {
    if (!model) {
        log("ERROR: canActorUseSkill: model is NULL");
        return NoSkill;
    }
    // Any fighter other than the own player is looked up in the pet's list.
    const TAVModelSkill* learned = getModelSkill(model == m_myself, skillID);
    if (!learned) {
        log("ERROR: canActorUseSkill: modelSkill is NULL");
        return NoSkill;
    }
    return canActorUseSkill(model, CGameData::instance()->getSkill(learned));
}

void TAVBattle::getUsableSkillList(bool isPlayer, SkillList& usable) {
    usable.clear();
    const CBattleModel* model = getMyModel(isPlayer);
    if (!model) return log("getUsableSkillList: model is NULL");
    for (TAVModelSkill* learned : getSkillList(isPlayer)) {
        // The skill is passed as an object and nothing here refreshes the lists, which would clear
        // the one being walked through.
        if (canActorUseSkill(model, CGameData::instance()->getSkill(learned)) == Usable) {
            usable.emplace_back(learned);
        }
    }
}

// ---- What is done to one fighter, or to all

void TAVBattle::doModelAction(CBattleModel* model, int action) const {
    if (!model) return;
    // Compares with m_mySide, which must already be set for this battle.
    if (action == FindSide) model->setIsOnMySide(getSide(model->getPos()) == m_mySide);
    if (action == ShowRecord) model->setupDisplayValue();
}

void TAVBattle::doAllModelAction(int action) const {
    for (CBattleModel* fighter : m_positions) doModelAction(fighter, action);
    // Reserve pets aren't in m_positions and need their own pass. A pet on the field that is also
    // in m_petHash gets the action twice.
    for (const auto& [id, pet] : m_petHash) doModelAction(pet, action);
}

// ---- What shows

void TAVBattle::updateModelSpriteAndStatus(CBattleModel* model) const {
    if (!model) return;
    const int8_t pos = model->getPos();
    const bool isHere = model->canAct();
    if (isHere) {
        model->removeDeadSprite();
        // init() is called directly instead of queueing the step, so the sprite is there for the
        // lines below.
        if (!model->getBattleSprite()) TAVAniControlAddCharacter::create(pos)->init();
    }
    // Asked for again, because the sprite may have been made just now. It also runs for a fighter
    // who is out, whose sprite is then hidden and stopped.
    if (QVSprite* sprite = model->getBattleSprite()) {
        if (const engine::Point* place = TAVBattleLayout::instance()->getRenderPosition(pos)) {
            sprite->setPosition(*place);
        }
        // Ends a move still under way, which would carry the sprite off its place again.
        sprite->stopAllActions();
        sprite->setZOrder(pos);
        sprite->setCurrentAnimationIndex(0);
        sprite->setVisible(isHere);
        sprite->setState(isHere ? QVSprite::State::Playing : QVSprite::State::Stopped);
    }
    if (!isHere && model->isDead() && !model->getDeadSprite()) TAVAniControlShowDead::create(pos)->init();
    model->setupDisplayValue();
}

void TAVBattle::updateAllModelSpriteAndStatus() const {
    for (CBattleModel* fighter : m_positions) updateModelSpriteAndStatus(fighter);
}

std::string TAVBattle::toString() const {
    return RecordText("Battle")
        .add("id", m_battleID)
        .add("round", m_round)
        .add("result", m_result)
        .addEach("\nmodel", getValidModel(0, POSITIONS));
}

std::string TAVBattle::infoModelList() const {
    std::string text;
    for (const CBattleModel* fighter : m_positions) {
        if (fighter) text += fighter->toString() + "\n";
    }
    return text;
}

std::string TAVBattle::infoSkillList() const {
    std::string text;
    // Shows the lists as they are, without an update, so they may be older than the player's data.
    for (TAVModelSkill* skill : m_playerSkills) text += "player:" + skill->toString() + "\n";
    for (TAVModelSkill* skill : m_petSkills) text += "pet:" + skill->toString() + "\n";
    return text;
}

std::string TAVBattle::infoItems() const {
    std::string text;
    for (const auto& [itemID, count] : m_battleItems) text += formatted("item %d: %d\n", itemID, count);
    for (const auto& [itemID, count] : m_catchItems) text += formatted("catch item %d: %d\n", itemID, count);
    return text;
}
