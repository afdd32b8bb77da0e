#pragma once

#include <functional>

#include "game/data/TAVAction.h"

namespace engine {
class Node;
}

/// Opens a view that the story waits for, over the map. When the map isn't open, or when there is nothing to
/// show, the story ends.
class StoryViewAction : public TAVAction {
public:
    using Show = std::function<bool(engine::Node* parent)>;  ///< False when there is nothing to show.

    void execute() override;

protected:
    StoryViewAction(int type, Show show) : TAVAction(type), m_show(std::move(show)) {}

private:
    Show m_show;
};
