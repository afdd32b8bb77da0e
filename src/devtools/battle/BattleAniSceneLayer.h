#pragma once

#include <cstdint>

#include "devtools/navigator/BaseTest.h"
#include "game/battle/TAVBattleModel.h"
#include "game/battle/TAVBattleSceneLayer.h"

class TAVAniControl;

/// A stage on which something happens once, without a battle around it: whoever derives from it adds the
/// fighters, and what they do.
class BattleAniSceneLayer : public TAVBattleSceneLayer {
public:
    ~BattleAniSceneLayer() override;
    bool init() override;
    static void clearStage();  ///< Of the fighters, and of all that still plays.

protected:
    virtual void setupBattleData();  ///< Nobody stands there at first.
    virtual void setupControls() {}

    void addPlayer(int8_t pos);  ///< In clothes, and with weapons, that nobody has chosen.
    void addCharacter(int8_t pos, TAVBattleModel::ModelType type, int32_t spriteId);
    static int getRandomWeaponID();
    static void play(TAVAniControl* steps);

private:
    static void addFighter(const engine::Ref<TAVBattleModel>& record);
};

/// A scene that has a stage and nothing else. Whoever wants to see it again opens it again.
template <class SceneLayer>
class BattleAniTest : public BaseTest {
protected:
    BattleAniTest() { addChild(SceneLayer::create()); }
};
