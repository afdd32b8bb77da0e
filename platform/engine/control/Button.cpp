/*
 * Keeps a title and a background for each state, and has those of the current state among its
 * children. The setters for title, background and size change what is stored and end in layOut,
 * which works out the size, picks the nodes for state() and swaps them in through show. Control
 * reports a new state through stateChanged, which takes the same path.
 */
#include "platform/engine/control/Button.h"

#include <algorithm>

#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/text/Label.h"

namespace engine {

namespace {

constexpr int kBackgroundZ = -2;
constexpr int kTitleZ = -1;

/// With what most buttons of the game have, so that a layout says only what differs.
Ref<Label> makeTitle() {
    constexpr Color3 kCream{255, 244, 214}, kInk{48, 18, 5};
    const Ref<Label> title = adopt(new Label);
    title->setColor(kCream);
    title->setOutline(kInk, kUsualOutline);
    return title;
}

Ref<Label> copyOf(const Label& label) {
    const Ref<Label> copy = Label::create(label.getString(), label.fontName(), label.fontSize(), label.box(),
                                          label.horizontalAlign(), label.verticalAlign());
    // Position isn't copied, because layOut sets it when the copy is shown.
    copy->setOutline(label.outlineColor(), label.outlineWidth());
    copy->setColor(label.color());
    copy->setOpacity(label.opacity());
    return copy;
}

}  // namespace

Button* Button::create() {
    return createWithInit<Button>();
}

Button* Button::create(const std::string& title, const std::string& font, float size) {
    return create(Label::create(title, font, size), nullptr);
}

Button* Button::create(Node* title, NineSliceSprite* background) {
    // The setters ignore null, so either part may be missing.
    Button* button = create();
    button->setTitleNode(title);
    button->setBackground(background);
    return button;
}

Button::Button() {
    setZoomOnTouch(true);
}

Button::~Button() = default;

// ---- Title

void Button::setTitle(const std::string& title, ControlState state) {
    changeTitle(state, TitleText, [&title](Node* node) {
        if (auto* holder = dynamic_cast<TextHolder*>(node)) holder->setString(title);
    });
}

void Button::setTitleColor(const Color3& color, ControlState state) {
    changeTitle(state, TitleColor, [&color](Node* node) { node->setColor(color); });
}

void Button::setTitleFont(const std::string& font, ControlState state) {
    changeTitle(state, TitleFont, [&font](Node* node) {
        if (auto* label = dynamic_cast<Label*>(node)) label->setFontName(font);
    });
}

void Button::setTitleFontSize(float size, ControlState state) {
    changeTitle(state, TitleFontSize, [size](Node* node) {
        if (auto* label = dynamic_cast<Label*>(node)) label->setFontSize(size);
    });
}

// A value set for one state stops following the normal title, while its other values go on
// following. After a red Highlighted title, a new normal colour passes that title over, but a new
// normal text still reaches it.
void Button::changeTitle(ControlState state, TitleValue value, const std::function<void(Node*)>& change) {
    change(titleToChange(state));
    // No title here means that titleToChange gave the normal node, so the change went to that one
    // and this state has nothing to mark.
    if (m_looks[state].title) m_looks[state].ownTitleValues |= value;
    if (state == ControlState::Normal) {
        // The normal look has just got this bit, so the loop skips it and the change doesn't run
        // on it twice.
        for (auto& [other, look] : m_looks) {
            if (look.title && !(look.ownTitleValues & value)) change(look.title);
        }
    }
    layOut();
}

Node* Button::titleToChange(ControlState state) {
    Ref<Node>& own = m_looks[state].title;
    if (own) return own;
    Node* normal = titleNode();
    if (auto* label = dynamic_cast<Label*>(normal)) {
        own = copyOf(*label);
    } else if (normal) {
        return normal;  // only labels can be copied
    } else {
        // Without a normal title, the new one belongs to this state alone.
        own = makeTitle();
    }
    return own;
}

void Button::setTitleNode(Node* title, ControlState state) {
    if (!title) return;
    m_looks[state].title = title;
    // A node that the caller supplies counts as set in full, so later changes of the normal title
    // leave it alone.
    m_looks[state].ownTitleValues = TitleText | TitleColor | TitleFont | TitleFontSize;
    if (state == ControlState::Normal) {
        for (auto& [other, look] : m_looks) {
            // Dropping it makes titleNode fall back to the new node. A title whose text was set
            // for its state stays.
            if (!(look.ownTitleValues & TitleText)) look.title = nullptr;  // a copy of the one before
        }
    }
    if (opacity() != 255) title->setOpacity(opacity());
    layOut();
}

std::string Button::title(ControlState state) const {
    const auto* holder = dynamic_cast<TextHolder*>(titleNode(state));
    return holder ? holder->getString() : std::string();
}

Color3 Button::titleColor(ControlState state) const {
    const Node* title = titleNode(state);
    return title ? title->color() : Color3();
}

Node* Button::titleNode(ControlState state) const {
    const auto own = m_looks.find(state);
    if (own != m_looks.end() && own->second.title) return own->second.title;
    // The normal state ends the search, so this calls itself once at most.
    return state == ControlState::Normal ? nullptr : titleNode();
}

// ---- Background

void Button::setBackground(NineSliceSprite* background, ControlState state) {
    if (!background) return;
    m_looks[state].background = background;
    if (state == ControlState::Normal) m_backgroundSize = background->preferredSize();
    if (opacity() != 255) background->setOpacity(opacity());
    layOut();
}

NineSliceSprite* Button::background(ControlState state) const {
    const auto own = m_looks.find(state);
    if (own != m_looks.end() && own->second.background) return own->second.background;
    return state == ControlState::Normal ? nullptr : background();
}

// ---- Shape and look

void Button::setPreferredSize(const Size& size) {
    m_preferredSize = size;
    layOut();
}

void Button::setOpacity(uint8_t opacity) {
    Control::setOpacity(opacity);
    // Looks that aren't shown are included, because swapping them in doesn't set their opacity.
    for (auto& [state, look] : m_looks) {
        if (look.title) look.title->setOpacity(opacity);
        if (look.background) look.background->setOpacity(opacity);
    }
}

void Button::removeAllChildren(bool cleanup) {
    for (Node* child : children()) {
        if (child != m_shownTitle && child != m_shownBackground) removeChild(child, cleanup);
    }
}

void Button::layOut() {
    Size size = m_preferredSize;
    // A preferred size equal to Size() counts as not set. Then a title of 120 by 20 on a
    // background of 100 by 40 gives 120 by 40.
    if (size == Size()) {
        const Size title = titleNode() ? titleNode()->contentSize() : Size();
        size = {std::max(title.width, m_backgroundSize.width),
                std::max(title.height, m_backgroundSize.height)};
    }
    // Must be the base's method: the button's own override goes through setPreferredSize back to
    // layOut, without end.
    Control::setContentSize(size);

    const Point centre{size.width / 2, size.height / 2};
    if (NineSliceSprite* background = this->background(state())) {
        show(m_shownBackground, background, kBackgroundZ);
        background->setPreferredSize(size);
        background->setAnchor({0.5f, 0.5f});
        background->setPosition(centre);
    }
    if (Node* title = titleNode(state())) {
        show(m_shownTitle, title, kTitleZ);
        // The title keeps its own anchor, unlike the background.
        title->setPosition(centre);
    }
}

void Button::show(Ref<Node>& shown, Node* wanted, int z) {
    // The parent is checked too, because other code may have taken the node out since; then it is
    // added again.
    if (shown == wanted && wanted->parent() == this) return;
    if (shown) removeChild(shown, false);
    // The stored look holds a Ref to the node, so leaving its parent can't delete it.
    wanted->removeFromParent(false);
    shown = wanted;
    addChild(wanted, z);
}

}  // namespace engine
