/*
 * Checks the pages of the guild window and two of its popups without a server. The tests play the
 * server's part: they hand made-up guilds, members and buildings to the refresh methods and look
 * at the texts, the list positions and the number of requests. The player's own guild data decides
 * which pages exist, so open() sets it before creating the window. Lists are filled page by page,
 * and much here is about when the window asks for the next one.
 */
#include "game/view/guild/TAVGuildView.h"

#include <gmock/gmock.h>

#include "engine/util/QVTimeUtil.h"
#include "game/data/guild/TAVGuild.h"
#include "game/data/guild/TAVMyGuildData.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/view/guild/TAVGuildBuildingInfoPopupView.h"
#include "game/view/guild/TAVGuildDonatePopupView.h"
#include "game/view/popup/TAVConfirmPopupView.h"
#include "game/view/widget/TAVTabViewContainer.h"
#include "game/world/WorldMenuTipsMgr.h"
#include "tests/support/RequestsBy.h"
#include "tests/support/Screen.h"
#include "tests/support/VillageViews.h"

using engine::adopt;
using engine::Ref;
using engine::TestDriver;
using testing::AllOf;
using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::Not;

namespace {

/// The window of the guilds, without a server.
class TAVGuildViewTest : public VillageViews {
protected:
    static constexpr int32_t kOwnID = 7;
    static constexpr const char* kStranger = "栗子";

    TAVGuildView* open(int8_t title) {
        player->m_id = kOwnID;
        // Title 0 stands for a player without a guild, who has no guild data at all.
        player->m_myGuildData = title ? adopt(new TAVMyGuildData) : nullptr;
        if (title) player->m_myGuildData->title = title;
        auto* window = TAVGuildView::createView();
        // A test may open several windows one after the other. The former one is taken out, so its
        // pointer must not be used any more.
        scene->removeAllChildren();
        scene->addChild(window);
        TestDriver::frame();
        return window;
    }
    static std::vector<std::string> tabs(const TAVGuildView* window) {
        std::vector<std::string> titles;
        const TAVTabViewContainer* container = window->getFrame()->getTabContainer();
        // The container returns null behind the last tab, which ends the loop.
        for (int i = 0; const engine::Button* button = container->getTabButtonByIndex(i); ++i)
            titles.push_back(button->title());
        return titles;
    }

    /// How many pages are asked for when the list comes to its end.
    static int scrollToTheEnd() {
        constexpr int kGuilds = 58;
        auto* list = Screen::foremost<engine::TableView>();
        // Counts only requests of this kind, and only those sent while the list moves. The two
        // frames give the list time to notice that it is at its end.
        return requestsBy(kGuilds, [list] {
            list->setContentOffset({0, -1});
            list->setContentOffset(list->maxOffset());
            TestDriver::frames(2);
        });
    }

    static std::vector<Ref<TAVGuildInfo>> guilds(int32_t first, int32_t last) {
        std::vector<Ref<TAVGuildInfo>> page;
        for (int32_t id = first; id <= last; ++id) {
            page.push_back(adopt(new TAVGuildInfo));
            // ID and rank are the same, so the guild with ID 10 is the row that says rank 10.
            page.back()->id = page.back()->rank = id;
        }
        return page;
    }
    static std::vector<Ref<TAVGuildMember>> people(int32_t first, int32_t last) {
        std::vector<Ref<TAVGuildMember>> page;
        // The number serves as the name too, which lets a test find a row by its ID.
        for (int32_t id = first; id <= last; ++id) page.push_back(person(id, std::to_string(id)));
        return page;
    }
    static Ref<TAVGuildMember> person(int32_t id, const std::string& name, bool isOnline = true) {
        auto member = adopt(new TAVGuildMember);
        member->playerID = id;
        member->name = name;
        member->isOnline = isOnline;
        member->title = TAVGuildMember::Elder;
        return member;
    }
    /// A building of this level. With `secondsLeft`, the next level is done after that time.
    static Ref<TAVGuildBuilding> building(int8_t id, int8_t level, int secondsLeft = 0) {
        auto some = adopt(new TAVGuildBuilding(id, level));
        // While it is being extended, a building already carries the level to come. building(2, 3,
        // 60) holds level 4 and is shown as level 3. The time of completion is in milliseconds,
        // hence the factor 1000.
        if (secondsLeft) ++some->buildingLevel;
        if (secondsLeft) some->completeTime = QVTimeUtil::getServerTime() + secondsLeft * 1000;
        return some;
    }
};

}  // namespace

