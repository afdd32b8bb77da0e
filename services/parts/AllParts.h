#pragma once

#include "services/Player.h"
#include "services/parts/DaysWork.h"
#include "services/parts/Donations.h"
#include "services/parts/DungeonBook.h"
#include "services/parts/GiftsTaken.h"
#include "services/parts/Mailbox.h"
#include "services/parts/OnlineGift.h"

namespace services {

/// All that the file of the players holds of one.
void Player::fields(auto&& visit) {
    ownFields(visit);
    // A new part has a name, as these two.
    visit("daysWork", part<DaysWork>());
    visit("onlineGift", part<OnlineGift>());
    // The file is older than the parts: the fields of these stand among the player's own.
    part<Donations>().fields(visit);
    part<DungeonBook>().fields(visit);
    part<GiftsTaken>().fields(visit);
    part<Mailbox>().fields(visit);
}

}  // namespace services
