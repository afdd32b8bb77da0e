#pragma once

#include <cstdint>
#include <string>

namespace engine {
class Node;
}

/// Short messages over the running scene. They disappear together with the scene.
class Toasts {
public:
    /// Shows the text in the upper half of the screen for a moment. Several toasts appear one after the
    /// other. "" shows nothing.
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
