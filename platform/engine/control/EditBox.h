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
/// From a height of 100 points on it wraps its text; a lower box has a single line that follows the cursor.
class EditBox : public Control, public TextInput {
public:
    static EditBox* create(const Size& size, NineSliceSprite* background);
    EditBox();
    ~EditBox() override;

    /// From code: calls nobody, and may be used inside the delegate's calls.
    void setText(const std::string& text);
    void setText(const char* text) {  ///< Null changes nothing.
        if (text) setText(std::string(text));
    }
    const std::string& text() const { return m_text; }
    std::string shownText() const;  ///< What the player reads: a password is dots, none the placeholder.
    void setFont(const std::string& font, float size);
    void setFontSize(float size);
    void setFontColor(const Color3& color);

    /// Shows while there is no text, in the font of the text until it gets its own.
    void setPlaceholder(const std::string& text);
    void setPlaceholderFont(const std::string& font, float size);
    void setPlaceholderColor(const Color3& color);

    void setMaxLength(int characters) { m_maxLength = characters; }  ///< For typing; 0 is without limit.
    void setNumeric(bool numeric) { m_numeric = numeric; }  ///< Which keyboard to show. Filters nothing.
    bool isNumeric() const { return m_numeric; }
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
    bool m_numeric = false;
    bool m_password = false;
    bool m_placeholderHasOwnFont = false;
    bool m_cursorShows = false;
};

}  // namespace engine