TEST_F(TAVGuildViewTest, HasAsManyPagesAsTheRankOpensUntilThePlayerLeaves) {
    // Even with applications waiting, only the elder gets the page for them.
    WorldMenuTipsMgr::instance()->hasGuildApply = true;
    EXPECT_THAT(tabs(open(0)), ElementsAre("公会列表", "我的公会"));
    EXPECT_THAT(tabs(open(TAVGuildMember::Newcomer)), ElementsAre("公会列表", "我的公会", "成员列表"));
    TAVGuildView* window = open(TAVGuildMember::Elder);
    EXPECT_THAT(tabs(window), ElementsAre("公会列表", "我的公会", "成员列表", "申请列表"));

    // A lower rank does not take the fourth page away while the window is open.
    player->m_myGuildData->title = TAVGuildMember::Member;
    window->refreshMyGuildView();
    EXPECT_THAT(tabs(window), ElementsAre("公会列表", "我的公会", "成员列表", "申请列表"));
    // Leaving the guild does take the pages away, down to the two that everybody has.
    player->m_myGuildData = nullptr;
    window->refreshMyGuildView();
    EXPECT_THAT(tabs(window), ElementsAre("公会列表", "我的公会"));

    player->m_myGuildData = adopt(new TAVMyGuildData);
    player->m_myGuildData->title = TAVGuildMember::Member;
    window->refreshMyGuildView();
    // The other way round: who joined as a member gets no fourth page on becoming leader until the
    // pages are built anew.
    player->m_myGuildData->title = TAVGuildMember::Leader;
    window->refreshMyGuildView();
    EXPECT_THAT(tabs(window), ElementsAre("公会列表", "我的公会", "成员列表"));
    player->m_myGuildData = nullptr;
    window->refreshMyGuildView();
    EXPECT_EQ(window->getMemberView(), nullptr);
    // An answer may come after its page has gone, and the window has to bear it.
    window->refreshGuildApplyList({});
}

TEST_F(TAVGuildViewTest, AddsPagesToTheListOfGuildsWhereItStands) {
    TAVGuildView* window = open(0);
    window->refreshGuildListview(guilds(1, 10));
    EXPECT_TRUE(Screen::shows("第1名: "));
    auto* list = Screen::foremost<engine::TableView>();
    // At the end of ten rows the first one is out of sight. The next pages must not move the list,
    // so row 10 stays visible and row 12 lies further down.
    list->setContentOffset(list->maxOffset());
    TestDriver::frame();
    EXPECT_FALSE(Screen::shows("第1名: "));
    window->refreshGuildListview(guilds(11, 12));
    // An empty page changes neither the rows nor the position.
    window->refreshGuildListview({});
    TestDriver::frame();
    EXPECT_TRUE(Screen::shows("第10名: ")) << "the rows stay in sight";
    EXPECT_FALSE(Screen::shows("第12名: "));

    // Guild 12 is already listed. The height must remain that of 12 rows, not 13.
    window->refreshGuildListview(guilds(12, 12));
    EXPECT_EQ(list->contentSize().height, 12 * PanelCellGuild::ROW_SIZE.height)
        << "a guild stands there once";
}

