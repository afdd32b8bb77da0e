#pragma once

#include "platform/engine/phone/Application.h"

/// The game as the phone sees it. Made by `application_init`, it lives until the process ends.
class GameApplication : public engine::Application {
public:
    ~GameApplication() override;

    bool applicationDidFinishLaunching() override;
    void applicationDidEnterBackground() override;
    void applicationWillEnterForeground() override;
};
