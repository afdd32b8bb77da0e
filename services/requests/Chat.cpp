/*
 * Delivers a chat line to the people who should read it, and writes a player's report about
 * another to the log. chat() sends private lines through whisper() and the rest through say().
 * Both build a single packet with said() and hand that same packet to every receiver. Each returns
 * a text saying what stopped it, which chat() puts into the reply; an empty text means the line
 * went out.
 */
#include <algorithm>

#include "services/Log.h"
#include "services/Teams.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ControlId { Reported = 59, Said = 111 };
enum Channel { OnMap = 1, Private = 2, Everywhere = 3, InTeam = 4, InGuild = 5 };

/// Clients put it before each private line: "对", a link to the listener and "说:".
std::string headFor(const Player& listener) {
    return "对<a href='m_" + std::to_string(listener.id) + "_" + listener.name + "'>" + listener.name +
           "</a>说:";
}

// The head is dropped only when both its start and its end are found, so "对<a
// href='m_7_Bo'>Bo</a>说:hi" becomes "hi" and a line without a link stays whole. whisper() then
// writes a fresh head from the listener's own record, so the name in the client's head has no
// effect.
std::string withoutHead(const std::string& line) {
    const std::string end = "</a>说:";
    const size_t place = line.find(end);
    const bool hasHead = line.starts_with("对<a href='m_") && place != std::string::npos;
    return hasHead ? line.substr(place + end.size()) : line;
}

// The listener's id is written only for Private, between the text and the last byte, so other
// channels can leave the argument out.
ByteWriter said(int channel, const Player& speaker, const std::string& text, int32_t listener = 0) {
    constexpr int kPlainLine = 0;
    ByteWriter line;
    line.byte(channel);
    line.integer(speaker.id);
    line.text(speaker.name);
    line.byte(speaker.sex);
    line.text(text);
    if (channel == Private) line.integer(listener);
    line.byte(kPlainLine);
    ByteWriter out;
    out.shortInt(Said);
    out.section(line);
    return out;
}

/// Sends the line to these players. The speaker gets it with the answer to his request.
void tellEach(const std::vector<int32_t>& players, const ByteWriter& line, World& world) {
    for (const int32_t id : players)
        if (const World::Present player = world.playerInTheGame(id); player.session)
            world.tellUnlessAbsent(player, line);
}

/// The resident answers after a moment, as people do.
void letAnswer(const Player& resident, const Player& player, World& world) {
    constexpr int64_t kMoment = 1500;  // ms
    const std::string answer = world.residents.answerOf(resident.id);
    Session* session = world.playerInTheGame(player.id).session;
    // An empty answer means silence. The session is looked up as well because the push is queued
    // there, to go out after 1500 ms.
    if (answer.empty() || !session) return;
    session->pushes.push_back({said(Private, resident, headFor(player) + answer, player.id), kMoment});
}

/// Says something to one player. Returns why that can't be, or nothing.
std::string whisper(int32_t id, const std::string& text, const Player& player, World& world) {
    const Player* listener = world.accounts.player(id);
    if (!listener || !world.isOnline(*listener)) return "他现在不在。";
    const ByteWriter line = said(Private, player, headFor(*listener) + text, id);
    tellEach({player.id}, line, world);
    // A resident gets an answer queued instead of a packet. A player who whispers to himself has
    // already had his copy from the call above, so he is left out here and doesn't read the line
    // twice.
    if (isResident(*listener))
        letAnswer(*listener, player, world);
    else if (id != player.id)
        tellEach({id}, line, world);
    return "";
}

std::string say(int channel, const std::string& text, const Player& player, World& world) {
    const ByteWriter line = said(channel, player, text);
    switch (channel) {
        case OnMap:
            tellEach({player.id}, line, world);
            world.tellOthersOnMap(player, line);
            return "";
        case Everywhere:
            world.tellAll(line);
            return "";
        case InTeam:
            if (!player.team) return "你还没有队伍。";
            tellEach(player.team->members, line, world);
            return "";
        case InGuild:
            if (player.guild == 0) return "你还没有公会。";
            world.tellMembers(player.guild, line);
            return "";
        default:
            // Private ends up here too: chat() takes it to whisper() before say() is called.
            throw Malformed("nobody talks there");
    }
}

}  // namespace

/// The speaker reads his line when it comes back, or what is wrong with it.
void chat(const Request& request, Player& player, World& world, Reply& reply) {
    const auto channel = request.integer<int32_t>(1), listener = request.integer<int32_t>(2);
    const std::string line = request.hexText(3);
    const std::string text = channel == Private ? withoutHead(line) : line;
    // The length is checked without the head, so a long name in the link takes no room from what
    // is said.
    std::string fault = faultOfText(text, world.constants.number("MAX_CHAT_CHAR_SIZE", 100));
    if (fault.empty())
        fault =
            channel == Private ? whisper(listener, text, player, world) : say(channel, text, player, world);
    if (!fault.empty()) reply.addMessage(fault);
}

void report(const Request& request, Player& player, World& world, Reply& reply) {
    constexpr int kPlayer = 1;
    // A kind other than 1 breaks the protocol and throws, while an id that belongs to nobody gets
    // an ordinary refusal.
    if (request.integer<int32_t>(1) != kPlayer) throw Malformed("nothing else can be reported");
    const Player* other = world.accounts.player(request.integer<int32_t>(2));
    if (!other) return reply.fail(Reported, kNobodyLikeThat);
    log("%s (%d) reports %s (%d)", player.name.c_str(), player.id, other->name.c_str(), other->id);
    reply.succeed(Reported, kPlayer);
}

}  // namespace services
