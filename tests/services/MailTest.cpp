/*
 * Sends, reads, empties and deletes letters through text requests and checks the answers, the
 * limits and the goods. The tests bring mailboxes into a state with settle() or enter() and then
 * go on with requests. Changes to a box reach its owner as 127 notes in front of the answer, which
 * begins with 41, so an expected list depends on the requests before it. read() turns a page of
 * the binary list into lines of sender and text.
 */
#include <gmock/gmock.h>

#include "services/Player.h"
#include "services/parts/Mailbox.h"
#include "tests/services/VisitorTest.h"

using services::Mailbox;
using services::Player;
using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;
using testing::Not;
using testing::StartsWith;

namespace {

constexpr const char* kNextRequest = "13:0";

class Mail : public VisitorTest {
protected:
    /// The request for it; players can't put goods into their letters.
    static std::string letterTo(const std::string& name, const std::string& text) {
        return "43:1:" + hex(name) + ":" + hex("title") + ":" + hex(text) + ":0:0:0:0:0:0:0:0";
    }

    /// What the letters of a page say.
    std::vector<std::string> read(const std::string& page) {
        // Takes the waiting notes out of the way, so that the reply below holds nothing but the
        // page.
        ask(kNextRequest);  // what else is new comes before
        Wire answer = Visitor::only("0000" + m_visitor->ask("43:6:" + page), 41);
        answer.text();
        EXPECT_EQ(answer.number(1), 6);
        std::vector<std::string> texts;
        for (int64_t letters = answer.number(2); letters > 0; letters--) {
            Wire letter = answer.section();
            letter.number(4);
            letter.number(4);
            const std::string sender = letter.text();
            letter.number(4);
            letter.text();
            letter.text();
            texts.push_back(sender + ": " + letter.text());
            // Skips 17 bytes to reach the last number. The reads above can't be left out or
            // reordered, as they alone move the Wire to the text and on to here.
            letter.take(4 + 4 + 1 + 8);
            EXPECT_EQ(letter.number(4), 0) << "a letter without goods has no record of them";
        }
        return texts;
    }
};

}  // namespace

TEST_F(Mail, GoesFromPlayerToPlayer) {
    m_services.settle("栗子", [](Player&) {});
    Visitor other(m_services, "栗子");
    enter();
    EXPECT_THAT(ask(letterTo("栗子", "明天一早在风车下面等你。")), ElementsAre("41 yes "));
    EXPECT_THAT(ask(letterTo("栗子", "带上篮子。")), ElementsAre("41 yes "));
    // Both letters are told in a single note that carries the number of unread ones, not in one
    // note for each letter.
    EXPECT_THAT(notes::of(other.ask(kNextRequest)),
                AllOf(Contains("127 op 1: 2"), Not(Contains("127 op 1: 1"))));

    EXPECT_THAT(notes::of(other.ask("43:2:1")), ElementsAre("127 op 3: 1", "41 yes "));
    // Reading a letter again is allowed, but the change to read is told only once.
    EXPECT_THAT(notes::of(other.ask("43:2:1")), ElementsAre("41 yes ")) << "it has been read before";
    EXPECT_THAT(notes::of(other.ask("43:5:1")), ElementsAre("127 op 2: 1", "41 yes "));
    EXPECT_THAT(notes::of(other.ask("43:5:1")), ElementsAre("41 no 这封信已经不在了。"));

    std::string longest;
    // The limit counts characters, not bytes: 140 of these take 420 bytes in UTF-8 and still pass,
    // while one more character of a single byte is refused.
    for (int i = 0; i < 140; i++) longest += "枫";
    EXPECT_THAT(ask(letterTo("栗子", longest)), ElementsAre("41 yes "));
    EXPECT_THAT(ask(letterTo("栗子", longest + "!")), ElementsAre("41 no 太长了，最多140个字。"));
    EXPECT_THAT(ask(letterTo("栗子", "")), ElementsAre("41 no 什么都还没有写。"));
    EXPECT_THAT(ask(letterTo("无名", "有人吗？")), ElementsAre("41 no 没有这位玩家。"));

    m_services.settle("栗子", [&](Player& player) {
        // Of these 20 letters one is read, so 19 are unread. The next letter makes it 20 and still
        // goes through; the one after that is refused until the receiver has read some.
        player.part<Mailbox>().letters.resize(20, {.sender = static_cast<int32_t>(m_visitor->player)});
        player.part<Mailbox>().letters.front().isRead = true;
    });
    EXPECT_THAT(ask(letterTo("栗子", "在吗？")), Contains("41 yes "));
    EXPECT_THAT(ask(letterTo("栗子", "在吗？")), ElementsAre(StartsWith("41 no 栗子还没有读")));

    // 200 letters fill the box.
    m_services.settle("栗子", [](Player& player) { player.part<Mailbox>().letters.resize(200); });
    EXPECT_THAT(ask(letterTo("栗子", "还有地方吗？")), Contains("41 no 栗子的信箱满了。"));
}

