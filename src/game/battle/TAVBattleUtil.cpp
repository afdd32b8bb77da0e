/*
 * Translates between the numbers of a battle and what the menu, the automatic mode and the
 * commands need. A range number splits into a type and a shape, and from these come the positions
 * it covers. A menu entry is made by a create function and filled by the matching updateFor
 * function from the bag, the tables and the fighter's attributes. In automatic mode, setAutoPlan()
 * fills in the commands that are still missing, using getBestAttackSkill() and the same functions
 * that build the player's commands. The state is read from TAVBattle, TAVBag, CWorld and
 * CGameData.
 */
#include "game/battle/TAVBattleUtil.h"

#include <algorithm>

#include "game/battle/TAVBattleHistory.h"
#include "game/data/battle/QVPlanAttack.h"
#include "game/data/battle/QVPlanCatchPet.h"
#include "game/data/battle/QVPlanDefend.h"
#include "game/data/battle/QVPlanEscape.h"
#include "game/data/battle/QVPlanSwitchPet.h"
#include "game/data/battle/QVPlanUseItem.h"
#include "game/data/battle/QVPlanUseSkill.h"
#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/pet/TAVPet.h"
#include "game/data/player/AttackType.h"
#include "game/data/player/ModelInfoText.h"
#include "game/data/player/TAVAttrID.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/tables/CGameData.h"
#include "game/world/CWorld.h"
#include "platform/engine/base/Log.h"

using engine::log;

namespace {

// Ranges are numbered in blocks of six shapes, one block for each of the four types. Range 8 is (8
// - 1) / 6 = type 1 and (8 - 1) % 6 = shape 1.
constexpr int kShapes = 6;
constexpr int kRows = 5;
// The marks show the whole side, but the automatic mode counts one target
constexpr int8_t kOwnSideForSelf = 12;

bool isRange(int8_t range) {
    return range >= 1 && range <= 4 * kShapes;
}

int getShape(int8_t range) {
    // A number outside 1 to 24 counts as a single target, so callers needn't check it first.
    return isRange(range) ? (range - 1) % kShapes : TAVBattleUtil::Single;
}

std::vector<int8_t> positions(int first, int last, int step = 1) {
    std::vector<int8_t> list;
    // The last position is included: positions(1, 9, 2) gives 1, 3, 5, 7 and 9. When first is
    // greater than last, the list is empty.
    for (int pos = first; pos <= last; pos += step) list.push_back(static_cast<int8_t>(pos));
    return list;
}

/// The neighbour in the same row.
int8_t partnerOf(int8_t pos) {
    // Flipping the lowest bit swaps the two positions of a row: 6 becomes 7 and 13 becomes 12. It
    // works on both sides because each one starts at an even number.
    return static_cast<int8_t>(pos ^ 1);
}

std::unique_ptr<QVPlan> by(int8_t actor, std::unique_ptr<QVPlan> plan) {
    plan->setActor(actor);
    return plan;
}

/// The attribute of the player or of his pet. The pet is the one that fights now, which isn't always the main
/// pet.
int32_t getAttribute(bool isPlayer, int32_t attrID) {
    const TAVPet* fighting = isPlayer ? nullptr : TAVBattle::instance()->getMyMainPet();
    // Without a fighting pet, the question goes to CWorld, as it does for the player.
    return fighting ? fighting->get(attrID) : CWorld::instance()->getAttrType(isPlayer, attrID);
}

int32_t getAttackHit(bool isPlayer) {
    switch (getAttribute(isPlayer, TAVAttrID::AtkType)) {
        case MeleeAttack:
            return getAttribute(isPlayer, TAVAttrID::AtkMelee);
        case MagicAttack:
            return getAttribute(isPlayer, TAVAttrID::AtkMagic);
        default:
            // Any other attack type has no hit value, and the menu shows 0.
            return 0;
    }
}

/// Food is for the own side, nets are for the enemy.
TAVBattleUIData* createItemData(TAVBattleUtil::MenuAction action, int32_t itemID, int count) {
    const bool isForEnemy = action == TAVBattleUtil::CatchPet;
    // No former target is passed (-1). The last argument alone decides which side the suggestion
    // comes from.
    const int8_t target = TAVBattle::instance()->suggestTargetPos(-1, TAVBattleUtil::kOneEnemy, isForEnemy);
    TAVBattleUIData* data = TAVBattleUIData::create(action, itemID, target);
    TAVBattleUtil::updateForItemData(*data, true, count);
    return data;
}

}  // namespace

