/*
 * Plays clients against the game's servers and compares the replies, often byte for byte in hex. A
 * test usually starts Services, brings in players as Visitor objects and sends requests in which p
 * is the player, s the session, d the message and sn the request's number. A few tests do without
 * sockets and work on a World, some of them through a Game, so that they can choose connection
 * numbers and look at the players themselves. A reply is the number in four bytes, the count of
 * controls in two, and then each control behind its length in four bytes; visitor.ask() returns it
 * without the first four.
 */
#include <sys/stat.h>

#include <fstream>
#include <limits>
#include <memory>

#include "services/Game.h"
#include "services/Newcomer.h"
#include "services/Player.h"
#include "services/World.h"
#include "services/fights/Fight.h"
#include "services/parts/Mailbox.h"
#include "services/requests/Requests.h"
#include "tests/PackedWorld.h"
#include "tests/services/Visitor.h"
#include "tests/support/Patience.h"
#include "tests/support/TemporaryFolder.h"

using services::Services;
using services::Trouble;

namespace {

const Services::Settings kSettings{.world = packedWorld()};

// Gives the hex of a whole reply: the number in four bytes, then the controls, which are in hex
// already. Just the last of the four bytes is filled, so the number has to be below 256; 1 gives
// 00000001.
std::string withNumber(int number, const std::string& controls) {
    return hex(std::string{0, 0, 0, static_cast<char>(number)}) + controls;
}

/// The last 10 bytes of a world update: map and cell.
std::string placeIn(const std::string& reply) {
    // Four bytes that are zero in these tests, the map twice in two bytes each, then x and y in
    // one byte each: 0000000003E903E91419 is map 1001 at 20,25. This needs the control with the
    // place to be the last one in the reply.
    return hex(reply.substr(reply.size() - 10));
}

TEST(GameServer, NamesTheRegionAndItsAddresses) {
    const Services services(kSettings);
    const std::string name = "晨风原野";
    const std::string address = "127.0.0.1:" + std::to_string(services.gamePort());
    // A text is its length in two bytes and then its bytes. Just the lower byte of the length is
    // filled, which is enough for texts below 256 bytes.
    const auto text = [](const std::string& text) {
        return hex({0, static_cast<char>(text.size())}) + hex(text);
    };
    // Lengths count bytes and not hex digits, so each layer is turned back into bytes before
    // withLength() puts its four bytes in front, first for the region and then for the control
    // around it.
    const std::string region = text("a") + text(name) + text(services.regionUrl()) + text(address) + "00";
    const std::string list = "00010001" + hex(PlainClient::withLength(unhex(region)));

    EXPECT_EQ(hex(bodyOf(getPage(services.webPort(), "/e/h?p=0&s=0&d=1&t=0&sn=1"))),
              withNumber(1, "0001" + hex(PlainClient::withLength(unhex(list)))));
}

TEST(GameServer, BringsANewCharacterToTheVillage) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");

    Wire reply(visitor.ask("12"));
    EXPECT_EQ(reply.number(2), 1);
    Wire world = reply.section();
    // The control's id, 0068, and four more bytes. Each read goes on where the last one ended, so
    // the order of these lines is the layout of the control.
    EXPECT_EQ(hex(world.take(6)), "006800000003");
    Wire player = world.section();
    EXPECT_EQ(player.number(4), visitor.player);
    EXPECT_EQ(player.text(), "小麦");
    EXPECT_EQ(player.text(), visitor.user);
    EXPECT_EQ(hex(world.take(4)), "00000000");                             // nobody else, no teams
    EXPECT_EQ(hex(world.section().take(12)), "000000000000000000000000");  // an ordinary map
    EXPECT_EQ(hex(world.take(8)), "0000000003E903E9");                     // 1001 twice
    EXPECT_EQ(hex(world.take(2)), "1419");                                 // the entry: 20,25
    EXPECT_EQ(world.left(), 0u);
}

TEST(GameServer, GivesNobodyTheNumberOfADeletedCharacter) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string proof = ":" + visitor.user + ":" + std::to_string(visitor.loginSession);
    // Twenty hex digits come before the first control: four bytes of number, two of count and four
    // of length. Behind them are the control's id, 0006, and its result, 0000; a refusal has FFFF
    // there.
    EXPECT_EQ(hex(visitor.askRegion("4:" + std::to_string(visitor.player) + proof)).substr(20, 8),
              "00060000");
    EXPECT_GT(Visitor(services, "栗子").player, visitor.player) << "his tutorials would count as done";
}

TEST(GameServer, AnswersHeartbeats) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string reply = hex(visitor.ask("13:0"));
    // One control of 10 bytes: its id, 0011, and eight bytes of time, of which the upper four are
    // still zero. With two bytes of count and four of length that makes 16 bytes, or 32 digits.
    EXPECT_EQ(reply.substr(0, 24), "00010000000A001100000000");
    EXPECT_EQ(reply.size(), 32u);  // and the time
}

