#pragma once

/// The spinner that shows while the player waits for the server.
class TAVLoadingBar {
public:
    static void show();
    static void hide();
};
