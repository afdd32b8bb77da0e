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
/// The stage registers itself, and calls `update` in each frame. A new round replaces everything that plays;
/// `addControl` adds a step that plays at the same time.
class TAVAniControlProcessor {
public:
    using AnimList = std::vector<engine::Ref<QVAnim>>;

    static TAVAniControlProcessor* instance();

    void registerLayer(TAVBattleSceneLayer* layer);  ///< Doesn't own it. A new stage replaces the old one.
    void unregisterLayer() { registerLayer(nullptr); }
    /// Does nothing when another stage has registered since.
    void unregisterLayer(const TAVBattleSceneLayer* layer);
    TAVBattleSceneLayer* getLayer() const;   ///< Null while no stage is there.
    engine::Node* getCharacterNode() const;  ///< Where fighters and effects stand; null without a stage.

    /// Plays a round. Returns the group that plays it.
    TAVAniControlGroup* setAnimation(const AnimList& records);
    void setCustomAnimation(TAVCustomAnimation banner);
    void addControl(TAVAniControl* control) { m_rootGroup->addControl(control); }
    /// The step begins with the next update, and plays at the same time as the others.
    void addPendingControl(TAVAniControl* control) { m_rootGroup->addPendingControl(control); }

    void update(float seconds);  ///< Plays as fast as the player has chosen: 1 to 3 times.
    bool isAllControlEnded() const;
    void finish();   ///< Ends all steps now, and takes their effects off the stage.
    void cleanup();  ///< Forgets all steps. Sprites on the stage stay there.

    TAVEffectProcessor& getEffects() { return m_effects; }

    /// Where the weapon was at the last blow, measured from the feet of the attacker. Arrows and spells start
    /// there.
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