TEST(GameServer, MovesAndJumps) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string village = "0000000003E903E9";
    const std::string forest = "0000000003EE03EE";
    const std::string nothing = "0000";

    // 65602537 is 0x03E903E9, map 1001 in both halves. A step gets an empty reply whether it
    // counts or not, so it takes request 12 to see where he stands.
    EXPECT_EQ(hex(visitor.ask("9:65602537:20:24")), nothing);
    EXPECT_EQ(placeIn(visitor.ask("12")), village + "1418");
    EXPECT_EQ(hex(visitor.ask("9:65602537:0:45")), nothing);  // water
    EXPECT_EQ(hex(visitor.ask("9:65602537:-1:300")), nothing);
    EXPECT_EQ(hex(visitor.ask("9:5:20:23")), nothing);  // another map
    EXPECT_EQ(placeIn(visitor.ask("12")), village + "1418");

    const std::string jumped = visitor.ask("10:0:1006:21:44");
    // Two controls: the first has four bytes, the id 0008 and the result 0000, and the second is
    // the new world, whose end placeIn() reads.
    EXPECT_EQ(hex(jumped.substr(0, 10)), "00020000000400080000");
    EXPECT_EQ(placeIn(jumped), forest + "152C");
    EXPECT_EQ(placeIn(visitor.ask("10:0:1006:21:43")), forest + "152B");  // there already

    // No such map; no way from here to the town; only VIPs fly.
    for (const char* jump : {"10:0:999:1:1", "10:0:1009:4:34", "10:4:1001:20:24"})
        EXPECT_EQ(hex(visitor.ask(jump)).substr(12, 8), "0008FFFF") << jump;
    // None of the refused jumps has moved him: 2B is still y 43.
    EXPECT_EQ(placeIn(visitor.ask("12")), forest + "152B");

    EXPECT_EQ(placeIn(visitor.ask("10:0:1001:2:0")), village + "1419");  // not on a tree: at the entry

    // He goes back to the forest first, since he stands at the village's entry already and going
    // home from there would show nothing.
    EXPECT_EQ(placeIn(visitor.ask("10:0:1006:21:44")), forest + "152C");
    EXPECT_EQ(placeIn(visitor.ask("25:2")), village + "1419") << "home";
}

TEST(GameServer, LetsVipsFlyWhereTheirLevelAllows) {
    Services services(kSettings);
    // Returns the id and the result of the jump's first control. Settling comes first, so that the
    // visitor enters with the new level; he lives for just this one request. The VIP level is the
    // same both times, which leaves the level to decide.
    const auto fly = [&](int level) {
        services.settle("小麦", [=](services::Player& player) {
            player.vipLevel = 1;
            player.level = level;
        });
        return hex(Visitor(services, "小麦").ask("10:4:1009:4:34")).substr(12, 8);
    };
    EXPECT_EQ(fly(4), "0008FFFF");
    EXPECT_EQ(fly(5), "00080000");
}

TEST(GameServer, KnowsTheWayAcrossTheMaps) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string found = "001700000000";
    // A route is the number of maps in two bytes and then each map in four, both ends included:
    // 0003, 000003EE, 000003E9, 000003F1 is 1006, 1001, 1009. Staying on a map is a route of one.
    // An unknown map at either end gives a route of none, behind the same first bytes as a
    // success.
    const std::pair<const char*, const char*> cases[] = {
        {"26:1006:1009", "0003000003EE000003E9000003F1"},
        {"26:1001:1006", "0002000003E9000003EE"},
        {"26:1001:1001", "0001000003E9"},
        {"26:1001:999", "0000"},
        {"26:999:1001", "0000"},
        {"26:999:999", "0000"},
    };
    for (const auto& [request, route] : cases)
        EXPECT_EQ(hex(visitor.ask(request)).substr(12), found + route) << request;
}

/// The controls of a reply, each as its id and the first bytes behind it.
std::string controlsIn(const std::string& reply) {
    // Takes a reply as Visitor::ask() returns it, which starts with the count.
    Wire in(reply);
    std::string controls;
    for (int64_t count = in.number(2); count > 0; count--) {
        Wire control = in.section();
        // Fifteen bytes hold the whole of a control that tells of a leaving: two of id, one for
        // coming or leaving, eight of place and four of player. A step has just eight, hence the
        // smaller of the two sizes.
        controls += hex(control.take(std::min<size_t>(control.left(), 15))) + " ";
    }
    return controls;
}

