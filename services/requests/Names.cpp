/*
 * Renames players, guilds and pets for the price of an item, and checks names and texts for other
 * requests too, such as new players and letters. rename tries everything on a copy of the player:
 * the name must be good and the item must be there before become makes the change real. Guilds
 * take their own path through renameGuild, since their name isn't part of the player. The checks
 * return the text of a refusal, or an empty one when nothing is wrong.
 */
#include <Poco/TextIterator.h>
#include <Poco/UTF8Encoding.h>
#include <Poco/Unicode.h>

#include <algorithm>

#include "services/Guilds.h"
#include "services/Progress.h"
#include "services/requests/Requests.h"

namespace services {

namespace {

enum ControlId { Renamed = 25, NameChanged = 122 };
enum Whose { OfPlayer = 1, OfGuild = 2, OfPet = 3 };

/// Other signs could be read as markup: the client's texts have links and colours.
bool hasOnlyLettersAndDigits(const std::string& name) {
    // An empty name passes, so the callers check the length as well. The iterator made without an
    // encoding marks the end.
    const Poco::UTF8Encoding utf8;
    for (Poco::TextIterator letter(name, utf8); letter != Poco::TextIterator(name); ++letter)
        if (!Poco::Unicode::isAlpha(*letter) && !Poco::Unicode::isDigit(*letter)) return false;
    return true;
}

// Counts characters, not bytes: two Chinese characters take six bytes in UTF-8 and give 2.
int lengthOf(const std::string& text) {
    const Poco::UTF8Encoding utf8;
    int length = 0;
    for (Poco::TextIterator letter(text, utf8); letter != Poco::TextIterator(text); ++letter) length++;
    return length;
}

/// The game's font has room for seven Chinese characters, or twice as many Latin ones.
bool isGoodName(const std::string& name) {
    constexpr int kNameWidth = 14;
    // Bytes below 0x80 are whole characters in UTF-8. Without the cast, a signed char would make
    // the bytes of Chinese characters negative and count them too.
    const auto latin = static_cast<int>(
        std::ranges::count_if(name, [](char byte) { return static_cast<unsigned char>(byte) < 0x80; }));
    // Each character counts 2, less 1 if it is a single byte. Two Chinese characters and \"ab\"
    // give 2 * 4 - 2 = 6, and seven Chinese ones give just the 14 allowed.
    const int width = 2 * lengthOf(name) - latin;
    return hasOnlyLettersAndDigits(name) && width > 0 && width <= kNameWidth;
}

/// The item that a new name costs: one for players, one for guilds, and one for pets.
int32_t tagFor(int32_t whose) {
    // In the order of Whose, which starts at 1. The check below keeps the index within the table,
    // and rename relies on it to turn away other values.
    constexpr int32_t kTags[] = {60000003, 60000005, 60000004};
    if (whose < OfPlayer || whose > OfPet) throw Malformed("nothing else has a name");
    return kTags[whose - 1];
}

std::string askFor(const Goods& tag, const World& world) {
    return "要有一块" + world.tables.row("tbl_item", tag.id).text("name") + "才行。";
}

ByteWriter newName(Whose whose, int32_t id, const std::string& name) {
    ByteWriter out;
    out.shortInt(NameChanged);
    out.byte(whose);
    out.integer(id);
    out.text(name);
    return out;
}

void showName(const Player& player, World& world, Reply& reply) {
    const ByteWriter out = newName(OfPlayer, player.id, player.name);
    reply.add(out);
    // The player's own client gets the name with the reply, the others on the map get it
    // separately.
    world.tellOthersOnMap(player, out);
}

void renameGuild(const std::string& name, const Goods& tag, Player& player, World& world, Reply& reply) {
    Guild* guild = guildOf(player, world);
    Player after = player;
    if (!guild || player.guildTitle != Leader) return reply.fail(Renamed, "只有会长才能给公会改名。");
    if (const std::string fault = faultOfGuildName(name, world); !fault.empty())
        return reply.fail(Renamed, fault);
    if (!exchange(after, {tag}, {}, world)) return reply.fail(Renamed, askFor(tag, world));
    become(player, std::move(after), world, reply);
    // The guild lies outside the copy, so it is renamed after the payment, when nothing can be
    // refused any more.
    guild->name = name;
    world.tellAll(newName(OfGuild, guild->id, name));
    reply.succeed(Renamed, OfGuild);
}

}  // namespace

std::string faultOfName(const std::string& name) {
    return isGoodName(name) ? "" : "名字要用一到七个汉字，或者字母和数字。";
}

std::string faultOfGuildName(const std::string& name, const World& world) {
    constexpr int kLongest = 8;
    // Guild names are limited by characters, whatever their width, so eight Chinese ones fit here
    // though a player may have seven.
    const int length = lengthOf(name);
    if (length == 0 || length > kLongest || !hasOnlyLettersAndDigits(name))
        return "公会的名字要用一到八个字，不能有符号。";
    const std::vector<Guild>& guilds = world.accounts.commons.guilds;
    // The guild's own present name counts as taken too.
    return std::ranges::find(guilds, name, &Guild::name) == guilds.end() ? "" : "已经有公会叫这个名字了。";
}

// The limit itself is still allowed: with 140, a text of 140 characters passes and one of 141
// doesn't.
std::string faultOfText(const std::string& text, int longest) {
    const int length = lengthOf(text);
    if (length == 0) return "什么都还没有写。";
    return length > longest ? "太长了，最多" + std::to_string(longest) + "个字。" : "";
}

void rename(const Request& request, Player& player, World& world, Reply& reply) {
    const auto whose = request.integer<int32_t>(1), id = request.integer<int32_t>(2);
    const std::string name = request.text(3);
    const Goods tag{.id = tagFor(whose), .count = 1};
    Player after = player;
    if (whose == OfGuild) return renameGuild(name, tag, player, world, reply);
    (whose == OfPet ? petOf(after, id).name : after.name) = name;
    // The copy already has the new name here, but a refusal drops the copy, so the order does no
    // harm. Names must be unique among players, while pets may share one.
    if (const std::string fault = faultOfName(name); !fault.empty()) return reply.fail(Renamed, fault);
    if (whose == OfPlayer && world.accounts.playerNamed(name)) return reply.fail(Renamed, kNameIsTaken);
    if (!exchange(after, {tag}, {}, world)) return reply.fail(Renamed, askFor(tag, world));

    become(player, std::move(after), world, reply);
    // showName reads the name from the player, so it has to follow become.
    if (whose == OfPlayer) showName(player, world, reply);
    // Just the main pet's new name is shown this way.
    if (whose == OfPet && id == player.battlePets.at(Player::kMainPet)) showCompanion(player, id, world);
    reply.succeed(Renamed, whose);
}

}  // namespace services
