#pragma once

#include <cstdint>

#include "devtools/navigator/BaseTest.h"
#include "game/battle/TAVBattleModel.h"
#include "game/battle/TAVBattleSceneLayer.h"

class TAVAniControl;

/// A stage that shows a few actions once, without a battle. A subclass adds the fighters and their actions.
class BattleAniSceneLayer : public TAVBattleSceneLayer {
public:
    ~BattleAniSceneLayer() override;
    bool init() override;
    static void clearStage();  ///< Removes the fighters, and ends everything that still plays.

protected:
    virtual void setupBattleData();  ///< Clears the stage.
    virtual void setupControls() {}

    void addPlayer(int8_t pos);  ///< In random clothes, with random weapons.
    void addCharacter(int8_t pos, TAVBattleModel::ModelType type, int32_t spriteId);
    static int getRandomWeaponID();
    static void play(TAVAniControl* steps);

private:
    static void addFighter(const engine::Ref<TAVBattleModel>& record);
};

/// A scene with nothing but a stage. To see the actions again, open the scene again.
template <class SceneLayer>
class BattleAniTest : public BaseTest {
protected:
    BattleAniTest() { addChild(SceneLayer::create()); }
};