TEST(GameServer, ShowsPlayersToEachOther) {
    const Services services(kSettings);
    Visitor first(services, "小麦");
    auto second = std::make_unique<Visitor>(services, "栗子");
    const std::string village = "0000000003E903E9";
    // withLength() writes the length of a string in four bytes, so a string as long as the
    // player's id gives the id in the form of the replies: five spaces for id 5 would give
    // 00000005.
    const std::string id =
        hex(PlainClient::withLength(std::string(static_cast<size_t>(second->player), ' ')).substr(0, 4));
    const std::string nothing = "0000";

    EXPECT_THAT(controlsIn(first.ask("13:0")), testing::StartsWith("006900" + village + "0001"));  // has come
    EXPECT_THAT(controlsIn(first.ask("13:0")), testing::StartsWith("00110000"));  // told once

    second->ask("9:65602537:20:24");
    // A step is the control 006A with the player's id and the new cell, here 20,24.
    EXPECT_EQ(controlsIn(first.ask("0")), "006A" + id + "1418 ");

    second->ask("10:0:1006:21:44");
    // The byte behind 0069 is 01 for a player who leaves the map and 00 for one who comes.
    EXPECT_EQ(controlsIn(first.ask("0")), "006901" + village + id + " ");
    second->ask("9:65930222:21:43");
    EXPECT_EQ(hex(first.ask("0")), nothing);  // on another map

    second->ask("10:0:1001:20:24");
    // Takes the news that he is back, so that what comes next is about his leaving.
    first.ask("0");
    second.reset();  // without a word
    std::string news;
    // News is told once, so the reply that has it must be kept as it comes in; asking again after
    // the wait would find nothing.
    EXPECT_TRUE(comesTrue([&] { return !(news = controlsIn(first.ask("0"))).empty(); }));
    EXPECT_EQ(news, "006901" + village + id + " ");
}

TEST(GameServer, TellsWhoIsNearbyAndWhoTheyAre) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    Visitor neighbour(services, "栗子");
    visitor.ask("13:0");  // he has come
    neighbour.ask("55:1");

    // Four characters stand in for the number that ask() leaves out and only() expects.
    Wire list = Visitor::only("0000" + visitor.ask("35"), 33);
    EXPECT_EQ(list.text(), "");
    ASSERT_EQ(list.number(2), 1);
    Wire player = list.section();
    EXPECT_EQ(player.number(4), neighbour.player);
    EXPECT_EQ(player.text(), "栗子");
    EXPECT_EQ(hex(player.take(3)), "000101");  // level, job
    EXPECT_GT(player.number(2), 0) << "his rank on the ladder";
    EXPECT_EQ(hex(player.take(2)), "0000");  // not in a fight
    // This fixes that 14 fields of four bytes each are left, but not what they say.
    EXPECT_EQ(player.left(), 14 * 4u);

    neighbour.ask("10:0:1006:21:44");
    visitor.ask("13:0");  // he has left
    list = Visitor::only("0000" + visitor.ask("35"), 33);
    // An empty text and a count of zero, two bytes each.
    EXPECT_EQ(hex(list.take(4)), "00000000");
    // His card can still be had although he is on another map by now. Id 0 is nobody, so that card
    // is refused.
    Wire card = Visitor::only("0000" + visitor.ask("11:" + std::to_string(neighbour.player)), 9);
    EXPECT_EQ(card.text(), "");
    EXPECT_EQ(card.section().text(), "栗子");
    EXPECT_EQ(hex(visitor.ask("11:0")).substr(12, 8), "0009FFFF");
}

TEST(GameServer, DoesNothingTwiceWhenAReplyWasLost) {
    Services services(kSettings);
    Visitor visitor(services, "小麦");
    // Keeps the text of the request, so that the second sending bears the same number and can be
    // known as a repeat.
    const std::string jump = visitor.request("10:0:1006:21:44");
    services.order(Trouble::cut(20), "d=10:");
    PlainClient first(services.gamePort());
    // Of the 20 bytes that get through, four are the length, and ask() returns the other 16.
    EXPECT_EQ(first.ask(jump).size(), 16u);

    // The repeat over a new connection gets the reply in full, with the place the jump has led to.
    const std::string reply = PlainClient(services.gamePort()).ask(jump);
    EXPECT_EQ(placeIn(reply), "0000000003EE03EE152C");
    visitor.ask("9:65930222:21:43");
    EXPECT_EQ(placeIn(visitor.ask("12")), "0000000003EE03EE152B");
}

