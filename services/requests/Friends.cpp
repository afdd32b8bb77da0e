/*
 * Answers a player's requests about his list of friends, which is one-sided: adding or removing
 * changes the list of the player who asks and no other. Field 1 of the request picks the
 * operation, and the meaning of the later fields depends on it. An unknown operation, or an
 * attempt to add something other than a person, throws Malformed before anything changes.
 */
#include <algorithm>

#include "services/Records.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

constexpr int kReply = 21;
enum Operation { Add = 1, Remove = 2, Browse = 3 };
constexpr int kFriend = 1;

ByteWriter friendRecord(const Player& player, World& world) {
    ByteWriter out;
    out.byte(kFriend);
    out.integer(player.id);
    out.text(player.name);
    out.byte(player.sex);
    out.byte(player.job);
    out.byte(player.level);
    out.flag(world.isOnline(player));
    return out;
}

/// Why the other player can't become a friend. Empty when he can.
std::string obstacleTo(const Player* other, const Player& player) {
    // The null check must come first, as the next line reads the other player's id.
    if (!other) return kNobodyLikeThat;
    if (other->id == player.id) return "自己一直都是自己的好朋友。";
    const bool isFriend = std::ranges::count(player.friends, other->id) > 0;
    return isFriend ? "你们已经是好友了。" : "";
}

void add(const Request& request, Player& player, World& world, Reply& reply) {
    if (request.integer<int32_t>(2) != kFriend) throw Malformed("people can only become friends");
    Player* other = world.accounts.player(request.integer<int32_t>(3));
    if (const std::string obstacle = obstacleTo(other, player); !obstacle.empty())
        return reply.fail(kReply, obstacle, Add);
    player.friends.push_back(other->id);
    reply.succeed(kReply, Add);
    // The other player gets news unless he already has this one on his own list, so adding
    // somebody back sends none.
    const bool isMutual = std::ranges::count(other->friends, player.id) > 0;
    if (!isMutual)
        writeNews("枫叶小镇", player.name + "把你加为好友了。碰面时点开“周边”，也可以加上对方。", *other);
}

void remove(const Request& request, Player& player, Reply& reply) {
    const auto id = request.integer<int32_t>(2);
    // An id that isn't on the list erases nothing and still succeeds. The reply repeats the id.
    std::erase(player.friends, id);
    reply.succeed(kReply, Remove).integer(id);
}

void browse(const Player& player, World& world, Reply& reply) {
    addList(reply.succeed(kReply, Browse), player.friends,
            [&](int32_t id) { return friendRecord(*world.accounts.player(id), world); });
}

}  // namespace

void changeFriends(const Request& request, Player& player, World& world, Reply& reply) {
    switch (request.integer<int32_t>(1)) {
        case Add:
            return add(request, player, world, reply);
        case Remove:
            return remove(request, player, reply);
        case Browse:
            return browse(player, world, reply);
        default:
            throw Malformed("nothing else can be done with friends");
    }
}

}  // namespace services
