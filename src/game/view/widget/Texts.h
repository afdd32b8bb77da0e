#pragma once

#include <string>

#include "game/view/widget/TAVTextSize.h"
#include "platform/engine/base/Color.h"
#include "platform/engine/base/Geometry.h"

namespace engine {
class Button;
class EditBox;
class Label;
class Node;
}  // namespace engine
class QVRichTextLabelTTF;
class TAVScrollableText;

/// Makes texts: to read, outlined or not, and to type.
class Texts {
public:
    static float getFontSize(TAVTextSize size);

    /// Centred in a box of this size, and wrapped there.
    static engine::Label* createLabelTTF(const std::string& text, TAVTextSize textSize,
                                         const engine::Size& size);

    // Outlines, without and with a new colour of the text
    static void setLabelTTFStroke(engine::Label* label, const engine::Color3& stroke, float width);
    static void setLabelTTFStroke(engine::Label* label, const engine::Color3& fill,
                                  const engine::Color3& stroke, float width);
    static void setButtonLabelStroke(engine::Button* button, const engine::Color3& fill,
                                     const engine::Color3& stroke, float width);  ///< In all its states.
    /// Of every label and button below the node.
    static void setAllChilerenLabelStroke(engine::Node* node, const engine::Color3& fill,
                                          const engine::Color3& stroke, float width);

    /// Of any length, in a window of this size.
    static TAVScrollableText* addScrollableText(engine::Node* parent, const engine::Point& position,
                                                const engine::Size& size, const std::string& text,
                                                float fontSize, const engine::Color3& color);

    // Amounts of money have no rich text of their own: both are empty. The label is the caller's to release.
    static std::string getRichLabelMoneyHtml(int gold, int silver, int copper);
    static QVRichTextLabelTTF* createRichMoneyTextLabel(int gold, int silver, int copper);

    // Boxes to type into: with a sandy placeholder and texts of 20 points, or white in the size asked for
    static engine::EditBox* createEditBox(const std::string& placeholder, TAVTextSize textSize,
                                          const engine::Size& size);
    static engine::EditBox* createNewEditBox(const std::string& placeholder, TAVTextSize textSize,
                                             const engine::Size& size);
};
