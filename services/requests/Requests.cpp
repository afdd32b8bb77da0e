#include "services/requests/Requests.h"

#include <algorithm>

#include "services/Teams.h"

namespace services {

namespace {

using Anyone = void (*)(const Request&, World&, Reply&);
const std::map<int32_t, Anyone> kBeforeTheGame = {
    {1, listRegions}, {2, logIntoRegion}, {3, createPlayer}, {4, deletePlayer}, {5, logIntoGame},
};

using InTheGame = void (*)(const Request&, Player&, World&, Reply&);
const std::map<int32_t, InTheGame> kInTheGame = {
    // A line for each, so that a new one changes no other.
    // clang-format off
    {6, logOut},
    {8, changeBag},
    {9, move},
    {10, jump},
    {11, showCard},
    {12, showWorld},
    {13, beat},
    {14, learnSkill},
    {15, visitShop},
    {17, startBattle},
    {18, planRound},
    {20, chat},
    {22, changeTeam},
    {23, challenge},
    {24, changeFriends},
    {25, wakeUp},
    {26, findPath},
    {27, offerBlessings},
    {28, rename},
    {30, changeMission},
    {31, orderSkills},
    {32, sell},
    {33, listActivities},
    {34, manageDungeon},
    {35, listNeighbours},
    {36, showTargets},
    {37, donateOrTakeReward},
    {38, keepPets},
    {39, makeItem},
    {40, improveItem},
    {41, changeGems},
    {43, handleMail},
    {44, trade},
    {47, showNotice},
    {50, listPackages},
    {51, orderPackage},
    {53, redeemCode},
    {54, signIn},
    {55, climbLadder},
    {57, listPetsMet},
    {58, manageGuild},
    {59, pray},
    {60, takeOnlineGift},
    {61, report},
    {62, rankDamage},
    {100, cheat},
    // clang-format on
};

/// For as long as a request is answered.
class Answering {
public:
    Answering(const Player& player, Reply& reply, World& world) : m_world(world) {
        world.asker = {player.id, &reply};
    }
    ~Answering() { m_world.asker = {}; }
    Answering(const Answering&) = delete;
    Answering& operator=(const Answering&) = delete;

private:
    World& m_world;
};

/// With the reply that is being made, the player hears of all that has happened.
void startDelays(Session& session) {
    for (Push& push : session.pushes)
        if (push.due == 0) push.due = now() + push.delay;
}

}  // namespace

void answer(const Request& request, World& world, Reply& reply) {
    leaveAbsentBehind(world);
    endWars(world);
    if (const auto found = kBeforeTheGame.find(request.type); found != kBeforeTheGame.end())
        return found->second(request, world, reply);

    const bool hasBeenInTheGame = world.connection != 0 && request.session != 0;
    if (!hasBeenInTheGame) throw Malformed("its sender has never been in the game");
    Player* player = world.accounts.player(request.player);
    Session* session = world.session(request);
    if (!player || !session || session->isOver) {
        const bool hasComeBack = !world.connectedThrough(world.connection).empty();
        if (hasComeBack) throw Malformed("it is older than its sender's last login");
        return sendToLogin(reply);
    }
    if (session->connection == 0) showArrival({player}, world);  // the last connection was lost
    session->connection = world.connection;
    beginDayOfAll(world);

    // What has happened before the request comes before its answer.
    startDelays(*session);
    const auto isDue = [time = now()](const Push& push) { return push.due <= time; };
    const auto known = static_cast<std::ptrdiff_t>(session->pushes.size());
    for (const Push& push : session->pushes)
        if (isDue(push)) reply.add(push.control);
    const int32_t lastLetter = player->lastLetter;
    if (lastLetter != session->lastLetterKnown) announceMail(*player, reply);
    const Answering answering(*player, reply, world);
    if (const auto found = kInTheGame.find(request.type); found != kInTheGame.end())
        found->second(request, *player, world, reply);
    const auto end = session->pushes.begin() + known;
    session->pushes.erase(std::remove_if(session->pushes.begin(), end, isDue), end);
    session->lastLetterKnown = lastLetter;
    startDelays(*session);
}

}  // namespace services
