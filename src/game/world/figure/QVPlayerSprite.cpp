/*
 * Turns an appearance into a drawn figure and changes its clothes later. The weapon types, sex and
 * battle state make up the name of an animation file; `initWithWeapon` loads it, and then
 * `setupSpriteParam` records which slot of the file draws which part. Dressing relies on that
 * record: `getPlayerSpriteIcon` first fills the empty slots of the appearance, then
 * `updateAllFragment` writes the numbers into the sprite's own data. Figures loaded straight from
 * a monster or NPC file skip the record, so their slots stay at -1 and dressing leaves them alone.
 */
#include "game/world/figure/QVPlayerSprite.h"

#include <algorithm>

#include "engine/sprite/QVSpriteData.h"
#include "game/data/player/QVIcon.h"
#include "game/world/figure/WeaponPose.h"
#include "game/world/npc/QVNPCData.h"
#include "game/world/npc/QVNPCIcon.h"
#include "game/world/npc/QVNPCIconManager.h"
#include "game/world/npc/QVNPCManager.h"
#include "platform/engine/base/Log.h"

namespace {

constexpr int kNothing = QVSpriteData::DEFAULT_EMPTY_FR_ID;
constexpr int kHair = 1, kHeadgear = 4, kOffWeapon = 12, kReserved = 14;

/// The parts of an outfit, in the order of dressing.
constexpr int kIconTypes[] = {1, 2, 3, 4, 5, 6, 7, 9, 10, kWeapon, kReserved};

/// The rule for a slot of the appearance: the value for new characters, the file for an empty slot, whether
/// women have another value, and whether the slot is never empty.
struct SlotRule {
    int defaultValue = 0;
    int defaultFragment = kNothing;
    bool hasSexPart = false;
    bool isMustPart = false;
};
// The index is the slot of the appearance. Rows 0 and 8 are blank rules, so the rows after them
// keep their places: slot 9 starts at 80001 and slot 10 at 90001.
constexpr SlotRule kSlots[] = {
    {},
    {10001, 10001, true, true},
    {20001, 20001},
    {30001, 30001, true, true},
    {40001},
    {50001, kNothing, true},
    {60001, 60001, true, true},
    {70001},
    {},
    {80001, 80001},
    {90001, kNothing, true, true},
    {140001},
    {140001},
};
// Added to the male default where `hasSexPart` is set: slot 1 gives 10001 for a man and 15001 for
// a woman.
constexpr int kFemaleOffset = 5000;

// A slot outside the table gets the blank rule 0, so callers need no range check of their own.
const SlotRule& ruleOf(int slot) {
    return kSlots[slot > 0 && slot < static_cast<int>(std::size(kSlots)) ? slot : 0];
}

// Each kind of thing has 10,000 numbers.
constexpr int kNumbersOfAKind = 10'000;
// Twelve weapon types with 10,000 numbers each.
constexpr int kFirstWeapon = 100'001, kLastWeapon = 220'000;

// Icons up to this number are looked up as records and dressed like persons. Higher ones name an
// animation file directly.
constexpr int kLastNpcIcon = 10'000;
constexpr int kFirstNpcFile = 20'000;

}  // namespace

// ---- Building a sprite

QVPlayerSprite* QVPlayerSprite::createPlayerSprite(const QVIcon& icon, bool isInBattle) {
    // A costume replaces the whole figure, so clothes, weapons and the battle state don't matter
    // from here on.
    if (const int costume = icon.get(QVIcon::Npc); costume > 0) return createPlayerSpriteByNPCIconID(costume);

    QVPlayerSprite* sprite = createDefaultPlayerSpriteWithWeapon(
        icon.get(QVIcon::Weapon1), icon.get(QVIcon::Weapon2), icon.get(QVIcon::Sex), isInBattle);
    // Without a file for this pose, the result is an unarmed man in the default outfit, whatever
    // the sex in the icon. It is null only if that file fails too.
    if (!sprite) return createDefaultPlayerSprite(0, 0, 0, false);
    sprite->setCurrentAnimationIndex(0);
    sprite->updateAllFragment(getPlayerSpriteIcon(icon));
    return sprite;
}

