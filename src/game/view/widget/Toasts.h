#pragma once

#include <cstdint>
#include <string>

namespace engine {
class Node;
}

/// Short messages, over whatever scene runs. They go with that scene.
class Toasts {
public:
    /// In the upper half, for a moment. Several at once show one after the other. "" shows nothing.
    static void showToastText(const std::string& text);
    static void playToastAni(engine::Node* node);  ///< Shows the node as a toast; it removes itself.

    /// A plain yellow text. It appears at once, even over other toasts.
    static void showOldToastText(const std::string& text);

    /// For tests: the next toast doesn't wait for earlier ones.
    static void startAfresh() { m_lastTime = 0; }

private:
    static float waitForTurn();

    static inline int64_t m_lastTime = 0;     // when the newest toast appears, in milliseconds
    static inline int64_t m_lastRequest = 0;  // when it was requested
};
