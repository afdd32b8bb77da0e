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

    static void showOldToastText(const std::string& text);  ///< Plain yellow, at once, over any other.

    /// For checks: the next toast waits for none that was asked for before.
    static void startAfresh() { m_lastTime = 0; }

private:
    static float waitForTurn();

    static inline int64_t m_lastTime = 0;     // when the last toast asked for shows: milliseconds
    static inline int64_t m_lastRequest = 0;  // when it was asked for
};
