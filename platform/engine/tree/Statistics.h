#pragma once

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Node.h"

namespace engine {

class Label;

/// Frame rate, draw calls and number of nodes, over the lower left corner of the window. The director visits
/// it last in each frame.
class Statistics : public Node {
public:
    Statistics();
    ~Statistics() override;

    void draw() override;

private:
    void refresh();

    Ref<Label> m_label;
    int m_frames = 0;
    float m_seconds = 0;
};

}  // namespace engine
