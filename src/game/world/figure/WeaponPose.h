#pragma once

constexpr int kWeapon = 11;  ///< The icon type of the weapon in the first hand.

/// How a person holds his weapons. Weapons are given by their type (`QVPlayerSprite::getWeaponTypeByIconID`).
struct WeaponPose {
    const char* name;  ///< In the names of the animation files.
    /// The animation for standing, in the files of all mounts. The next number is walking.
    int mountAnimation;

    static const WeaponPose& of(int mainType, int offType);
};
