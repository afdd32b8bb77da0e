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

/// The data of an entry in the tree: its name, and the scene that it opens.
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
/// A name with dots, such as "Battle.Catch Pet", also creates the groups in it. The tree's nodes are never
/// shown. Each level is shown as a scene with a button for every entry. A bar with the way back lies over
/// every level and every test scene.
class QVTestManager : public engine::Object {
public:
    static QVTestManager* instance();
    ~QVTestManager() override;

    // The tree
    /// A known name gets the new factory.
    void addTest(const std::string& name, const QVTestData::Factory& factory);
    void clearAllTest();
    engine::Node* getRootNode() const { return m_root; }
    /// All nodes below this one whose name contains the text. Upper and lower case don't matter. A parent
    /// comes before its children.
    std::vector<engine::Node*> getNodesByName(const engine::Node* node, const std::string& text) const;
    static void clearNodeDataRecursive(engine::Node* node);
    std::string getNodeDebugString() const;  ///< A line for each entry; "**" marks those that open a scene.

    // The way through it
    void moveToTestNode(engine::Node* node);  ///< Opens the scene of the node, or the level below it.
    /// Goes one level up, or from the search results back to the level where the search began. At the root,
    /// it ends the game.
    void back();
    void search(const std::string& text);
    engine::Node* getCurrentHeadNode() const { return m_head; }  ///< The node whose level or scene is shown.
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
    engine::Node* m_head;  // in the tree, like m_searchedFrom
    // Set while search results show, or a scene that was opened from them
    engine::Node* m_searchedFrom = nullptr;
    engine::Ref<QVTestLayer> m_navigationLayer;
};
