#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemInfo.h"

namespace engine {
class ScrollView;
}
class PanelForgeGemActionBar;
class PanelForgeImproveActionBar;
class PanelForgeMakeActionBar;

/// An item at the blacksmith's, with the buttons to improve it, change its gems or make it.
class PanelForgeItemInfo : public LayoutView<PanelForgeItemInfo, BaseItemInfo> {
public:
    static constexpr const char* LAYOUT = "forgeItemInfoView";
    static const LayoutBindings<PanelForgeItemInfo> s_bindings;

    enum Kind { Improve = 0, Gems = 1, Make = 2 };
    void setKind(int kind) { m_kind = kind; }  ///< To be called before the first item is shown.

    /// Null shows that there is no item. With the kind `Make`, the item needs its `formulaID`.
    void refreshViewByPlayerItem(TAVPlayerItem* item);
    TAVPlayerItem* getPlayerItem() const { return m_item; }
    void setPlayerItem(TAVPlayerItem* item) { m_item = item; }

private:
    void refreshItemDesc(const TAVItem* row);
    std::string textOfMaterials();  ///< Also shows the price.
    void layOutTexts();

    void refreshActionBar();
    template <class Bar>
    void showBar(engine::Weak<Bar>& bar, const engine::Point& place, auto* data);

    engine::Weak<engine::Label> m_intensifyAttr;
    engine::Weak<engine::Label> m_attrInfo;
    engine::Weak<engine::Label> m_attrInfo2;
    engine::Weak<engine::ScrollView> m_scrollView;
    engine::Weak<engine::Node> m_darkWood;
    engine::Weak<engine::Layer> m_makePrice;
    engine::Weak<engine::Label> m_sellMoney3;
    engine::Weak<engine::Layer> m_equipinfoLayer;
    engine::Weak<engine::Layer> m_actionLayer;
    engine::Weak<engine::Node> m_noItemNode;

    engine::Weak<PanelForgeImproveActionBar> m_improveBar;
    engine::Weak<PanelForgeGemActionBar> m_gemBar;
    engine::Weak<PanelForgeMakeActionBar> m_makeBar;
    engine::Ref<TAVPlayerItem> m_item;
    int m_kind = Improve;
};
