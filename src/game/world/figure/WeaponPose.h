#pragma once

constexpr int kWeapon = 11;  ///< What is held in the first hand, among the icon types.

/// How one stands with what one holds. Weapons are given by their type
/// (`QVPlayerSprite::getWeaponTypeByIconID`).
struct WeaponPose {
    const char* name;    ///< In the names of the animation files.
    int mountAnimation;  ///< In the files of all mounts: standing. Walking follows it.

    static const WeaponPose& of(int mainType, int offType);
};
