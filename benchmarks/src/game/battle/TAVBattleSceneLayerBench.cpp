/*
 * Measures frames of a battle scene in two pairs: a round of blows against people who stand still,
 * and a skill effect whose resources were released against one whose resources were kept. Fight
 * sets up the world, the scene, the stage and the battle data, and takes them down again.
 * Animations go through the one TAVAniControlProcessor, which has to be polled for its end and
 * cleaned up before the next effect. Frames are counted with GL's work finished.
 */
#include "game/battle/TAVBattleSceneLayer.h"

#include <GLES2/gl2.h>

#include "benchmarks/support/Compared.h"
#include "benchmarks/support/SilentLog.h"
#include "engine/resource/QVResourceManager.h"
#include "engine/util/QVConfigManager.h"
#include "game/battle/QVAnimPlan.h"
#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVAniControlSkillEffect.h"
#include "game/battle/TAVBattle.h"
#include "game/data/player/TAVAttrID.h"
#include "game/world/figure/QVPlayerSprite.h"
#include "platform/engine/testing/TestDriver.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/OpenWorld.h"

using namespace engine;

// A full fight: 20 dressed people strike each other in turn, with names and bars. Beside it, the same people
// who only stand there. Goal: at most half more time.
//
// And the frame in which a skill's effect shows for the first time, beside one in which it has shown before.
// Goal: at most twice its time, or the blow stutters.

namespace {

constexpr int32_t kFireSpark = 304;
constexpr int kFramesOfABlow = 90;

Ref<TAVBattleModel> person(int8_t pos) {
    constexpr int kSword = 100001, kMakes = 4;
    const Ref<TAVBattleModel> record = adopt(new TAVBattleModel);
    record->pos = pos;
    record->id = 100 + pos;
    record->name = "玩家" + std::to_string(pos);
    record->hp = record->hpMax = 1'000'000;
    QVPlayerSprite::setIconToDefault(record->icon, pos % 2);
    // Four weapons take turns by position: position 6 gets 100001 + 2 = 100003.
    record->icon.set(QVIcon::Weapon1, kSword + pos % kMakes);
    return record;
}

Ref<QVAnimPlan> blow(int8_t actor) {
    constexpr int8_t kRuns = 1;
    // The target is the mirrored position: with 20 positions, 3 strikes 16 and 16 strikes 3. As 20
    // is even, nobody strikes himself, and everybody is struck once a round.
    const auto target = static_cast<int8_t>(TAVBattle::POSITIONS - 1 - actor);
    const Ref<QVAnimPlan> plan = QVAnimPlan::createAnimPlanAttack(actor, target, kRuns, 0, 0);
    QVAnimAffect effect;
    effect.setTarget(target);
    effect.setAttrID(TAVAttrID::Hp);
    effect.setChangeValue(-100);
    plan->addAnimAffect(effect);
    return plan;
}

/// Until GL is done with them, or the next one would wait for that.
void frames(int count) {
    TestDriver::frames(count);
    glFinish();
}

class Fight {
public:
    Fight() {
        TestDriver::start();
        openPackedWorld();
        QVConfigManager::instance()->setInverseContentScale(1);
        Director::instance()->runFirstScene(m_scene);
        m_stage = TAVBattleSceneLayer::create();
        m_scene->addChild(m_stage);
        const Ref<TAVBattleData> data = adopt(new TAVBattleData);
        for (int8_t pos = 0; pos < TAVBattle::POSITIONS; ++pos) {
            data->addModel(person(pos));
            // The plans are made once and kept, so fightOn() can hand over the same round again
            // and again.
            m_round.emplace_back(blow(pos));
        }
        TAVBattle::instance()->setBattleData(data);
        frames(10);
    }
    ~Fight() {
        // The running controls go first, while the battle, the stage and the scene they play on
        // still exist; the packed world closes last.
        TAVAniControlProcessor::instance()->cleanup();
        TAVBattle::instance()->clear();
        m_stage->setInfoVisible(false);
        Director::instance()->reset();
        closePackedWorld();
    }

    void showInfo() { m_stage->setInfoVisible(true); }
    void fightOn() {
        TAVAniControlProcessor* processor = TAVAniControlProcessor::instance();
        // A new round starts after the last control of the previous one has ended, so this may be
        // called before each frame without cutting a blow short.
        if (processor->isAllControlEnded()) processor->setAnimation(m_round);
    }

private:
    // Declared first and so destroyed last: it outlives the destructor's body and the release of
    // the scene and the stage.
    const SilentLog m_silence;
    const Ref<Scene> m_scene = Scene::create();
    Ref<TAVBattleSceneLayer> m_stage;
    TAVAniControlProcessor::AnimList m_round;
};

void Fight20(benchmark::State& state) {
    Fight fight;
    fight.showInfo();
    fight.fightOn();
    frames(kFramesOfABlow);  // the first one decodes the images
    for (auto _ : state) {
        fight.fightOn();
        frames(1);
    }
}

void Fight20_standing(benchmark::State& state) {
    // Fight prepares the round here too, but nothing hands it to the processor.
    const Fight fight;
    for (auto _ : state) frames(1);
}

void showEffect() {
    constexpr int8_t kTarget = 4;
    TAVAniControlProcessor::instance()->addControl(TAVAniControlSkillEffect::create(kTarget, kFireSpark));
    frames(1);
}

void waitForTheEnd() {
    while (!TAVAniControlProcessor::instance()->isAllControlEnded()) TestDriver::frame();
    TAVAniControlProcessor::instance()->cleanup();
    // One more frame, with glFinish(), so that drawing left over from the effect doesn't run into
    // the next timed part.
    frames(1);
}

void EffectShows(benchmark::State& state, bool isFirstTime) {
    const Fight fight;
    for (auto _ : state) {
        showEffect();
        // The time covers creating the effect and its first frame; playing it to the end stays
        // outside.
        state.PauseTiming();
        waitForTheEnd();
        // Comes after waitForTheEnd(), whose cleanup drops the controls; resources that are still
        // in use would not count as unused.
        if (isFirstTime) QVResourceManager::instance()->releaseUnusedResource();
        state.ResumeTiming();
    }
}

void FirstEffect(benchmark::State& state) {
    EffectShows(state, true);
}

void FirstEffect_again(benchmark::State& state) {
    EffectShows(state, false);
}

}  // namespace

BENCHMARK(Fight20)->Apply(compared);
BENCHMARK(Fight20_standing)->Apply(compared);
BENCHMARK(FirstEffect)->Apply(compared);
BENCHMARK(FirstEffect_again)->Apply(compared);
