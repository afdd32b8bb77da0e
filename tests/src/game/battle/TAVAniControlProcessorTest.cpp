/*
 * Rounds of battle records are handed to the shared TAVAniControlProcessor, played to their end in
 * simulated frames, and compared with what models, sprites and status strings show afterwards.
 * play() hands over a round and returns the seconds it took, while playOn() finishes what is
 * already waiting, so a test can look at the state between setAnimation() and the playing. Models
 * keep their HP and statuses from one round to the next, so the order of calls within a test is
 * part of what it expects.
 */
#include "game/battle/TAVAniControlProcessor.h"

#include <gmock/gmock.h>

#include "engine/sprite/QVSprite.h"
#include "game/battle/TAVAniControlSetAni.h"
#include "game/battle/TAVAniControlShowSpecialEffectAni.h"
#include "game/battle/TAVAniControlSkillEffect.h"
#include "game/battle/TAVBattleStatusLayer.h"
#include "tests/support/InABattle.h"

using testing::ElementsAre;

namespace {

/// Writes down when it is updated, and ends at a given time.
class Note : public TAVAniControl {
public:
    Note(std::vector<std::string>& notes, const char* name, float seconds)
        : m_notes(notes), m_name(name), m_secondsLeft(seconds) {}
    // The time is taken off after the name is written, so 2 seconds updated by 1 give two entries:
    // 2 - 1 = 1 goes on, 1 - 1 = 0 ends. An ended note that is updated again still writes its
    // name.
    void update(float seconds) override {
        TAVAniControl::update(seconds);
        m_notes.emplace_back(m_name);
        m_secondsLeft -= seconds;
        if (m_secondsLeft <= 0) setEnd();
    }

protected:
    const char* getName() const override { return m_name; }

private:
    std::vector<std::string>& m_notes;
    const char* const m_name;
    float m_secondsLeft;
};

class TAVAniControlProcessorTest : public InABattle {
protected:
    // Position -1 puts the reserve pet among the owned pets without a place on the field. playOn()
    // finishes what begin() has started, so no step is waiting when a test starts.
    TAVAniControlProcessorTest() {
        begin({myself(), pet(), fighter(0, 801), fighter(1, 802)}, {pet(), pet(-1, kReservePet)});
        playOn();
    }
    // The status layer is a shared instance that outlives the fixture, so it has to be hidden
    // before the next test.
    ~TAVAniControlProcessorTest() override { TAVBattleStatusLayer::instance()->hideLayer(); }

    static int32_t hp(int pos) { return battle()->getModel(pos)->getHP(); }
    static const QVSprite* sprite(int pos) { return battle()->getModel(pos)->getBattleSprite(); }
};

}  // namespace

TEST_F(TAVAniControlProcessorTest, StepsFollowEachOtherFrameByFrameOrPlayAtOnce) {
    std::vector<std::string> notes;
    // Each update(1) is a frame of one second. In sequence, b only starts in the third frame: a,
    // a, b. In parallel, b ends in the first frame but is updated once more while a needs its
    // second: a, b, a, b.
    const auto fill = [&notes](TAVAniControlGroup* group) {
        group->addControl(engine::autoreleased(new Note(notes, "a", 2)));
        group->addControl(engine::autoreleased(new Note(notes, "b", 1)));
        while (!group->isEnded()) group->update(1);
    };
    fill(TAVAniControlGroup::create());
    EXPECT_THAT(notes, ElementsAre("a", "a", "b"));
    notes.clear();
    fill(TAVAniControlGroup::createParallel());
    EXPECT_THAT(notes, ElementsAre("a", "b", "a", "b"));
}

TEST_F(TAVAniControlProcessorTest, ABlowLandsAndHeRunsHome) {
    const engine::Point home = sprite(15)->position();
    const float seconds = play({blow(15, 0, -30)});
    EXPECT_EQ(hp(0), 70);
    EXPECT_EQ(battle()->getModel(0)->getDisplayHP(), 70);
    EXPECT_EQ(sprite(15)->position(), home);
    EXPECT_EQ(sprite(15)->getCurrentAnimationID(), 0);
    EXPECT_LT(seconds, 2.5f);
}

TEST_F(TAVAniControlProcessorTest, ARoundTakesAsLongWhenFramesTakeLonger) {
    // Each round takes 10 HP from both targets. Four rounds bring them from 100 to 60, so nobody
    // falls and the rounds stay comparable.
    const TAVAniControlProcessor::AnimList round = {blow(15, 0, -10), blow(1, 14, -10)};
    const float seconds = play(round);
    for (const int framesPerSecond : {45, 30, 20})
        EXPECT_NEAR(play(round, framesPerSecond), seconds, seconds / 10) << framesPerSecond;
}

TEST_F(TAVAniControlProcessorTest, WhoFallsLiesThereAndNoLongerActs) {
    // The first blow takes all 100 HP of fighter 0, so its own blow in the same round is dropped
    // and 15 keeps 100 HP instead of 50.
    play({blow(15, 0, -100), blow(0, 15, -50)});
    EXPECT_EQ(hp(0), 0);
    EXPECT_EQ(hp(15), 100);
    ASSERT_NE(battle()->getModel(0)->getDeadSprite(), nullptr);
    EXPECT_FALSE(sprite(0)->isVisible());

    const auto cure = QVAnimPlan::createAnimPlanUseItem(15, 0);
    cure->addAnimAffect(effect(0, TAVAttrID::Hp, 40));
    play({cure});
    EXPECT_EQ(hp(0), 40);
    EXPECT_EQ(battle()->getModel(0)->getDeadSprite(), nullptr);
    EXPECT_TRUE(sprite(0)->isVisible());
}

