#pragma once

#include "game/data/item/TAVPlayerItem.h"
#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemInfo.h"
#include "game/view/item/PlayerItemClickListener.h"
#include "game/view/popup/PanelConfirmListener.h"

namespace engine {
class Button;
class ScrollView;
}  // namespace engine

/// Details of an item that the player owns, with buttons to use, sell, wear or improve it. In the bag this
/// view is always open. On the page with the player's values, it opens when he presses an item that he wears,
/// and has a button to close it.
class PanelPlayerItemInfo : public LayoutView<PanelPlayerItemInfo, BaseItemInfo>,
                            public PlayerItemClickListener,
                            public PanelConfirmListener {
public:
    static constexpr const char* LAYOUT = "playerItemInfoView";
    static const LayoutBindings<PanelPlayerItemInfo> s_bindings;

    void setIsInBag(bool isInBag);  ///< True at first.
    void refreshViewByPlayerItem(TAVPlayerItem* item);

    /// The next better item of the same type that the player has a formula for: the one with the next higher
    /// level. Null when there is none.
    static engine::Ref<TAVPlayerItem> getNextLevelPlayerItem(const TAVPlayerItem* item);
    void showForgeItemInfoView(TAVPlayerItem* item, int kind);  ///< A PanelForgeItemInfo::Kind.

    /// Call it before the player sells or uses `count` pieces. Tells the bag whether these are the last ones.
    void checkIsUseUpItem(int count);

    void onLoadCompleted() override;
    void update(float seconds) override;
    void onPlayerItemClick(TAVPlayerItem* item) override;
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    void addSetInfo();
    void refreshPrice(const TAVItem& row);
    void refreshButton(const TAVItem& row);
    void refreshItemInfoOrEquipInfo(const TAVItem& row);
    void refreshEquipInfo(const TAVItem& row);
    void refreshTime(const TAVItem& row);

    void onClosePressed();
    void onSellPressed(engine::Object* sender);
    void onEquipPressed();
    void onUnequipPressed();
    void onForgePressed(engine::Object* sender);
    void onUsePressed();
    void onUseTenPressed();

    bool canPress() const { return m_item && m_cooldown <= 0; }
    void startCooldown();

    engine::Weak<engine::Button> m_closeButton;
    engine::Weak<engine::Button> m_butMake;
    engine::Weak<engine::Button> m_butGem;
    engine::Weak<engine::Button> m_butImprove;
    engine::Weak<engine::Button> m_butEquip;
    engine::Weak<engine::Button> m_butUnequip;
    engine::Weak<engine::Button> m_butSell;
    engine::Weak<engine::Button> m_btnSellAll;
    engine::Weak<engine::Button> m_btnUse;
    engine::Weak<engine::Button> m_btnUseTen;
    engine::Weak<engine::Node> m_noItemNode;
    engine::Weak<engine::Sprite> m_iconMoney2;
    engine::Weak<engine::Sprite> m_iconMoney3;
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_intensifyAttr;
    engine::Weak<engine::Label> m_labelPrice;
    engine::Weak<engine::Label> m_sellMoney2;
    engine::Weak<engine::Label> m_sellMoney3;
    engine::Weak<engine::Label> m_labTime;
    engine::Weak<engine::Layer> m_equipinfoLayer;
    engine::Weak<engine::ScrollView> m_scrollView;
    engine::Weak<engine::ScrollView> m_attrScroll;

    engine::Ref<TAVPlayerItem> m_item;
    float m_cooldown = 0;  // seconds
    int m_sellCount = 0;
    bool m_isInBag = true;
};
