#pragma once

#include <cstdint>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

/// The marks on the ground: one under the fighter whose turn it is, and one under each fighter that the
/// chosen action would hit. The layer is hidden at first.
class TAVBattleIndicatorLayer : public engine::Layer {
public:
    static TAVBattleIndicatorLayer* create();
    TAVBattleIndicatorLayer();

    void setActorPosition(int8_t position);
    void setTargetPosition(int8_t position);
    void setSkillRange(int8_t range);  ///< A range of TAVBattleUtil.

private:
    void refreshTargetNode();
    void addTargetIndicator(int8_t position);

    const engine::Ref<engine::Node> m_targetNode;
    const engine::Ref<engine::Node> m_actorNode;
    int8_t m_actorPosition = -1;
    int8_t m_targetPosition = -1;
    int8_t m_skillRange = -1;
};
