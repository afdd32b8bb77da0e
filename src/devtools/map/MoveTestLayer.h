#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class CPlayer;
class QVBlockLayer;
class QVMapRenderNode;

/// A map on which a player walks to the point that is touched. The camera follows him.
class MoveTestLayer : public engine::Layer {
public:
    MoveTestLayer();
    ~MoveTestLayer() override;

    // While the layer is on stage, QVPathFinder uses this map. Afterwards it uses the world's map again.
    void onEnter() override;
    void onExit() override;

    void update(float seconds) override;
    bool onTouchBegan(engine::Touch*) override { return true; }
    void onTouchEnded(engine::Touch* touch) override;

    CPlayer* getPlayer() const { return m_player; }

private:
    const engine::Ref<QVMapRenderNode> m_map;
    const engine::Ref<CPlayer> m_player;
};