QVPlayerSprite* QVPlayerSprite::createPlayerSpriteByNPCIconID(int iconId) {
    QVPlayerSprite* sprite = nullptr;
    if (iconId <= kLastNpcIcon) {
        const QVNPCIcon* icon = QVNPCIconManager::instance()->getNPCIcon(iconId);
        if (!icon) {
            engine::log("CNPC::createPlayerSprite, NPCIcon not found, iconID:%i", iconId);
            return nullptr;
        }
        sprite = createPlayerSprite(*icon, false);
    } else {
        sprite = create();
        sprite->initWithFile(getSpriteFileNameByIconID(iconId));
    }
    if (!sprite) return nullptr;
    sprite->setCurrentAnimationIndex(0);
    sprite->setState(State::Playing);
    return sprite;
}

QVPlayerSprite* QVPlayerSprite::createPlayerSpriteByNPCID(int npcId) {
    const QVNPCData* npc = QVNPCManager::instance()->getNPCData(npcId);
    return npc ? createPlayerSpriteByNPCIconID(npc->getIcon()) : nullptr;
}

QVPlayerSprite* QVPlayerSprite::createDefaultPlayerSprite(int mainType, int offType, int sex,
                                                          bool isInBattle) {
    QVPlayerSprite* sprite = create();
    // A sprite that failed to load needs no delete here, because `create` has already made it
    // autoreleased.
    return sprite->initWithWeapon(mainType, offType, sex, isInBattle) ? sprite : nullptr;
}

QVPlayerSprite* QVPlayerSprite::createDefaultPlayerSpriteWithWeapon(int mainNumber, int offNumber, int sex,
                                                                    bool isInBattle) {
    return createDefaultPlayerSprite(getWeaponTypeByIconID(mainNumber), getWeaponTypeByIconID(offNumber), sex,
                                     isInBattle);
}

QVPlayerSprite* QVPlayerSprite::create() {
    return engine::autoreleased(new QVPlayerSprite);
}

QVPlayerSprite::QVPlayerSprite() {
    // The array has no initial value in the class. With -1 everywhere, no part has a slot until a
    // file is mapped.
    m_slotOfIconType.fill(-1);
}

QVPlayerSprite::QVPlayerSprite(const std::string& path) : QVPlayerSprite() {
    initWithFile(path);
}

bool QVPlayerSprite::initWithWeapon(int mainType, int offType, int sex, bool isInBattle) {
    // Clothes are written into the sprite data itself, so each dressed figure needs its own copy.
    // `updateFragmentFileID` does nothing without one.
    constexpr bool kOwnCopy = true;
    const std::string path = QVSpriteData::SPRITE_FILE_PATH +
                             getSpriteName(mainType, offType, sex, isInBattle) +
                             QVSpriteData::SPRITE_FILE_SUFFIX;
    // The parameters are set only after loading, since the mapping reads the slots of the new
    // file.
    if (initWithFile(path, kOwnCopy)) {
        setupSpriteParam(sex, isInBattle, mainType, offType);
        return true;
    }
    engine::log("QVPlayerSprite::createDefaultPlayerSprite, failed to init with file: %s", path.c_str());
    return false;
}

void QVPlayerSprite::setupSpriteParam(int sex, bool isInBattle, int mainType, int offType) {
    initIconFragmentIDMapping();
    m_sex = sex;
    m_isInBattle = isInBattle;
    m_mainType = mainType;
    m_offType = offType;
    m_areWeaponsSwitched = needSwitchMainOffWeapon(mainType, offType);
}

void QVPlayerSprite::initIconFragmentIDMapping() {
    const QVSpriteData* data = getSpriteData();
    if (!data) return;
    // After a change of weapons the new file can have other slots, so nothing of the old mapping
    // may remain.
    m_slotOfIconType.fill(-1);
    for (int slot = 0; slot < data->getFragmentFileCount(); ++slot) {
        // A freshly loaded file holds its default numbers, and their range tells the part. 30001
        // means icon type 3, which is at index 2 of `kIconTypes`. If two slots draw the same part,
        // the later one wins.
        const int number = data->getFragmentID(slot);
        const int index =
            getIconFragmentIDMappingIndex(getIconTypeByFragmentID(number, isDefaultOffFragment(number)));
        if (index >= 0) m_slotOfIconType[static_cast<size_t>(index)] = slot;
    }
}

bool QVPlayerSprite::needSwitchMainOffWeapon(int mainType, int offType) {
    return (mainType == 1 && offType == 3) || (mainType == 5 && offType == 1) ||
           (mainType == 3 && offType == 5);
}

