#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class QVMapRenderable;

/// Keeps the names of those who show hanging over them. Where several stand on one spot, as a team does that
/// has just arrived, each name hangs above the one before.
class QVGameMapInfoRenderer {
public:
    explicit QVGameMapInfoRenderer(engine::Node* parent);  ///< Adds the layer of the names to it.
    ~QVGameMapInfoRenderer();
    QVGameMapInfoRenderer(const QVGameMapInfoRenderer&) = delete;
    QVGameMapInfoRenderer& operator=(const QVGameMapInfoRenderer&) = delete;

    void render(const std::vector<QVMapRenderable*>& list);

private:
    struct Spot {
        engine::Point place;
        float height;  ///< Of the names over it so far.
    };

    Spot& spotAt(const engine::Point& place);

    engine::Ref<engine::Node> m_layer;
    std::vector<Spot> m_spots;  // of this frame; a field, so that no frame allocates
};
