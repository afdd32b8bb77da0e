#pragma once

#include <vector>

#include "platform/engine/base/Ref.h"
#include "platform/engine/tree/Layer.h"

class QVTestMenuLayer;

namespace engine {
class EditBox;
class MenuItem;
}  // namespace engine

/// The bar over all test scenes, with an arrow back and a search.
class QVTestLayer : public engine::Layer {
public:
    QVTestLayer();
    ~QVTestLayer() override;

    // Entries to choose from
    static engine::Ref<QVTestMenuLayer> createTestMenu();  ///< For the root, the first level of the tree.
    static engine::Ref<QVTestMenuLayer> createTestMenu(engine::Node* node);
    static engine::Ref<QVTestMenuLayer> createTestMenu(const std::vector<engine::Node*>& nodes);

    void showSearch() { setSearchVisible(true); }
    void hideSearch() { setSearchVisible(false); }

private:
    void setSearchVisible(bool isVisible);
    void onBackPressed();
    void onSearchPressed();

    engine::Ref<engine::EditBox> m_searchBox;
    engine::Ref<engine::MenuItem> m_searchButton;
};
