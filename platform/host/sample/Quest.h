#pragma once

#include <array>
#include <set>
#include <string>

/// A task on the board of the sample town.
struct Quest {
    const char* picture;
    const char* name;
    const char* task;
    int reward;
};

constexpr std::array<Quest, 8> kQuests = {{
    {"mushroom.png", "采蘑菇", "厨房的篮子空了，南坡见。", 12},
    {"envelope.png", "磨坊的信", "交给老周，别让他念出声。", 8},
    {"sword.png", "赶走野狼", "夜里有狼靠近羊圈。", 30},
    {"potion.png", "守林人的药水", "要绿色的，不要会冒泡的。", 18},
    {"fish.png", "三条溪鱼", "旅店今晚想喝鱼汤。", 10},
    {"key.png", "地窖的钥匙", "老板说它自己走丢了。", 15},
    {"book.png", "最红的枫叶", "说书人要用它做书签。", 5},
    {"purse.png", "数钱", "帮会计再数一遍，第七遍。", 1},
}};

/// What the player carries from scene to scene.
struct Journey {
    std::string traveller;
    std::set<size_t> quests;  ///< Places in kQuests.
};
