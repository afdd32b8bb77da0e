#pragma once

#include "platform/engine/tree/Node.h"

namespace engine {

/// The root of what the window shows, as large as the window. A scene inside another scene is a node like any
/// other.
class Scene : public Node {
public:
    static Scene* create();
    Scene();

    void update(float seconds) override;  ///< Does nothing. Overrides call it all the same.
    /// Called when somebody first asks for another scene while this one runs. This scene runs on until the
    /// updates of the frame are done.
    virtual void onChangeAsked() {}
    /// Called when the transition to this scene is over: this is now the running scene, and the old one is
    /// gone.
    virtual void onTransitionEnd() {}
};

}  // namespace engine
