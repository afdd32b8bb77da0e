#pragma once

#include "game/world/figure/QVPlayerSprite.h"

/// A person on a mount. One file for each mount and sex holds the poses for all weapons.
class MountSprite : public QVPlayerSprite {
public:
    /// Autoreleased; null without such a mount.
    static MountSprite* createMountSpriteByPlayerIcon(int mountId, const QVIcon& icon);
    static MountSprite* createMountSprite(int mountId, int sex);  ///< In the default outfit.
    static std::string getMountSpriteName(int mountId, int sex);

    // What the rider does: 1 rides, anything else waits.
    using QVSprite::setCurrentAnimationID;
    void setCurrentAnimationID(int id) override;
    void setNoPlayerAnimationID();  ///< The mount alone.
    static int getMountAniID(int id, int mainType, int offType);

    void updateAllFragment(const QVIcon& clothes) override;
    void updateOneFragment(int iconType, int number) override;
    using QVPlayerSprite::needSwitchSprite;
    bool needSwitchSprite(int /*mainNumber*/, int /*offNumber*/) override { return false; }

    int getMountIconID() const { return m_mountId; }
    bool needSwitchMountSprite(int mountId) const;  ///< True when he gets on or off, or changes the mount.

private:
    void updateMainHandFr(int number);
    int getWeaponFrIndex(int iconType, int number) const;
    /// Finds the slot of the file for each kind of weapon in the second hand.
    void initOffHandFrIndexMapping();
    static int getOffHandFragIDMappingIndex(int weaponType);  ///< -1 for any other type.

    int m_mountId = 0;
    std::array<int, 4> m_slotOfOffHand{-1, -1, -1, -1};  // nothing reads it
};
