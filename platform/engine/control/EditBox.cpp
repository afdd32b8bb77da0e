/*
 * Keeps the typed text and shows it through one of two labels, the text's own or the
 * placeholder's. Keyboard input arrives in `typed` and `erased`, which hand the whole new text to
 * `changeByUser`; that sets the text and tells the delegate. No flag says whether the box is in
 * use: `isInUse` asks the dispatcher, whose focus `pressFired` takes. `draw` puts the labels back
 * at their start and then shifts the text so that the cursor stays in view.
 */
#include "platform/engine/control/EditBox.h"

#include <algorithm>

#include "platform/engine/draw/Clip.h"
#include "platform/engine/draw/Draw.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Renderer.h"
#include "platform/engine/input/Dispatcher.h"
#include "platform/engine/text/Label.h"

namespace engine {

namespace {

constexpr char kCursorTimer[] = "EditBox.cursor";
constexpr float kCursorBlink = 0.5f;  // seconds
constexpr float kCursorWidth = 2;
constexpr float kMargin = 14;    // between edge and text
constexpr float kFrame = 8;      // a text that is too long reaches as far as this
constexpr float kHighBox = 100;  // from this height on a box takes several lines

constexpr float kFontSize = 18;
constexpr Color3 kPlaceholderColor{160, 160, 160};

// In UTF-8 the later bytes of a character have the form 10xxxxxx, so masking leaves 0x80 for them
// alone. "é" is C3 A9: C3 gives 0xC0 and starts a character, A9 gives 0x80 and doesn't.
bool isCharacterStart(char byte) {
    return (byte & 0xC0) != 0x80;
}

int countCharacters(const std::string& text) {
    return static_cast<int>(std::count_if(text.begin(), text.end(), isCharacterStart));
}

// Cuts only before the first byte of a character. For "aéb" and 2, the starts at bytes 0 and 1
// lower the count to 0, and the one at byte 3 ends the loop, which leaves "aé". The count must not
// be negative: it would miss 0, and the whole text would come back.
std::string beginning(const std::string& text, int characters) {
    size_t end = 0;
    for (; end < text.size(); ++end) {
        if (isCharacterStart(text[end]) && characters-- == 0) break;
    }
    return text.substr(0, end);
}

std::string dots(int count) {
    std::string text;
    while (count-- > 0) text += "●";
    return text;
}

}  // namespace

EditBox* EditBox::create(const Size& size, NineSliceSprite* background) {
    EditBox* box = createWithInit<EditBox>();
    // Must be set before `setContentSize`, which also sizes the background.
    box->m_background = background;
    if (background) background->setAnchor({});
    box->setContentSize(size);
    return box;
}

EditBox::EditBox()
    : m_textLabel(Label::create("", kGameFont, kFontSize)),
      m_placeholderLabel(Label::create("", kGameFont, kFontSize)) {
    m_textLabel->setTyped(true);
    m_placeholderLabel->setColor(kPlaceholderColor);
}

EditBox::~EditBox() = default;

// ---- Text

void EditBox::setText(const std::string& text) {
    m_text = text;
    // One dot for a character, not for a byte.
    m_textLabel->setString(m_password ? dots(countCharacters(text)) : text);
}

std::string EditBox::shownText() const {
    return shownLabel()->getString();
}

Label* EditBox::shownLabel() const {
    return m_text.empty() ? m_placeholderLabel : m_textLabel;
}

void EditBox::setFont(const std::string& font, float size) {
    m_textLabel->setFontName(font);
    if (!m_placeholderHasOwnFont) m_placeholderLabel->setFontName(font);
    setFontSize(size);
}

void EditBox::setFontSize(float size) {
    m_textLabel->setFontSize(size);
    if (!m_placeholderHasOwnFont) m_placeholderLabel->setFontSize(size);
}

void EditBox::setFontColor(const Color3& color) {
    m_textLabel->setColor(color);
}

void EditBox::setPlaceholder(const std::string& text) {
    m_placeholderLabel->setString(text);
}

void EditBox::setPlaceholderFont(const std::string& font, float size) {
    m_placeholderHasOwnFont = true;
    m_placeholderLabel->setFontName(font);
    m_placeholderLabel->setFontSize(size);
}

void EditBox::setPlaceholderColor(const Color3& color) {
    m_placeholderLabel->setColor(color);
}

void EditBox::setPassword(bool password) {
    m_password = password;
    // The text stays the same, but setting it again makes the label switch between dots and plain
    // characters.
    setText(m_text);
}

// ---- Look

void EditBox::setContentSize(const Size& size) {
    Control::setContentSize(size);
    if (m_background) m_background->setPreferredSize(size);
    for (Label* label : {m_textLabel.get(), m_placeholderLabel.get()}) {
        // Only a high box gives its labels a width to wrap at. The anchors, top left or the middle
        // of the left edge, fit the start point that `draw` chooses.
        label->setBox(isHigh() ? textArea().size.width : 0, 0);
        label->setAlign(HAlign::Left, VAlign::Top);
        label->setAnchor(isHigh() ? Point{0, 1} : Point{0, 0.5f});
    }
}

bool EditBox::isHigh() const {
    return contentSize().height >= kHighBox;
}

Rect EditBox::textArea() const {
    const Size size = contentSize();
    const float marginY = isHigh() ? kMargin : 0;
    // At least 1, so a box smaller than its margins gets no negative size, nor the width 0 that a
    // single line uses.
    return {kMargin, marginY, std::max(size.width - 2 * kMargin, 1.f),
            std::max(size.height - 2 * marginY, 1.f)};
}

void EditBox::draw() {
    if (m_background) m_background->visit();
    const Size size = contentSize();
    // The clip comes after the background, so the border isn't cut. In a box 300 wide it runs from
    // 8 to 292, while the text area runs from 14 to 286.
    const Clip clip({kFrame, kFrame, size.width - 2 * kFrame, size.height - 2 * kFrame},
                    Renderer::instance()->modelView());
    const Rect area = textArea();
    const Point start{area.minX(), isHigh() ? area.maxY() : area.centre().y};
    // `followCursor` shifts only left or up, so it relies on this fresh start. A box that is no
    // longer in use shows the beginning of its text again.
    m_textLabel->setPosition(start);
    m_placeholderLabel->setPosition(start);
    if (isInUse()) followCursor();
    shownLabel()->visit();
    if (isInUse() && m_cursorShows) drawCursor();
}

/// Moves a text that is longer than the box, so that the cursor can be seen.
void EditBox::followCursor() {
    const Rect area = textArea();
    const Point at = cursor().origin;
    // If the text area ends at 286 and the cursor is at 320, the text moves left by 34. In a high
    // box with the cursor at -6 and the area's lower edge at 14, it moves up by 20.
    const Point seen =
        isHigh() ? Point{at.x, std::max(at.y, area.minY())} : Point{std::min(at.x, area.maxX()), at.y};
    m_textLabel->setPosition(m_textLabel->position() + seen - at);
}

void EditBox::drawCursor() {
    const Rect place = cursor();
    // Blanks at the end of a wrapped line may lie beyond the edge; the cursor stays inside. Without a text it
    // stands before the placeholder.
    const float x = m_text.empty() ? place.minX() - kCursorWidth : std::min(place.minX(), textArea().maxX());
    Draw::solidRect({x, place.minY()}, {x + kCursorWidth, place.maxY()},
                    Color4F(Color4(m_textLabel->color())));
}

Rect EditBox::cursor() const {
    const Rect inLabel = m_textLabel->cursor();
    // The label counts its cursor from its own corner; adding the corner's place gives a position
    // in the box.
    return {m_textLabel->boundingBox().origin + inLabel.origin, inLabel.size};
}

void EditBox::restartCursor() {
    m_cursorShows = true;
    // The old timer could hide the cursor right after a key; a new one shows it for a full
    // interval first.
    unschedule(kCursorTimer);
    schedule(kCursorTimer, kCursorBlink, [this](float) { m_cursorShows = !m_cursorShows; });
}

// ---- Typing

bool EditBox::isInUse() const {
    return Dispatcher::instance()->focused() == this;
}

void EditBox::pressFired() {
    Control::pressFired();
    // Checked after the base class has reacted, so a box that left the stage in that call doesn't
    // take the focus.
    if (isInUse() || !isOnStage()) return;
    Dispatcher::instance()->focus(this);
    restartCursor();
    if (m_delegate) m_delegate->editBoxEditingDidBegin(this);
}

void EditBox::typed(const std::string& text) {
    if (m_maxLength > 0) {
        // With a limit of 10 and 8 characters present, 2 of 5 typed ones are added. Text set by
        // code may exceed the limit; the room is then 0, and typing changes nothing.
        changeByUser(m_text + beginning(text, std::max(m_maxLength - countCharacters(m_text), 0)));
    } else {
        changeByUser(m_text + text);
    }
}

void EditBox::erased() {
    // Removes a whole character, however many bytes it has. An empty text stays empty, and the
    // delegate isn't called.
    changeByUser(beginning(m_text, std::max(countCharacters(m_text) - 1, 0)));
}

void EditBox::changeByUser(const std::string& text) {
    if (text == m_text) return;
    restartCursor();
    setText(text);
    // Comes last, so the delegate already finds the new text in the box and may replace it with
    // `setText`.
    if (m_delegate) m_delegate->editBoxTextChanged(this, text);
}

void EditBox::inputEnded() {
    unschedule(kCursorTimer);
    if (m_delegate) m_delegate->editBoxEditingDidEnd(this);
    // Asks for the delegate again, because the call before may have destroyed it.
    if (m_delegate) m_delegate->editBoxReturn(this);
}

void EditBox::onExit() {
    // Without this, a box that has left the stage would keep the focus.
    if (isInUse()) Dispatcher::instance()->focus(nullptr);
    Control::onExit();
}

}  // namespace engine