// ---- Ranges

TAVBattleUtil::RangeType TAVBattleUtil::getRangeType(int8_t range) {
    return isRange(range) ? static_cast<RangeType>((range - 1) / kShapes) : Generic;
}

int8_t TAVBattleUtil::convertRange(int8_t range, bool isTeam) {
    // Only the first block, 1 to 6, leaves the side open. Higher numbers already contain a type
    // and pass unchanged. Adding a multiple of 6 changes the type but keeps the shape.
    if (range < 1 || range > kShapes) return range;
    return static_cast<int8_t>(range + (isTeam ? Team : Enemy) * kShapes);
}

std::vector<int8_t> TAVBattleUtil::posToTarget(int8_t actor, int8_t target, int8_t range) {
    constexpr int kLastOfSide = TAVBattle::POSITIONS_OF_SIDE - 1;
    // Pure geometry from here on: the answer includes positions where nobody stands or can act.
    // getRangeHitPositions() is the function that looks at the fighters.
    if (range == kEverybody) return positions(0, TAVBattle::POSITIONS - 1);
    if (!isRange(range)) return {};
    const RangeType type = getRangeType(range);
    const int shape = getShape(range);
    // A whole side follows from the actor alone, so the target is ignored and may even be invalid.
    // That is why this comes before the checks of the target.
    if (shape == Side && (type == Team || type == Enemy)) {
        const int side = type == Team ? TAVBattle::getSide(actor) : TAVBattle::getOtherSide(actor);
        const int first = TAVBattle::getFirstPosOfSide(side);
        return positions(first, first + kLastOfSide);
    }
    // A target on the wrong side hits nobody, rather than being moved to the right side.
    if (type == Team && !TAVBattle::isSameSide(actor, target)) return {};
    if (type == Enemy && TAVBattle::isSameSide(actor, target)) return {};
    if (type == Self) target = actor;
    if (!TAVBattle::isBattlePositionValid(target)) return {};

    const int first = TAVBattle::getFirstPosOfSide(TAVBattle::getSide(target));
    // Sides start at an even number, so the remainder by 2 gives the column in both of them.
    // Target 13 has first 10, column 11 and row 1.
    const int column = first + target % 2;
    const int row = (target - first) / 2;
    switch (shape) {
        case Line: {
            // A line is three rows long even at the edge, where it is pushed back inside. Target 8
            // is in row 4, so the first row is clamped from 3 to 2 and the line is 4, 6, 8.
            const int firstRow = std::clamp(row - 1, 0, kRows - 3);
            return positions(column + 2 * firstRow, column + 2 * (firstRow + 2), 2);
        }
        case Column:
            return positions(column, column + 2 * (kRows - 1), 2);
        case Row:
            return positions(first + 2 * row, first + 2 * row + 1);
        case Cross: {
            // The limits cut off the arm that would leave the side. Target 13 gives 11, 13, 15 and
            // its neighbour 12, while the corner 0 gives only 0, 2 and 1.
            std::vector<int8_t> cross =
                positions(std::max(column, target - 2), std::min(column + 2 * (kRows - 1), target + 2), 2);
            cross.push_back(partnerOf(target));
            // The neighbour was appended last; sorting puts the list in ascending order like the
            // other shapes.
            std::ranges::sort(cross);
            return cross;
        }
        // Reached only when the type is neither Team nor Enemy; then the target decides which side
        // it is.
        case Side:
            return positions(first, first + kLastOfSide);
        default:
            return {target};
    }
}