TEST_F(TAVGuildViewTest, AsksForTheNextPageEachTimeAListComesToItsEnd) {
    TAVGuildView* window = open(TAVGuildMember::Leader);
    window->refreshGuildListview(guilds(1, 10));
    EXPECT_EQ(scrollToTheEnd(), 1);
    // An empty answer does not stop the asking, as new guilds may follow later.
    window->refreshGuildListview({});
    EXPECT_EQ(scrollToTheEnd(), 1) << "no page is the last one";

    Screen::press("申请列表");
    window->refreshGuildApplyList(people(1, 10));
    EXPECT_EQ(scrollToTheEnd(), 1);
    // Applicants are replaced page by page, unlike guilds, which are added below. After the second
    // page the first applicant is gone, and the end of the list asks once more.
    window->refreshGuildApplyList(people(11, 20));
    EXPECT_FALSE(Screen::shows("Lv:0 1 申请入会")) << "a page takes the place of the one before";
    EXPECT_EQ(scrollToTheEnd(), 1);
}

TEST_F(TAVGuildViewTest, ListsMembersUntilAPageBringsNobodyNew) {
    TAVGuildView* window = open(TAVGuildMember::Leader);
    Screen::press("成员列表");
    window->refreshGuildMemberList(people(1, 10));
    EXPECT_EQ(scrollToTheEnd(), 1);
    // Person 10 is repeated, but 11 to 20 are new, so the list may ask on.
    window->refreshGuildMemberList(people(10, 20));
    EXPECT_EQ(Screen::foremost<engine::TableView>()->contentOffset().y, -10);
    EXPECT_EQ(scrollToTheEnd(), 1);
    // Everybody on this page is known already. That marks the end, and scrolling sends nothing
    // more.
    window->refreshGuildMemberList(people(11, 20));
    EXPECT_EQ(scrollToTheEnd(), 0);

    // Coming back to the page keeps its rows but starts the asking afresh.
    Screen::press("公会列表");
    Screen::press("成员列表");
    EXPECT_TRUE(Screen::shows("20 ")) << "they are still there";
    window->refreshGuildMemberList(people(1, 10));
    EXPECT_EQ(scrollToTheEnd(), 1);
    // These rows are old but arrive for the first time in this round, so they don't count as the
    // end. The same page once more does.
    window->refreshGuildMemberList(people(11, 20));
    EXPECT_EQ(scrollToTheEnd(), 1) << "only pages that were here before";
    window->refreshGuildMemberList(people(11, 20));
    EXPECT_EQ(scrollToTheEnd(), 0);
}

TEST_F(TAVGuildViewTest, ShowsWhoIsThere) {
    TAVGuildView* window = open(TAVGuildMember::Leader);
    Screen::press("成员列表");
    GuildMemberView* members = window->getMemberView();
    // With false the people are added to the list, with true they replace it. That is how somebody
    // who was expelled disappears below.
    members->refreshGuildListView({person(kOwnID, "小麦"), person(8, kStranger, false)}, false);
    TestDriver::frame();
    // The player's own row ends with the title. The other one also has a button and the remark
    // that he is offline.
    EXPECT_THAT(shownTexts(members),
                ElementsAre("小麦 ", "等级:0", "长老", "栗子 (离线)", "等级:0", "长老", "查看"))
        << "nobody needs his own card";
    members->refreshGuildListView({person(kOwnID, "小麦")}, true);
    TestDriver::frame();
    EXPECT_FALSE(Screen::shows("栗子 (离线)")) << "he has been expelled";

    Screen::press("申请列表");
    window->refreshGuildApplyList({person(8, kStranger)});
    TestDriver::frame();
    EXPECT_TRUE(Screen::shows("Lv:0 栗子 申请入会"));
}

TEST_F(TAVGuildViewTest, ShowsTheOwnGuild) {
    TAVGuild guild;
    guild.name = "晨风";
    guild.masterName = "小麦";
    TAVGuildView* window = open(TAVGuildMember::Member);
    Screen::press("我的公会");
    // Building 2 is the shop, at level 3 with the next one in 60 seconds. It shows the finished
    // level and that work is going on. The battlefield must not be listed, and a plain member
    // can't edit the notice.
    window->refreshMyGuildView(&guild, {building(5, 1), building(2, 3, 60), building(3, 1), building(1, 4)});
    TestDriver::frame();
    EXPECT_THAT(Screen::texts(), AllOf(HasSubstr("晨风"), HasSubstr("商店\n等级:3\n查看\n升级中\n主城"),
                                       Not(HasSubstr("战场")), Not(HasSubstr("修改公告"))));
    // A member is asked before leaving. For the leader, further down, the same button opens no
    // question.
    Screen::press("退出公会");
    EXPECT_TRUE(Screen::shows("确定要退出该公会吗？"));

    window = open(TAVGuildMember::Leader);
    Screen::press("我的公会");
    window->refreshMyGuildView(&guild, {});
    Screen::press("退出公会");
    EXPECT_TRUE(Screen::all<TAVConfirmPopupView>().empty()) << "who leads the guild can't leave it";
    Screen::press("修改公告");
    EXPECT_TRUE(Screen::shows("在此输入公告内容……"));
}

