/*
 * A battle stage is driven with simulated taps and frames, and the tests read back what it draws:
 * names, status letters and HP bars. Places come from the shared TAVBattleLayout, which turns a
 * battle position into a point on the screen and a tapped point back into a position. Names and
 * bars are looked at after setInfoVisible(true) and usually one frame later, because drawing
 * follows the models frame by frame. The bars follow the steps being played, so they can lag
 * behind the HP a round will end with.
 */
#include "game/battle/TAVBattleSceneLayer.h"

#include <gmock/gmock.h>

#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "game/data/battle/QVPlan.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/DigitLabel.h"
#include "tests/support/InABattle.h"
#include "tests/support/ShownTexts.h"

using testing::Contains;
using testing::ElementsAre;
using testing::Not;

namespace {

// It derives from engine::Object so that engine::adopt() can own it. The positions are kept in the
// order of the taps, which the tests compare exactly.
class Delegate : public engine::Object, public TAVBattleSceneLayerDelegate {
public:
    bool canUpdateAnimation() override { return false; }
    void targetChanged(int8_t position) override { tapped.push_back(position); }
    std::vector<int> tapped;
};

class TAVBattleSceneLayerTest : public InABattle {
protected:
    ~TAVBattleSceneLayerTest() override { TAVBattleStatusLayer::instance()->hideLayer(); }

    /// How full the bar over somebody is: 0 to 1, or -1 without one.
    float barAt(int position) const {
        const engine::Point place = *TAVBattleLayout::instance()->getRenderPosition(position);
        // Several sprites can lie over one figure, so the smallest scale counts: with one at 1 and
        // another at 0.7 the answer is 0.7. The -1 marks that none has been found yet, and it
        // stays if none is.
        float full = -1;
        for (const engine::Sprite* bar : shown<engine::Sprite>(stage->getOverlayNode())) {
            const float middle = bar->x() + bar->contentSize().width / 2;
            const bool isHere = bar->y() == place.y && std::abs(middle - place.x) < 1;
            if (isHere) full = full < 0 ? bar->scaleX() : std::min(full, bar->scaleX());
        }
        return full;
    }
};

}  // namespace

TEST_F(TAVBattleSceneLayerTest, FightersStandWhereTheyAreTouched) {
    const TAVBattleLayout* layout = TAVBattleLayout::instance();
    EXPECT_EQ(*layout->getRenderPosition(0), (engine::Point{71, 596}));
    EXPECT_EQ(*layout->getRenderPosition(19), (engine::Point{409, 236}));
    // The area reaches from x 23 to 119 with the figure's 71 in the middle, and from y 580 to 670.
    // That is why a point 30 above the feet, here 626, falls inside it.
    EXPECT_EQ(*layout->getTouchArea(0), (engine::Rect{23, 580, 96, 90}));
    EXPECT_EQ(layout->getRenderPosition(20), nullptr);
    for (int pos = 0; pos < TAVBattle::POSITIONS; ++pos) {
        const engine::Point place = *layout->getRenderPosition(pos);
        EXPECT_EQ(layout->getBattlePositionByScreenPosition(place.x, place.y + 30), pos);
    }
    EXPECT_EQ(layout->getBattlePositionByScreenPosition(240, 780), -1);

    TAVBattleLayout::instance()->resetSetting(TAVBattleLayoutSetting::Scale125);
    const float columns[] = {61, 138, 245, 322};
    // The index turns 0, 1, 10, 11 into 0, 1, 2, 3: for 11 it is 11 % 10 + 11 / 5 = 1 + 2 = 3, so
    // 322 is expected.
    for (const int pos : {0, 1, 10, 11})
        EXPECT_EQ(layout->getRenderPosition(pos)->x, columns[pos % 10 + pos / 5]) << pos;
    // The layout is shared, so a scale left behind would move the figures of later tests.
    TAVBattleLayout::instance()->resetSetting(TAVBattleLayoutSetting::Default);
}

TEST_F(TAVBattleSceneLayerTest, TapsChooseATargetWhileThePlayerPlans) {
    const auto delegate = engine::adopt(new Delegate);
    stage->endPlanState();
    stage->setDelegate(delegate);
    // This point lies in the touch area of position 0, but it counts only between startPlanState()
    // and endPlanState(). The later tap at (240, 780) meets no area and reports nothing, not even
    // -1.
    engine::TestDriver::tap(100, 600);
    EXPECT_THAT(delegate->tapped, ElementsAre());
    stage->startPlanState();
    engine::TestDriver::tap(100, 600);
    engine::TestDriver::tap(350, 240);
    engine::TestDriver::tap(240, 780);
    EXPECT_THAT(delegate->tapped, ElementsAre(0, 18));
    stage->setDelegate(nullptr);
    engine::TestDriver::tap(100, 600);
}

