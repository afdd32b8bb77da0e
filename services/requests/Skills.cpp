#include <algorithm>

#include "services/Progress.h"
#include "services/fights/Totals.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { SkillLearnt = 11, SkillsOrdered = 28 };
enum Whose { OfPlayer = 1, OfPet = 2 };

void requirePet(const Request& request) {
    if (request.integer<int32_t>(1) != OfPet) throw Malformed("only pets do that so far");
}

/// Why the pet can't have this skill on the next level now. Empty when it can.
std::string obstacle(const Pet& pet, const Skill& skill, const Goods& books, const Player& player,
                     const Tables& tables) {
    const auto next = findSkill({.id = skill.id, .level = skill.level + 1}, tables);
    if (!next) return "这个技能已经满级了。";
    if (pet.level < next->number("reqLevel"))
        return pet.name + "到了" + next->text("reqLevel") + "级才能学。";
    if (countInBag(player, books.id) < books.count)
        return "要有" + std::to_string(books.count) + "本“" + tables.row("tbl_item", books.id).text("name") +
               "”才行。";
    return "";
}

void answer(int result, const std::string& text, Reply& reply) {
    ByteWriter& out = reply.add(SkillLearnt);
    out.shortInt(result);
    out.text(text);
    out.byte(OfPet);
}

}  // namespace

/// One level more of something that a pet knows.
void learnSkill(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kRefused = -1;
    requirePet(request);
    Player after = player;
    Pet& pet = petOf(after, request.integer<int32_t>(2));
    const auto skill = std::ranges::find(pet.skills, request.integer<int32_t>(3), &Skill::id);
    if (skill == pet.skills.end()) return answer(kRefused, pet.name + "还没有学会这个技能。", reply);

    const Tables::Row row = skillRow(*skill, world.tables);
    const Goods books = {.id = row.number("reqItemID"), .count = row.number("reqItemCount")};
    if (const std::string reason = obstacle(pet, *skill, books, player, world.tables); !reason.empty())
        return answer(kRefused, reason, reply);
    skill->level++;
    const std::string news =
        pet.name + "的“" + row.text("name") + "”升到了" + std::to_string(skill->level) + "级。";
    exchange(after, {books}, {}, world);
    become(player, std::move(after), world, reply);
    answer(0, news, reply);
}

/// The client asks at each leave of a page, with 0 for a place that is free.
void orderSkills(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr size_t kFirst = 3;
    requirePet(request);
    const auto count = request.integer<uint16_t>(2);
    Player after = player;
    Pet& pet = petOf(after, request.integer<int32_t>(kFirst + count));
    const std::vector<Skill> known = activeSkills(pet.skills, world.tables);
    pet.automaticSkills.assign(Pet::kAutomaticSkills, 0);
    for (size_t i = 0; i < std::min<size_t>(count, Pet::kAutomaticSkills); i++) {
        const auto skill = std::ranges::find(known, request.integer<int32_t>(kFirst + i), &Skill::id);
        if (skill != known.end()) pet.automaticSkills[i] = skill->id;
    }
    const int32_t id = pet.id;
    become(player, std::move(after), world, reply);
    ByteWriter& out = reply.succeed(SkillsOrdered);
    out.text("");
    out.byte(OfPet);
    out.integer(id);
}

}  // namespace services
