/*
 * Tests the small head of a team mate by filling one and the same view several times. The sprites
 * below it are counted before and after each change, which shows whether the face and the leader's
 * mark come and go independently. A touch must ask for the player's card only once a member has
 * been set.
 */
#include "game/view/team/PanelTeamHeadIcon.h"

#include <gmock/gmock.h>

#include "game/data/social/TAVMember.h"
#include "game/world/CWorld.h"
#include "platform/engine/draw/Sprite.h"
#include "tests/support/Shown.h"
#include "tests/support/ShownTexts.h"
#include "tests/support/ViewTest.h"

using engine::TestDriver;

namespace {

using TeamHead = ViewTest;

}  // namespace

TEST_F(TeamHead, ShowsWhomItWasGivenAndAsksForTheCard) {
    constexpr int kNobodyAsked = 0, kCardOfATeamMate = 5;
    constexpr uint8_t kWarrior = 1, kUnknownJob = 40;
    PanelTeamHeadIcon* head = PanelTeamHeadIcon::createView();
    head->setPosition(200, 400);
    scene->addChild(head);
    TestDriver::frame();
    // The value is set beforehand, since the world is a singleton and could still hold the type
    // from another test.
    CWorld::instance()->setPInfoViewType(kNobodyAsked);
    TestDriver::tap(head);
    EXPECT_EQ(CWorld::instance()->getPInfoViewType(), kNobodyAsked);

    TAVMember member;
    member.playerId = 7;
    member.level = 12;
    member.job = kWarrior;
    member.leader = true;
    head->setMember(member);
    // The count with face and mark serves as the base, so the test needn't know how many other
    // sprites there are.
    const size_t pictures = shown<engine::Sprite>(head).size();
    member.job = kUnknownJob;
    head->setMember(member);
    EXPECT_EQ(shown<engine::Sprite>(head).size(), pictures - 1) << "no face, but still the mark";
    // Exactly one text is expected after two fillings, so the old level must not remain beside the
    // new one.
    EXPECT_THAT(shownTexts(head), testing::ElementsAre("LV12"));
    member.leader = false;
    head->setMember(member);
    EXPECT_EQ(shown<engine::Sprite>(head).size(), pictures - 2);

    TestDriver::tap(head);
    EXPECT_EQ(CWorld::instance()->getPInfoViewType(), kCardOfATeamMate);
}