// Finds the fighters that the automatic mode would hit around a target. Unlike posToTarget(), it
// keeps only those who can act, and it doesn't check the target against an actor.
std::vector<int8_t> TAVBattleUtil::getRangeHitPositions(const TAVBattle* battle, int8_t target,
                                                        int8_t range) {
    if (!TAVBattle::isBattlePositionValid(target)) return {};
    std::vector<int8_t> hit;
    const auto add = [&](int pos) {
        // Steps can lead off the field or onto the other side. From 8, a step of 2 gives 10, which
        // isSameSide drops; from 0, a step of -2 reaches canAct as -2.
        if (battle->canAct(pos) && TAVBattle::isSameSide(pos, target))
            hit.push_back(static_cast<int8_t>(pos));
    };
    const auto addAll = [&](std::initializer_list<int> steps) {
        for (const int step : steps) add(target + step);
    };
    // Either 1 or -1, depending on the column of the target.
    const int toPartner = partnerOf(target) - target;
    switch (range == kOwnSideForSelf ? int{Single} : getShape(range)) {
        case Line:
            addAll({-2, 0, 2});
            break;
        case Column:
            // These steps reach all five rows only from the middle one, and
            // getPossiblePositionArray() offers just that row for a column.
            addAll({-4, -2, 0, 2, 4});
            break;
        case Row:
            addAll({0, toPartner});
            break;
        case Cross:
            addAll({0, toPartner, 2});
            break;
        case Side:
            // All positions are tried, and add() keeps those on the side of the target.
            for (int pos = 0; pos < TAVBattle::POSITIONS; ++pos) add(pos);
            break;
        default:
            add(target);
    }
    return hit;
}

int TAVBattleUtil::getRangeHitCount(const TAVBattle* battle, int8_t target, int8_t range) {
    return static_cast<int>(getRangeHitPositions(battle, target, range).size());
}

/// For a wide shape, only some positions make sense as its middle.
std::vector<int8_t> TAVBattleUtil::getPossiblePositionArray(int8_t range, int8_t actor, bool isTeam) {
    // Ranges 1 to 6 get their side from isTeam here; the others bring their own type. Everything
    // except Enemy is looked for on the actor's side.
    const int8_t converted = convertRange(range, isTeam);
    const RangeType type = getRangeType(converted);
    const int side = type == Enemy ? TAVBattle::getOtherSide(actor) : TAVBattle::getSide(actor);
    const int first = TAVBattle::getFirstPosOfSide(side), last = first + TAVBattle::POSITIONS_OF_SIDE - 1;
    const int front = side == 1 ? 1 : 0;  // the column that faces the others
    if (type == Team || type == Enemy) {
        switch (getShape(converted)) {
            case Row:
                // Both positions of a row hit the same fighters, so one for each row is enough: 1,
                // 3, 5, 7, 9 on side 1 and 10, 12, 14, 16, 18 on side 2.
                return positions(first + front, last, 2);
            case Column:
                // The middle row, once for each column: 4 and 5, or 14 and 15.
                return positions(first + 4, first + 5);
            case Side:
                // One candidate stands for the whole side: the middle of the back column, which is
                // 4 on side 1 and 15 on side 2.
                return positions(first + 5 - front, first + 5 - front);
            default:
                break;
        }
    }
    return positions(first, last);
}

int8_t TAVBattleUtil::getBestTargetPos(const TAVBattle* battle, int8_t range, int8_t actor, bool isTeam) {
    int8_t best = -1;
    int bestCount = 0;
    for (const int8_t candidate : getPossiblePositionArray(range, actor, isTeam)) {
        const int count = getRangeHitCount(battle, candidate, range);
        // On a tie the later candidate wins: counts of 2, 3, 3 choose the third. Because the count
        // starts at 0, a position is also chosen when nobody would be hit.
        if (count < bestCount) continue;
        best = candidate;
        bestCount = count;
    }
    return best;
}

// ---- What the menu offers

bool TAVBattleUtil::canDoBattleAction(TAVBattleActorType type, int menu, std::string& message) {
    switch (menu) {
        case SkillMenu:
            return canDoSkill(type, message);
        case CatchMenu:
            return canDoCatch(type, message);
        case ItemMenu:
            return canDoItem(type, message);
        default:
            // The other menus have no condition. The message is written only together with a false
            // answer, so on true it keeps what the caller had in it.
            return true;
    }
}

bool TAVBattleUtil::canDoSkill(TAVBattleActorType type, std::string& message) {
    if (!TAVBattle::instance()->getSkillList(isActorPlayer(type)).empty()) return true;
    message = "没有可以使用的技能！ ";
    return false;
}

