#pragma once

#include <cstdint>
#include <vector>

class QVDataBlock;

struct QVAnimationFrameInfo {
    int16_t frameIndex = 0;  ///< In the frame list of the sprite data.
    int16_t reserved1 = 0;
    int16_t reserved2 = 0;
    int16_t duration = 0;  ///< In ticks of 1/30 s.
};

/// Which frames follow each other, and how long each one stays.
class QVAnimation {
public:
    void readFrom(QVDataBlock& in);

    int16_t getID() const { return m_id; }
    int getFrameCount() const { return static_cast<int>(m_frames.size()); }
    const QVAnimationFrameInfo* getFrameInfo(int index) const;  ///< Null, and a log line, outside the list.
    int getTotalDuration() const { return m_totalDuration; }    ///< In ticks.

private:
    int16_t m_id = 0;
    std::vector<QVAnimationFrameInfo> m_frames;
    int m_totalDuration = 0;
};
