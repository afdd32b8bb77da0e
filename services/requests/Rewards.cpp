/*
 * Gives players two kinds of presents: gifts for time spent in the game, and rewards for signing
 * in once a day. Online gifts form a chain by number: taking one puts the next, with its own
 * waiting time, into the player's record, until the table has no row for the number. Sign-ins are
 * dates, and how many of them are kept decides which reward of the month comes next. Both ways of
 * taking work on a copy of the player, which replaces the original through `become` only when the
 * goods fit into the bag.
 */
#include <map>

#include "services/Progress.h"
#include "services/parts/GiftsTaken.h"
#include "services/parts/OnlineGift.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ControlId { SignedIn = 52, GiftTaken = 58, Notice = 137, SignInIsOpen = 144 };

std::vector<Tables::Row> rowsOf(const OnlineGift& gift, const Tables& tables) {
    return tables.rows("tbl_online_reward", gift.id);
}

OnlineGift onlineGift(int32_t id, const Tables& tables) {
    constexpr int64_t kMinute = 60'000;
    OnlineGift gift{.id = id};
    // The table counts minutes, the record milliseconds: 5 becomes 300,000. Without a row the gift
    // keeps its default wait, and the missing row marks the end of the chain.
    for (const Tables::Row& row : rowsOf(gift, tables)) gift.wait = row.number("time") * kMinute;
    return gift;
}

void announce(const OnlineGift& gift, const Tables& tables, Reply& reply) {
    constexpr int kOnlineGift = 8;
    if (rowsOf(gift, tables).empty()) return;  // that was the last one
    ByteWriter& out = reply.add(Notice);
    out.byte(kOnlineGift);
    // Rounded up to whole seconds, so that the client doesn't reach zero early: 1,001 ms are shown
    // as 2, 1,000 as 1.
    out.integer(static_cast<int32_t>((gift.wait + 999) / 1000));
    out.integer(gift.id);
}

/// The rewards by the day of the month. The table has the days as texts, which wouldn't sort as numbers.
std::map<int32_t, Goods> signInRewards(int32_t month, const Tables& tables) {
    std::map<int32_t, Goods> rewards;
    for (const Tables::Row& row : tables.rows("tbl_login_reward", month))
        rewards[row.number("day")] = {row.number("itemID"), row.number("itemCount")};
    return rewards;
}

// Days are numbers of the form yyyymmdd: 20240315 / 100 is 202403, and % 100 leaves 3.
int32_t monthOf(int32_t day) {
    return day / 100 % 100;
}

/// The calendar of the month: a byte for each day.
void addSignIns(ByteWriter& out, const Player& player, const World& world) {
    enum State { NotMade, Made, Open };
    const int32_t current = today();
    const std::map<int32_t, Goods> days = signInRewards(monthOf(current), world.tables);
    out.shortInt(static_cast<int>(days.size()));
    for (const auto& [number, reward] : days) {
        // Replaces the last two digits of today: 20240315 and the number 7 give 20240307.
        const int32_t day = current / 100 * 100 + number;
        // Missed days and days to come look the same. `Made` takes precedence, so today is `Open`
        // only until the player signs in.
        const State state = day == current ? Open : NotMade;
        out.byte(player.part<GiftsTaken>().hasSignedIn(day) ? Made : state);
    }
}

}  // namespace

void announceRewards(const Player& player, const World& world, Reply& reply) {
    const int32_t day = today();
    announce(player.part<OnlineGift>(), world.tables, reply);
    if (player.part<GiftsTaken>().hasSignedIn(day)) return;

    ByteWriter& out = reply.add(SignInIsOpen);
    out.byte(monthOf(day));
    addSignIns(out, player, world);
}

OnlineGift firstOnlineGift(const Tables& tables) {
    constexpr int32_t kFirst = 1;
    return onlineGift(kFirst, tables);
}

void waitForGift(Player& player, Session& session) {
    const int64_t time = now();
    int64_t& wait = player.part<OnlineGift>().wait;
    // With 300,000 ms to wait and 40,000 gone since the last count, 260,000 are left. It stops at
    // 0 however long the player stays.
    wait = std::max<int64_t>(0, wait - (time - session.waitsSince));
    // Without this, the next call would count the same time again.
    session.waitsSince = time;
}

void takeOnlineGift(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int64_t kClocksDiffer = 1000;  // the client counts whole seconds
    // Brings the wait up to now before it is judged. The session exists, as `answer` has checked
    // it before calling.
    waitForGift(player, *world.session(request));
    const OnlineGift& gift = player.part<OnlineGift>();
    const std::vector<Tables::Row> rows = rowsOf(gift, world.tables);
    if (rows.empty()) return reply.fail(GiftTaken, "今天的礼物都领完了，明天再来吧。");
    if (gift.wait > kClocksDiffer) return reply.fail(GiftTaken, "时间还没到，再等一会儿吧。");

    const std::vector<Goods> goods = goodsIn(rows.front(), "itemID", "itemCount");
    Player after = player;
    if (!exchange(after, {}, goods, world)) return reply.fail(GiftTaken, kBagIsFull);
    // Must come before `become`, as `gift` refers to the player's old record.
    after.part<OnlineGift>() = onlineGift(gift.id + 1, world.tables);
    become(player, std::move(after), world, reply);

    ByteWriter& out = reply.succeed(GiftTaken);
    out.text("");
    addGoods(out, goods);
    announce(player.part<OnlineGift>(), world.tables, reply);  // the answer has put the notice out
}

void signIn(const Request&, Player& player, World& world, Reply& reply) {
    const int32_t day = today();
    if (player.part<GiftsTaken>().hasSignedIn(day)) return reply.fail(SignedIn, "今天已经签到过了。");
    const std::map<int32_t, Goods> rewards = signInRewards(monthOf(day), world.tables);
    Player after = player;
    std::vector<int32_t>& signIns = after.part<GiftsTaken>().signIns;
    // Replaces the list in the copy, so older dates that this call leaves out vanish from the
    // record.
    signIns = player.part<GiftsTaken>().signInsAround(day);
    // Also refuses when the month has no rewards, and keeps the step below from running past the
    // last one.
    if (signIns.size() >= rewards.size()) return reply.fail(SignedIn, "这个月的奖励都领完了。");

    // Chosen by the number of sign-ins, not by the date: whoever has 2 gets the third reward, even
    // on the 20th.
    const Goods reward = std::next(rewards.begin(), std::ssize(signIns))->second;
    if (!exchange(after, {}, {reward}, world)) return reply.fail(SignedIn, kBagIsFull);
    // Only after the reward is chosen, or the player would get the one after it.
    signIns.push_back(day);
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(SignedIn);
    out.text("");
    out.integer(reward.id);
    out.integer(reward.count);
}

}  // namespace services
