#pragma once

#include <cstdint>

#include "platform/engine/base/Object.h"

/// The definition of an NPC.
class QVNPCData : public engine::Object {
public:
    /// Up to 10000 a `QVNPCIcon`, above the file of a figure.
    virtual int16_t getIcon() const { return m_icon; }
    virtual void setIcon(int16_t icon) { m_icon = icon; }

private:
    int16_t m_icon = 0;
};
