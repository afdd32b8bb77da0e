#pragma once

#include <cstdint>

#include "game/battle/TAVBattleSceneLayerDelegate.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class TAVBattleIndicatorLayer;

/// The stage of a battle: the background, the marks on the ground, the fighters with their names and bars,
/// and everything that flies between them.
///
/// While it exists, rounds play on it (TAVAniControlProcessor). The delegate may stop them for a while. A
/// replay has no delegate.
class TAVBattleSceneLayer : public engine::Layer {
public:
    static TAVBattleSceneLayer* create();
    TAVBattleSceneLayer();
    ~TAVBattleSceneLayer() override;
    bool init() override;
    virtual void setupScene();  ///< Shows the background.
    void setDelegate(TAVBattleSceneLayerDelegate* delegate) { m_delegate = delegate; }

    engine::Node* getCharacterNode() const { return m_characterNode; }
    engine::Node* getOverlayNode() const { return m_overlayNode; }
    TAVBattleIndicatorLayer* getIndicatorLayer() const;

    void update(float seconds) override;
    void updateAnimation(float seconds);   ///< Plays on, unless the delegate says no.
    void processAnimation(float seconds);  ///< Plays on without asking the delegate.
    bool isAnimationEnded() const;

    // While the player gives commands
    void startPlanState();
    void endPlanState();
    void setIndicatorVisible(bool visible);
    void setTargetIndicator(int8_t target, int8_t range);  ///< Marks whom this range would hit.
    void setActorIndicator(int8_t position);               ///< Marks whose turn it is.
    void setInfoVisible(bool visible);                     ///< Names and bars.

    void onEnter() override;
    bool onTouchBegan(engine::Touch* touch) override;
    void onTouchMoved(engine::Touch* touch) override;

private:
    void updateTargetPosition(const engine::Point& point);

    const engine::Ref<engine::Node> m_backgroundNode;
    const engine::Ref<TAVBattleIndicatorLayer> m_indicatorLayer;
    const engine::Ref<engine::Node> m_characterNode;
    const engine::Ref<engine::Node> m_overlayNode;
    engine::Weak<TAVBattleSceneLayerDelegate> m_delegate;
};
