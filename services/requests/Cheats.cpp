/*
 * Carries out typed commands that move the player, start a fight or hand him an item, provided the
 * world has them switched on. obey() reads the first word, looks it up in kCheats and gives the
 * rest of the stream to the function found there. A returned text is the refusal shown to the
 * player, and an empty one means it was done.
 */
#include <map>
#include <sstream>

#include "services/Progress.h"
#include "services/Teams.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

/// Gets the words behind the name of the cheat. Returns why it can't be done, or nothing.
using Cheat = std::string (*)(std::istream& words, Player& player, World& world, Reply& reply);

std::string goAnywhere(std::istream& words, Player& player, World& world, Reply& reply) {
    int32_t id = 0;
    pack::Cell cell{0, 0};
    // Words that are missing leave the zeros, so "map 5" goes to cell 0, 0 of map 5.
    words >> id >> cell.x >> cell.y;
    const pack::Map* map = world.map(id);
    if (!map) return "没有这张地图。";
    if (follows(player)) return kFollowsTheLeader;
    travel(player, *map, cell, world);
    addWorld(player, world, reply);
    return "";
}

std::string fightAnybody(std::istream& words, Player& player, World& world, Reply&) {
    int id = 0;
    words >> id;
    const auto group = world.groups.find(id);
    return group == world.groups.end() ? "没有这群怪物。" : fightMonsters(group->second, player, world);
}

std::string haveAnything(std::istream& words, Player& player, World& world, Reply& reply) {
    int32_t id = 0;
    words >> id;
    if (world.tables.rows("tbl_item", id).empty()) return "没有这种东西。";
    // The item goes into a copy first, so a full bag leaves the player as he was.
    Player after = player;
    if (!exchange(after, {}, {{.id = id, .count = 1}}, world)) return kBagIsFull;
    become(player, std::move(after), world, reply);
    return "";
}

const std::map<std::string, Cheat> kCheats = {
    {"map", goAnywhere},
    {"battle", fightAnybody},
    {"item", haveAnything},
};

std::string obey(const std::string& text, Player& player, World& world, Reply& reply) {
    if (!world.obeysCheats) return "这里不能作弊。";
    std::istringstream words(text);
    std::string word;
    words >> word;
    const auto cheat = kCheats.find(word);
    // Empty text finds no cheat either, so it also brings up this list.
    if (cheat == kCheats.end()) return "可以用的有：map 地图 x y，battle 怪物组，item 物品";
    return cheat->second(words, player, world, reply);
}

}  // namespace

void cheat(const Request& request, Player& player, World& world, Reply& reply) {
    const std::string refusal = obey(request.hexText(1), player, world, reply);
    if (!refusal.empty()) reply.addMessage(refusal);
}

}  // namespace services
