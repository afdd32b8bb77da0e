#pragma once

#include "platform/engine/tree/Layer.h"

/// A layer that cuts off its children at its edges. What is cut off isn't drawn and can't be touched.
class QVClipLayer : public engine::Layer {
public:
    static QVClipLayer* create();

    bool getIsClip() const { return m_isClip; }  ///< True at first.
    void setIsClip(bool clips) { m_isClip = clips; }

    void visit() override;
    bool cutsOff(const engine::Point& worldPoint) const override;

private:
    bool m_isClip = true;
};