/// Each request is answered, and then read a second time behind the next one.
TEST(GameServer, TakesNoMoneyForARepeatThatItReadsLate) {
    constexpr int kSlots = 100;
    services::World world("resources", packedWorld(), "");
    services::Sender replies;
    // There are no sockets here: the second argument of answer() is the connection a request is
    // read from, so the test decides which repeat comes late.
    services::Game game(world, replies);
    services::Player& player =
        settle(world, "小麦", [](services::Player& player) { player.diamonds = 1'000'000; });
    world.connection = 1;
    const std::string buy =
        "p=" + std::to_string(player.id) + "&s=" + std::to_string(world.enter(player)) + "&d=38:4:0&t=0&sn=";
    const int32_t before = player.maxPets;
    const std::string first = game.answer(buy + "1", 1);
    // Over a new connection, 2, the same number gets the same reply again.
    EXPECT_EQ(game.answer(buy + "1", 2), first);
    for (int number = 2; number <= kSlots; number++) {
        game.answer(buy + std::to_string(number), 2);
        // The newer request has been answered on connection 2 when the older one turns up on
        // connection 1. Six bytes are the four of the number and a count of zero.
        EXPECT_EQ(game.answer(buy + std::to_string(number - 1), 1).size(), 6u) << "it says nothing";
    }
    // The numbers 1 to 100 buy one place each; a repeat that counted would make it more.
    EXPECT_EQ(player.maxPets, before + kSlots);
}

TEST(GameServer, KeepsThePlayerInTheGameWhenItReadsHisLoginAgain) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string login = "p=0&s=0&d=5:" + std::to_string(visitor.player) + ":" + visitor.user + ":" +
                              std::to_string(visitor.loginSession) + "&t=0&sn=";
    // Number 1 is read as a repeat of the login with which the visitor came, so his session goes
    // on. With number 9 the same login counts as a new one, and the visitor, who holds the older
    // session, is out.
    PlainClient(services.gamePort()).ask(login + "1");
    EXPECT_TRUE(visitor.isInTheGame());
    PlainClient(services.gamePort()).ask(login + "9");
    EXPECT_FALSE(visitor.isInTheGame()) << "that was a second login";
}

TEST(GameServer, HoldsUpWhoAsksWithoutAPause) {
    using services::Pace;
    using std::chrono::steady_clock;
    const Services services(kSettings);
    Visitor program(services, "小麦");
    Visitor player(services, "栗子");

    // The first kAtOnce requests may come without a pause, and the 40 behind them have to wait
    // their turn. All are sent before the first reply is read, so that they pile up at the server.
    constexpr int kMore = 40, kAll = Pace::kAtOnce + kMore;
    PlainClient client(services.gamePort());
    const auto start = steady_clock::now();
    for (int i = 0; i < kAll; i++) client.send(PlainClient::withLength(program.request("0")));
    // The other player asks while those requests wait, and his answer mustn't wait for them.
    EXPECT_TRUE(player.isInTheGame());
    const auto others = steady_clock::now() - start;
    // Each reply is read in two parts, its length in four bytes and then as many bytes as that
    // says.
    for (int i = 0; i < kAll; i++) client.receive(static_cast<size_t>(Wire(client.receive(4)).number(4)));
    const auto all = steady_clock::now() - start;
    // Forty requests over the allowance should take about 40 gaps. The test asks for more than 20,
    // which leaves room for inexact timing, and for the other player's answer in less than half of
    // the whole time.
    EXPECT_GT(all, kMore / 2 * Pace::kGap);
    EXPECT_LT(others, all / 2);
}

TEST(GameServer, MakesAndDeletesACharacterOnceHoweverOftenItIsAsked) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string proof = ":" + visitor.user + ":" + std::to_string(visitor.loginSession);
    const auto create = [&](const std::string& jobAndSex) {
        return visitor.askRegion("3:" + hex("米粒") + jobAndSex + ":0:0:0" + proof);
    };
    const auto made = [&] {
        Wire created = Visitor::only(create(":2:1"), 3);
        created.text();
        return created.section().number(4);
    };
    const int64_t player = made();
    // The same name, job and sex lead to the character who is there already. With 1 in place of 2
    // behind the name the request is refused, since the name is taken.
    EXPECT_EQ(made(), player);
    EXPECT_EQ(hex(create(":1:1")).substr(20, 8), "0003FFFF") << "another one of this name";

    const std::string remove = "4:" + std::to_string(player) + proof;
    const std::string removed = visitor.askRegion(remove);
    EXPECT_EQ(hex(removed).substr(20), "00060000");
    // The character is gone by now, yet the second request gets the same reply as the first, which
    // helps a client that has lost the first one.
    EXPECT_EQ(visitor.askRegion(remove), removed);
}

/// A request that hadn't gone out when the connection was lost has a new number behind the old one.
TEST(GameServer, AnswersWhatHasWaitedForANewConnection) {
    const Services services(kSettings);
    const Visitor visitor(services, "小麦");
    const std::string me = "p=" + std::to_string(visitor.player) + "&s=" + std::to_string(visitor.session);
    // Both numbers stand in one request, 7 from the first try and 8 behind it. The reply bears the
    // last one and has at least one control.
    const std::string reply = hex(PlainClient(services.gamePort()).ask(me + "&d=13:0&t=0&sn=7&t=0&sn=8"));
    EXPECT_EQ(reply.substr(0, 8), "00000008");
    EXPECT_NE(reply.substr(8, 4), "0000") << "nothing is said";
}

