/*
 * Puts item and skill icons into a scene, feeds them data and checks what becomes visible and
 * which object a tap reports. The fixture's put() hands back an icon that is already on stage; the
 * tests then count its visible children or read its shown texts. One Owner can listen to both
 * kinds of icon and gathers what they report in a single list. The last test needs no icon and
 * asks only which colour a name gets for its quality.
 */
#include <gmock/gmock.h>

#include "game/data/battle/TAVSkill.h"
#include "game/data/item/TAVItem.h"
#include "game/view/item/ItemIcon.h"
#include "game/view/item/LabelColourHelper.h"
#include "game/view/item/PanelItemIconNew.h"
#include "game/view/item/PanelSkillIcon.h"
#include "tests/support/GameTables.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using engine::Ref;
using engine::TestDriver;
using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;

namespace {

constexpr int kApple = 4001;
constexpr bool kShowCount = true;

class ItemIconsTest : public ViewTest {
protected:
    template <class Icon>
    Icon* put() {
        Icon* icon = Icon::createView();
        icon->setPosition(200, 100);
        scene->addChild(icon);
        // One frame passes before the caller gets the icon, so it is already on stage when a test
        // counts its children or taps it.
        TestDriver::frame();
        return icon;
    }

    const GameTables tables;
};

// Both callbacks append to one vector, so the order of taps is kept and a tap that reports null
// still makes an entry. The pointers are raw: the test has to keep the objects alive.
class Owner : public engine::Object, public ItemIconPressedListener, public SkillIconPressedListener {
public:
    void onItemIconPressed(engine::Node*, engine::Object* userObject) override {
        heard.push_back(userObject);
    }
    void onSkillIconPressed(engine::Object* skill) override { heard.push_back(skill); }

    std::vector<engine::Object*> heard;
};

// Counts direct children only. A hidden child adds 0, so an icon that hides a part gives the same
// number as one that lacks it.
int visibleChildren(const engine::Node* node) {
    int count = 0;
    for (const engine::Node* child : node->children()) count += child->isVisible();
    return count;
}

}  // namespace

TEST_F(ItemIconsTest, ShowAnItemAndTellTheirOwnerOfATap) {
    const Ref<Owner> owner = engine::adopt(new Owner);
    ItemIcon* icon = put<ItemIcon>();
    icon->listener = owner.get();
    icon->userObject = scene.get();
    // Item 0 gives the baseline, so the check for three more children doesn't depend on the icon's
    // fixed parts.
    icon->setIconView(0, 5, kShowCount);
    const int withoutItem = visibleChildren(icon);
    icon->setIconView(kApple, 5, kShowCount);
    EXPECT_EQ(visibleChildren(icon), withoutItem + 3) << "frame, picture and count";
    EXPECT_THAT(shownTexts(icon), ElementsAre("5"));
    icon->setIconView(kApple, 5, !kShowCount);
    EXPECT_THAT(shownTexts(icon), IsEmpty());
    // The count comes back from hidden without another setIconView().
    icon->reShowItemCount(6);
    EXPECT_THAT(shownTexts(icon), ElementsAre("6"));

    TestDriver::tap(icon);
    EXPECT_THAT(owner->heard, ElementsAre(scene.get()));
}

TEST_F(ItemIconsTest, ATapTellsAboutTheItemUntilTheNextTouchAnywhere) {
    PanelItemIconNew* icon = put<PanelItemIconNew>();
    icon->setIconView(kApple, 1, !kShowCount);
    TestDriver::tap(icon);
    // The icon is one child of the scene, so 2 means that the tap has added one node.
    EXPECT_EQ(scene->children().count(), 2);
    EXPECT_THAT(shownTexts(scene), Contains("烤苹果"));
    EXPECT_THAT(shownTexts(scene), Contains("（不可交易）"));

    TestDriver::tap(icon);
    EXPECT_EQ(scene->children().count(), 1) << "it closes, and the icon beneath isn't pressed";
}

TEST_F(ItemIconsTest, SkillsCanBeMovedWhileTheyAreThereAndOpen) {
    const Ref<Owner> owner = engine::adopt(new Owner);
    const Ref<TAVSkill> skill = engine::adopt(new TAVSkill);
    PanelSkillIcon* icon = put<PanelSkillIcon>();
    icon->listener = owner.get();
    EXPECT_FALSE(icon->canMove());
    const int unselected = visibleChildren(icon);
    TestDriver::tap(icon);
    EXPECT_EQ(visibleChildren(icon), unselected) << "an empty place isn't selected";

    icon->setSkillIconView(skill);
    EXPECT_TRUE(icon->canMove());
    TestDriver::tap(icon);
    EXPECT_EQ(visibleChildren(icon), unselected + 1);
    // The tap on the empty place was reported too, with null, hence two entries.
    EXPECT_THAT(owner->heard, ElementsAre(nullptr, skill.get()));

    // The lock outweighs the skill, which stays in place: once the lock is gone, the icon can move
    // again without a new setSkillIconView().
    icon->setLockedState(25);
    EXPECT_FALSE(icon->canMove());
    EXPECT_THAT(shownTexts(icon), ElementsAre("25级开启"));
    icon->setUpgradestate();
    EXPECT_TRUE(icon->canMove());
    EXPECT_THAT(shownTexts(icon), IsEmpty());
}

TEST_F(ItemIconsTest, ColourNamesByQuality) {
    const auto colorOf = [](int8_t quality) {
        TAVItem item;
        item.quality = quality;
        engine::Label label;
        LabelColourHelper::setItemNameColor(&item, &label);
        return label.color();
    };
    const engine::Color3 white{255, 255, 255};
    EXPECT_EQ(colorOf(1), white);
    EXPECT_EQ(colorOf(3), engine::Color3(51, 204, 204));
    EXPECT_EQ(colorOf(6), engine::Color3(255, 0, 255));
    for (const int8_t unknown : {-1, 7}) EXPECT_EQ(colorOf(unknown), white);
}
