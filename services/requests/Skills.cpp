/*
 * Raises the skills of players and their pets, and stores which skills they use automatically. The
 * first field of a request says whose skill is meant, and learning then takes one of two paths: a
 * player can begin a new skill of his job, while a pet only improves those it has. Both test level
 * and books, and the player's path silver too, before they change a copy of the player, which
 * `become` puts in place at the end. Refusals return earlier, so the copy is dropped and nothing
 * is spent.
 */
#include <algorithm>

#include "services/Progress.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { SkillLearnt = 11, SkillsOrdered = 28 };
enum Whose { OfPlayer = 1, OfPet = 2 };

constexpr const char* kHighestLevel = "这个技能已经满级了。";

Whose ownerIn(const Request& request) {
    const auto whose = request.integer<int32_t>(1);
    // The test must precede the cast, as later code takes anything that isn't `OfPlayer` for a
    // pet.
    if (whose != OfPlayer && whose != OfPet) throw Malformed("only players and pets have skills");
    return static_cast<Whose>(whose);
}

Goods booksFor(const Tables::Row& skill) {
    return {.id = skill.number("reqItemID"), .count = skill.number("reqItemCount")};
}

/// Which books the player lacks. Empty when he has them all.
std::string lackOf(const Goods& books, const Player& player, const Tables& tables) {
    // A skill that needs 0 books passes here, before the item's row is looked up for its name.
    if (countInBag(player, books.id) >= books.count) return "";
    return "要有" + std::to_string(books.count) + "本“" + tables.row("tbl_item", books.id).text("name") +
           "”才行。";
}

/// Why the pet can't have this skill on the next level now. Empty when it can.
std::string obstacle(const Pet& pet, const Skill& skill, const Goods& books, const Player& player,
                     const Tables& tables) {
    // A level that the table doesn't have means that the present one is the highest. The level
    // required comes from the next row, but the caller brings the books.
    const auto next = findSkill({.id = skill.id, .level = skill.level + 1}, tables);
    if (!next) return kHighestLevel;
    if (pet.level < next->number("reqLevel"))
        return pet.name + "到了" + next->text("reqLevel") + "级才能学。";
    return lackOf(books, player, tables);
}

/// The same for the player, who pays for it, too.
std::string obstacle(const Player& player, const Tables::Row& next, const Goods& books,
                     const Tables& tables) {
    // Tells the first obstacle only, in the order level, books, silver.
    if (player.level < next.number("reqLevel")) return "到了" + next.text("reqLevel") + "级才能学。";
    if (const std::string lack = lackOf(books, player, tables); !lack.empty())
        return lack + "红叶林的咕咚卖书。";
    return player.silver < next.number("reqMoney3") ? "学这个要" + next.text("reqMoney3") + "银币。" : "";
}

// Success and refusal share one layout, result, text and owner, where the result is 0 or -1.
void answer(int result, const std::string& text, Whose whose, Reply& reply) {
    ByteWriter& out = reply.add(SkillLearnt);
    out.shortInt(result);
    out.text(text);
    out.byte(whose);
}

void refuse(const std::string& reason, Whose whose, Reply& reply) {
    constexpr int kRefused = -1;
    answer(kRefused, reason, whose, reply);
}

/// It also says which books the skill has cost, as players don't see that while they choose.
std::string newsOf(const Tables::Row& skill, int32_t level, const Goods& books, const Tables& tables) {
    constexpr int32_t kFirst = 1;
    const std::string name = "“" + skill.text("name") + "”";
    // Level 1 reads as learnt, and level 3 as raised to 3. The cost in books follows in both
    // cases.
    return (level == kFirst ? "学会了" + name : name + "升到了" + std::to_string(level) + "级") + "，用掉了" +
           std::to_string(books.count) + "本" + tables.row("tbl_item", books.id).text("name") + "。";
}

