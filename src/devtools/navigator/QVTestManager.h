#pragma once

#include <functional>
#include <string>
#include <vector>

#include "platform/engine/base/Object.h"
#include "platform/engine/base/Ref.h"

class QVTestLayer;
class QVTestMenuLayer;

namespace engine {
class Node;
class Scene;
}  // namespace engine

/// What stands behind an entry of the tree: its name, and the scene that it opens.
class QVTestData : public engine::Object {
public:
    using Factory = std::function<engine::Scene*()>;  ///< A new scene, which the caller owns; or null.

    static QVTestData* getQVTestDataFromNode(const engine::Node* node);
    static void setQVTestDataToNode(engine::Node* node, QVTestData* data);

    std::string name;
    Factory factory;  ///< Null for a group.
};

/// The developers' tree of test scenes, and the way through it.
///
/// A dotted name such as "Battle.Catch Pet" makes the groups that it needs. The tree's nodes are never shown:
/// each of its levels becomes a scene of its own, with a button for every entry. A bar with the way back lies
/// over every level and every test scene.
class QVTestManager : public engine::Object {
public:
    static QVTestManager* instance();
    ~QVTestManager() override;

    // The tree
    /// Returns its node. A known one gets this factory.
    engine::Node* addTest(const std::string& name, const QVTestData::Factory& factory);
    void clearAllTest();
    engine::Node* getRootNode() const { return m_root; }
    /// All below the node whose own name holds the text, whatever the case; each before its children.
    std::vector<engine::Node*> getNodesByName(const engine::Node* node, const std::string& text) const;
    static void clearNodeDataRecursive(engine::Node* node);
    std::string getNodeDebugString() const;  ///< A line for each entry; "**" marks those that open a scene.

    // The way through it
    void moveToTestNode(engine::Node* node);  ///< To its scene, or to the level below it.
    /// A level up, or from search results to where the search began. From the root, the game ends.
    void back();
    void search(const std::string& text);
    engine::Node* getCurrentHeadNode() const { return m_head; }  ///< What is shown.
    void setCurrentHeadNode(engine::Node* node);
    void resetHeadNode() { setCurrentHeadNode(m_root); }
    bool canBack() const;

    /// The bar, which moves from scene to scene.
    QVTestLayer* getNavigationLayer(bool showSearch = true);
    /// Lays the bar over everything in the scene, now and later.
    void addNavigationBar(engine::Node* scene, bool showSearch);

private:
    QVTestManager();
    void showLevel(const engine::Ref<QVTestMenuLayer>& entries);

    engine::Ref<engine::Node> m_root;
    engine::Node* m_head;                    // in the tree, as the next one
    engine::Node* m_searchedFrom = nullptr;  // while results show, or one that was opened from there
    engine::Ref<QVTestLayer> m_navigationLayer;
};