bool TAVBattleUtil::canDoItem(TAVBattleActorType type, std::string& message) {
    // The actor is checked before the bag, so a pet is told to ask its owner whatever the bag
    // holds.
    if (!isActorPlayer(type)) {
        message = "请找主人来使用道具！ ";
    } else if (!TAVBattle::instance()->hasBattleItemInBag()) {
        message = "背包内没有可以使用的道具了！ ";
    } else {
        return true;
    }
    return false;
}

bool TAVBattleUtil::canDoCatch(TAVBattleActorType type, std::string& message) {
    if (!isActorPlayer(type)) {
        message = "请找主人来捕捉宠物！ ";
    } else if (!TAVBattle::instance()->hasCatchItemInBag()) {
        // The bag comes before the enemies: with no catch item and nobody to catch, the message is
        // about the bag.
        message = "背包内没有可以使用的精灵球了！ ";
    } else if (!TAVBattle::instance()->hasAnyCatchablePet()) {
        message = "没有可以捕捉的宠物！ ";
    } else {
        return true;
    }
    return false;
}

TAVBattleUIData* TAVBattleUtil::createAttackData(bool isPlayer) {
    // The target is only a first suggestion. Everything else that the menu shows comes from
    // updateForAttackData().
    TAVBattleUIData* data = TAVBattleUIData::create(Attack, 0, TAVBattle::instance()->getFirstEnemyPos());
    updateForAttackData(*data, isPlayer);
    return data;
}

TAVBattleUIData* TAVBattleUtil::createDefendData(bool isPlayer) {
    TAVBattleUIData* data = TAVBattleUIData::create(Defend, 0, -1);
    updateForDefendData(*data, isPlayer);
    return data;
}

TAVBattleUIData* TAVBattleUtil::getDefaultUIData(TAVBattleActorType type) {
    TAVBattleUIData* remembered = TAVBattleHistory::instance()->getHistoryData(type);
    // A remembered action comes back as it was stored. Defending is the fallback because it needs
    // neither a target nor an item.
    return remembered ? remembered : createDefendData(isActorPlayer(type));
}

TAVBattleUIData* TAVBattleUtil::getSkillDataAtIndex(TAVBattleActorType type, std::string& /*message*/,
                                                    int index) {
    const bool isPlayer = isActorPlayer(type);
    const TAVBattle::SkillList& skills = TAVBattle::instance()->getSkillList(isPlayer);
    // std::ssize is signed, so the comparison with index needs no cast. An index outside the list
    // gives null.
    if (index < 0 || index >= std::ssize(skills)) return nullptr;
    const TAVModelSkill* learned = skills[static_cast<size_t>(index)];
    const TAVSkill* skill = learned->getSkill();
    // A learned skill can lack an entry in the skill table. The null makes
    // getBattleUIDataForSkillAction() leave it out and go on with the next one.
    if (!skill) {
        log("getBattleUIForSkillAction: skill is NULL. id=%d level=%d", learned->m_skillID,
            learned->m_skillLevel);
        return nullptr;
    }
    const int8_t target = TAVBattle::instance()->suggestTargetPos(-1, skill->range, skill->isOffensive());
    TAVBattleUIData* data = TAVBattleUIData::create(UseSkill, skill->id, target);
    updateForSkillData(*data, isPlayer, learned->m_skillLevel);
    return data;
}

TAVBattleUIData* TAVBattleUtil::getCatchData(TAVBattleActorType type, std::string& message) {
    if (!isActorPlayer(type)) {
        message = "请让你的主人捉吧！！";
        return nullptr;
    }
    const std::map<int32_t, int>& items = TAVBattle::instance()->getCatchItems();
    // The empty check has to come first, because begin() of an empty map must not be read. The
    // item looked at is the one with the lowest id.
    if (items.empty() || CGameData::instance()->getItem(items.begin()->first)->isMissing) {
        message = "没有宠物球";
        return nullptr;
    }
    const auto [item, count] = *items.begin();
    return createItemData(CatchPet, item, count);
}

