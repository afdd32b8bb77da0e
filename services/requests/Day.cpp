#include "services/Progress.h"
#include "services/requests/Requests.h"

namespace services {

void beginDay(Player& player, const Tables& tables) {
    player.daysWork = {.day = today()};
    player.onlineGift = firstOnlineGift(tables);
    player.energyBought = 0;
    player.donations = player.rewardedDonations = 0;
    for (DungeonProgress& progress : player.dungeons) progress.tries = progress.bought = 0;
}

void beginDayOfAll(World& world) {
    for (const World::Present& each : world.connected()) {
        Player& player = *each.player;
        if (player.daysWork.day == today()) continue;
        Player after = player;
        beginDay(after, world.tables);
        Reply news;
        become(player, std::move(after), world, news);
        for (const DungeonProgress& progress : player.dungeons) tellProgress(progress, news);
        announceRewards(player, world, news);
        each.session->waitsSince = now();
        world.tell(player, news);
    }
}

}  // namespace services
