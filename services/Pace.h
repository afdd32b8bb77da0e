#pragma once

#include <algorithm>
#include <chrono>

namespace services {

/// How fast somebody asks. No client comes near the limit, but a program that asks without a pause has to
/// wait.
class Pace {
public:
    using Time = std::chrono::steady_clock::time_point;

    static constexpr int kAtOnce = 800;                   ///< So many requests needn't wait.
    static constexpr std::chrono::milliseconds kGap{25};  ///< From then on, one may come in this time.

    /// Counts one more request. Returns when it may be answered, which can be in the past.
    Time nextTurn(Time now) {
        m_last = std::max(m_last + kGap, now - kAtOnce * kGap);
        return m_last;
    }

private:
    Time m_last;
};

}  // namespace services