int32_t TAVBattleUtil::getCatchItem(int32_t itemID) {
    const std::map<int32_t, int>& items = TAVBattle::instance()->getCatchItems();
    const auto wanted = items.find(itemID);
    // An entry may remain in the map with a count of 0, so being found isn't enough. If the bag
    // holds {5: 0, 7: 2} and 5 is wanted, the answer is 7; 0 means that nothing is left.
    if (wanted != items.end() && wanted->second > 0) return itemID;
    const auto other = std::ranges::find_if(items, [](const auto& item) { return item.second > 0; });
    return other == items.end() ? 0 : other->first;
}

bool TAVBattleUtil::getBattleUIDataForBasicAction(TAVBattleActorType type, ActionList& list,
                                                  std::string& /*message*/) {
    list.emplace_back(getAttackData(type));
    return true;
}

bool TAVBattleUtil::getBattleUIDataForSkillAction(TAVBattleActorType type, ActionList& list,
                                                  std::string& message) {
    const int count = static_cast<int>(TAVBattle::instance()->getSkillList(isActorPlayer(type)).size());
    for (int index = 0; index < count; ++index) {
        if (TAVBattleUIData* skill = getSkillDataAtIndex(type, message, index)) list.emplace_back(skill);
    }
    // True even when the list got no skill; canDoSkill() is the check for that.
    return true;
}

bool TAVBattleUtil::getBattleUIDataForItemAction(TAVBattleActorType type, ActionList& list,
                                                 std::string& message) {
    // Also clears an old message when the player acts. For a pet the list stays untouched and the
    // answer is false.
    message = isActorPlayer(type) ? "" : "请找你的主人使用吧！！ ";
    if (!isActorPlayer(type)) return false;
    for (const auto& [item, count] : TAVBattle::instance()->getBattleItems()) {
        list.emplace_back(createItemData(UseItem, item, count));
    }
    return true;
}

bool TAVBattleUtil::getBattleUIDataForCatchAction(TAVBattleActorType type, ActionList& list,
                                                  std::string& message) {
    message = isActorPlayer(type) ? "" : "请让你的主人捉吧！！";
    if (!isActorPlayer(type)) return false;
    for (const auto& [item, count] : TAVBattle::instance()->getCatchItems()) {
        // The count comes along from the map, so the bag isn't searched again for each item.
        list.emplace_back(createItemData(CatchPet, item, count));
    }
    return true;
}

void TAVBattleUtil::updateForAttackData(TAVBattleUIData& data, bool isPlayer) {
    data.name = "攻击 ";
    data.desc = "进行普通攻击：命中 " + std::to_string(getAttackHit(isPlayer)) + " 伤害";
    // Needed before attrInfo, whose text is made from it.
    data.attackType = getAttribute(isPlayer, TAVAttrID::AtkType);
    data.attrInfo = "(" + ModelInfoText::getAttackTypeText(data.attackType) + ")";
    data.targetRange = kOneTarget;
    data.iconType = TAVBattleUIData::BattleIcon;
    // A BattleIcon is chosen by the action itself, not by a number from a table.
    data.iconValue = Attack;
    data.count = 0;
}

void TAVBattleUtil::updateForDefendData(TAVBattleUIData& data, bool /*isPlayer*/) {
    data.name = "防御 ";
    data.desc = "防御状态时，只受到70％的伤害 ";
    data.attackType = 0;
    data.attrInfo = "";
    data.targetRange = kOneself;
    data.isOffensive = false;
    data.iconType = TAVBattleUIData::BattleIcon;
    data.iconValue = Defend;
    data.count = 0;
}

void TAVBattleUtil::updateForItemData(TAVBattleUIData& data, bool /*isPlayer*/, int count) {
    const TAVItem* item = CGameData::instance()->getItem(data.actionArg);
    // An unknown item is marked by a flag on the returned object, so there is no null check. The
    // entry then keeps the fields it had.
    if (item->isMissing) return;
    data.name = item->name;
    data.desc = item->info;
    data.attackType = -1;
    // A negative count means that the caller doesn't know it, and the bag is asked. A count of 0
    // is taken as it is.
    data.count = count < 0 ? TAVBag::instance()->getItemCountFromBag(data.actionArg) : count;
    data.attrInfo = "数量：" + std::to_string(data.count);
    data.targetRange = kOneEnemy;
    data.isOffensive = false;
    data.iconType = TAVBattleUIData::ItemIcon;
    data.iconValue = item->bagIcon;
}

