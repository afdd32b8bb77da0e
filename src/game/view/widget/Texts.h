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

/// Makes texts, outlines of texts, and boxes to type into.
class Texts {
public:
    static float getFontSize(TAVTextSize size);

    /// Centred in a box of this size, and wrapped there.
    static engine::Label* createLabelTTF(const std::string& text, TAVTextSize textSize,
                                         const engine::Size& size);

    // Set the outline of a text. `fill` is a new colour for the text itself.
    static void setLabelTTFStroke(engine::Label* label, const engine::Color3& stroke, float width);
    static void setLabelTTFStroke(engine::Label* label, const engine::Color3& fill,
                                  const engine::Color3& stroke, float width);
    static void setButtonLabelStroke(engine::Button* button, const engine::Color3& fill,
                                     const engine::Color3& stroke, float width);  ///< In all its states.
    /// Sets the outline of every label and button below the node.
    static void setAllChilerenLabelStroke(engine::Node* node, const engine::Color3& fill,
                                          const engine::Color3& stroke, float width);

    /// Adds a text of any length, which can be scrolled in a window of this size.
    static TAVScrollableText* addScrollableText(engine::Node* parent, const engine::Point& position,
                                                const engine::Size& size, const std::string& text,
                                                float fontSize, const engine::Color3& color);

    // There is no rich text for amounts of money: both results are empty. The caller must release the label.
    static std::string getRichLabelMoneyHtml(int gold, int silver, int copper);
    static QVRichTextLabelTTF* createRichMoneyTextLabel(int gold, int silver, int copper);

    // Boxes to type into. The first has a sand-coloured placeholder, and texts of 20 points. The second is
    // white, with texts of the given size.
    static engine::EditBox* createEditBox(const std::string& placeholder, TAVTextSize textSize,
                                          const engine::Size& size);
    static engine::EditBox* createNewEditBox(const std::string& placeholder, TAVTextSize textSize,
                                             const engine::Size& size);
};
