#pragma once

namespace engine {

/// The phone tells the game here that it has started, goes to the background or returns, always on the main
/// thread. The game derives one class from it and makes one object, in its exported `application_init`; the
/// program deletes it at the end.
class Application {
public:
    static Application* instance();  ///< Null before the game has made one.

    Application();
    Application(const Application&) = delete;
    Application& operator=(const Application&) = delete;
    virtual ~Application();

    virtual bool applicationDidFinishLaunching() = 0;  ///< False: the game can't run.
    virtual void applicationDidEnterBackground() = 0;
    virtual void applicationWillEnterForeground() = 0;
};

}  // namespace engine
