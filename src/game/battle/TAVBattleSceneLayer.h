#pragma once

#include <cstdint>

#include "game/battle/TAVBattleSceneLayerDelegate.h"
#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Layer.h"

class TAVBattleIndicatorLayer;

/// The stage of a battle: the place, the marks on the ground, the fighters with their names and bars, and
/// everything that flies between them.
///
/// While it exists, rounds play on it (TAVAniControlProcessor). Without a delegate, as in a replay, they
/// always go on.
class TAVBattleSceneLayer : public engine::Layer {
public:
    static TAVBattleSceneLayer* create();
    TAVBattleSceneLayer();
    ~TAVBattleSceneLayer() override;
    bool init() override;
    virtual void setupScene();  ///< The place.
    void setDelegate(TAVBattleSceneLayerDelegate* delegate) { m_delegate = delegate; }

    engine::Node* getCharacterNode() const { return m_characterNode; }
    engine::Node* getOverlayNode() const { return m_overlayNode; }
    TAVBattleIndicatorLayer* getIndicatorLayer() const;

    void update(float seconds) override;
    void updateAnimation(float seconds);   ///< When the delegate lets it go on.
    void processAnimation(float seconds);  ///< Without asking it.
    bool isAnimationEnded() const;

    // While the player gives commands
    void startPlanState();
    void endPlanState();
    void setIndicatorVisible(bool visible);
    void setTargetIndicator(int8_t target, int8_t range);  ///< Marks whom this range would hit.
    void setActorIndicator(int8_t position);               ///< Marks whose turn it is.
    void setInfoVisible(bool visible);                     ///< Names and bars.

    void onEnter() override;
    bool onTouchBegan(engine::Touch* touch, engine::Event* event) override;
    void onTouchMoved(engine::Touch* touch, engine::Event* event) override;

private:
    void updateTargetPosition(const engine::Point& point);

    const engine::Ref<engine::Node> m_backgroundNode;
    const engine::Ref<TAVBattleIndicatorLayer> m_indicatorLayer;
    const engine::Ref<engine::Node> m_characterNode;
    const engine::Ref<engine::Node> m_overlayNode;
    engine::Weak<TAVBattleSceneLayerDelegate> m_delegate;
};
