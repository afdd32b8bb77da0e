/*
 * Builds the table that turns the text attributes of a layout element into changes of a node. Each
 * row joins a name, a test for the node's class and a function that reads the text. Reading either
 * writes a field of the element or adds a closure to its settings, which later runs with a node, a
 * loader and a reader. Bad text is therefore noticed while reading, before there has to be a node.
 */
#include "platform/engine/layout/LayoutAttribute.h"

#include <algorithm>
#include <memory>

#include "platform/engine/control/Button.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/draw/SpriteFrame.h"
#include "platform/engine/draw/Texture.h"
#include "platform/engine/layout/LayoutReader.h"
#include "platform/engine/layout/LayoutValue.h"
#include "platform/engine/layout/NodeLoader.h"
#include "platform/engine/particle/ParticleNode.h"
#include "platform/engine/tree/GradientLayer.h"

namespace engine {

namespace {

// ---- How a value reaches its node: numbers, texts and yes/no through the loader, which may drop them

void apply(const LayoutProperty<int>& property, int value, Node* node, NodeLoader* loader,
           const LayoutReader*) {
    loader->onInteger(node, property, value);
}

void apply(const LayoutProperty<float>& property, float value, Node* node, NodeLoader* loader,
           const LayoutReader*) {
    loader->onFloat(node, property, value);
}

void apply(const LayoutProperty<std::string>& property, const std::string& value, Node* node,
           NodeLoader* loader, const LayoutReader*) {
    loader->onString(node, property, value);
}

void apply(const LayoutProperty<bool>& property, bool value, Node* node, NodeLoader* loader,
           const LayoutReader*) {
    loader->onCheck(node, property, value);
}

// Here the stored value is a Picture while the property takes a Texture*. The template below needs
// the same type for both, so it can't match, and this overload does the loading.
void apply(const LayoutProperty<Texture*>& property, const Picture& value, Node* node, NodeLoader*,
           const LayoutReader* reader) {
    property.set(node, reader->loadPicture(value.path));
}

// Takes the types that have no overload above, and calls the setter without asking the loader. For
// an int or a string both would fit, but C++ prefers the plain function to the template, so those
// still pass through the loader.
template <class Value>
void apply(const LayoutProperty<Value>& property, const Value& value, Node* node, NodeLoader*,
           const LayoutReader*) {
    property.set(node, value);
}

// ---- The kinds of rows

template <class Kind>
bool isA(const Node* node) {
    // A subclass of Kind passes too, so a row for Node fits every node; null fits none.
    return dynamic_cast<const Kind*>(node);
}

// Makes a row from a setter. Argument may be a reference, as in const std::string&, and the
// decayed type is what gets stored, so a setting owns its value and doesn't depend on the text it
// was read from.
template <class Kind, class Argument>
LayoutAttribute makeProperty(const char* name, std::function<void(Kind*, Argument)> set) {
    using Property = LayoutProperty<std::decay_t<Argument>>;
    // A texture may go while nothing shows it, so the file's element keeps the path.
    using Value = std::conditional_t<std::is_same_v<Argument, Texture*>, Picture, std::decay_t<Argument>>;

    // The setter needs a Kind, but a setting gets a plain Node. On a node of another class the
    // cast gives null and nothing happens.
    const auto setOnKind = [set](Node* node, Argument value) {
        if (Kind* target = dynamic_cast<Kind*>(node)) set(target, value);
    };
    // The row's read function and every setting it makes share this one property, so copying them
    // copies a pointer and not the name and the function.
    const auto property = std::make_shared<Property>(Property{name, setOnKind});
    const auto read = [property](const std::string& text, LayoutElement& element) {
        Value value{};
        // Text that can't be read adds no setting; the false tells the caller.
        if (!readValue(text, value)) return false;
        // Settings are appended, so they stay in the order in which the attributes were read.
        element.settings.push_back([=](Node* node, NodeLoader* loader, const LayoutReader* reader) {
            apply(*property, value, node, loader, reader);
        });
        return true;
    };
    return {name, isA<Kind>, read};
}

/// An attribute for nodes of the class that the setter belongs to.
template <class Kind, class Argument>
LayoutAttribute property(const char* name, void (Kind::*set)(Argument)) {
    // The object becomes the first argument of the std::function, which gives member functions the
    // same form as free ones. Kind is the class that declares the setter: for an inherited
    // function this is the base class, even if the table names the derived one.
    return makeProperty(name, std::function<void(Kind*, Argument)>(set));
}

/// An attribute for nodes of the class that the function takes: `[](Sprite* sprite, bool on) { ... }`.
template <class Function>
LayoutAttribute property(const char* name, Function set) {
    // The parameter types are deduced from the function, so it can't be overloaded or have auto
    // parameters. It has to return void and take the node first and the value second, or
    // makeProperty won't accept it.
    return makeProperty(name, std::function(set));
}

/// An attribute that ties nodes of a class to the code, and changes nothing of their look.
template <class Kind, class Value>
LayoutAttribute binding(const char* name, Value LayoutElement::*field) {
    // The value goes straight into the element's field while the text is read; no setting is
    // added, so there is nothing to apply to the node.
    const auto read = [field](const std::string& text, LayoutElement& element) {
        return readValue(text, element.*field);
    };
    return {name, isA<Kind>, read};
}

// ---- Setters that need more than a line

void setWholeFrame(NineSliceSprite* sprite, Texture* texture) {
    // Without a texture the sprite keeps the frame it has.
    if (texture) sprite->setFrame(SpriteFrame::create(texture, {{}, texture->size()}));
}

void setInsets(NineSliceSprite* sprite, const Edges& insets) {
    sprite->setInsets(insets.left, insets.top, insets.right, insets.bottom);
}

// A size of 300 by 200 sets both the window and its content. A `content` of 300 by 900 then
// replaces only the second, so it has to be applied after this.
void setWindow(ScrollView* view, const Size& size) {
    view->setViewSize(size);
    view->setContentSize(size);  // until `content` says otherwise
}

void setStartColor(ParticleNode* particles, const ColorSpread& color) {
    particles->setStartColor(Color4F(color.value), Color4F(color.variance));
}

// The state is a template argument because property accepts only functions of a node and one
// value. Each state thus gets a function of its own for its row.
template <ControlState state>
void setBackground(Button* button, Texture* texture) {
    button->setBackground(NineSliceSprite::create(texture), state);
}

// The label takes colour and width together, so this passes the present width back in. A title
// that is missing or isn't a Label is left alone.
void setTitleOutline(Button* button, const Color3& color) {
    if (auto* title = dynamic_cast<Label*>(button->titleNode()))
        title->setOutline(color, title->outlineWidth());
}

// Passes the present colour back in, so on a button `outline` and `outlineWidth` may come in
// either order.
void setTitleOutlineWidth(Button* button, float width) {
    if (auto* title = dynamic_cast<Label*>(button->titleNode()))
        title->setOutline(title->outlineColor(), width);
}

void setState(Button* button, ControlState state) {
    // States are only switched on here. Normal matches none of these lines, so it doesn't undo a
    // state that was set before.
    if (state == ControlState::Disabled) button->setEnabled(false);
    if (state == ControlState::Highlighted) button->setHighlighted(true);
    if (state == ControlState::Selected) button->setSelected(true);
}

}  // namespace

// Gives the same table at every call. It is built at the first one and never destroyed, so
// references to its rows stay valid until the program ends.
const std::vector<LayoutAttribute>& layoutAttributes() {
    // Names repeat for different classes: `size` has a row for ScrollView and one for Node,
    // `color` one for ColorLayer and one for Node. The rows of Node come last, so a search from
    // the top meets the narrower class first. On a Label, `outline` sets the width back to
    // kUsualOutline, so `outlineWidth` has to follow it. Opacity is clamped: 300 becomes 255, and
    // -5 becomes 0.
    static const auto& table = *new std::vector<LayoutAttribute>{
        binding<Node>("class", &LayoutElement::className),
        binding<Node>("member", &LayoutElement::member),
        binding<Node>("memberOf", &LayoutElement::memberOf),
        binding<Control>("on", &LayoutElement::handler),
        binding<Control>("onOf", &LayoutElement::handlerOf),
        binding<Control>("event", &LayoutElement::event),

        // Pictures bring their size along, so they come before `size`.
        property("image", &Sprite::setTexture),
        property("flipX", &Sprite::setFlipX),
        property("flipY", &Sprite::setFlipY),
        property("blend", &Sprite::setBlendFunc),
        property("image", setWholeFrame),
        property("insets", setInsets),

        // A text is measured when it changes, so it comes after everything that shapes it.
        property("font", &Label::setFontName),
        property("fontSize", &Label::setFontSize),
        property("box", [](Label* label, const Size& box) { label->setBox(box.width, box.height); }),
        property("shrinks", &Label::setShrinks),
        property("align", [](Label* label, HAlign h) { label->setAlign(h, label->verticalAlign()); }),
        property("valign", [](Label* label, VAlign v) { label->setAlign(label->horizontalAlign(), v); }),
        property("outline",
                 [](Label* label, const Color3& color) { label->setOutline(color, kUsualOutline); }),
        property("outlineWidth", [](Label* label, float w) { label->setOutline(label->outlineColor(), w); }),
        property("text", [](Label* label, const std::string& text) { label->setString(text); }),

        property("normal", setBackground<ControlState::Normal>),
        property("highlighted", setBackground<ControlState::Highlighted>),
        property("disabled", setBackground<ControlState::Disabled>),
        property("selected", setBackground<ControlState::Selected>),
        property("font", [](Button* button, const std::string& font) { button->setTitleFont(font); }),
        property("fontSize", [](Button* button, float size) { button->setTitleFontSize(size); }),
        property("titleColor", [](Button* button, const Color3& color) { button->setTitleColor(color); }),
        property("title", [](Button* button, const std::string& title) { button->setTitle(title); }),
        property("outline", setTitleOutline),
        property("outlineWidth", setTitleOutlineWidth),
        property("zoom", &Button::setZoomOnTouch),
        property("state", setState),

        property("size", setWindow),
        property("content", &ScrollView::setContentSize),
        property("direction", &ScrollView::setDirection),
        property("bounces", &ScrollView::setBounces),
        property("clips", &ScrollView::setClips),

        property("image", &ParticleNode::setTexture),
        property("life", [](ParticleNode* node, const Spread& s) { node->setLife(s.value, s.variance); }),
        property("speed", [](ParticleNode* node, const Spread& s) { node->setSpeed(s.value, s.variance); }),
        property("gravity", &ParticleNode::setGravity),
        property("startColor", setStartColor),
        property("emissionRate", &ParticleNode::setEmissionRate),

        property("color", &ColorLayer::setFill),
        property("from", &GradientLayer::setStart),
        property("to", &GradientLayer::setEnd),
        property("direction", &GradientLayer::setDirection),

        property("size", &Node::setContentSize),
        property("pos", [](Node* node, const Point& position) { node->setPosition(position); }),
        property("anchor", &Node::setAnchor),
        property("ignoreAnchor", &Node::setAnchorIgnored),
        property("scale", [](Node* node, const Factors& scale) { node->setScale(scale.x, scale.y); }),
        property("rotation", &Node::setRotation),
        property("z", &Node::setZOrder),
        property("tag", &Node::setTag),
        property("visible", &Node::setVisible),
        property("color", &Node::setColor),
        property("opacity", [](Node* node, int opacity) { node->setOpacity(std::clamp(opacity, 0, 255)); }),
    };
    return table;
}

}  // namespace engine
