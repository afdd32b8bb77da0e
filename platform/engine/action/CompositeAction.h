#pragma once

#include <vector>

#include "platform/engine/action/IntervalAction.h"
#include "platform/engine/base/Ref.h"

namespace engine {

/// What the actions made of other actions share.
class CompositeAction : public IntervalAction {
public:
    using Parts = std::vector<IntervalAction*>;

    CompositeAction() = default;
    CompositeAction(const CompositeAction& other);

    IntervalAction* reverse() const override;  ///< Of each part.
    void startWithTarget(Node* target) override;
    void step(float seconds) override;
    void update(float progress) override;  ///< For an ease round the whole.

protected:
    void setParts(const Parts& parts);  ///< Leaves out null.
    /// Hands these seconds to the parts that are due.
    virtual void advance(float seconds) = 0;
    void stop() override;
    static void stopPart(IntervalAction* part) { part->stop(); }

    /// A part that has removed the node also stops the whole. What takes no time still runs then.
    bool mayRun(const IntervalAction* part) const { return target() || part->duration() == 0; }

    std::vector<Ref<IntervalAction>> m_parts;
    unsigned m_run = 0;  ///< Counts the starts: a part may start the whole anew.
};

}  // namespace engine
