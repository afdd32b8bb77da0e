#pragma once

#include <cstdint>

#include "platform/engine/base/Object.h"

/// One thing to do for a mission: so many of something.
class TAVMissionTarget : public engine::Object {
public:
    int32_t getTargetCount() const { return m_count; }
    void setTargetCount(int32_t count) { m_count = count; }

private:
    int32_t m_count = 0;
};
