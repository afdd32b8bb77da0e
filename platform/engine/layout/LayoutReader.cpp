/*
 * Makes nodes from the parsed tree that LayoutFile gives. read() completes the name and starts
 * build(), which calls itself for the elements inside and carries the two target objects down with
 * it.
 */
#include "platform/engine/layout/LayoutReader.h"

#include "platform/engine/base/Files.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/draw/TextureCache.h"
#include "platform/engine/layout/LayoutElement.h"
#include "platform/engine/layout/LayoutFile.h"
#include "platform/engine/layout/LoaderRegistry.h"
#include "platform/engine/layout/MemberAssigner.h"
#include "platform/engine/layout/SelectorResolver.h"
#include "platform/engine/tree/Node.h"

namespace engine {

namespace {

constexpr const char* kExtension = ".paneli";

void bindHandler(const LayoutElement& element, Node* node, Object* target) {
    auto* control = dynamic_cast<Control*>(node);
    // A cast across from Object. A null target, such as an owner that wasn't given, yields null
    // here, and the handler is left out without a word.
    auto* resolver = dynamic_cast<SelectorResolver*>(target);
    if (control && resolver)
        control->addHandler(target, resolver->resolveControl(target, element.handler.c_str()), element.event);
}

void bindMember(const LayoutElement& element, Node* node, Object* target) {
    if (auto* assigner = dynamic_cast<MemberAssigner*>(target))
        assigner->assignMember(target, element.member.c_str(), node);
}

}  // namespace

LayoutReader* LayoutReader::create(LoaderRegistry* registry) {
    if (!registry) return nullptr;
    LayoutReader* reader = autoreleased(new LayoutReader);
    reader->m_registry = registry;
    return reader;
}

LayoutReader::LayoutReader() = default;

LayoutReader::~LayoutReader() = default;

Node* LayoutReader::read(const std::string& file, Object* owner) {
    // "game/gui/confirm" becomes "game/gui/confirm.paneli"; a name that already ends so stays as
    // it is.
    const std::string name = file.ends_with(kExtension) ? file : file + kExtension;
    // Kept here, because a view that is being built may read the same file again.
    const std::shared_ptr<const LayoutElement> root = LayoutFile::load(Files::fullPath(name));
    return root ? build(*root, nullptr, {nullptr, owner}) : nullptr;
}

Texture* LayoutReader::loadPicture(const std::string& path) const {
    TextureCache* cache = TextureCache::instance();
    Texture* texture = m_rootFolder.empty() ? nullptr : cache->load(m_rootFolder + path);
    return texture ? texture : cache->load(path);
}

Node* LayoutReader::build(const LayoutElement& element, Node* parent, Targets targets) {
    // A class that isn't registered falls back to the element's kind: `<Layer class="confirm">`
    // becomes a plain Layer. The Ref holds the loader while settings and callbacks run.
    Ref<NodeLoader> loader = m_registry->find(element.className);
    if (!loader) loader = m_registry->find(element.kind);
    Node* node = loader->createNode(parent, this);
    if (!node) {
        log("[Error]LayoutReader::build, no node for %s %s", element.kind.c_str(), element.className.c_str());
        return nullptr;
    }
    // True only for the outermost node. `targets` is passed by value, so everything inside
    // inherits this root, while the next read() starts without one.
    if (!targets.root) targets.root = node;
    for (const LayoutElement::Setting& set : element.settings) set(node, loader, this);
    if (!element.handler.empty()) bindHandler(element, node, targets.of(element.handlerOf));
    if (!element.member.empty()) bindMember(element, node, targets.of(element.memberOf));
    for (const LayoutElement& inner : element.children) {
        // A child that couldn't be made is left out with all that is inside it; its siblings are
        // still built.
        if (Node* child = build(inner, node, targets)) node->addChild(child);
    }
    return node;
}

}  // namespace engine
