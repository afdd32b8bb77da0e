#pragma once

#include <map>
#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/control/Control.h"

namespace engine {

class NineSliceSprite;

/// A title on a background, each of which may differ by state. A state without its own value shows, and
/// answers, the normal one.
class Button : public Control {
public:
    static Button* create();
    static Button* create(const std::string& title, const std::string& font, float size);
    static Button* create(Node* title, NineSliceSprite* background);

    /// Changes the text and keeps the label. The first own title of a state starts as a copy of the normal
    /// one.
    void setTitle(const std::string& title, ControlState state = ControlState::Normal);
    void setTitleColor(const Color3& color, ControlState state = ControlState::Normal);
    void setTitleFont(const std::string& font, ControlState state = ControlState::Normal);
    void setTitleFontSize(float size, ControlState state = ControlState::Normal);
    void setTitleNode(Node* title, ControlState state = ControlState::Normal);
    void setBackground(NineSliceSprite* background, ControlState state = ControlState::Normal);

    std::string title(ControlState state = ControlState::Normal) const;
    Color3 titleColor(ControlState state = ControlState::Normal) const;
    Node* titleNode(ControlState state = ControlState::Normal) const;
    NineSliceSprite* background(ControlState state = ControlState::Normal) const;

    /// Touches go by this size, without the zoom. Until it is set, the larger of title and background counts.
    void setPreferredSize(const Size& size);
    Size preferredSize() const;

    void setZoomOnTouch(bool zooms);  ///< On at first.

    void setOpacity(uint8_t opacity) override;  ///< Fades title and background too.
};

}  // namespace engine
