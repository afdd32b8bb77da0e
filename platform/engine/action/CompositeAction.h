#pragma once

#include <vector>

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// The base of all actions that are made of other actions.
class CompositeAction : public IntervalAction {
public:
    using Parts = std::vector<IntervalAction*>;

    CompositeAction() = default;
    CompositeAction(const CompositeAction& other);

    IntervalAction* reverse() const override;  ///< Reverses each part; null when one can't be reversed.
    void startWithTarget(Node* target) override;
    void step(float seconds) override;
    void update(float progress) override;  ///< Called by an ease that contains this action.

protected:
    void setParts(const Parts& parts);  ///< Leaves out null.
    /// Hands these seconds to the parts that are due.
    virtual void advance(float seconds) = 0;
    void stop() override;
    static void stopPart(IntervalAction* part) { part->stop(); }

    /// Whether this part may still run. After an earlier part has removed the node, only parts without a
    /// duration run.
    bool mayRun(const IntervalAction* part) const { return target() || part->duration() == 0; }

    std::vector<Ref<IntervalAction>> m_parts;
    unsigned m_run = 0;  ///< Counts the starts: a part may restart the whole action.
};

}  // namespace engine
