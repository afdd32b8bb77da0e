#pragma once

/// Replaces the running scene with a new one. Returns at once: the change comes at the end of the frame.
class TAVSceneManager {
public:
    static void gotoLogin();
};
