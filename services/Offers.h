#pragma once

#include <filesystem>
#include <map>
#include <string>
#include <vector>

#include "tools/pack/Missions.h"

namespace services {

/// A task that players can do once a day.
struct Target {
    enum Deed { Fights, Missions, Dungeons, Maps };

    int32_t id = 0;
    std::string name;  ///< {now} and {target} in it stand for how much is done, and for `count`.
    int32_t icon = 0;
    Deed deed = Fights;
    int32_t count = 0;
    pack::Mission::Item reward;
    int32_t experience = 0;
};

/// An event that players can read about.
struct Activity {
    int32_t id = 0;
    std::string name;
    std::string info;
    std::string date;
    int32_t level = 1;
    bool takesCodes = false;
};

struct GiftCode {
    std::vector<pack::Mission::Item> gifts;
    int32_t vipLevel = 0;
    std::string thanks;
};

/// Diamonds for money.
struct Package {
    enum Badge { None, Recommended, Hot, New };

    int32_t id = 0;
    int32_t picture = 0;
    Badge badge = None;
    int32_t price = 0;  ///< In yuan.
    int32_t diamonds = 0;
    pack::Mission::Item gift = {};
};

/// What a prayer may bring. One with twice the shares comes twice as often.
struct Prize {
    pack::Mission::Item goods;
    int32_t shares = 0;
};

/// What there is for players beside the story. Clients know nothing of it until the servers tell them.
struct Offers {
    std::vector<Target> targets;
    std::vector<Activity> activities;
    std::map<std::string, GiftCode> codes;
    std::vector<Package> packages;
    std::vector<Prize> prizes;
};

/// Reads the offers.
///
///     target 1 打赢战斗 {now}/{target}
///       icon 1                     a picture from dailyTarget; 0, for all others, unless given
///       fights 5                   to win; or missions, dungeons or maps, with their number
///       gives 3 of 50030           one kind of item
///       exp 300
///
///     activity 1 面包出炉
///       date 每天清晨              as players read it
///       level 5                    1 unless given
///       tells TEXT                 a paragraph; there may be more
///       takes codes                has a box for them
///
///     code BREAD                   in capitals; players may type small letters, and use it once each
///       gives 5 of 50013           an item; there may be more of these lines
///       vip 3                      raises the player to this VIP level, unless his is higher
///       thanks TEXT                what he reads
///
///     package 2                    diamonds for money, in the order of the list that players see
///       picture 2                  of the eight heaps of diamonds
///       badge recommended          or hot, or new; none unless given
///       price 30                   in yuan
///       diamonds 300
///       gives 1 of 50051           a gift; none unless given
///
///     well                         what prayers bring
///       gives 5 of 50013 with 12 shares
Offers readOffers(const std::filesystem::path& file);

}  // namespace services
