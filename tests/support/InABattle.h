/*
 * Sets up a battle stage on top of a map and runs its animations frame by frame. The constructor
 * gives the player his pets, enters the map and shows the stage; begin then hands over the
 * fighters, and play the animations. The battle, its history and the animation processor are
 * shared by the whole program, so the destructor clears the last two for the next test.
 */
#pragma once

#include <string>
#include <vector>

#include "game/battle/TAVAniControlProcessor.h"
#include "game/battle/TAVBattle.h"
#include "game/battle/TAVBattleHistory.h"
#include "game/battle/TAVBattleSceneLayer.h"
#include "game/data/pet/TAVPet.h"
#include "platform/engine/base/Files.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"
#include "tests/support/Fighters.h"
#include "tests/support/OnTheMap.h"

/// The own player (7) with his pet (70) against monsters, on a stage that shows, without a server:
///
///     begin({fighter(15, 7), fighter(14, 70, TAVBattleModel::Pet), fighter(4, 801)});
///     play({blow(15, 4, -30)});
class InABattle : public OnTheMap {
protected:
    static constexpr int32_t kMyself = 7;
    static constexpr int32_t kPet = 70;
    static constexpr int32_t kReservePet = 71;

    InABattle() {
        engine::Files::setPackageRoot(packedWorld() / "package");
        // The player owns both pets from the start, but a pet takes part in the battle only when
        // the test passes its record to begin.
        for (const int32_t id : {kPet, kReservePet}) {
            const auto pet = engine::adopt(new TAVPet);
            pet->m_id = id;
            player->addPet(pet);
        }
        arrive(kVillage);
        engine::Director::instance()->runFirstScene(scene);
        stage = TAVBattleSceneLayer::create();
        scene->addChild(stage);
        engine::TestDriver::frame();
    }
    ~InABattle() override {
        TAVBattleHistory::instance()->clear();
        TAVAniControlProcessor::instance()->cleanup();
        engine::Files::setPackageRoot(".");
    }

    static engine::Ref<TAVBattleModel> myself(int pos = 15) {
        return fighter(pos, kMyself, TAVBattleModel::Player);
    }
    static engine::Ref<TAVBattleModel> pet(int pos = 14, int32_t id = kPet, int32_t hp = 100) {
        return fighter(pos, id, TAVBattleModel::Pet, hp);
    }

    /// The pets in reserve wait beside the field, as the server sends them.
    void begin(const TAVBattleData::ModelList& fighters, const TAVBattleData::ModelList& reserve = {}) const {
        const auto data = engine::adopt(new TAVBattleData);
        for (TAVBattleModel* record : fighters) data->addModel(record);
        for (TAVBattleModel* record : reserve) data->addReservePet(record);
        battle()->setBattleData(data);
    }

    /// Plays these animations to their end, for 20 seconds at most. Returns how many seconds it took.
    static float play(const TAVAniControlProcessor::AnimList& records, int framesPerSecond = 60) {
        TAVAniControlProcessor::instance()->setAnimation(records);
        return playOn(framesPerSecond);
    }
    // Goes on with the animations that the processor already has, where play first sets new ones.
    static float playOn(int framesPerSecond = 60) {
        const int tooLong = 20 * framesPerSecond;
        int frames = 0;
        // A frame runs before the first check, and the one that ends the animations isn't counted:
        // an end on frame 31 at 60 per second gives 30 / 60 = 0.5 seconds. Without an end, the
        // loop stops after 1200 frames.
        do engine::TestDriver::frame(1 / static_cast<float>(framesPerSecond));
        while (!TAVAniControlProcessor::instance()->isAllControlEnded() && ++frames < tooLong);
        // EXPECT rather than ASSERT, because ASSERT can't leave a function that returns a value.
        // The test goes on, and gets 20 seconds.
        EXPECT_LT(frames, tooLong) << "it never ends";
        return static_cast<float>(frames) / static_cast<float>(framesPerSecond);
    }

    static TAVBattle* battle() { return TAVBattle::instance(); }
    const engine::Ref<engine::Scene> scene = engine::Scene::create();
    // Null until the body of the constructor creates it, whereas the scene exists before that body
    // runs.
    engine::Ref<TAVBattleSceneLayer> stage;
};
