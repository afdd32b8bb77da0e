#pragma once

#include <string>

#include "game/view/widget/TAVButtonType.h"
#include "game/view/widget/TAVTextSize.h"
#include "platform/engine/base/Geometry.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/text/Label.h"

namespace engine {
class Text;
class Texture;
}  // namespace engine

/// Makes buttons and changes them. A button calls its handler when a finger is lifted on it. The button
/// doesn't keep the target alive, and without a target the handler isn't called.
class Buttons {
public:
    static constexpr engine::ControlState ALL_STATES[] = {
        engine::ControlState::Normal, engine::ControlState::Highlighted, engine::ControlState::Disabled,
        engine::ControlState::Selected};

    static engine::Button* createButton(const std::string& title, TAVTextSize textSize,
                                        const engine::Size& size, engine::Object* target,
                                        engine::ControlHandler handler);
    /// An icon to the left of the title.
    static engine::Button* createIconTextButton(engine::Texture* icon, const std::string& text,
                                                TAVTextSize textSize, engine::HAlign alignment,
                                                const engine::Size& size, TAVButtonType type,
                                                engine::Object* target, engine::ControlHandler handler);
    /// A button with only a picture. When `size` is empty, the button is as large as its picture.
    static engine::Button* createIconButton(const std::string& normalImage, const std::string& pressedImage,
                                            const engine::Size& size, engine::Object* target,
                                            engine::ControlHandler handler);
    static engine::Button* createCloseButton(engine::Object* target, engine::ControlHandler handler);
    static void getButtonImages(TAVButtonType type, std::string& normal, std::string& pressed);

    // Change a button. Without a `state`, they change all its states. A null button changes nothing.
    static void setControlButtonTitle(engine::Button* button, const std::string& title);
    static void setButtonToGray(engine::Button* button);
    static void setButtonToGray(engine::Button* button, engine::ControlState state);
    static void setButtonToNormal(engine::Button* button);
    static void setButtonToNormal(engine::Button* button, engine::ControlState state);
    /// Sets Normal, Disabled or Selected. Highlighted changes nothing: only a finger highlights a button.
    static void setButtonState(engine::Button* button, engine::ControlState state);

    /// The button takes no press in its first 0.3 seconds on the screen. The second tap of a hasty finger was
    /// meant for what the window has covered. For buttons that destroy something without a question; call it
    /// before the window opens.
    static void ignoreHastyPress(engine::Button* button);

    /// The text that is attached to the pressed menu entry, or null. It tells the handler which entry was
    /// pressed.
    static engine::Text* getSenderData(engine::Object* sender);
};