// ---- Dressing it

void QVPlayerSprite::updateByIcon(const QVIcon& icon) {
    // A sprite with data that it doesn't own keeps its look, and its file isn't exchanged either.
    const bool canBeDressed = !getSpriteData() || ownsSpriteData();
    if (!canBeDressed) return;
    if (needSwitchSprite(icon)) {
        initWithWeapon(getWeaponTypeByIconID(icon.get(QVIcon::Weapon1)),
                       getWeaponTypeByIconID(icon.get(QVIcon::Weapon2)), m_sex, m_isInBattle);
    }
    // Empty slots must get their defaults first. When slot 3 goes from 30002 to 0, it becomes
    // 30001 here; a plain 0 would be skipped by `updateOneFragment`, and 30002 would stay on the
    // figure.
    updateAllFragment(getPlayerSpriteIcon(icon));
}

void QVPlayerSprite::updateAllFragment(const QVIcon& clothes) {
    for (const int type : kIconTypes) {
        if (type == kReserved) continue;
        const bool isInOtherHand = type == kWeapon && m_areWeaponsSwitched;
        updateOneFragment(isInOtherHand ? kOffWeapon : type, clothes.get(type));
    }
}

void QVPlayerSprite::updateOneFragment(int iconType, int number) {
    const int slot = getFragmentIndexByIconType(iconType);
    // Slot 0 is a real slot, so only -1 means that the file doesn't draw this part.
    if (slot >= 0 && number >= 1) updateFragmentFileID(slot, number);
}

bool QVPlayerSprite::needSwitchSprite(const QVIcon& icon) {
    return needSwitchSprite(icon.get(QVIcon::Weapon1), icon.get(QVIcon::Weapon2));
}

bool QVPlayerSprite::needSwitchSprite(int mainNumber, int offNumber) {
    // Compares names instead of types, because several pairs share a file. Types 1 and 12 give
    // "sword" just like types 1 and 0, so such a change needs no loading.
    return getNameWeaponPart(getWeaponTypeByIconID(mainNumber), getWeaponTypeByIconID(offNumber)) !=
           getNameWeaponPart(m_mainType, m_offType);
}

int QVPlayerSprite::getFragmentIndexByIconType(int iconType) const {
    const int index = getIconFragmentIDMappingIndex(iconType);
    return index < 0 ? -1 : m_slotOfIconType[static_cast<size_t>(index)];
}

void QVPlayerSprite::updateFragmentFileID(int slot, int number) {
    if (ownsSpriteData()) getSpriteData()->setFragmentFile(slot, number);
}

void QVPlayerSprite::replaceFragmentFileID(int oldNumber, int newNumber) {
    const int slot = getSpriteData() ? getSpriteData()->getFragmentIndexByFragmentFileID(oldNumber) : -1;
    if (slot >= 0) updateFragmentFileID(slot, newNumber);
}

// ---- Appearances

QVIcon QVPlayerSprite::getPlayerSpriteIcon(const QVIcon& icon) {
    QVIcon clothes;
    // Slot 10 is left out because it takes its number from slot 9 below. With 80005 in slot 9,
    // both get 80005; with nothing there, slot 9 gets 80001 and slot 10 `kNothing`.
    for (const int slot : {1, 2, 3, 4, 5, 6, 7, 9, 11, 12})
        clothes.set(slot, getIconValue(icon.get(slot), slot));
    // Hair is hidden by writing `kNothing`. A 0 would be skipped when dressing and leave the old
    // hair visible.
    if (!isShowHair(clothes.get(kHeadgear))) clothes.set(kHair, kNothing);
    // One thing has two pictures: in front of the body, and behind it.
    clothes.set(10, getIconValue(icon.get(9), 10));
    return clothes;
}

// Writes values for an appearance, not files to draw, so optional slots become 0. A woman gets
// 15001, 35001, 65001 and 95001 in slots 1, 3, 6 and 10.
void QVPlayerSprite::setIconToDefault(QVIcon& icon, int sex) {
    for (int slot = 1; slot <= 12; ++slot) icon.set(slot, isMustPart(slot) ? getDefaultValue(slot, sex) : 0);
    icon.set(QVIcon::Sex, sex);
}