TEST(GameServer, AnswersNothingToWhatMakesNoSense) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    PlainClient client(services.gamePort());
    const std::string id = std::to_string(visitor.player);
    const std::string me = "p=" + id + "&s=" + std::to_string(visitor.session);
    // These lack a usable sender, message or number, and the reply is six zero bytes: its number
    // is 0 even where sn is 7. The third one is given its length, 6, since the string would end at
    // its zero byte otherwise. 99999999999 doesn't fit into 32 bits.
    for (const std::string& request : {
             std::string(),
             std::string("hello"),
             std::string("\0\xFF&sn=", 6),
             std::string("&t=1&sn=7"),
             me + "&t=0&sn=7",
             me + "&d=&t=0&sn=7",
             me + "&d=13x&t=0&sn=7",
             me + "&d=99999999999&t=0&sn=7",
         })
        EXPECT_EQ(hex(client.ask(request)), "000000000000") << request;

    // These can be read, so the reply bears their number, but it has no controls.
    // visitor.request() has run before the number is looked at here, so it is the number of that
    // very request.
    const auto expectNothing = [&](const std::string& request) {
        const std::string number = hex({0, 0, 0, static_cast<char>(visitor.number)});
        EXPECT_EQ(hex(client.ask(request)), number + "0000") << request;
    };
    for (const char* message : {
             "9:1", "10:0:x:1:1",
             "99:1",     // no function for it
             "43:99:1",  // and none for these operations
             "41:99:0:3", "15:99:1",
             "28:1:0:\xFF",  // no text
         })
        expectNothing(visitor.request(message));
    // The requests below are written by hand and borrow the visitor's latest number, which
    // expectNothing() looks for in the reply.
    const std::string end = "&t=0&sn=" + std::to_string(visitor.number);
    for (const std::string& request : {
             std::string("p=0&s=0&d=13:0"),  // not in the game yet
             "p=" + id + "&s=1&d=13:0",
             std::string("p=0&s=0&d=3:4:1:1"),
             std::string("p=0&s=0&d=2:0:zz:00::::1:1:0"),
             "p=0&s=0&d=4:" + id + ":u1:1",
         })
        expectNothing(request + end);

    PlainClient endless(services.gamePort());
    // Announces a request of 2,147,483,647 bytes and sends none of them. The server answers with
    // an empty reply of 6 bytes instead of waiting for the rest.
    endless.send(unhex("7FFFFFFF"));
    EXPECT_EQ(hex(endless.receiveAll()), "00000006000000000000");
    EXPECT_TRUE(visitor.isInTheGame());  // everybody else plays on
}

TEST(GameServer, ReadsTheNewestNumberOfARequestThatHadToWait) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string old = visitor.request("13:0");
    const std::string reply = PlainClient(services.gamePort()).ask(old + "&t=5&sn=77");
    // 4D is 77, the second number. Behind it come one control, its length of 10 bytes and the id
    // 0011, as in the usual answer to a heartbeat.
    EXPECT_EQ(hex(reply).substr(0, 24), "0000004D00010000000A0011");
}

TEST(GameServer, LetsNobodyInWhoIsAnother) {
    const Services services(kSettings);
    Visitor owner(services, "小麦");
    Visitor other(services, "栗子");
    const std::string player = std::to_string(owner.player);
    const std::string proof = ":" + other.user + ":" + std::to_string(other.loginSession);
    const auto resultOf = [](const std::string& reply) { return hex(reply).substr(20, 8); };

    EXPECT_EQ(resultOf(owner.askRegion("2:0:" + hex("小麦") + ":" + hex("wrong") + "::::1:1:0")), "0002FFFF");
    // A user and login session that are right by themselves don't open somebody else's character.
    EXPECT_EQ(resultOf(PlainClient(services.gamePort()).ask("p=0&s=0&d=5:" + player + proof + "&t=0&sn=1")),
              "0004FFFF");
    // Here the reply doesn't even have a refusal: it is number 1 and a count of zero.
    EXPECT_EQ(hex(other.askRegion("4:" + player + proof)), "000000010000");
    EXPECT_TRUE(owner.isInTheGame());  // still there

    // Empty, taken, nine characters long, with a colon and with a space. Names travel in hex, so
    // the colon doesn't split the request, and the name is turned down as a whole.
    const std::string names[] = {"", "小麦", "八个字的名字太长啦", "a:b", "a b"};
    for (const std::string& name : names)
        EXPECT_EQ(resultOf(other.askRegion("3:" + hex(name) + ":1:0:0:0:0" + proof)), "0003FFFF") << name;
}

