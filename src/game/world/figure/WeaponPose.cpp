/*
 * Finds the pose for a pair of weapon types. One-handed weapons and empty hands are looked up in a
 * table by both hands, while for the other types the first hand alone decides. The results refer
 * to constants, so they stay valid.
 */
#include "game/world/figure/WeaponPose.h"

namespace {

constexpr int kSword = 1, kBlade = 3, kAxe = 5;  // the one-handed weapons

// The table is symmetric: the order of the hands doesn't change the pose. All animation numbers
// are odd, which leaves the next one free for walking.
constexpr WeaponPose kOneHanded[][4] = {
    // nothing in the other hand, a sword,              a blade,              an axe
    {{"freehand", 1}, {"sword", 3}, {"blade", 11}, {"axe", 7}},
    {{"sword", 3}, {"sword_sword", 5}, {"blade_sword", 31}, {"sword_axe", 35}},
    {{"blade", 11}, {"blade_sword", 31}, {"blade_blade", 13}, {"axe_blade", 33}},
    {{"axe", 7}, {"sword_axe", 35}, {"axe_blade", 33}, {"axe_axe", 9}},
};

constexpr WeaponPose kLongSword{"sword_2hand", 19}, kLongBlade{"blade_2hand", 17}, kLongAxe{"axe_2hand", 15},
    kLongPole{"longpole", 21}, kGun{"gun", 25}, kStaff{"staff", 27}, kFist{"fist", 29}, kBow{"bow", 23};

/// The row and column of the table.
int oneHanded(int type) {
    switch (type) {
        case kSword:
            return 1;
        case kBlade:
            return 2;
        case kAxe:
            return 3;
        default:
            // Other types in the second hand, such as 12, count as an empty hand.
            return 0;
    }
}

}  // namespace

const WeaponPose& WeaponPose::of(int mainType, int offType) {
    switch (mainType) {
        case 0:
        case kSword:
        case kBlade:
        case kAxe:
            return kOneHanded[oneHanded(mainType)][oneHanded(offType)];
        case 2:
            return kLongSword;
        case 4:
            return kLongBlade;
        case 6:
            return kLongAxe;
        case 7:
            return kLongPole;
        case 8:
            return kGun;
        case 9:
            return kStaff;
        case 10:
            return kFist;
        case 11:
            return kBow;
        default:
            // An unknown first weapon gives "freehand", whatever the second hand holds.
            return kOneHanded[0][0];
    }
}