int QVPlayerSprite::getDefaultValue(int slot) {
    return ruleOf(slot).defaultValue;
}

int QVPlayerSprite::getDefaultValue(int slot, int sex) {
    const int value = getDefaultValue(slot);
    return sex == 1 && hasSexPart(slot) && value > 0 ? value + kFemaleOffset : value;
}

int QVPlayerSprite::getDefaultFragmentID(int slot) {
    return ruleOf(slot).defaultFragment;
}

int QVPlayerSprite::getIconValue(int value, int slot) {
    // A value of 1 counts as empty too. The fallback is the file to draw, which can differ from
    // the default value: slot 7 has 70001 as its value but `kNothing` as its file.
    return value > 1 ? value : getDefaultFragmentID(slot);
}

bool QVPlayerSprite::hasSexPart(int slot) {
    return ruleOf(slot).hasSexPart;
}

bool QVPlayerSprite::isMustPart(int slot) {
    return ruleOf(slot).isMustPart;
}

// ---- Numbers of fragment files

int QVPlayerSprite::getIconTypeByFragmentID(int number, bool isDefaultOff) {
    if (isWeaponFragment(number)) return isDefaultOff ? kOffWeapon : kWeapon;
    if (!isRange(number, kNumbersOfAKind + 1, kFirstWeapon - 1)) return -1;
    // Each range ends on the round number, so 1 is taken off before dividing: 20000 still gives
    // kind 1, and 20001 gives kind 2.
    const int kind = (number - 1) / kNumbersOfAKind;
    return kind < 8 ? kind : kind + 1;  // icon type 8 has no files
}

// The index is also the place in `m_slotOfIconType`. Both arrays have 11 elements and must grow
// together.
int QVPlayerSprite::getIconFragmentIDMappingIndex(int iconType) {
    const int* found = std::ranges::find(kIconTypes, iconType);
    return found == std::end(kIconTypes) ? -1 : static_cast<int>(found - kIconTypes);
}

int QVPlayerSprite::getWeaponTypeByIconID(int number) {
    // 100001 to 110000 give type 1, 110001 gives type 2, and 220000 gives type 12. Anything that
    // isn't a weapon counts as an empty hand.
    return isWeaponFragment(number) ? (number - kFirstWeapon) / kNumbersOfAKind + 1 : 0;
}

bool QVPlayerSprite::isWeaponFragment(int number) {
    return isRange(number, kFirstWeapon, kLastWeapon);
}

bool QVPlayerSprite::isDefaultOffFragment(int number) {
    return number == 110'000 || number == 130'000 || number == 150'000 || number == 220'000;
}

bool QVPlayerSprite::isShield(int number) {
    return isRange(number, 210'001, 219'999);
}

bool QVPlayerSprite::isShowHair(int headgear) {
    // After `getPlayerSpriteIcon` has filled the slots, bare heads arrive as `kNothing`. Headgear
    // such as 45010 leaves the hair visible, while 40005 hides it.
    return headgear < 1 || headgear == kNothing || isRange(headgear, 45'000, 49'999);
}

// ---- Names of animation files

std::string QVPlayerSprite::getSpriteName(int mainType, int offType, int sex, bool isInBattle) {
    // Types 1 and 0 for a woman in battle give "woman_sword_f".
    return getNameSexPart(sex) + getNameWeaponPart(mainType, offType) + getNameStagePart(isInBattle);
}

std::string QVPlayerSprite::getNameSexPart(int sex) {
    if (sex == 0) return "man_";
    return sex == 1 ? "woman_" : "";
}

std::string QVPlayerSprite::getNameWeaponPart(int mainType, int offType) {
    return WeaponPose::of(mainType, offType).name;
}

std::string QVPlayerSprite::getNameStagePart(bool isInBattle) {
    return isInBattle ? "_f" : "_m";
}

std::string QVPlayerSprite::getSpriteFileNameByIconID(int iconId) {
    // 20007 gives "ani/npc_7.ani" and 10007 gives "ani/mon_7.ani". Numbers below 10000 all give
    // "ani/mon_1.ani".
    if (iconId >= kFirstNpcFile) return engine::formatted("ani/npc_%i.ani", iconId - kFirstNpcFile);
    return engine::formatted("ani/mon_%i.ani", iconId < kLastNpcIcon ? 1 : iconId - kLastNpcIcon);
}
