#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

class QVMapRenderable;

/// Keeps the names over all visible models. When several models stand on one spot, such as a team that has
/// just arrived, their names stand one above the other.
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
        float height;  ///< The height of all names that are over this spot already.
    };

    Spot& spotAt(const engine::Point& place);

    engine::Ref<engine::Node> m_layer;
    std::vector<Spot> m_spots;  // of this frame; a field, so that no frame allocates
};
