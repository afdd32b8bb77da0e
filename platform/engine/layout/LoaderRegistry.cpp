/*
 * Maps names to the loaders that make nodes. create() fills a registry with the engine's own
 * elements, add() puts further classes beside them, and find() serves both LayoutParser, which
 * checks element names, and LayoutReader, which builds.
 */
#include "platform/engine/layout/LoaderRegistry.h"

#include "platform/engine/control/Button.h"
#include "platform/engine/control/Menu.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/draw/NineSliceSprite.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/layout/LayerLoader.h"
#include "platform/engine/particle/ParticleNode.h"
#include "platform/engine/text/Label.h"
#include "platform/engine/tree/GradientLayer.h"

namespace engine {

namespace {

/// The loader of an element that stands for one of the engine's own classes.
class ElementLoader : public NodeLoader {
public:
    explicit ElementLoader(Node* (*create)()) : m_create(create) {}
    // Parent and reader aren't used, which is why LayoutParser can pass null for both when it
    // needs an example node.
    Node* createNode(Node*, LayoutReader*) override { return m_create(); }

private:
    Node* (*m_create)();
};

template <class Kind>
Node* plain() {
    return createWithInit<Kind>();
}

/// With what most labels of the game have, so that a layout says only what differs.
Node* makeLabel() {
    Label* label = createWithInit<Label>();
    label->setAlign(HAlign::Centre, VAlign::Centre);
    label->setShrinks(true);
    return label;
}

// These names are the elements that a layout file may use, since LayoutParser asks a registry
// fresh from create(). A new row is enough to make another element known.
const std::pair<const char*, Node* (*)()> kElements[] = {
    {"Node", plain<Node>},
    {"Layer", plain<Layer>},
    {"ColorLayer", plain<ColorLayer>},
    {"GradientLayer", plain<GradientLayer>},
    {"Sprite", plain<Sprite>},
    {"NineSlice", plain<NineSliceSprite>},
    {"Label", makeLabel},
    {"Button", plain<Button>},
    {"ScrollView", plain<ScrollView>},
    {"Menu", plain<Menu>},
    {"Particles", []() -> Node* { return ParticleNode::create(); }},
};

}  // namespace

LoaderRegistry* LoaderRegistry::create() {
    LoaderRegistry* registry = autoreleased(new LoaderRegistry);
    for (const auto& [element, create] : kElements)
        registry->m_loaders[element] = adopt<NodeLoader>(new ElementLoader(create));
    return registry;
}

void LoaderRegistry::add(const std::string& className, NodeLoader* loader) {
    // A name that is already there gets the new loader, even one of the built-in elements. Null
    // changes nothing.
    if (loader) m_loaders[className] = loader;
}

// The pointer is borrowed from the registry. Hold it in a Ref, as LayoutReader::build() does, if
// add() may replace the entry meanwhile.
NodeLoader* LoaderRegistry::find(const std::string& className) const {
    const auto found = m_loaders.find(className);
    return found == m_loaders.end() ? nullptr : found->second.get();
}

}  // namespace engine
