#pragma once

#include <string>

#include "platform/engine/base/Ref.h"
#include "platform/engine/base/Weak.h"
#include "platform/engine/control/Control.h"
#include "platform/engine/input/TextInput.h"

namespace engine {

class EditBox;
class Label;
class NineSliceSprite;

class EditBoxDelegate {
public:
    virtual ~EditBoxDelegate() = default;
    virtual void editBoxEditingDidBegin(EditBox* /*box*/) {}
    virtual void editBoxTextChanged(EditBox* /*box*/, const std::string& /*text*/) {}
    virtual void editBoxEditingDidEnd(EditBox* /*box*/) {}
    virtual void editBoxReturn(EditBox* /*box*/) {}
};

/// A field to type into. Tapping it starts the input; a touch elsewhere, Enter, Escape and leaving the stage
/// end it, always with the calls `editBoxEditingDidEnd` and then `editBoxReturn`.
///
/// A box that is 100 points high or more wraps its text. A lower box has a single line, which moves so that
/// the cursor can be seen.
class EditBox : public Control, public TextInput {
public:
    static EditBox* create(const Size& size, NineSliceSprite* background);
    EditBox();
    ~EditBox() override;

    /// For code: doesn't call the delegate, so the delegate may use it in its own functions.
    void setText(const std::string& text);
    void setText(const char* text) {  ///< Null changes nothing.
        if (text) setText(std::string(text));
    }
    const std::string& text() const { return m_text; }
    /// What the player sees: dots for a password, the placeholder for an empty text.
    std::string shownText() const;
    void setFont(const std::string& font, float size);
    void setFontSize(float size);
    void setFontColor(const Color3& color);

    /// The placeholder shows while there is no text. It has the font of the text until it gets its own.
    void setPlaceholder(const std::string& text);
    void setPlaceholderFont(const std::string& font, float size);
    void setPlaceholderColor(const Color3& color);

    void setMaxLength(int characters) { m_maxLength = characters; }  ///< Limits typing only; 0 is no limit.
    /// For phones, which then show a keyboard with digits. Other characters can still be typed.
    void setNumeric(bool /*numeric*/) {}
    void setPassword(bool password);  ///< Shows dots.

    void setDelegate(EditBoxDelegate* delegate) { m_delegate = delegate; }  ///< Not kept.

    void setContentSize(const Size& size) override;
    void draw() override;
    void onExit() override;

    // From the keyboard.
    void typed(const std::string& text) override;
    void erased() override;
    bool isWithin(const Point& world) const override { return isWithinReach(world); }
    void inputEnded() override;

protected:
    bool canAnswer() const override { return isEnabled(); }
    void pressFired() override;

private:
    bool isInUse() const;
    Label* shownLabel() const;
    bool isHigh() const;
    Rect textArea() const;
    void changeByUser(const std::string& text);
    void followCursor();
    void drawCursor();
    Rect cursor() const;
    void restartCursor();

    std::string m_text;
    Ref<NineSliceSprite> m_background;
    Ref<Label> m_textLabel;
    Ref<Label> m_placeholderLabel;
    Weak<EditBoxDelegate> m_delegate;
    int m_maxLength = 0;
    bool m_password = false;
    bool m_placeholderHasOwnFont = false;
    bool m_cursorShows = false;
};

}  // namespace engine
