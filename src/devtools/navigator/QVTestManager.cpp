/*
 * Keeps the tests as nodes whose user objects hold a name and a factory, and turns steps through
 * this tree into scene changes. addTest() grows the tree, while m_head and m_searchedFrom mark the
 * place in it that back() starts from. Opening a level, a test or search results ends in the same
 * way: the one bar moves into the new scene, which then replaces the running one.
 */
#include "devtools/navigator/QVTestManager.h"

#include "devtools/navigator/QVTestLayer.h"
#include "devtools/navigator/QVTestMenuLayer.h"
#include "engine/graphics/QVCamera.h"
#include "engine/phone/QVAndroidUtil.h"
#include "engine/util/QVStringUtil.h"
#include "platform/engine/base/Log.h"
#include "platform/engine/tree/Director.h"
#include "platform/engine/tree/Scene.h"

using engine::Node;

namespace {

// Goes depth first and leaves out the given node itself. Its children have depth 0: below the
// root, "Battle" comes with 0 and its "Catch Pet" with 1.
void collect(const Node* node, const std::function<void(Node*, int depth)>& take, int depth = 0) {
    for (Node* child : node->children()) {
        take(child, depth);
        collect(child, take, depth + 1);
    }
}

// Unlike the search, this compares the whole name, and upper and lower case matter.
Node* childNamed(const Node* node, const std::string& name) {
    for (Node* child : node->children())
        if (const QVTestData* data = QVTestData::getQVTestDataFromNode(child); data && data->name == name)
            return child;
    return nullptr;
}

}  // namespace

QVTestData* QVTestData::getQVTestDataFromNode(const Node* node) {
    // Also null when the user object is missing or of another type, so callers can test the result
    // alone.
    return node ? dynamic_cast<QVTestData*>(node->userObject()) : nullptr;
}

void QVTestData::setQVTestDataToNode(Node* node, QVTestData* data) {
    if (node) node->setUserObject(data);
}

QVTestManager* QVTestManager::instance() {
    static const engine::Ref<QVTestManager> manager = engine::adopt(new QVTestManager);
    return manager;
}

// m_root is declared before m_head and is thus ready to be copied. The root gets no QVTestData,
// which makes moveToTestNode() treat it as a group.
QVTestManager::QVTestManager() : m_root(engine::adopt(new Node)), m_head(m_root) {}

QVTestManager::~QVTestManager() = default;

// Walks down from the root and creates what is missing. For "Battle.Catch Pet" it finds or makes
// "Battle", then "Catch Pet" below it, and only the last one gets the factory.
void QVTestManager::addTest(const std::string& name, const QVTestData::Factory& factory) {
    Node* node = m_root;
    for (const std::string& segment : QVStringUtil::splitString(name, '.')) {
        Node* child = childNamed(node, segment);
        if (!child) {
            const engine::Ref<Node> fresh = engine::adopt(new Node);
            const engine::Ref<QVTestData> data = engine::adopt(new QVTestData);
            data->name = segment;
            QVTestData::setQVTestDataToNode(fresh, data);
            node->addChild(fresh);
            // The parent holds the node from here on, so the plain pointer outlives `fresh`.
            child = fresh;
        }
        node = child;
    }
    if (QVTestData* data = QVTestData::getQVTestDataFromNode(node)) data->factory = factory;
}

void QVTestManager::clearAllTest() {
    m_root->removeAllChildren();
    // m_head and m_searchedFrom are plain pointers and may point to nodes that have just been
    // removed.
    resetHeadNode();
}

std::vector<Node*> QVTestManager::getNodesByName(const Node* node, const std::string& text) const {
    const std::string wanted = QVStringUtil::inLowerCase(text);
    std::vector<Node*> found;
    collect(node, [&](Node* child, int) {
        const QVTestData* data = QVTestData::getQVTestDataFromNode(child);
        // An empty text is found in every name, so it lists all entries.
        if (data && QVStringUtil::inLowerCase(data->name).find(wanted) != std::string::npos)
            found.push_back(child);
    });
    return found;
}

void QVTestManager::clearNodeDataRecursive(Node* node) {
    collect(node, [](Node* child, int) { QVTestData::setQVTestDataToNode(child, nullptr); });
}

std::string QVTestManager::getNodeDebugString() const {
    std::string text;
    collect(m_root, [&](Node* child, int depth) {
        const QVTestData* data = QVTestData::getQVTestDataFromNode(child);
        if (!data) return;
        text +=
            std::string(static_cast<size_t>(depth), '\t') + data->name + (data->factory ? "**" : "") + "\n";
    });
    return text;
}

void QVTestManager::setCurrentHeadNode(Node* node) {
    m_head = node;
    m_searchedFrom = nullptr;
}

void QVTestManager::moveToTestNode(Node* node) {
    if (!node) return engine::log("node is nullptr!");
    const QVTestData* data = QVTestData::getQVTestDataFromNode(node);
    if (!data || !data->factory) {
        setCurrentHeadNode(node);
        return showLevel(engine::adopt(new QVTestMenuLayer(node)));
    }
    // Comes before the factory, so that a camera position set while the scene is being created
    // isn't lost.
    QVCamera::instance()->reset();
    const engine::Ref<engine::Scene> scene = engine::adopt(data->factory());
    if (!scene) return;
    // Not through setCurrentHeadNode(), which would forget m_searchedFrom. With it kept, back()
    // leads from a scene opened out of search results to the level where the search began.
    m_head = node;
    addNavigationBar(scene, false);
    engine::Director::instance()->replaceScene(scene);
}

void QVTestManager::back() {
    Node* level = m_searchedFrom ? m_searchedFrom : m_head->parent();
    if (!level) return QVAndroidUtil::exitApp();
    moveToTestNode(level);
}

void QVTestManager::search(const std::string& text) {
    // A second search from the results keeps the first starting level.
    if (!m_searchedFrom) m_searchedFrom = m_head;
    showLevel(engine::adopt(new QVTestMenuLayer(getNodesByName(m_root, text))));
}

bool QVTestManager::canBack() const {
    return m_head->parent();
}

QVTestLayer* QVTestManager::getNavigationLayer(bool showSearch) {
    if (!m_navigationLayer) m_navigationLayer = engine::adopt(new QVTestLayer);
    if (showSearch)
        m_navigationLayer->showSearch();
    else
        m_navigationLayer->hideSearch();
    return m_navigationLayer;
}

void QVTestManager::addNavigationBar(Node* scene, bool showSearch) {
    constexpr int kInFrontOfAll = 1'000'000;
    const engine::Ref<QVTestLayer> bar = getNavigationLayer(showSearch);
    constexpr bool kCleanup = false;
    // The bar has to leave its old scene before it gets a new parent. It stays in use, hence no
    // cleanup.
    bar->removeFromParent(kCleanup);
    scene->addChild(bar, kInFrontOfAll);
}

void QVTestManager::showLevel(const engine::Ref<QVTestMenuLayer>& entries) {
    engine::Scene* scene = engine::Scene::create();
    scene->addChild(entries);
    addNavigationBar(scene, true);
    engine::Director::instance()->replaceScene(scene);
}
