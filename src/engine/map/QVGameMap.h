#pragma once

#include <cstdint>

/// A map as its file describes it.
class QVGameMap {
public:
    uint8_t getMusicID() const { return m_musicID; }

private:
    uint8_t m_musicID = 1;
};
