/*
 * Builds the animated sprite of a rider on a mount, and keeps the rider's clothes, weapons and
 * animation up to date. The mount and the sex choose the file, and the types of the two weapons
 * choose the animation. Single weapons are replaced by finding the slot of the sprite data that
 * already shows a weapon of the same type.
 */
#include "game/world/figure/MountSprite.h"

#include <algorithm>

#include "engine/sprite/QVSpriteData.h"
#include "game/data/player/QVIcon.h"
#include "game/world/figure/WeaponPose.h"
#include "platform/engine/base/Log.h"

// ---- Building a sprite

MountSprite* MountSprite::createMountSpriteByPlayerIcon(int mountId, const QVIcon& icon) {
    const int sex = icon.get(QVIcon::Sex);
    MountSprite* sprite = createMountSprite(mountId, sex);
    if (!sprite) {
        engine::log("createMountSprite, sprite is null");
        return nullptr;
    }
    sprite->setupSpriteParam(sex, false, getWeaponTypeByIconID(icon.get(QVIcon::Weapon1)),
                             getWeaponTypeByIconID(icon.get(QVIcon::Weapon2)));
    // Off-hand slots are recognised by the default fragments in them, so they are noted before
    // dressing can replace these.
    sprite->initOffHandFrIndexMapping();
    sprite->setCurrentAnimationID(0);
    sprite->updateAllFragment(getPlayerSpriteIcon(icon));
    return sprite;
}

MountSprite* MountSprite::createMountSprite(int mountId, int sex) {
    constexpr bool kOwnCopy = true;
    const std::string path = QVSpriteData::SPRITE_FILE_PATH + getMountSpriteName(mountId, sex);
    MountSprite* sprite = engine::autoreleased(new MountSprite);
    if (!sprite->initWithFile(path, kOwnCopy)) {
        engine::log("createMountSprite, sprite is null, fullPath= %s", path.c_str());
        return nullptr;
    }
    sprite->m_mountId = mountId;
    return sprite;
}

std::string MountSprite::getMountSpriteName(int mountId, int sex) {
    // Mount 7 gives "mount_7_man.ani" for sex 0, and "mount_7_woman.ani" for any other value.
    return engine::formatted("mount_%d%s.ani", mountId, sex == 0 ? "_man" : "_woman");
}

// ---- What the rider does

void MountSprite::setCurrentAnimationID(int id) {
    QVSprite::setCurrentAnimationID(getMountAniID(id, m_mainType, m_offType));
}

void MountSprite::setNoPlayerAnimationID() {
    // Calls the base class directly, so the weapons have no influence and animation 0 itself is
    // used.
    QVSprite::setCurrentAnimationID(0);
}

int MountSprite::getMountAniID(int id, int mainType, int offType) {
    // Each pose has two neighbouring animations. If mountAnimation is 4, id 1 gives 5, and every
    // other id gives 4.
    return WeaponPose::of(mainType, offType).mountAnimation + (id == 1 ? 1 : 0);
}

// ---- Dressing

void MountSprite::updateAllFragment(const QVIcon& clothes) {
    // The types are kept for `setCurrentAnimationID`, which uses them the next time it is called.
    m_mainType = getWeaponTypeByIconID(clothes.get(QVIcon::Weapon1));
    m_offType = getWeaponTypeByIconID(clothes.get(QVIcon::Weapon2));
    QVPlayerSprite::updateAllFragment(clothes);
}

void MountSprite::updateOneFragment(int iconType, int number) {
    if (iconType == kWeapon) {
        updateMainHandFr(number);
    } else {
        QVPlayerSprite::updateOneFragment(iconType, number);
    }
}

void MountSprite::updateMainHandFr(int number) {
    const int slot = getWeaponFrIndex(kWeapon, number);
    // Without a slot for this type of weapon, the sprite keeps what it shows.
    if (slot < 0) {
        engine::log(
            "MountSprite updateOneFragment(Weapon), getFrIndexByIconType frIndex < 0: %d,  newFragmentID=%d ",
            slot, number);
        return;
    }
    engine::log("iconType=%d  frIndex=%d  fragID=%d", kWeapon, slot, number);
    updateFragmentFileID(slot, number);
}

int MountSprite::getWeaponFrIndex(int iconType, int number) const {
    const QVSpriteData* data = getSpriteData();
    // Without sprite data the count is 0, so the loop is skipped and the result is -1.
    const int count = data ? data->getFragmentFileCount() : 0;
    for (int slot = 0; slot < count; ++slot) {
        const int shown = data->getFragmentID(slot);
        // The weapon type alone isn't enough, as both hands may hold the same type. The icon type
        // tells the hands apart.
        if (getWeaponTypeByIconID(shown) == getWeaponTypeByIconID(number) &&
            getIconTypeByFragmentID(shown, isDefaultOffFragment(shown)) == iconType) {
            return slot;
        }
    }
    return -1;
}

void MountSprite::initOffHandFrIndexMapping() {
    // Types for which the sprite has no off-hand slot keep -1.
    m_slotOfOffHand.fill(-1);
    const QVSpriteData* data = getSpriteData();
    const int count = data ? data->getFragmentFileCount() : 0;
    for (int slot = 0; slot < count; ++slot) {
        const int number = data->getFragmentID(slot);
        engine::log("initOffHandFrIndexMapping frFileID == %d,  index == %d", number, slot);
        if (!isDefaultOffFragment(number)) continue;
        const int index = getOffHandFragIDMappingIndex(getWeaponTypeByIconID(number));
        // Weapon types that aren't in the table are skipped. If two slots have the same type, the
        // later one counts.
        if (index >= 0) m_slotOfOffHand[static_cast<size_t>(index)] = slot;
    }
}

int MountSprite::getOffHandFragIDMappingIndex(int weaponType) {
    // The position in this table is the index into m_slotOfOffHand, so that array needs a place
    // for each entry: type 5 gives 2, and type 4 gives -1.
    constexpr int kTypes[] = {1, 3, 5, 12};
    const int* found = std::ranges::find(kTypes, weaponType);
    return found == std::end(kTypes) ? -1 : static_cast<int>(found - kTypes);
}

bool MountSprite::needSwitchMountSprite(int mountId) const {
    // Ids of 0 or less all mean no mount, so going from 0 to -1 needs no new sprite. Going from 0
    // to 3 or from 3 to 0 does, but 3 to 3 doesn't.
    return (m_mountId > 0 || mountId > 0) && m_mountId != mountId;
}