TEST(GameServer, GivesAnAccountFiveCharacters) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const auto create = [&](const std::string& name) {
        const std::string proof = visitor.user + ":" + std::to_string(visitor.loginSession);
        return hex(visitor.askRegion("3:" + hex(name) + ":1:0:0:0:0:" + proof)).substr(20, 8);
    };
    // 小麦 is the first of the five, so four more fit and jun is one too many. The repeat for mei
    // succeeds although the account is full, so a character who is there has to be found before
    // the limit counts.
    for (const char* name : {"rose", "ming", "lin", "mei"}) EXPECT_EQ(create(name), "00030000") << name;
    EXPECT_EQ(create("jun"), "0003FFFF");
    EXPECT_EQ(create("mei"), "00030000") << "she is there, and her client hasn't heard of it";
}

TEST(GameServer, AnswersOthersWhileItChecksAPassword) {
    const TemporaryFolder folder;
    Services::Settings settings = kSettings;
    settings.players = folder.write("players.json", R"({"accounts": [{"id": 1, "name": "rose", "password":
        "$argon2id$v=19$m=65536,t=20,p=1$IAb05i17RxUHM/9Mw1etaA$rCh0J2Uy9YfOw6wr/8Hg02fX7IYxB35JUIALB3feNRM"
    }]})");  // made so that it takes half a second
    const Services services(settings);
    Visitor visitor(services, "小麦");
    // A plain connection to the web port, with the HTTP request written out, lets the test send
    // the login and go on without its reply.
    PlainClient rose(services.webPort());
    rose.send("GET /e/h?p=0&s=0&d=2:0:" + hex("rose") + ":" + hex("password") +
              "::::1:1:0&t=0&sn=1 HTTP/1.1\r\n\r\n");
    // It takes both looks at rose: the first shows that her login is still being checked, the
    // second that it still was when the visitor had his answer.
    EXPECT_TRUE(rose.isKeptWaiting());
    EXPECT_TRUE(visitor.isInTheGame());
    EXPECT_TRUE(rose.isKeptWaiting()) << "others have had to wait until she was in";
    Visitor::only(bodyOf(rose.receiveAll()), 2);  // it is right
}

TEST(GameServer, SendsBackToTheLoginWhoIsNoLongerInTheGame) {
    Services services(kSettings);
    Visitor visitor(services, "小麦");
    // The 45 bytes are two for the id, 0077, four for the length of the text, 0027 or 39, and 13
    // characters with three bytes each in UTF-8.
    const std::string backToLogin =
        "00010000002D007700000027" + hex("登录已失效。要退出游戏吗？");  // one control, 45 bytes long
    const std::string wrongSession = "p=" + std::to_string(visitor.player) + "&s=1&d=13:0&t=0&sn=9";
    for (const std::string& request : {std::string("p=1&s=1&d=13:0&t=0&sn=9"), wrongSession})
        EXPECT_EQ(hex(PlainClient(services.gamePort()).ask(request)), "00000009" + backToLogin) << request;
    EXPECT_TRUE(visitor.isInTheGame());

    // After this the servers no longer know the visitor's session, so it fares like a wrong one.
    services.startAfresh();
    EXPECT_EQ(hex(visitor.ask("12")), backToLogin);
}

TEST(GameServer, EndsWithTheLogout) {
    const Services services(kSettings);
    Visitor visitor(services, "小麦");
    const std::string logout = visitor.request("6");
    const std::string reply = PlainClient(services.gamePort()).ask(logout);
    EXPECT_EQ(hex(reply).substr(20), "00050000");
    // The session has ended with the first logout, yet its repeat gets the same reply and isn't
    // sent back to the login.
    EXPECT_EQ(PlainClient(services.gamePort()).ask(logout), reply);
    EXPECT_FALSE(visitor.isInTheGame());
}

TEST(GameServer, HasCharactersReadyThatATextDescribes) {
    Services services(kSettings);
    services.settle(R"({"name": "小麦", "level": 30, "map": 1006, "x": 21, "y": 44})");
    EXPECT_EQ(placeIn(Visitor(services, "小麦").ask("12")), "0000000003EE03EE152C");

    // No JSON, no name, a key that doesn't exist, an unknown map, a text for a number and a level
    // out of range: each has to throw, or a slip in the text would pass unnoticed.
    for (const char* nobody :
         {"rose", R"({"level": 30})", R"({"name": "rose", "levle": 30})", R"({"name": "rose", "map": 9})",
          R"({"name": "rose", "level": "high"})", R"({"name": "rose", "level": 9999})"})
        EXPECT_THROW(services.settle(nobody), std::exception) << nobody;
}

