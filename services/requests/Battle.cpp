#include "services/requests/Requests.h"

namespace services {

namespace {

enum ReplyId { BattleStarted = 13 };

}  // namespace

void startBattle(const Request&, Player&, World&, Reply& reply) {
    reply.fail(BattleStarted, kNoBattlesYet);
}

}  // namespace services