void TAVBattleUtil::updateForItemDataCount(TAVBattleUIData& data) {
    data.count = TAVBag::instance()->getItemCountFromBag(data.actionArg);
}

void TAVBattleUtil::updateForSkillData(TAVBattleUIData& data, bool isPlayer, int level) {
    const TAVBattle* battle = TAVBattle::instance();
    // Levels start at 1. A lower value asks for the level that the fighter has learned, which is
    // needed because the table is read by id and level together.
    if (level < 1) level = battle->getModelSkillLevel(isPlayer, data.actionArg);
    const TAVSkill* skill = CGameData::instance()->getSkill(data.actionArg, level);
    if (!skill) return;
    data.name = skill->name;
    data.desc = skill->info;
    data.attackType = skill->atkType;
    data.attrInfo = "(冷却：" + std::to_string(skill->cdRound) + "回合）（" +
                    ModelInfoText::getAttackTypeText(skill->atkType) + ")";
    data.targetRange = skill->range;
    data.isOffensive = skill->isOffensive();
    data.iconType = TAVBattleUIData::SkillIcon;
    data.iconValue = skill->icon;
    data.count = -1;
    const CBattleModel* model = battle->getMyModel(isPlayer);
    // Depends on the current round, so it has to be worked out again in each one. Without a
    // fighter, nothing has to cool down.
    data.roundsLeft = model ? model->getSkillCDLeftCount(skill->id, skill->cdRound, battle->getRound()) : 0;
}

// ---- The automatic mode

TAVModelSkill* TAVBattleUtil::getBestAttackSkill(const CBattleModel* model) {
    TAVBattle* battle = TAVBattle::instance();
    // Any model other than the player's own is treated as his fighting pet.
    const bool isPlayer = model == battle->getModelWithType(TAVBattleActorType::Player);
    const TAVModel* record =
        isPlayer ? static_cast<TAVModel*>(CWorld::instance()->getMyPlayerData()) : battle->getMyMainPet();
    if (!record) return nullptr;
    TAVBattle::SkillList usable;
    battle->getUsableSkillList(isPlayer, usable);
    // The order of the automatic list is the priority, whatever the order of the usable skills.
    // With {7, 3} in the list and both usable, 7 is taken; if 7 isn't usable, 3 is.
    for (const int32_t skillID : record->m_autoSkillList) {
        const auto found =
            std::ranges::find(usable, skillID, [](TAVModelSkill* skill) { return skill->m_skillID; });
        if (found != usable.end()) return *found;
    }
    return nullptr;
}

std::unique_ptr<QVPlan> TAVBattleUtil::getAutoPlan(const CBattleModel* model, bool useSkill) {
    if (!model) {
        log("getAutoPlan: model is NULL");
        return nullptr;
    }
    const TAVBattle* battle = TAVBattle::instance();
    const int8_t actor = model->getPos();
    const TAVModelSkill* learned = useSkill ? getBestAttackSkill(model) : nullptr;
    // Falls through to a plain attack in three cases: skills aren't wanted, none of the listed
    // ones is usable, or the chosen one has no table entry.
    if (const TAVSkill* skill = learned ? learned->getSkill() : nullptr) {
        return createSkillPlan(actor, battle->getDefaultPos(actor, skill->range, kAimsAtTeam), skill->id);
    }
    return createAttackPlan(actor, battle->getDefaultPos(actor, kOneTarget, kAimsAtTeam));
}

std::unique_ptr<QVPlan> TAVBattleUtil::getAutoPlan(bool isPlayer, bool useSkill) {
    const CBattleModel* model = TAVBattle::instance()->getMyModel(isPlayer);
    // Null when this fighter isn't in the battle, for example when no pet is out.
    return TAVBattle::isModelInBattle(model) ? getAutoPlan(model, useSkill) : nullptr;
}

