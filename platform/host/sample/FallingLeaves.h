#pragma once

#include <string>

#include "platform/engine/tree/Node.h"

/// Leaves that drift down over the whole screen.
class FallingLeaves : public engine::Node {
public:
    static FallingLeaves* create(const std::string& picture);
    void update(float seconds) override;

private:
    float m_fallen = 0;  ///< How far a leaf falls in the time that has passed.
};
