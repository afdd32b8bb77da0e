#pragma once

#include <cstdint>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/data/item/TAVShopItem.h"
#include "game/view/LayoutView.h"
#include "game/view/item/BaseItemInfo.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

class CostRow;
class PanelCellShopItemTable;
class QVSpriteImageView;
class TAVItem;

/// The base of all pages that sell something. It lists the offers in two columns. Below the list are details
/// of the selected offer, a box for the number of pieces, and their price. The player can see himself with
/// masks and mounts before he buys them.
///
/// Derive from ShopViewPage, which adds the layout.
class OfferPage : public BaseItemInfo, public QVCellDataGroupListener, public engine::EditBoxDelegate {
public:
    /// Null changes nothing.
    void refreshInfoView(TAVShopItem* offer);
    void refreshItemDesc(const TAVItem* item);
    /// Shows the price for the number of pieces in the box.
    virtual void refreshConsume(const TAVShopItem* offer);

    /// Selects a row, as a touch does, and sets the number of pieces to 1. An unknown row selects nothing.
    void setSelectIndex(int row);
    TAVShopItem* getSelectedOffer() const;

    // Trying on
    void setPreviewVisible(bool visible);
    void setPreviewBtnVisible(bool visible);
    void addPreviewPlayerSprite();  ///< Adds the player's figure. refreshPreviewSprite dresses it.
    void refreshPreviewSprite(const TAVItem* item);

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* cell) override;
    void editBoxEditingDidEnd(engine::EditBox* box) override;

protected:
    /// The selected offer stays selected, with the same number of pieces. When the new list doesn't have it,
    /// the first offer is selected.
    void showOffers(const std::vector<engine::Ref<TAVShopItem>>& offers);
    int getCount() const;
    void setCount(const char* count);
    static const TAVItem* getItemOf(const TAVShopItem* offer);  ///< Null for an unknown item.

    /// Adds the costs besides money to the row.
    virtual void addOtherCosts(CostRow& row, const TAVShopItem& offer, int64_t count) = 0;
    virtual void showTime(const TAVItem& /*item*/) {}  ///< Shows how long the item lasts, if it expires.

    virtual void onBuyPressed() = 0;
    void onPreviewPressed();
    void onPreviewClosePressed() { setPreviewVisible(false); }

    engine::Weak<engine::Button> m_buyButton;
    engine::Weak<engine::Button> m_btnPreview;
    engine::Weak<engine::Button> m_btnClosePreview;
    engine::Weak<engine::Layer> m_iconLayer;
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<engine::Layer> m_editBoxLayer;
    engine::Weak<engine::Layer> m_shopBuyLayer;
    engine::Weak<engine::Label> m_itemInfo;
    engine::Weak<engine::Label> m_attrInfo;
    engine::Weak<engine::Label> m_remianLabel;
    engine::Weak<engine::Label> m_consumeLaber;
    engine::Weak<engine::Label> m_cost1;
    engine::Weak<engine::Label> m_cost3;
    engine::Weak<engine::Label> m_fameLabel;
    engine::Weak<engine::Label> m_labGPoint;
    engine::Weak<engine::Label> m_labTime;
    engine::Weak<engine::Sprite> m_money1Icon;
    engine::Weak<engine::Sprite> m_money3Icon;
    engine::Weak<engine::Sprite> m_previewBg;

private:
    void closePreviewByTouchOutside();

    engine::Weak<PanelCellShopItemTable> m_table;
    engine::Weak<engine::EditBox> m_countBox;
    engine::Weak<QVSpriteImageView> m_figure;
};

/// The base that a page derives from. All pages have the same layout.
template <class Page>
class ShopViewPage : public LayoutView<Page, OfferPage> {
public:
    static constexpr const char* LAYOUT = "shopView";
    static const LayoutBindings<Page> s_bindings;
};

template <class Page>
const LayoutBindings<Page> ShopViewPage<Page>::s_bindings = {
    member("buyButton", &ShopViewPage::m_buyButton),
    member("btnPreview", &ShopViewPage::m_btnPreview),
    member("btnClosePreview", &ShopViewPage::m_btnClosePreview),
    member("iconLayer", &ShopViewPage::m_iconLayer),
    member("tableLayer", &ShopViewPage::m_tableLayer),
    member("editBoxLayer", &ShopViewPage::m_editBoxLayer),
    member("shopBuyLayer", &ShopViewPage::m_shopBuyLayer),
    member("itemName", &ShopViewPage::m_itemName),
    member("itemType", &ShopViewPage::m_itemType),
    member("itemReq", &ShopViewPage::m_itemReq),
    member("itemBind", &ShopViewPage::m_itemBind),
    member("itemInfo", &ShopViewPage::m_itemInfo),
    member("attrInfo", &ShopViewPage::m_attrInfo),
    member("remianLabel", &ShopViewPage::m_remianLabel),
    member("consumeLaber", &ShopViewPage::m_consumeLaber),
    member("cost1", &ShopViewPage::m_cost1),
    member("cost3", &ShopViewPage::m_cost3),
    member("fameLabel", &ShopViewPage::m_fameLabel),
    member("labGPoint", &ShopViewPage::m_labGPoint),
    member("labTime", &ShopViewPage::m_labTime),
    member("money1Icon", &ShopViewPage::m_money1Icon),
    member("money3Icon", &ShopViewPage::m_money3Icon),
    member("img_PreviewBg", &ShopViewPage::m_previewBg),
    handler("onBuyPressed", &ShopViewPage::onBuyPressed),
    handler("onPreviewPressed", &ShopViewPage::onPreviewPressed),
    handler("onClosePressed", &ShopViewPage::onPreviewClosePressed),
};