void learnAsPet(const Request& request, Player& player, World& world, Reply& reply) {
    Player after = player;
    // Refers into the copy, so that changes to the pet reach the player only through `become`.
    Pet& pet = petOf(after, request.integer<int32_t>(2));
    const auto skill = std::ranges::find(pet.skills, request.integer<int32_t>(3), &Skill::id);
    if (skill == pet.skills.end()) return refuse(pet.name + "还没有学会这个技能。", OfPet, reply);

    const Tables::Row row = skillRow(*skill, world.tables);
    // Taken from the row of the present level: going from 2 to 3 costs the books in row 2.
    const Goods books = booksFor(row);
    if (const std::string reason = obstacle(pet, *skill, books, player, world.tables); !reason.empty())
        return refuse(reason, OfPet, reply);
    // Only after the test above, which adds 1 to the level itself.
    skill->level++;
    // Built while `pet` and `skill` are valid: both point into `after`, which is moved from below.
    const std::string news = pet.name + "的" + newsOf(row, skill->level, books, world.tables);
    // The result needs no test, as `obstacle` has just found enough books in the bag.
    exchange(after, {books}, {}, world);
    become(player, std::move(after), world, reply);
    answer(0, news, OfPet, reply);
}

/// Players may begin with any skill of their job. Each level takes as many books as the first.
void learnAsPlayer(const Request& request, Player& player, World& world, Reply& reply) {
    const auto id = request.integer<int32_t>(2);
    const auto first = findSkill({.id = id, .level = 1}, world.tables);
    // Checked on level 1, so a skill of another job is an error even if the player somehow has it.
    if (!first || first->number("job") != player.job) throw Malformed("that isn't a skill of this job");

    Player after = player;
    auto skill = std::ranges::find(after.skills, id, &Skill::id);
    // A new skill starts at 0, so that the same increment serves both cases: 0 becomes 1, and 4
    // becomes 5.
    if (skill == after.skills.end()) skill = after.skills.insert(skill, Skill{.id = id, .level = 0});
    skill->level++;
    // Kept apart because `skill` points into `after`, which is gone when the news is written.
    const int32_t level = skill->level;
    // Looks up the level just reached in the copy. If there is none, the copy is dropped with its
    // raised level.
    const auto next = findSkill(*skill, world.tables);
    if (!next) return refuse(kHighestLevel, OfPlayer, reply);
    const Goods books = booksFor(*first);
    if (const std::string reason = obstacle(player, *next, books, world.tables); !reason.empty())
        return refuse(reason, OfPlayer, reply);
    // Can't fall below 0, since the test above compared the same price with the same silver.
    after.silver -= next->number("reqMoney3");
    exchange(after, {books}, {}, world);
    become(player, std::move(after), world, reply);
    answer(0, newsOf(*next, level, books, world.tables), OfPlayer, reply);
}

/// The first four that the request names, with 0 for a place that is free or whose skill can't be used.
std::vector<int32_t> orderIn(const Request& request, size_t count, const std::vector<Skill>& skills,
                             const Tables& tables) {
    constexpr size_t kFirst = 3;
    const std::vector<Skill> known = activeSkills(skills, tables);
    // The parentheses matter: they give that many zeros, where braces would give a single element.
    std::vector<int32_t> order(Pet::kAutomaticSkills);
    for (size_t i = 0; i < std::min(count, order.size()); i++) {
        const auto skill = std::ranges::find(known, request.integer<int32_t>(kFirst + i), &Skill::id);
        // An unknown skill leaves a gap, and the others don't move up: 7, 99, 12 without a usable
        // 99 gives 7, 0, 12, 0.
        if (skill != known.end()) order[i] = skill->id;
    }
    return order;
}

}  // namespace

void learnSkill(const Request& request, Player& player, World& world, Reply& reply) {
    if (ownerIn(request) == OfPlayer) return learnAsPlayer(request, player, world, reply);
    learnAsPet(request, player, world, reply);
}

/// The client sends this whenever the player leaves the page.
void orderSkills(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr size_t kFirst = 3;
    constexpr int32_t kNoPet = 0;
    const Whose whose = ownerIn(request);
    const auto count = request.integer<uint16_t>(2);
    // The pet's number follows the list, so its place depends on the count sent, even when that
    // exceeds the places used. With 4 skills in fields 3 to 6, the pet is in field 7.
    const int32_t petId = whose == OfPet ? request.integer<int32_t>(kFirst + count) : kNoPet;
    Player after = player;
    // Generic because players and pets are different types that both have `skills` and
    // `automaticSkills`. It must be given an owner inside `after`, or the change would bypass
    // `become`.
    const auto order = [&](auto& owner) {
        owner.automaticSkills = orderIn(request, count, owner.skills, world.tables);
    };
    if (whose == OfPet)
        order(petOf(after, petId));
    else
        order(after);
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(SkillsOrdered, whose);
    // The client gets back the number that it sent for a pet, and 0 for the player himself.
    out.integer(petId);
}

}  // namespace services
