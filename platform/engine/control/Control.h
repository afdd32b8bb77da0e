#pragma once

#include <functional>
#include <vector>

#include "platform/engine/base/TargetCall.h"
#include "platform/engine/input/Pressable.h"

namespace engine {

enum class ControlEvent { TouchDown, TouchUpInside, ValueChanged };

/// What a control shows. Layouts and game tables use these numbers.
enum class ControlState { Normal = 1, Highlighted = 2, Disabled = 4, Selected = 8 };

using ControlHandler = std::function<void(Object* sender, ControlEvent event)>;

/// The base of buttons, sliders and edit boxes: handlers and states.
class Control : public Pressable {
public:
    Control();

    /// Handlers run in the order added, even when the first removes the control. The target isn't kept: once
    /// it is gone, its handlers aren't called. A null target or an empty handler adds nothing.
    void addHandler(Object* target, ControlHandler handler, ControlEvent event);
    bool hasHandlers() const;

    // Three separate flags. The last call of a setter decides which state shows. `setHighlighted(true)` shows
    // Highlighted, `setSelected(true)` shows Selected. Every other call shows Normal, or Disabled when the
    // control isn't enabled.
    void setEnabled(bool enabled);
    void setHighlighted(bool highlighted);
    void setSelected(bool selected);
    bool isEnabled() const { return m_enabled; }
    bool isHighlighted() const { return m_highlighted || isUnderFinger(); }
    bool isSelected() const { return m_selected; }
    /// A pressed control shows Highlighted while the finger is on it, and afterwards the state that code has
    /// set. When a press fires, the highlight goes before the handlers run, so a state that a handler sets
    /// stays.
    ControlState state() const { return isUnderFinger() ? ControlState::Highlighted : m_state; }

protected:
    void send(ControlEvent event);
    virtual void stateChanged() {}

    bool canAnswer() const override;  ///< While enabled and with a handler.
    void pressBegan(Touch* touch) override;
    void pressFired() override;
    void underFingerChanged() override { stateChanged(); }

private:
    struct Handler {
        TargetCall<Object*, ControlEvent> call;
        ControlEvent event;
    };

    void show(ControlState state);

    std::vector<Handler> m_handlers;
    bool m_enabled = true;
    bool m_highlighted = false;
    bool m_selected = false;
    bool m_setSincePress = false;  // code has decided the state since the finger went down
    ControlState m_state = ControlState::Normal;
};

}  // namespace engine
