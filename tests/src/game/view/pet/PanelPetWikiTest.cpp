/*
 * Checks how the pet encyclopaedia turns its pages, filters by race and hides the story of an
 * unknown kind. The fixture fills the model table, marks kind 1 as opened in the shared
 * PetWikiMgr, then creates the view and lets it settle. The tests swipe and tap like a player and
 * judge by the texts and entries on the screen.
 */
#include "game/view/pet/PanelPetWiki.h"

#include "game/view/pet/PanelPetWikiInfo.h"
#include "game/view/pet/PanelPetWikiSlot.h"
#include "game/world/pet/PetWikiMgr.h"
#include "tests/support/GameTables.h"
#include "tests/support/Screen.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

namespace {

/// Forty-one kinds of two races, of which the player knows the first.
class Encyclopaedia : public ViewTest {
protected:
    // The body runs after m_tables has been initialised, so the view is created with the rows in
    // place.
    Encyclopaedia() {
        PetWikiMgr::instance()->clear();
        PetWikiMgr::instance()->openedIDList = {1};
        m_wiki = PanelPetWiki::createView();
        scene->addChild(m_wiki);
        TestDriver::frames(30);
    }
    // The manager is a singleton, and without this the opened kind would still be known to the
    // next test.
    ~Encyclopaedia() override { PetWikiMgr::instance()->clear(); }

    /// How many entries the visible page has.
    static size_t entries() {
        // Entries of neighbouring pages exist too, but lie outside the 480 units of width and
        // aren't counted.
        return std::ranges::count_if(Screen::all<PanelPetWikiSlot>(), [](const PanelPetWikiSlot* entry) {
            const float x = entry->toWorldSpace({}).x;
            return x >= 0 && x < 480;
        });
    }
    static void swipe(float way) {
        TestDriver::touchDown(240, 400);
        for (int i = 1; i <= 10; i++) {
            TestDriver::touchMove(240 + way * static_cast<float>(i) / 10, 400);
            TestDriver::frame();
        }
        TestDriver::touchUp(240 + way, 400);
        TestDriver::frames(30);
    }
    void pressRace(int race) {
        for (engine::Control* tab : shown<engine::Control>(m_wiki))
            if (tab->tag() == race) return TestDriver::tap(tab);
    }

    // Odd numbers get race 10 and even ones race 9, so 41 kinds split into 21 and 20.
    const GameTables m_tables{
        "DELETE FROM tbl_pet_model;"
        "WITH RECURSIVE n(n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM n WHERE n < 41)"
        "INSERT INTO tbl_pet_model(id, groupId, name, race, serialID, quality, info) "
        "SELECT n, n, 'kind ' || n, 9 + n % 2, n, 1, 'story ' || n FROM n;"};
    engine::Weak<PanelPetWiki> m_wiki;
};

}  // namespace

TEST_F(Encyclopaedia, ShowsAllKindsPageByPage) {
    EXPECT_TRUE(Screen::shows("1/41"));
    EXPECT_EQ(entries(), 20u);
    swipe(-200);
    EXPECT_FALSE(Screen::foremost<PanelPetWikiInfo>()) << "a swipe opens nothing";
    EXPECT_EQ(entries(), 20u);
    swipe(-200);
    // 41 kinds fill two pages of 20 and leave one for the third.
    EXPECT_EQ(entries(), 1u);

    pressRace(10);
    EXPECT_TRUE(Screen::shows("1/21"));
    EXPECT_EQ(entries(), 20u);
    // A second press on the chosen race lifts the filter.
    pressRace(10);
    EXPECT_TRUE(Screen::shows("1/41"));
}

TEST_F(Encyclopaedia, TellsOnlyOfKindsThatThePlayerKnows) {
    const std::vector<PanelPetWikiSlot*> entries = Screen::all<PanelPetWikiSlot>();
    const auto open = [](PanelPetWikiSlot* entry) {
        TestDriver::tap(entry);
        TestDriver::frame();
    };
    open(entries[0]);
    EXPECT_TRUE(Screen::shows("kind 1") && Screen::shows("story 1"));
    TestDriver::tap(240, 400);
    EXPECT_FALSE(Screen::foremost<PanelPetWikiInfo>());
    // Kind 2 isn't in openedIDList, so its name appears but its story is masked.
    open(entries[1]);
    EXPECT_TRUE(Screen::shows("kind 2") && Screen::shows("?????"));
    EXPECT_FALSE(Screen::shows("story 2"));
}
