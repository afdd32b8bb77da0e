/*
 * Carries out a player's team requests: changeTeam looks the operation up in kChanges, runs its
 * function and turns the returned text into a failure, or an empty text into the operation's
 * success message. Joining takes two requests, since apply or invite leaves a question in the
 * other player's session through ask, and the matching accept function must find and remove it
 * there before joinTeam runs. What was checked when asking is checked again when accepting, as
 * either side may have changed in between.
 */
#include "services/Teams.h"

#include <algorithm>

#include "services/requests/Requests.h"

namespace services {

namespace {

enum ControlId { TeamChanged = 19, Asked = 113 };
enum Operation {
    Apply = 1,
    Invite = 2,
    AcceptApplication = 3,
    AcceptInvitation = 4,
    Leave = 5,
    Expel = 6,
    Appoint = 7,
    Dissolve = 10
};

auto isThis(Question::Kind kind, int32_t about) {
    return [=](const Question& question) { return question.kind == kind && question.about == about; };
}

constexpr const char* kIsFull = "队伍已经满了。";

// A player without a team counts as having room, so he can invite before he has one. The test also
// keeps isFull from being called on a null team.
bool hasRoom(const Player& player) {
    return !player.team || !player.team->isFull();
}

// These functions return why the request can't be done, or nothing.

std::string apply(int32_t id, Player& player, World& world) {
    if (player.team) return "你已经有队伍了。";
    const std::vector<const Team*> teams = teamsOnMap(player, world);
    const auto team = std::ranges::find(teams, id, &Team::id);
    if (team == teams.end()) return "这支队伍已经走远了。";
    if ((*team)->isFull()) return kIsFull;
    const World::Present leader = world.neighbour(player, (*team)->leader);
    if (!leader.player) return kIsGone;
    ask(Question::Application, player, leader);
    return "";
}

std::string invite(int32_t id, Player& player, World& world) {
    if (!hasRoom(player)) return kIsFull;
    const World::Present other = world.neighbour(player, id);
    if (!other.player) return kIsGone;
    if (other.player->team) return "对方已经有队伍了。";
    ask(Question::Invitation, player, other);
    return "";
}

std::string acceptApplication(int32_t id, Player& player, World& world) {
    // The question is used up before the other checks, so after a refusal below the applicant has
    // to ask again.
    if (!takeQuestion(Question::Application, id, *world.playerInTheGame(player.id).session)) return kIsOver;
    const World::Present other = world.neighbour(player, id);
    if (!other.player) return kIsGone;
    if (other.player->fight) return "对方还在战斗里。";
    if (other.player->team) return "对方已经有队伍了。";
    if (!player.team || follows(player)) return "你已经不是队长了。";
    if (!hasRoom(player)) return kIsFull;
    joinTeam(*other.player, player, world);
    return "";
}

std::string acceptInvitation(int32_t id, Player& player, World& world) {
    if (!takeQuestion(Question::Invitation, id, *world.playerInTheGame(player.id).session)) return kIsOver;
    const World::Present other = world.neighbour(player, id);
    if (!other.player) return kIsGone;
    if (other.player->fight) return "对方还在战斗里。";
    if (player.team) return "你已经有队伍了。";
    // The inviter's team matters here, not the player's, and he may still have none, which hasRoom
    // accepts.
    if (!hasRoom(*other.player)) return kIsFull;
    joinTeam(player, *other.player, world);
    return "";
}

/// The player's follower with this id. Null when he has no such follower.
Player* findFollower(int32_t id, const Player& player, World& world) {
    // The id test keeps a leader from naming himself, so expel and appoint reach other members
    // only.
    const bool isMember = player.team && !follows(player) && id != player.id &&
                          std::ranges::find(player.team->members, id) != player.team->members.end();
    return isMember ? world.accounts.player(id) : nullptr;
}

constexpr const char* kDoesNotLead = "只有队长才能这样做。";

std::string leave(int32_t team, Player& player, World& world) {
    // The request names the team, so one sent about a former team does not take the player out of
    // his present one.
    if (!player.team || player.team->id != team) return "你不在这支队伍里。";
    leaveTeam(player, world);
    return "";
}

std::string expel(int32_t id, Player& player, World& world) {
    Player* follower = findFollower(id, player, world);
    if (!follower) return kDoesNotLead;
    leaveTeam(*follower, world, player.name + "请你先离队了，下次再一起玩吧。");
    return "";
}

std::string appoint(int32_t id, Player& player, World& world) {
    const Player* follower = findFollower(id, player, world);
    if (!follower) return kDoesNotLead;
    appointLeader(*follower, world);
    return "";
}

std::string dissolve(int32_t team, Player& player, World& world) {
    if (!player.team || player.team->id != team || follows(player)) return kDoesNotLead;
    dissolveTeam(player, world);
    return "";
}

struct Change {
    Operation operation;
    // The id is a team for apply, leave and dissolve, and a player for the others.
    std::string (*make)(int32_t id, Player& player, World& world);
    const char* success;
};
constexpr Change kChanges[] = {
    {Apply, apply, "申请发出去了，等队长答应吧。"},
    {Invite, invite, "邀请发出去了，等对方答应吧。"},
    {AcceptApplication, acceptApplication, "新伙伴加入了队伍！"},
    {AcceptInvitation, acceptInvitation, "你加入了队伍！"},
    {Leave, leave, "你离开了队伍。"},
    {Expel, expel, "对方离开了队伍。"},
    {Appoint, appoint, "队伍换了队长。"},
    {Dissolve, dissolve, "队伍解散了。"},
};

}  // namespace

void changeTeam(const Request& request, Player& player, World& world, Reply& reply) {
    const auto* change = std::ranges::find(kChanges, request.integer<int32_t>(1), &Change::operation);
    if (change == std::end(kChanges)) throw Malformed("teams can't do that");
    const std::string obstacle = change->make(request.integer<int32_t>(2), player, world);
    if (!obstacle.empty()) return reply.fail(TeamChanged, obstacle);
    reply.succeed(TeamChanged).text(change->success);
}

// A question is pushed only once it is stored, so that the other player's answer can find it.
// Within the pause nothing is sent, and the caller isn't told.
void ask(Question::Kind question, const Player& player, const World::Present& other) {
    if (!putQuestion(question, player.id, *other.session)) return;
    ByteWriter record;
    record.integer(0);
    record.integer(player.id);
    record.text(player.name);
    record.integer(other.player->id);
    record.byte(question);
    ByteWriter push;
    push.shortInt(Asked);
    push.section(record);
    other.session->pushes.push_back({push});
}

// Stores a question in place of an earlier one of the same kind about the same player. One stored
// at 5,000 blocks a repeat at 14,999, while at 15,000 it is replaced and the pause starts afresh.
// A blocked repeat doesn't prolong the pause, and an answered question no longer blocks anything.
bool putQuestion(Question::Kind kind, int32_t about, Session& session) {
    constexpr int64_t kPause = 10'000;
    const auto same = std::ranges::find_if(session.questions, isThis(kind, about));
    if (same != session.questions.end() && now() < same->time + kPause) return false;
    takeQuestion(kind, about, session);
    session.questions.push_back({kind, about, now()});
    return true;
}

// Removing and testing are one step, so a stored question can be accepted just once.
bool takeQuestion(Question::Kind kind, int32_t about, Session& session) {
    return std::erase_if(session.questions, isThis(kind, about)) > 0;
}

}  // namespace services
