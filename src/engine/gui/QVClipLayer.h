#pragma once

#include "platform/engine/tree/Layer.h"

/// A layer that shows, and lets fingers reach, only what lies inside it.
class QVClipLayer : public engine::Layer {
public:
    static QVClipLayer* create();

    bool getIsClip() const { return m_isClip; }  ///< At first it does.
    void setIsClip(bool clips) { m_isClip = clips; }

    void visit() override;
    bool cutsOff(const engine::Point& worldPoint) const override;

private:
    bool m_isClip = true;
};
