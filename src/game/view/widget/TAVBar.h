#pragma once

#include <cstdint>

#include "platform/engine/base/Weak.h"
#include "platform/engine/tree/Node.h"

namespace engine {
class Sprite;
}

/// A gauge that fills from the left. The middle of its left edge stands at its position.
class TAVBar : public engine::Node {
public:
    enum BarType : int32_t { HP = 0, MP = 1, EXP = 2 };  ///< Any other number looks like experience.

    static TAVBar* create();
    explicit TAVBar(BarType type = HP);

    void setBarType(BarType type);       ///< Another type starts full.
    void setBarPercent(float fraction);  ///< 0 to 1.
    float getBarPercent() const { return m_percent; }
    void setContentSize(const engine::Size& size) override;  ///< Stretches the pictures to it.

private:
    void updateBarSprite();

    BarType m_type;
    float m_percent = 0;
    engine::Weak<engine::Sprite> m_blank;
    engine::Weak<engine::Sprite> m_fill;
};