/// What is due for everybody comes before any request: if it failed as a whole, nobody could play.
TEST(GameServer, GoesOnWhenACharacterOrAWarIsBroken) {
    constexpr int32_t kUnknown = 99999;
    services::World world("resources", packedWorld(), "");
    const auto enter = [&](const char* name, const std::vector<services::Item>& items) -> services::Player& {
        return settle(world, name, [&](services::Player& player) {
            // The unknown item makes one character fail. The blessing, which ended at time 1, long
            // ago, gives both of them something that is due.
            player.items = items;
            player.blessings = {{.buff = 150011, .end = 1}};
        });
    };
    const services::Player& broken = enter("栗子", {{.slot = 1, .id = kUnknown}});
    const services::Player& player = enter("小麦", {});
    std::vector<services::War>& wars = world.accounts.commons.wars;
    // The broken war stands before the sound one, so a loop that gave up at the first failure
    // would leave wars.back() on.
    wars = {{.territory = kUnknown, .isOn = true, .end = 1}, {.territory = 1, .isOn = true, .end = 1}};

    testing::internal::CaptureStderr();
    for (int request = 1; request <= 2; request++) {
        services::Reply reply;
        answer(services::Request("p=0&s=0&d=1&t=0&sn=1"), world, reply);
        EXPECT_EQ(reply.controls().size(), 1u) << "the title";
    }
    const std::string log = testing::internal::GetCapturedStderr();
    // There are two broken things and two requests: reporting both on each request would make four
    // lines.
    EXPECT_EQ(std::ranges::count(log, '\n'), 2) << "a line for each: " << log;
    EXPECT_TRUE(player.blessings.empty());
    // His ended blessing stays, as his own update doesn't come through, while the other player's
    // is cleared.
    EXPECT_FALSE(broken.blessings.empty());
    EXPECT_FALSE(wars.back().isOn);
}

TEST(GameServer, LetsCharactersPlayWhoseBlessingOrBattlefieldIsUnknown) {
    Services services(kSettings);
    // One blessing has an end and one has none, and neither form may keep him out. The
    // battlefield's owner is unknown as well, so he is put back to the place in stay, map 1001 at
    // 20,24.
    services.settle(R"({"name": "小麦", "blessings": [{"buff": 99999, "end": 1}, {"buff": 99999}],
                        "map": 4001, "stay": {"kind": 4, "owner": 99999, "map": 1001, "x": 20, "y": 24}})");
    EXPECT_EQ(placeIn(Visitor(services, "小麦").ask("12")), "0000000003E903E91418");
}

TEST(GameServer, LetsPetsStandWhereATextPutsThem) {
    services::World world("resources", packedWorld(), "");
    services::settle(world, R"({"name": "栗子"})");  // his sheep has the first number
    // The numbers in battlePets are those of the text: 1 and 5 as given, and 3 for the third pet,
    // which has none and goes by its position. In the world the pets get 2, 3 and 4, so 3, 1, 0,
    // 0, 5 becomes 4, 2, 0, 0, 3, and 0 stays 0.
    const services::Player& player = services::settle(
        world, R"({"name": "小麦", "pets": [{"id": 1}, {"id": 5}, {}], "battlePets": [3, 1, 0, 0, 5]})");
    EXPECT_EQ(player.battlePets, (std::array<int32_t, 10>{4, 2, 0, 0, 3}));
    for (size_t i = 0; i < player.pets.size(); i++) EXPECT_EQ(player.pets[i].id, i + 2);
}

TEST(GameServer, KeepsPlayersInAFile) {
    const TemporaryFolder folder;
    Services::Settings settings = kSettings;
    settings.players = folder.path("players.json");
    int64_t player = 0;
    {
        const Services services(settings);
        Visitor visitor(services, "小麦");
        player = visitor.player;
        visitor.ask("10:0:1006:21:44");
        visitor.askRegion("2:0:FF:FF::::1:1:0");  // somebody whose name the file couldn't keep
        // The file may be written some time after the reply, so the test looks at it until the new
        // map is there.
        EXPECT_TRUE(comesTrue([&] {
            return folder.read("players.json").find("\"map\": 1006") != std::string::npos;
        })) << "it is written although nobody asks for anything else";
        EXPECT_THROW(Services{settings}, std::runtime_error) << "they would overwrite each other's players";
    }
    {
        // The first services have ended with their block, as two can't share a file. The same name
        // then has to lead to the same player at the place where he was.
        const Services services(settings);
        Visitor visitor(services, "小麦");
        EXPECT_EQ(visitor.player, player);
        EXPECT_EQ(placeIn(visitor.ask("12")), "0000000003EE03EE152C");
    }
    EXPECT_EQ(folder.read("players.json").find("\"password\": \"password\""), std::string::npos);

    // A file that is there but doesn't hold players, even an empty one, stops the start and is
    // left as it is, so nothing in it is written over. A missing file is no trouble, as the first
    // start above shows.
    for (const char* damaged : {"", "{", "[]", R"({"players": [{"id": "x"}]})"}) {
        folder.write("players.json", damaged);
        EXPECT_THROW(Services{settings}, std::runtime_error) << damaged;
        EXPECT_EQ(folder.read("players.json"), damaged);
    }
}

