#include "services/requests/Requests.h"

namespace services {

namespace {

using Anyone = void (*)(const Request&, World&, Reply&);
const std::map<int32_t, Anyone> kBeforeTheGame = {
    {1, listRegions}, {2, logIntoRegion}, {3, createPlayer}, {4, deletePlayer}, {5, logIntoGame},
};

using InTheGame = void (*)(const Request&, Player&, World&, Reply&);
const std::map<int32_t, InTheGame> kInTheGame = {
    {6, logOut}, {9, move}, {10, jump}, {12, showWorld}, {13, beat},
};

}  // namespace

void answer(const Request& request, World& world, Reply& reply) {
    if (const auto found = kBeforeTheGame.find(request.type); found != kBeforeTheGame.end())
        return found->second(request, world, reply);

    Player* player = world.accounts.player(request.player);
    const Session* session = world.session(request);
    if (!player || !session || session->isOver) throw Malformed("its sender isn't in the game");
    if (const auto found = kInTheGame.find(request.type); found != kInTheGame.end())
        found->second(request, *player, world, reply);
}

}  // namespace services
