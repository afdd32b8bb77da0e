/*
 * Counts the damage that players do and answers with the day's ranking. countDamage adds up the
 * damage in a fight's turns and stores it in the player's work of the day, and rankDamage reads it
 * back through damageOf, which takes the damage of residents from a list of their own.
 */
#include <algorithm>

#include "services/Progress.h"
#include "services/Records.h"
#include "services/fights/Fight.h"
#include "services/parts/DaysWork.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

struct Entry {
    const Player* player;
    int32_t damage;
};

int32_t damageOf(const Player& player, const World& world) {
    const DaysWork& work = player.part<DaysWork>();
    // The stored damage may be from an earlier day and then counts as 0; nothing is reset here.
    if (!isResident(player)) return work.day == today() ? work.worldBossDamage : 0;
    const std::vector<Resident>& people = world.residents.people;
    const auto resident = std::ranges::find(people, player.id, &Resident::id);
    return resident == people.end() ? 0 : resident->worldBossDamage;
}

std::vector<Entry> bestOfToday(World& world) {
    constexpr size_t kShown = 50;
    std::vector<Entry> entries;
    for (const Player* player : world.accounts.everybody())
        if (const int32_t damage = damageOf(*player, world); damage > 0) entries.push_back({player, damage});
    // The stable sort leaves players with equal damage in the order of everybody().
    std::ranges::stable_sort(entries, std::ranges::greater(), &Entry::damage);
    entries.resize(std::min(entries.size(), kShown));
    return entries;
}

}  // namespace

void rankDamage(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kRankingTold = 60, kShowRanking = 1;
    if (request.integer<int32_t>(1) != kShowRanking) throw Malformed("there is only a ranking");
    ByteWriter& out = reply.succeed(kRankingTold, kShowRanking);
    // The asker's own damage comes first, even if it is 0 or not among the best 50.
    out.integer(damageOf(player, world));
    // The rank is kept in the lambda and counts from 1, so the entries must be written in sorted
    // order.
    addList(out, bestOfToday(world), [rank = 0](const Entry& entry) mutable {
        ByteWriter record;
        record.shortInt(++rank);
        record.integer(entry.player->id);
        record.text(entry.player->name);
        record.byte(entry.player->level);
        record.byte(entry.player->job);
        record.byte(entry.player->sex);
        record.integer(entry.damage);
        return record;
    });
}

// Needs player.fight to be set. Turns of the player and of his pet count; effects of -120, +30 and
// -80 add up to 200, as healing is left out.
void countDamage(Player& player, const std::vector<Turn>& turns) {
    const int place = player.fight->placeOf(player.id);
    int32_t damage = 0;
    for (const Turn& turn : turns) {
        if (turn.actor != place && turn.actor != placeOfPet(place)) continue;
        for (const Effect& effect : turn.effects)
            if (effect.kind == Effect::HitPoints && effect.value < 0) damage -= effect.value;
    }
    earn(workOfToday(player).worldBossDamage, damage);
}

}  // namespace services
