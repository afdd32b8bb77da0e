#pragma once

#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "services/parts/Donations.h"
#include "services/parts/DungeonBook.h"
#include "services/parts/GiftsTaken.h"
#include "services/parts/Mailbox.h"
#include "services/parts/OnlineGift.h"

namespace services {

/// All that the file of the players has of a player.
void Player::fields(auto&& visit) {
    ownFields(visit);
    // A new part gets a name in the file, as these two have.
    visit("daysWork", part<DaysWork>());
    visit("onlineGift", part<OnlineGift>());
    // The file is older than these parts. In it, their fields stand among the player's own.
    part<Donations>().fields(visit);
    part<DungeonBook>().fields(visit);
    part<GiftsTaken>().fields(visit);
    part<Mailbox>().fields(visit);
}

}  // namespace services