TEST_F(Mail, IsAnsweredByThoseWithoutAClient) {
    enter();
    EXPECT_THAT(ask(letterTo("铁山", "锤子还在你那儿吗？")), ElementsAre("41 yes "));
    // The answer is a letter as well, so it is announced with the next request and raises the
    // unread count.
    EXPECT_THAT(ask(kNextRequest), Contains("127 op 1: 1"));
    EXPECT_THAT(ask("43:7:0:" + hex("小羊卡在栅栏里了。")), ElementsAre("41 yes "));
    EXPECT_THAT(ask(kNextRequest), Contains("127 op 1: 2"));
    EXPECT_THAT(read("0:30:1:0"), ElementsAre(StartsWith("客服: "), StartsWith("铁山: ")));
}

TEST_F(Mail, HasTheNameThatItsSenderHasNow) {
    m_services.settle("栗子", [](Player&) {});
    const Visitor sender(m_services, "栗子");
    enter([&](Player& player) {
        // The letter is stored with an old name beside the id of its sender; the page has to go by
        // the id.
        player.part<Mailbox>().letters = {
            {.id = 1, .sender = static_cast<int32_t>(sender.player), .senderName = "橡果", .text = "在吗？"}};
    });
    EXPECT_THAT(read("0:30:1:0"), ElementsAre("栗子: 在吗？")) << "an answer to 橡果 would find nobody";
}

TEST_F(Mail, ComesInPagesFromTheNewestOn) {
    enter([](Player& player) {
        for (const char* text : {"一", "二", "三", "四"})
            player.part<Mailbox>().letters.push_back(
                {.id = static_cast<int32_t>(player.part<Mailbox>().letters.size()) + 1,
                 .senderName = "栗子",
                 .text = text});
    });
    EXPECT_THAT(ask(kNextRequest), Contains("127 op 1: 4")) << "the login itself doesn't tell";
    EXPECT_THAT(ask(kNextRequest), Not(Contains(StartsWith("127"))));
    // The second number is the size of a page and the third its number, counted from 1. Four
    // letters in pages of 3 leave the oldest alone on page 2.
    EXPECT_THAT(read("0:3:1:0"), ElementsAre("栗子: 四", "栗子: 三", "栗子: 二"));
    EXPECT_THAT(read("2:3:2:0"), ElementsAre("栗子: 一"));
    EXPECT_THAT(read("1:3:2:0"), IsEmpty());
}

TEST_F(Mail, KeepsItsGoodsUntilThereIsRoom) {
    const auto withGift = [](Player& player) {
        player.diamonds = 100;
        player.part<Mailbox>().letters = {
            {.id = 7, .isRead = true, .item = 50030, .itemCount = 3, .diamonds = 50, .silver = 9}};
    };
    enter([&](Player& player) {
        withGift(player);
        // Emptied first and then filled, so that the bag is full whatever the player had before.
        player.items.clear();
        fillBag(player);
    });
    EXPECT_THAT(ask("43:3:7"), ElementsAre(StartsWith("41 no 背包满了")));
    // Deleting is refused as long as goods are inside, so a full bag can't cost the player his
    // gift.
    EXPECT_THAT(ask("43:5:7"), ElementsAre("41 no 先把信里的东西拿出来吧。"));

    enter([&](Player& player) {
        withGift(player);
        player.items.clear();
        player.silver = 1;
    });
    // Items and money arrive together: 100 + 50 = 150 diamonds under 6, and 1 + 9 = 10 silver
    // under 8.
    EXPECT_THAT(ask("43:3:7"), ElementsAre("102 slot 20: 3", "101 6=150 8=10", "127 op 4: 7", "41 yes "));
    EXPECT_THAT(ask("43:3:7"), ElementsAre("41 no 信里已经没有东西了。"));
    // The same letter, now empty, can be deleted.
    EXPECT_THAT(ask("43:5:7"), ElementsAre("127 op 2: 7", "41 yes "));
}

TEST_F(Mail, WelcomesNewcomersWithAGift) {
    // Made directly and not by enter(), so that no change is applied to the player and he has just
    // what a newcomer gets. The gift is in letter 1.
    m_visitor.emplace(m_services, "新来的");
    EXPECT_THAT(ask("43:3:1"), ElementsAre("102 slot 24: 20", "101 6=550", "127 op 4: 1", "41 yes "));
}