CBattlePlan* TAVBattleUtil::setAutoPlan(bool useSkill) {
    CBattlePlan* plans = TAVBattle::instance()->getPlan();
    // Commands that were already given stay. Only the missing ones are filled in, the player's
    // first and then the pet's, and either may be filled with null if that fighter isn't in
    // battle.
    if (!plans->isPlayerReady()) plans->setPlayerPlan(getAutoPlan(true, useSkill));
    if (!plans->isPetReady()) plans->setPetPlan(getAutoPlan(false, useSkill));
    return plans;
}

// ---- Commands

std::unique_ptr<QVPlan> TAVBattleUtil::createPlan(int kind, int8_t actor, int8_t target, int32_t arg,
                                                  int32_t /*extra*/) {
    // arg means something different for each kind: a skill id, an item id or a pet id. Attack,
    // defence and escape ignore it, and an unknown kind gives null.
    switch (kind) {
        case TAVBattle::Attack:
            return createAttackPlan(actor, target);
        case TAVBattle::Skill:
            return createSkillPlan(actor, target, arg);
        case TAVBattle::Defend:
            return createDefendPlan(actor);
        case TAVBattle::Escape:
            return createEscapePlan(actor);
        case TAVBattle::Item:
            return createItemPlan(actor, target, arg);
        case TAVBattle::Catch:
            return createCatchPlan(actor, target, arg);
        case TAVBattle::SwitchPet:
            return createSwitchPlan(arg);
        default:
            return nullptr;
    }
}

std::unique_ptr<QVPlan> TAVBattleUtil::createPlanWithAction(int actionType, int32_t arg, int8_t actor,
                                                            int8_t target) {
    // An action that getPlanTypeWithAction() doesn't know becomes an attack, not a null plan.
    return createPlan(getPlanTypeWithAction(actionType), actor, target, arg);
}

TAVBattle::BattlePlan TAVBattleUtil::getPlanTypeWithAction(int actionType) {
    // The menu and the commands have separate enums with some equal names, such as Defend.
    // Translate between them here and don't cast.
    switch (actionType) {
        case UseSkill:
            return TAVBattle::Skill;
        case UseItem:
            return TAVBattle::Item;
        case CatchPet:
            return TAVBattle::Catch;
        case Defend:
            return TAVBattle::Defend;
        case Escape:
            return TAVBattle::Escape;
        case SwitchPet:
            return TAVBattle::SwitchPet;
        default:
            return TAVBattle::Attack;
    }
}

std::unique_ptr<QVPlan> TAVBattleUtil::createAttackPlan(int8_t actor, int8_t target) {
    return by(actor, std::make_unique<QVPlanAttack>(target));
}

std::unique_ptr<QVPlan> TAVBattleUtil::createSkillPlan(int8_t actor, int8_t target, int32_t skillID) {
    // Only the id goes into the command, not the level.
    return by(actor, std::make_unique<QVPlanUseSkill>(target, skillID));
}

std::unique_ptr<QVPlan> TAVBattleUtil::createDefendPlan(int8_t actor) {
    return by(actor, std::make_unique<QVPlanDefend>());
}

std::unique_ptr<QVPlan> TAVBattleUtil::createEscapePlan(int8_t actor) {
    return by(actor, std::make_unique<QVPlanEscape>());
}

std::unique_ptr<QVPlan> TAVBattleUtil::createItemPlan(int8_t /*actor*/, int8_t target, int32_t itemID) {
    // The slot is looked up when the command is made, so it describes the bag at that moment. The
    // actor isn't stored in this plan, since by() isn't used.
    return std::make_unique<QVPlanUseItem>(target, TAVBag::instance()->getSlotPosByItemID(itemID), itemID);
}

std::unique_ptr<QVPlan> TAVBattleUtil::createCatchPlan(int8_t /*actor*/, int8_t target, int32_t itemID) {
    // Like createItemPlan(): slot and id both go along, and the actor is left out.
    return std::make_unique<QVPlanCatchPet>(target, TAVBag::instance()->getSlotPosByItemID(itemID), itemID);
}

std::unique_ptr<QVPlan> TAVBattleUtil::createSwitchPlan(int32_t petId) {
    // Needs only the pet that comes in; createPlan() drops the actor and the target for this kind.
    return std::make_unique<QVPlanSwitchPet>(petId);
}
