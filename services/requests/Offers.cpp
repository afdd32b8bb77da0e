/*
 * Answers requests about the day's targets, the activities, the notice and gift codes. Whatever
 * hands out goods works on `after`, a copy of the player, and `become` makes that copy real at the
 * end, so a full bag leaves him as he was. The mark that a reward or code is used up sits in the
 * same copy, so goods and mark arrive together or not at all. A target that doesn't exist throws
 * Malformed, while an unknown code, which may be a typing mistake, gets a friendly refusal.
 */
#include <algorithm>
#include <cctype>

#include "services/Progress.h"
#include "services/Records.h"
#include "services/parts/DaysWork.h"
#include "services/parts/GiftsTaken.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { ActivityList = 31, TargetReply = 34, NoticeShown = 45, CodeRedeemed = 51 };

/// The code as offers.txt has it: phones often write small letters, and add a blank behind a word.
std::string codeFrom(std::string typed) {
    // Blanks go wherever they are, so " ab 12 " becomes "AB12".
    std::erase(typed, ' ');
    // The letter is taken as unsigned char because toupper is undefined for negative values, and
    // the bytes of Chinese text may be negative as plain char.
    std::ranges::transform(typed, typed.begin(), [](unsigned char letter) { return std::toupper(letter); });
    return typed;
}

int32_t progressOf(const Target& target, const DaysWork& work) {
    switch (target.deed) {
        case Target::Fights:
            return work.fightsWon;
        case Target::Missions:
            return work.missionsDone;
        case Target::Dungeons:
            return work.dungeonsDone;
        case Target::Maps:
            return static_cast<int32_t>(work.mapsSeen.size());
    }
    // A deed that has no case above counts as 0, so a target with a positive count stays
    // unfinished.
    return 0;
}

bool isRewarded(const Target& target, const DaysWork& work) {
    return std::ranges::find(work.rewardedTargets, target.id) != work.rewardedTargets.end();
}

ByteWriter targetRecord(const Target& target, const DaysWork& work) {
    ByteWriter out;
    out.integer(target.id);
    out.text(target.name);
    out.integer(target.icon);
    out.byte(target.deed);
    out.integer(0);  // every fight counts, every map
    out.integer(target.count);
    out.integer(target.reward.id);
    out.integer(target.reward.count);
    out.integer(target.experience);
    // The number shown stops at the goal: seven fights won for a target of five are sent as 5.
    out.integer(std::min(target.count, progressOf(target, work)));
    out.flag(isRewarded(target, work));
    return out;
}

ByteWriter activityRecord(const Activity& activity) {
    constexpr int kOrdinary = 0, kTakesCodes = 1;
    ByteWriter out;
    out.integer(activity.id);
    out.text(activity.name);
    out.text(activity.info);
    out.text(activity.date);
    out.integer(0);  // everywhere
    out.integer(0);  // and nobody hosts it
    out.shortInt(activity.level);
    out.byte(activity.takesCodes ? kTakesCodes : kOrdinary);
    return out;
}

// Begins the answer and hands back its writer, so the caller can append the list or the rewarded
// id. Both use TargetReply, and the operation from the request is echoed to tell them apart.
ByteWriter& answerTargets(const Request& request, Reply& reply) {
    ByteWriter& out = reply.succeed(TargetReply);
    out.text("");
    out.byte(request.integer<int8_t>(1));
    return out;
}

void rewardTarget(const Request& request, Player& player, World& world, Reply& reply) {
    const auto target = std::ranges::find(world.offers.targets, request.integer<int32_t>(2), &Target::id);
    if (target == world.offers.targets.end()) throw Malformed("there is no such target");
    Player after = player;
    // `work` refers into the copy, not into `player`. It must not be used once `after` has been
    // moved away.
    DaysWork& work = workOfToday(after);
    if (isRewarded(*target, work)) return reply.fail(TargetReply, "今天的奖励已经领过了。");
    if (progressOf(*target, work) < target->count) return reply.fail(TargetReply, "目标还没有完成呢。");

    // The mark is set before the goods are exchanged. If the bag is full, it vanishes together
    // with the copy.
    work.rewardedTargets.push_back(target->id);
    if (!exchange(after, {}, {target->reward}, world)) return reply.fail(TargetReply, kBagIsFull);
    learn(after, target->experience, world);
    // The levels must be compared before `become`, because afterwards `player` has the new level
    // too and `after` has been moved from.
    if (after.level > player.level) world.session(request)->pushes.push_back({newLevelBanner(after)});
    become(player, std::move(after), world, reply);
    answerTargets(request, reply).integer(target->id);
}

}  // namespace

void showTargets(const Request& request, Player& player, World& world, Reply& reply) {
    enum Operation { Browse = 1, Reward = 2 };
    switch (request.integer<int32_t>(1)) {
        // The work of the day is looked up once and shared by all records of the list.
        case Browse:
            return addList(
                answerTargets(request, reply), world.offers.targets,
                [&work = workOfToday(player)](const Target& target) { return targetRecord(target, work); });
        case Reward:
            return rewardTarget(request, player, world, reply);
        default:
            throw Malformed("targets are looked at or rewarded");
    }
}

void listActivities(const Request&, Player&, World& world, Reply& reply) {
    ByteWriter& out = reply.succeed(ActivityList);
    out.text("");
    addList(out, world.offers.activities, activityRecord);
}

void showNotice(const Request&, Player&, World&, Reply& reply) {
    reply.succeed(NoticeShown, "今天的消息都在公告页上。");
}

void redeemCode(const Request& request, Player& player, World& world, Reply& reply) {
    const auto code = world.offers.codes.find(codeFrom(request.text(1)));
    if (code == world.offers.codes.end()) return reply.fail(CodeRedeemed, "没有这个兑换码，再看看信封？");
    // Both names refer to the entry in the offers, so they stay valid when the player is replaced
    // below.
    const auto& [word, gift] = *code;
    // The entry's own spelling is compared and stored, not what was typed, so "ab12" can't be
    // redeemed again as "AB 12".
    if (std::ranges::count(player.part<GiftsTaken>().usedCodes, word) > 0)
        return reply.fail(CodeRedeemed, "这个兑换码你已经用过了。");

    Player after = player;
    if (!exchange(after, {}, gift.gifts, world)) return reply.fail(CodeRedeemed, kBagIsFull);
    // A code never lowers the level: a gift with level 2 leaves a player of level 5 at 5.
    after.vipLevel = std::max(player.vipLevel, gift.vipLevel);
    after.part<GiftsTaken>().usedCodes.push_back(word);
    become(player, std::move(after), world, reply);
    reply.succeed(CodeRedeemed).text(gift.thanks + "\n" + textOf({.items = gift.gifts}, world.tables));
}

}  // namespace services
