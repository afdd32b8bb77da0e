/*
 * Turns job, attack type and sex numbers into the labels and portrait paths that the interface
 * shows.
 */
#include "game/data/player/ModelInfoText.h"

#include "game/data/player/AttackType.h"

std::string ModelInfoText::getJobText(int job) {
    switch (job) {
        case 1:
            return "战士";
        case 2:
            return "侠客";
        case 3:
            return "法师";
        case 4:
            return "猎人";
        default:
            return "无";
    }
}

std::string ModelInfoText::getAttackTypeText(int type) {
    switch (type) {
        case MeleeAttack:
            return "物攻";
        case MagicAttack:
            return "魔攻";
        default:
            return "";
    }
}

std::string ModelInfoText::getPlayerIconPath(int job, int sex) {
    // The order follows the job ids from 1 to 4, hence the range check and the job - 1 below. Job
    // 3 with sex 1 gives wizard_female.png; every sex but 0 counts as female.
    constexpr const char* JOBS[] = {"warrior", "ranger", "wizard", "hunter"};
    if (job < 1 || job > 4) return "";
    return std::string("game/gui/panelResources/player/") + JOBS[job - 1] +
           (sex == 0 ? "_male.png" : "_female.png");
}