TEST_F(TAVGuildViewTest, CountsWhatADonationIsWorth) {
    // The donation can't exceed what is owned: 500 diamonds, 12 stones and nothing for the third
    // field.
    player->m_money1 = 500;
    TAVBag::instance()->clear();
    TAVBag::instance()->addItem(CGameData::instance()->getItem(35000000), 12);
    scene->addChild(TAVGuildDonatePopupView::create());
    TestDriver::frames(20);
    EXPECT_THAT(shownTexts(scene), AllOf(Contains("/500"), Contains("/12"), Contains("/0")));
    const auto boxes = Screen::all<engine::EditBox>();
    ASSERT_EQ(boxes.size(), 3u);
    const auto type = [&](const std::array<const char*, 3>& texts) {
        for (size_t i = 0; i < texts.size(); ++i) {
            // Emptied first, so the new text does not follow the old one.
            boxes[i]->setText("");
            TestDriver::typeInto(boxes[i], texts[i]);
        }
        // The tap takes the focus from the last field, which completes the input.
        TestDriver::tap(240, 20);  // beside them
    };
    type({"125", "3", "4"});
    // 125 diamonds are cut to 120. The sum fits 20 points for them, 3 for the stones and none for
    // the third field, of which nothing is owned.
    EXPECT_TRUE(Screen::shows("捐献后公会积分增加:23"));
    EXPECT_EQ(boxes[0]->text(), "120");
    // Negative numbers and letters count as zero and must not lower the sum.
    type({"-50", "-5", "x"});
    EXPECT_TRUE(Screen::shows("捐献后公会积分增加:0"));
    TAVBag::instance()->clear();
}

TEST_F(TAVGuildViewTest, TellsWhatTheNextLevelOfABuildingTakes) {
    const auto show = [this](const Ref<TAVGuildBuilding>& some) {
        // Every call starts with an empty scene, so texts of the card before can't be found by
        // mistake.
        scene->removeAllChildren();
        auto* card = TAVGuildBuildingInfoPopupView::create();
        card->setGuildBuilding(some);
        scene->addChild(card);
        TestDriver::frame();
    };
    constexpr const char* kLeft = "正在升级，还要：";
    // A level 1 building lists what level 2 takes, and no countdown as nobody is building.
    show(building(1, 1));
    EXPECT_TRUE(
        Screen::showsPart("石材:800个  木材:800个  活跃度:100\n钻石:20个  主城等级:1\n升级时间:2小时"));
    EXPECT_FALSE(Screen::shows(kLeft));

    // Level 10 is the highest: no materials are listed, and pressing the button opens no question.
    show(building(1, 10));
    EXPECT_TRUE(Screen::shows("主城描述:"));
    EXPECT_FALSE(Screen::showsPart("石材")) << "there is no higher level";
    Screen::press("升级");
    EXPECT_TRUE(Screen::all<TAVConfirmPopupView>().empty());

    // Of the 62 seconds given, 61 are shown after the first frame.
    show(building(1, 1, 62));
    EXPECT_TRUE(Screen::shows(kLeft) && Screen::showsPart("1分钟1秒"));
    // 62 steps of one second bring the countdown past its end, and both the label and the time
    // have to vanish without a refresh.
    TestDriver::frames(62, 1);
    EXPECT_FALSE(Screen::shows(kLeft) || Screen::showsPart("秒"));
}
