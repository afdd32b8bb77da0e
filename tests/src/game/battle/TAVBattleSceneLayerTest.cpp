#include "game/battle/TAVBattleSceneLayer.h"

#include <gmock/gmock.h>

#include "game/battle/TAVBattleLayout.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "platform/engine/text/DigitLabel.h"
#include "tests/support/InABattle.h"
#include "tests/support/ShownTexts.h"

using testing::Contains;
using testing::ElementsAre;
using testing::Not;

namespace {

class Delegate : public engine::Object, public TAVBattleSceneLayerDelegate {
public:
    bool canUpdateAnimation() override { return false; }
    void targetChanged(int8_t position) override { tapped.push_back(position); }
    std::vector<int> tapped;
};

using TAVBattleSceneLayerTest = InABattle;

}  // namespace

TEST_F(TAVBattleSceneLayerTest, FightersStandWhereTheyAreTouched) {
    const TAVBattleLayout* layout = TAVBattleLayout::instance();
    EXPECT_EQ(*layout->getRenderPosition(0), (engine::Point{71, 596}));
    EXPECT_EQ(*layout->getRenderPosition(19), (engine::Point{409, 236}));
    EXPECT_EQ(*layout->getTouchArea(0), (engine::Rect{23, 580, 96, 90}));
    EXPECT_EQ(layout->getRenderPosition(20), nullptr);
    for (int pos = 0; pos < TAVBattle::POSITIONS; ++pos) {
        const engine::Point place = *layout->getRenderPosition(pos);
        EXPECT_EQ(layout->getBattlePositionByScreenPosition(place.x, place.y + 30), pos);
    }
    EXPECT_EQ(layout->getBattlePositionByScreenPosition(240, 780), -1);
}

TEST_F(TAVBattleSceneLayerTest, TapsChooseATargetWhileThePlayerPlans) {
    const auto delegate = engine::adopt(new Delegate);
    stage->endPlanState();
    stage->setDelegate(delegate);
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
    TAVBattleSceneLayer::create();
    EXPECT_FALSE(TAVBattleStatusLayer::instance()->isShowing()) << "names of the last battle";
}