TEST_F(TAVBattleSceneLayerTest, NamesShowOfThoseWhoAreStillThere) {
    const TAVBattleData::ModelList fighters{myself(), fighter(0, 801), fighter(1, 802), fighter(2, 803)};
    const char* const names[] = {"我", "蘑菇", "石头", "松鼠"};
    for (size_t i = 0; i < fighters.size(); ++i) fighters[i]->name = names[i];
    fighters[1]->addStatus(1);
    // Each status shows as a letter, 1 as a and 5 as e, and the two together read "ea". Nobody
    // else has a status, so exactly one label is expected.
    fighters[1]->addStatus(5);
    fighters[2]->hp = 0;
    fighters[3]->setEscaped();
    begin(fighters);
    playOn();
    stage->setInfoVisible(true);
    engine::TestDriver::frame();
    const std::vector<std::string> texts = shownTexts(scene);
    EXPECT_THAT(texts, Contains("我"));
    EXPECT_THAT(texts, Contains("蘑菇"));
    ASSERT_EQ(shown<engine::DigitLabel>(scene).size(), 1u);
    EXPECT_EQ(shown<engine::DigitLabel>(scene).front()->getString(), "ea");
    EXPECT_THAT(texts, Not(Contains("石头")));
    EXPECT_THAT(texts, Not(Contains("松鼠")));
    stage->setInfoVisible(false);
    engine::TestDriver::frame();
    EXPECT_THAT(shownTexts(scene), Not(Contains("我")));

    stage->setInfoVisible(true);
    // Creating the next stage is enough to hide the names that were switched on just before.
    TAVBattleSceneLayer::create();
    EXPECT_FALSE(TAVBattleStatusLayer::instance()->isShowing()) << "names of the last battle";
}

TEST_F(TAVBattleSceneLayerTest, BarsShowBlowsWhenTheyLandAndCuresWhenThePlayerPlans) {
    begin({fighter(15, kMyself, TAVBattleModel::Player, 50), fighter(0, 801)});
    playOn();
    stage->setInfoVisible(true);
    engine::TestDriver::frame();
    EXPECT_FLOAT_EQ(barAt(15), 0.5f);

    const auto cure = QVAnimPlan::createAnimPlanUseItem(15, 15);
    cure->addAnimAffect(effect(15, TAVAttrID::Hp, 80));
    // The cure would bring 50 HP to 130, but the bar ends at 1, which is full. It still shows 0.5
    // after the round and catches up in startPlanState(), whereas the blow moves its bar while the
    // round is played.
    TAVAniControlProcessor::instance()->setAnimation({cure, blow(15, 0, -30)});
    engine::TestDriver::frame();
    EXPECT_FLOAT_EQ(barAt(0), 1) << "the blow comes later";
    playOn();
    EXPECT_FLOAT_EQ(barAt(0), 0.7f);
    EXPECT_FLOAT_EQ(barAt(15), 0.5f);
    stage->startPlanState();
    EXPECT_FLOAT_EQ(barAt(0), 0.7f);
    EXPECT_FLOAT_EQ(barAt(15), 1);
}

TEST_F(TAVBattleSceneLayerTest, NoPetBearsTheNameOfTheLastOne) {
    const auto named = [](int32_t id, const char* name) {
        const auto record = pet(14, id);
        record->name = name;
        return record;
    };
    begin({myself(), named(kPet, "小羊"), fighter(0, 801)},
          {named(kPet, "小羊"), named(kReservePet, "月兔")});
    playOn();
    stage->setInfoVisible(true);
    const auto call = QVAnimPlan::createAnimPlanNoAction(15);
    call->setPlanType(QVPlan::SwitchPet);
    call->setTarget(14);
    call->setStatus(1);
    call->setPetId(kReservePet);
    play({call, blow(0, 14, -30)});
    EXPECT_THAT(shownTexts(scene), Not(Contains("小羊")));
    // The old name has to vanish with the switch itself; the new one is looked for after the
    // display has been turned off and on again.
    stage->setInfoVisible(false);
    stage->setInfoVisible(true);
    engine::TestDriver::frame();
    EXPECT_THAT(shownTexts(scene), Contains("月兔"));
}
