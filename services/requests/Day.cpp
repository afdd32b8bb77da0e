/*
 * Starts a new day for players by clearing what is counted per day. beginDay() changes the record
 * alone; beginDayOfAll() applies it to a copy for each connected player, adopts the copy and sends
 * him the changes.
 */
#include "services/Progress.h"
#include "services/TryForEach.h"
#include "services/parts/DaysWork.h"
#include "services/parts/Donations.h"
#include "services/parts/DungeonBook.h"
#include "services/parts/OnlineGift.h"
#include "services/requests/Requests.h"

namespace services {

void beginDay(Player& player, const Tables& tables) {
    player.part<DaysWork>() = {.day = today()};
    player.part<OnlineGift>() = firstOnlineGift(tables);
    player.part<Donations>() = {};
    player.energyBought = 0;
    // Level and reward flag stay, so a reward earned yesterday can still be taken today.
    for (DungeonProgress& progress : player.part<DungeonBook>().dungeons)
        progress.tries = progress.bought = 0;
}

void beginDayOfAll(World& world) {
    tryForEach(world.connected(), [&](const World::Present& each) {
        Player& player = *each.player;
        // beginDay() sets this day, so a second call on the same day passes him over.
        if (player.part<DaysWork>().day == today()) return;
        Player after = player;
        beginDay(after, world.tables);
        Reply news;
        become(player, std::move(after), world, news);
        for (const DungeonProgress& progress : player.part<DungeonBook>().dungeons)
            tellProgress(progress, news);
        announceRewards(player, world, news);
        each.session->waitsSince = now();
        world.tell(player, news);
    });
}

}  // namespace services
