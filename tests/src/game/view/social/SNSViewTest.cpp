/*
 * Covers the window for letters and friends in a running game: taking goods, writing, answering,
 * deleting, and removing a friend. The fixture opens the window and waits until the network is
 * idle, so both lists have come before a test touches them. Deletions and deliveries are settled
 * by the server, hence the tests wait first for the client's data and then for the rows on the
 * screen. Where a second player is needed, a visitor on the same servers plays that part.
 */
#include "game/view/social/SNSView.h"

#include <gmock/gmock.h>

#include "game/data/item/TAVBag.h"
#include "game/data/player/TAVPlayer.h"
#include "game/data/social/TAVPlayerRelation.h"
#include "game/net/TAVNetwork.h"
#include "game/view/mail/TAVReadMailPopupView.h"
#include "game/view/mail/TAVWriteMailPopupView.h"
#include "game/view/popup/MenuPopupView.h"
#include "game/view/social/PanelCellRelationView.h"
#include "game/view/world/TAVWorldScene.h"
#include "game/world/social/MailMgr.h"
#include "game/world/social/RelationMgr.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/TableView.h"
#include "services/Player.h"
#include "services/parts/Mailbox.h"
#include "tests/services/Notes.h"
#include "tests/services/Visitor.h"
#include "tests/support/InTheGame.h"

using engine::TestDriver;
using services::Mailbox;
using testing::Contains;

namespace {

constexpr int32_t kSword = 100000;

class SocialWindow : public InTheGame {
protected:
    static void open() {
        // The window asks for its contents when it is shown; only when the network is idle again
        // can names be pressed in it.
        runningScene<TAVWorldScene>()->showMailView();
        Screen::waitUntil([] { return TAVNetwork::instance()->isIdle(); }, "letters and friends");
        TestDriver::frame();
    }

    static void writeAndSend(const std::string& text) {
        TestDriver::frames(20);
        TestDriver::typeInto(Screen::foremost<engine::EditBox>(), text);
        Screen::press("发送");
        // The writing window must close as soon as the letter is sent, before the server has
        // answered.
        EXPECT_TRUE(Screen::all<TAVWriteMailPopupView>().empty());
        Screen::waitFor("邮件发送成功");
    }

    // Gives the ids in the order of the client's own list, so it shows what the client knows and
    // not what the server holds.
    static std::vector<int32_t> letters() {
        std::vector<int32_t> ids;
        for (const auto& mail : MailMgr::instance()->getMailList()) ids.push_back(mail->m_id);
        return ids;
    }
};

}  // namespace

TEST_F(SocialWindow, DeletesALetterWhenItsGoodsAreTaken) {
    enter([](services::Player& player) {
        player.part<Mailbox>().letters = {
            {.id = 1, .senderName = "栗子", .item = kSword, .itemCount = 1, .diamonds = 5}};
    });
    const int32_t diamonds = player().m_money1;
    open();
    Screen::picture("letters");
    Screen::press("栗子");
    Screen::picture("letter-with-goods");
    // One press takes the sword and the diamonds together, and the emptied letter then goes by
    // itself.
    Screen::press("领取");
    Screen::waitFor("领取成功!");
    Screen::waitUntil([] { return letters().empty(); }, "the end of the letter");
    EXPECT_EQ(player().m_money1, diamonds + 5);
    Screen::waitUntil([] { return !Screen::shows("栗子"); }, "the list without it");
    EXPECT_EQ(MailMgr::instance()->newMailCount, 0);
}

TEST_F(SocialWindow, KeepsALetterWhoseGoodsFindNoRoom) {
    enter([](services::Player& player) {
        player.items.clear();
        // The swords fill all slots but one: with a bag of 30, for example, they take 29, from
        // slot 20 to 48.
        for (int32_t slot = 20; slot < 20 + player.bagSize - 1; slot++)
            player.items.push_back({.slot = slot, .id = kSword});
        // The first letter's sword takes the last free slot and the second's finds none. The third
        // has only silver, which needs no slot.
        for (int32_t id = 1; id <= 3; id++)
            player.part<Mailbox>().letters.push_back(
                {.id = id, .item = kSword, .itemCount = id == 3 ? 0 : 1, .silver = 1});
        player.part<Mailbox>().letters[2].item = 0;
    });
    open();
    // The three requests go out one after the other without waiting, so a refusal of the second
    // must not hold up the third.
    for (const int32_t id : {1, 2, 3}) MailMgr::instance()->getMailAttachmentWithDelete(id);
    Screen::waitUntil([] { return letters() == std::vector{2}; }, "the end of the first and the last letter");
    EXPECT_TRUE(MailMgr::instance()->getMail(2)->hasAttachment());
}