TEST(GameServer, AnswersOthersWhileItWritesWhoHasGone) {
    const TemporaryFolder folder;
    Services::Settings settings = kSettings;
    settings.players = folder.path("players.json");
    Services services(settings);
    services.settle("大麦", [](services::Player& player) {
        player.part<services::Mailbox>().letters = {{.text = std::string(100'000, '.')}};
    });
    Visitor other(services, "栗子");
    auto gone = std::make_unique<Visitor>(services, "小麦");
    // The next version of the file goes into a pipe. That takes less than the long letter, so the servers are
    // stuck until somebody reads it.
    const std::string fresh = folder.path("players.json.new");
    // mkfifo() fails while a file of this name exists, as it may when an earlier version is just
    // being written, so it is tried until the name is free.
    ASSERT_TRUE(comesTrue([&] { return mkfifo(fresh.c_str(), S_IRUSR | S_IWUSR) == 0; }));
    gone.reset();
    // Opening a pipe for reading waits until somebody opens it for writing, so behind this line
    // the write has begun.
    std::ifstream pipe(fresh);
    pipe.peek();                     // waits for the first bytes
    std::filesystem::remove(fresh);  // the version after this one goes into a file again
    EXPECT_TRUE(other.isInTheGame());
    // Reads the rest, so that the write can come to its end.
    pipe.ignore(std::numeric_limits<std::streamsize>::max());
}

TEST(GameServer, KeepsWhatAHeartbeatHasWonBeforeThePlayerHearsOfIt) {
    const TemporaryFolder folder;
    services::World world("resources", packedWorld(), folder.path("players.json"));
    services::Sender replies;
    services::Game game(world, replies);
    services::Player& player = settle(world, "小麦", [](services::Player&) {});
    world.connection = 1;
    const std::string sender = "p=" + std::to_string(player.id) + "&s=" + std::to_string(world.enter(player));

    fightMonsters(world.groups.at(1), player, world);
    // Everybody on side 1 is beaten and the player counts as decided, so the next heartbeat can
    // finish the fight without a choice from him.
    for (auto& [place, fighter] : player.fight->field)
        if (services::sideOf(place) == 1) fighter.hitPoints = 0;
    player.fight->decided = {player.id};
    // Writes the file while the silver is still the old amount. The new amount found in it below
    // must then have been written before answer() returned.
    world.accounts.noteChange();
    world.accounts.saveAtOnce();
    const int32_t silver = player.silver;
    game.answer(sender + "&d=13:0&t=0&sn=1", world.connection);
    EXPECT_GT(player.silver, silver);
    EXPECT_THAT(folder.read("players.json"),
                testing::HasSubstr("\"silver\": " + std::to_string(player.silver)));
}

TEST(GameServer, MakesTheTroubleThatTestsOrder) {
    Services services(kSettings);
    Visitor visitor(services, "小麦");
    const auto beat = [&] { return visitor.request("13:0"); };
    using std::chrono::milliseconds;
    using std::chrono::steady_clock;

    // The text limits the trouble to requests that contain it, here the heartbeats.
    services.order(Trouble::slow(milliseconds(80)), "d=13:");
    const auto start = steady_clock::now();
    // The 20 bytes are four of number, two of count, four of length and the 10 of the heartbeat's
    // control.
    EXPECT_EQ(PlainClient(services.gamePort()).ask(beat()).size(), 20u);
    EXPECT_GE(steady_clock::now() - start, milliseconds(80));

    // Two heartbeats get no reply. The empty request between them doesn't match the text and
    // doesn't use up the order, and the third heartbeat is answered as usual.
    services.order(Trouble::hungUp(), "d=13:", 2);
    EXPECT_EQ(PlainClient(services.gamePort()).ask(beat()), "");
    EXPECT_EQ(hex(PlainClient(services.gamePort()).ask("")), "000000000000");  // others are spared
    EXPECT_EQ(PlainClient(services.gamePort()).ask(beat()), "");
    EXPECT_EQ(PlainClient(services.gamePort()).ask(beat()).size(), 20u);

    // These four bytes are sent as they are in place of a reply; read as a length, they announce
    // 10,000,000 bytes.
    services.order(Trouble::replaced(unhex("00989680")));
    PlainClient tooMuch(services.gamePort());
    tooMuch.send(PlainClient::withLength(beat()));
    EXPECT_EQ(hex(tooMuch.receive(4)), "00989680");

    services.order(Trouble::silent());
    PlainClient waiting(services.gamePort());
    waiting.send(PlainClient::withLength(beat()));
    EXPECT_TRUE(waiting.isKeptWaiting());

    services.order(Trouble::slow(std::chrono::hours(1)));
    PlainClient patient(services.gamePort());
    patient.send(PlainClient::withLength(beat()));
    EXPECT_TRUE(patient.isKeptWaiting());  // and yet the services end at once
}

}  // namespace