TEST_F(TAVAniControlProcessorTest, PoisonOutsideAnyActionReachesTheRecord) {
    const auto poison = engine::adopt(new QVAnimAffect(effect(0, TAVAttrID::Hp, -100)));
    const auto status = engine::adopt(new QVAnimAffect(effect(1, TAVAttrID::AddStatus, 1)));
    play({poison, status});
    EXPECT_TRUE(battle()->getModel(0)->isDead());
    EXPECT_TRUE(battle()->getModel(1)->getData()->hasBuffStatus(1));
}

TEST_F(TAVAniControlProcessorTest, AStatusGoesOnceAndBeforeItsRoundPlays) {
    CBattleModel* model = battle()->getModel(0);
    const auto statuses = [model] { return TAVBattleStatusLayer::getBuffString(*model); };
    const auto comes = engine::adopt(new QVAnimAffect(effect(0, TAVAttrID::AddStatus, 3)));
    const auto goes = engine::adopt(new QVAnimAffect(effect(0, TAVAttrID::RemoveStatus, 3)));
    // Added twice so that one removal can be told from two. setAnimation() takes one away before
    // any frame has run; if the playing took it again, the string would be empty after playOn().
    for (int times = 0; times < 2; ++times) model->addValue(TAVAttrID::AddStatus, 3);
    TAVAniControlProcessor::instance()->setAnimation({goes});
    EXPECT_EQ(statuses(), "c");
    playOn();
    EXPECT_EQ(statuses(), "c");
    play({goes});
    play({comes, goes});
    EXPECT_EQ(statuses(), "") << "it came and went in one round";
}

TEST_F(TAVAniControlProcessorTest, ASkippedRoundHappensAllTheSame) {
    battle()->setIsSkipAnimation(true);
    const float seconds = play({blow(15, 0, -100), blow(14, 1, -30)});
    battle()->setIsSkipAnimation(false);
    battle()->updateAllModelSpriteAndStatus();
    EXPECT_TRUE(battle()->getModel(0)->isDead());
    EXPECT_NE(battle()->getModel(0)->getDeadSprite(), nullptr);
    EXPECT_EQ(hp(1), 70);
    EXPECT_LT(seconds, 0.5f);
}

TEST_F(TAVAniControlProcessorTest, WhatBefellTheOldPetStaysWithIt) {
    const auto call = QVAnimPlan::createAnimPlanNoAction(15);
    call->setPlanType(QVPlan::SwitchPet);
    call->setTarget(14);
    call->setStatus(1);
    call->setPetId(kReservePet);
    // Both blows aim at place 14, but the switch comes between them: the old pet goes from 100 to
    // 70, the new one from 100 to 80.
    play({blow(0, 14, -30), call, blow(1, 14, -20)});
    EXPECT_EQ(battle()->getPet(kPet)->getHP(), 70);
    EXPECT_EQ(battle()->getPet(kPet)->getBattleSprite(), nullptr);
    EXPECT_EQ(battle()->getMyPetId(), kReservePet);
    EXPECT_EQ(hp(14), 80);
    ASSERT_NE(sprite(14), nullptr);
    EXPECT_FLOAT_EQ(sprite(14)->x(), 313);

    call->setPetId(999);
    play({call});
    EXPECT_EQ(battle()->getMyPetId(), kReservePet);
}

TEST_F(TAVAniControlProcessorTest, NothingWaitsForWhatIsNotThere) {
    constexpr int kNoFile = 999, kNoMotion = 77;
    auto* processor = TAVAniControlProcessor::instance();
    // Place 0 is taken, 9 is empty and -1 is no place at all. The steps must end at once in each
    // case, even those told to wait for an end.
    for (const int8_t position : {int8_t{0}, int8_t{9}, int8_t{-1}}) {
        processor->addControl(
            TAVAniControlShowSpecialEffectAni::create(position, kNoFile, 0, TAVAniControl::WaitsForEnd));
        processor->addControl(TAVAniControlSkillEffect::create(position, kNoFile));
        processor->addControl(TAVAniControlSetAni::create(position, kNoMotion, TAVAniControl::WaitsForEnd));
    }
    EXPECT_LT(playOn(), 0.5f);

    // The winning animation goes on while there are figures; taking them out of the character node
    // is what lets it end.
    processor->setCustomAnimation(TAVCustomAnimation::Win);
    engine::TestDriver::frames(5);
    EXPECT_FALSE(processor->isAllControlEnded());
    stage->getCharacterNode()->removeAllChildren();
    EXPECT_LT(playOn(), 0.5f);
}

TEST_F(TAVAniControlProcessorTest, WithoutAStageARoundStillCounts) {
    scene->removeChild(stage);
    auto* processor = TAVAniControlProcessor::instance();
    // No layer drives the processor now, so the loop calls update() itself. The limit of 600
    // steps, 60 seconds of battle time, keeps a round that never ends from hanging the test.
    processor->registerLayer(nullptr);
    processor->setAnimation({blow(15, 0, -100)});
    for (int frames = 0; frames < 600 && !processor->isAllControlEnded(); ++frames) processor->update(0.1f);
    EXPECT_TRUE(processor->isAllControlEnded());
    EXPECT_EQ(hp(0), 0);
}
