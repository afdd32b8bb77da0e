#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class CPlayer;
class QVBlockLayer;
class QVMapRenderNode;

/// A map on which somebody walks to wherever it is touched. The camera follows.
class MoveTestLayer : public engine::Layer {
public:
    MoveTestLayer();
    ~MoveTestLayer() override;

    // Ways are found on this map while the layer is on stage, and on the world's own after that.
    void onEnter() override;
    void onExit() override;

    void update(float seconds) override;
    bool onTouchBegan(engine::Touch*, engine::Event*) override { return true; }
    void onTouchEnded(engine::Touch* touch, engine::Event* event) override;

    CPlayer* getPlayer() const { return m_player; }

private:
    const engine::Ref<QVMapRenderNode> m_map;
    const engine::Ref<CPlayer> m_player;
};
