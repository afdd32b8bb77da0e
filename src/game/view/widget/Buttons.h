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

/// Makes buttons and changes them. They call their handler when a finger is lifted on them; the target isn't
/// kept, and without one there is no call.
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
    /// Only a picture; in its own size unless one is given.
    static engine::Button* createIconButton(const std::string& normalImage, const std::string& pressedImage,
                                            const engine::Size& size, engine::Object* target,
                                            engine::ControlHandler handler);
    static engine::Button* createCloseButton(engine::Object* target, engine::ControlHandler handler);
    static void getButtonImages(TAVButtonType type, std::string& normal, std::string& pressed);

    // Changes to a button, in all states where none is named. Null changes nothing.
    static void setControlButtonTitle(engine::Button* button, const std::string& title);
    static void setButtonToGray(engine::Button* button);
    static void setButtonToGray(engine::Button* button, engine::ControlState state);
    static void setButtonToNormal(engine::Button* button);
    static void setButtonToNormal(engine::Button* button, engine::ControlState state);
    /// Normal, disabled, or selected; highlighted is the finger's and changes nothing.
    static void setButtonState(engine::Button* button, engine::ControlState state);

    /// The text that was attached to whatever was pressed, which tells a handler one entry from another; or
    /// null.
    static engine::Text* getSenderData(engine::Object* sender);
};
