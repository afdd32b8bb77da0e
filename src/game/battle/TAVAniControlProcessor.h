#pragma once

#include <optional>
#include <vector>

#include "game/battle/QVAnim.h"
#include "game/battle/TAVAniControlGroup.h"
#include "game/battle/TAVEffectProcessor.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"

class TAVBattleSceneLayer;

namespace engine {
class Node;
}

/// The banners over a battle.
enum class TAVCustomAnimation { Start = 0, Win = 1, Lose = 2 };

/// Plays the rounds of a battle on its stage.
///
/// The stage registers itself and moves it on once a frame. Rounds take the place of what played before; all
/// else joins it, and everything at the top plays at once.
class TAVAniControlProcessor {
public:
    using AnimList = std::vector<engine::Ref<QVAnim>>;

    static TAVAniControlProcessor* instance();

    void registerLayer(TAVBattleSceneLayer* layer);  ///< Until it goes, or another one comes.
    void unregisterLayer() { registerLayer(nullptr); }
    void unregisterLayer(const TAVBattleSceneLayer* layer);  ///< Unless it is another one by now.
    TAVBattleSceneLayer* getLayer() const;                   ///< Null while no stage is there.
    engine::Node* getCharacterNode() const;  ///< Where fighters and effects stand; null without a stage.

    TAVAniControlGroup* setAnimation(const AnimList& records);  ///< A round, as the group that plays it.
    void setCustomAnimation(TAVCustomAnimation banner);
    void addControl(TAVAniControl* control) { m_rootGroup->addControl(control); }
    /// Begins with the next update, beside whatever plays.
    void addPendingControl(TAVAniControl* control) { m_rootGroup->addPendingControl(control); }

    void update(float seconds);  ///< As many times faster as the player has chosen.
    bool isAllControlEnded() const;
    void finish();   ///< Does at once what is left of it, and takes its effects off the stage.
    void cleanup();  ///< Stops everything. What is on the stage stays there.

    TAVEffectProcessor& getEffects() { return m_effects; }

    /// Where the weapon was in the moment of the last blow, from the foot of who struck it: there arrows and
    /// spells begin.
    const std::optional<engine::Point>& getCheckFramePoint() const { return m_checkFramePoint; }
    void setCheckFramePoint(const engine::Point& point) { m_checkFramePoint = point; }

private:
    friend class OwnCharacter;
    TAVAniControlProcessor();

    const engine::Ref<TAVAniControlGroup> m_rootGroup;
    TAVEffectProcessor m_effects;
    engine::Weak<TAVBattleSceneLayer> m_layer;
    std::optional<engine::Point> m_checkFramePoint;
};
