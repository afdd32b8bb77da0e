/*
 * Takes a request to the function that answers it and wraps the news that waits for its sender
 * around that call. `answer` first lets world-wide affairs that have run out end, whoever asks.
 * Login requests then go straight to their function, while the others need a player and a live
 * session. For those, news that is due is written first, then the function from `kInTheGame` runs,
 * and only afterwards is the delivered news erased from the session. Two tables map request
 * numbers to functions, and the second also says which requests are refused during a fight.
 */
#include "services/requests/Requests.h"

#include <algorithm>
#include <ranges>

#include "services/Progress.h"
#include "services/Teams.h"
#include "services/parts/Mailbox.h"

namespace services {

using AnswerToAnyone = void(const Request&, World&, Reply&);
using AnswerToPlayer = void(const Request&, Player&, World&, Reply&);

// A line for each file, so that a new one changes no other.
// clang-format off
AnswerToAnyone listRegions, logIntoRegion, createPlayer, deletePlayer, logIntoGame;  // Login.cpp
AnswerToPlayer changeBag, sell;                                                      // Bag.cpp
AnswerToPlayer startBattle, planRound, challenge, wakeUp;                            // Battle.cpp
AnswerToPlayer donateOrTakeReward, pray, offerBlessings;                             // Blessing.cpp
AnswerToPlayer chat, report;                                                         // Chat.cpp
AnswerToPlayer cheat;                                                                // Cheats.cpp
AnswerToPlayer manageDungeon;                                                        // Dungeons.cpp
AnswerToPlayer makeItem, improveItem, changeGems;                                    // Forge.cpp
AnswerToPlayer changeFriends;                                                        // Friends.cpp
AnswerToPlayer climbLadder;                                                          // Ladder.cpp
AnswerToPlayer handleMail;                                                           // Mail.cpp
AnswerToPlayer changeMission;                                                        // Missions.cpp
AnswerToPlayer rename;                                                               // Names.cpp
AnswerToPlayer listNeighbours, showCard;                                             // Neighbours.cpp
AnswerToPlayer showTargets, listActivities, redeemCode, showNotice;                  // Offers.cpp
AnswerToPlayer keepPets, listPetsMet;                                                // Pets.cpp
AnswerToPlayer logOut, beat, move, jump, showWorld, findPath;                        // Presence.cpp
AnswerToPlayer listPackages, orderPackage;                                           // Recharge.cpp
AnswerToPlayer signIn, takeOnlineGift;                                               // Rewards.cpp
AnswerToPlayer visitShop;                                                            // Shops.cpp
AnswerToPlayer learnSkill, orderSkills;                                              // Skills.cpp
AnswerToPlayer changeTeam;                                                           // Teams.cpp
AnswerToPlayer trade;                                                                // Trade.cpp
AnswerToPlayer rankDamage;                                                           // WorldBoss.cpp
// clang-format on

namespace {

// Looked up first and answered without a player or session, so these functions can't count on
// either. News that waits isn't delivered with them.
const std::map<int32_t, AnswerToAnyone*> kBeforeTheGame = {
    {1, listRegions}, {2, logIntoRegion}, {3, createPlayer}, {4, deletePlayer}, {5, logIntoGame},
};

/// When a request may come.
enum When {
    // No fight is looked for, so a function listed like this must cope with a player who is
    // fighting.
    AtAnyTime,
    NotInFights,  ///< It would end the player's fight, or change its sides.
};

struct InTheGame {
    AnswerToPlayer* answer;
    When when;
};
// A number with no line here or above, such as 7 or 16, gets no answer of its own, though news may
// still fill the reply. `manageGuild` isn't among the declarations above because Requests.h has
// it.
const std::map<int32_t, InTheGame> kInTheGame = {
    // A line for each, so that a new one changes no other.
    // clang-format off
    {6, {logOut, AtAnyTime}},
    {8, {changeBag, AtAnyTime}},
    {9, {move, AtAnyTime}},
    {10, {jump, NotInFights}},
    {11, {showCard, AtAnyTime}},
    {12, {showWorld, AtAnyTime}},
    {13, {beat, AtAnyTime}},
    {14, {learnSkill, AtAnyTime}},
    {15, {visitShop, AtAnyTime}},
    {17, {startBattle, AtAnyTime}},
    {18, {planRound, AtAnyTime}},
    {20, {chat, AtAnyTime}},
    {22, {changeTeam, NotInFights}},
    {23, {challenge, AtAnyTime}},
    {24, {changeFriends, AtAnyTime}},
    {25, {wakeUp, NotInFights}},
    {26, {findPath, AtAnyTime}},
    {27, {offerBlessings, AtAnyTime}},
    {28, {rename, AtAnyTime}},
    {30, {changeMission, AtAnyTime}},
    {31, {orderSkills, AtAnyTime}},
    {32, {sell, AtAnyTime}},
    {33, {listActivities, AtAnyTime}},
    {34, {manageDungeon, AtAnyTime}},
    {35, {listNeighbours, AtAnyTime}},
    {36, {showTargets, AtAnyTime}},
    {37, {donateOrTakeReward, AtAnyTime}},
    {38, {keepPets, AtAnyTime}},
    {39, {makeItem, AtAnyTime}},
    {40, {improveItem, AtAnyTime}},
    {41, {changeGems, AtAnyTime}},
    {43, {handleMail, AtAnyTime}},
    {44, {trade, AtAnyTime}},
    {47, {showNotice, AtAnyTime}},
    {50, {listPackages, AtAnyTime}},
    {51, {orderPackage, AtAnyTime}},
    {53, {redeemCode, AtAnyTime}},
    {54, {signIn, AtAnyTime}},
    {55, {climbLadder, AtAnyTime}},
    {57, {listPetsMet, AtAnyTime}},
    {58, {manageGuild, AtAnyTime}},
    {59, {pray, AtAnyTime}},
    {60, {takeOnlineGift, AtAnyTime}},
    {61, {report, AtAnyTime}},
    {62, {rankDamage, AtAnyTime}},
    {100, {cheat, NotInFights}},
    // clang-format on
};

void answerInTheGame(const Request& request, Player& player, World& world, Reply& reply) {
    const auto found = kInTheGame.find(request.type);
    if (found == kInTheGame.end()) return;
    // The binding `answer` hides the function of the same name within this body.
    const auto& [answer, when] = found->second;
    // Those who go with the player count too, since such a request would affect their fights as
    // well. For `AtAnyTime` the party stays empty, so nobody's fight can stand in the way.
    const Party party = when == NotInFights ? partyOf(player, world) : Party();
    const std::string obstacle =
        obstacleOf(party, [](const Player& each) { return each.fight ? kIsFighting : ""; });
    if (!obstacle.empty()) return reply.addMessage(obstacle);
    answer(request, player, world, reply);
}

/// Sets `World::asker` while a request is answered.
class Answering {
public:
    Answering(const Player& player, Reply& reply, World& world) : m_world(world) {
        // Points to a reply that belongs to the caller, so it mustn't outlast the request.
        world.asker = {player.id, &reply};
    }
    // Also runs when the answering function throws, so that no pointer to a finished reply stays
    // in the world.
    ~Answering() { m_world.asker = {}; }
    Answering(const Answering&) = delete;
    Answering& operator=(const Answering&) = delete;

private:
    World& m_world;
};

/// The delays of news begin with the first reply after it.
void startDelays(Session& session) {
    // A `due` of 0 means that the delay hasn't begun. News with a delay of 500 gets now + 500, and
    // later calls leave that moment alone.
    for (Push& push : session.pushes)
        if (push.due == 0) push.due = now() + push.delay;
}

}  // namespace

void answer(const Request& request, World& world, Reply& reply) {
    leaveAbsentBehind(world);
    endWars(world);
    endBlessings(world);
    clearBattlefields(world);
    if (const auto found = kBeforeTheGame.find(request.type); found != kBeforeTheGame.end())
        return found->second(request, world, reply);

    const bool hasBeenInTheGame = world.connection != 0 && request.session != 0;
    // Without a connection or a session number there is nobody to send back to the title, so this
    // is an error and not a reply.
    if (!hasBeenInTheGame) throw Malformed("its sender has never been in the game");
    Player* player = world.accounts.player(request.player);
    Session* session = world.session(request);
    if (!player || !session || session->isOver) {
        // Somebody is in the game through this connection, so the request comes from before that
        // login. Sending the client to the title would interrupt the game that is running now.
        const bool hasComeBack = !world.connectedThrough(world.connection).empty();
        if (hasComeBack) throw Malformed("it is older than its sender's last login");
        return sendToLogin(reply);
    }
    // Comes before the news is collected, so that what it queues for this player can still go out
    // with this reply.
    beginDayOfAll(world);

    // What has happened before the request comes before its answer.
    startDelays(*session);
    // The time is taken once and kept. The same test later chooses what to erase, and with a newer
    // time it would also erase news that fell due meanwhile and was never written.
    const auto isDue = [time = now()](const Push& push) { return push.due <= time; };
    constexpr std::ptrdiff_t kMostAtOnce = 30'000;  // a reply counts its controls in 16 bits
    // Marks how far the list is considered now. With 30,500 entries, the last 500 wait for a later
    // reply, as does whatever is appended while the request is answered.
    const std::ptrdiff_t known = std::min(std::ssize(session->pushes), kMostAtOnce);
    for (const Push& push : session->pushes | std::views::take(known))
        if (isDue(push)) reply.add(push.control);
    // Noted before the request is answered: a letter that arrives during it differs from this
    // number and is announced with the next reply.
    const int32_t lastLetter = player->part<Mailbox>().lastLetter;
    if (lastLetter != session->lastLetterKnown) announceMail(*player, reply);
    // Needs a name: an unnamed object would be destroyed at once, and `asker` would be empty
    // during the call below.
    const Answering answering(*player, reply, world);
    answerInTheGame(request, *player, world, reply);
    // Computed only now, since the answer may have appended news and moved the vector's memory. If
    // the answer throws, this isn't reached, and the news stays in the session.
    const auto end = session->pushes.begin() + known;
    session->pushes.erase(std::remove_if(session->pushes.begin(), end, isDue), end);
    session->lastLetterKnown = lastLetter;
    // Starts the delays of what the answer itself has queued, counted from this reply.
    startDelays(*session);
}

}  // namespace services