TEST_F(SocialWindow, WritesToFriendsAndRemovesThem) {
    // The visitor comes first, because its player id is needed for the list of friends.
    Visitor other(servers(), "栗子");
    enter([&](services::Player& player) { player.friends = {static_cast<int32_t>(other.player)}; });
    open();
    Screen::press("好友");
    Screen::press("栗子");
    Screen::press("写信");
    // Choosing an entry closes the menu, which would otherwise lie over the writing window.
    EXPECT_TRUE(Screen::all<MenuPopupView>().empty());
    writeAndSend("明天一早在风车下面等你。");
    // This is asked as the friend, so it proves that the letter has reached the other player and
    // wasn't just reported as sent.
    EXPECT_THAT(notes::of(other.ask("13:0")), Contains("127 op 1: 2")) << "besides the one of the first day";

    Screen::press("栗子");
    Screen::press("删除好友");
    EXPECT_TRUE(Screen::shows("确认删除好友栗子?"));
    Screen::press("确定");
    Screen::waitFor("删除成功");
    // Both the data and the rows are checked, as a row could stay behind after the friend has gone
    // from the list.
    EXPECT_TRUE(RelationMgr::instance()->getRelationList().empty());
    EXPECT_TRUE(Screen::all<PanelCellRelationView>().empty());
}

TEST_F(SocialWindow, KeepsTheTextOfALetterThatFindsNoRoom) {
    // 200 letters fill the friend's box. They are put there before the visitor of that name comes
    // in, and it doesn't matter that they share one id.
    servers().settle("栗子",
                     [](services::Player& player) { player.part<Mailbox>().letters.assign(200, {.id = 1}); });
    Visitor other(servers(), "栗子");
    enter([&](services::Player& player) { player.friends = {static_cast<int32_t>(other.player)}; });
    open();
    Screen::press("好友");
    // Opens a new writing window each time and returns its text box. Whatever text is found in
    // there was kept from the window before.
    const auto writeAgain = [] {
        Screen::press("栗子");
        Screen::press("写信");
        TestDriver::frames(20);
        return Screen::foremost<engine::EditBox>();
    };
    TestDriver::typeInto(writeAgain(), "明天见。");
    Screen::press("发送");
    Screen::waitFor("栗子的信箱满了。");

    // After this request of the friend the box has room again, as the same letter is accepted
    // below.
    other.ask("43:5:1");
    EXPECT_EQ(writeAgain()->text(), "明天见。");
    // The text has four characters and 136 are left, which makes 140 in all. Characters are
    // counted and not bytes, of which each of these takes three in UTF-8.
    EXPECT_TRUE(Screen::shows("136")) << "characters are left";
    Screen::press("发送");
    Screen::waitFor("邮件发送成功");
    // Once a letter has been delivered its text is dropped, so the next one starts empty.
    EXPECT_EQ(writeAgain()->text(), "");
}

TEST_F(SocialWindow, AnswersPeopleButNotTheGame) {
    const Visitor other(servers(), "栗子");
    enter([](services::Player& player) {
        // The letters differ in their sender: the one from 12 can only be deleted, the one from
        // 10001 can be answered.
        player.part<Mailbox>().letters = {{.id = 1, .sender = 12, .senderName = "客服", .text = "好的。"},
                                          {.id = 2, .sender = 10001, .senderName = "栗子", .text = "在吗？"}};
    });
    open();
    Screen::press("客服");
    EXPECT_TRUE(Screen::shows("好的。"));
    EXPECT_FALSE(Screen::shows("回复"));
    Screen::press("删除");
    Screen::waitUntil([] { return letters() == std::vector{2}; }, "the end of the letter");

    Screen::press("栗子");
    Screen::press("回复");
    EXPECT_TRUE(Screen::all<TAVReadMailPopupView>().empty()) << "it would take the next back key";
    // The name on the screen is now that of the receiver, taken over from the letter that is
    // answered.
    EXPECT_TRUE(Screen::shows("栗子"));
    writeAndSend("在。");
}

TEST_F(SocialWindow, LeavesTheListWhereItIsWhenALetterGoes) {
    enter([](services::Player& player) {
        for (int32_t id = 1; id <= 20; id++)
            player.part<Mailbox>().letters.push_back(
                {.id = id, .sender = 12, .senderName = "信" + std::to_string(id)});
    });
    open();
    auto* list = Screen::foremost<engine::TableView>();
    // The list is scrolled to its far end, where the letters with the lowest numbers are. A list
    // that jumped back to its start after the deletion would no longer show 1 and 3.
    list->setContentOffset(list->maxOffset());
    TestDriver::frame();
    Screen::press("信2");
    Screen::press("删除");
    // The letter leaves the data first and the screen later, so each is waited for on its own.
    Screen::waitUntil([] { return letters().size() == 19; }, "the end of the letter");
    Screen::waitUntil([] { return !Screen::shows("信2"); }, "the list without it");
    EXPECT_TRUE(Screen::shows("信1") && Screen::shows("信3"));
}

TEST_F(SocialWindow, ShowsTheAnswerOfCustomerService) {
    enter();
    open();
    // An empty relation stands in for the receiver; the flag set below is what sends the letter to
    // customer service.
    const auto nobody = engine::adopt(new TAVPlayerRelation);
    TAVWriteMailPopupView* letter = TAVWriteMailPopupView::create();
    letter->refreshReceiver(nobody);
    letter->setIsGmMail(true);
    runningScene<TAVWorldScene>()->addChild(letter);
    writeAndSend("小羊卡在栅栏里了。");
    Screen::waitFor("客服");
    // The answer comes as a letter of its own and counts as unread.
    EXPECT_EQ(MailMgr::instance()->newMailCount, 1);
}
