#pragma once

#include "platform/engine/tree/Node.h"

namespace engine {

/// The root of what the window shows, as large as the window. A scene inside another lives as any node.
class Scene : public Node {
public:
    static Scene* create();
    Scene();

    void update(float seconds) override;  ///< Does nothing; overriders call it.
    /// While this scene runs, the first call for another one has come. It goes on until the frame's updates
    /// are done.
    virtual void onChangeAsked() {}
    /// The transition that led here is over: this is the running scene, and the old one is gone.
    virtual void onTransitionEnd() {}
};

}  // namespace engine
