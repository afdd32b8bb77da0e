#pragma once

#include <string>
#include <vector>

#include "game/data/item/TAVPayInfo.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// Diamonds for money, in the list of all offers.
class PanelCellRecharge : public LayoutView<PanelCellRecharge> {
public:
    static constexpr const char* LAYOUT = "cellRecharge";
    static constexpr engine::Size ROW_SIZE{220, 90};
    static const LayoutBindings<PanelCellRecharge> s_bindings;

    void setPayInfo(const TAVPayInfo* offer);
    static std::string getPictureFile(const TAVPayInfo& offer);  ///< Of the diamonds; it may be missing.

private:
    void onBuyDiamondPressed() {}  // the list tells its owner; with this the button shows that it is touched

    engine::Weak<engine::Label> m_countLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Sprite> m_diamondIcon;
    engine::Weak<engine::Sprite> m_tagIcon;
};

/// Diamonds for money, in the list of all offers.
class PanelCellRechargeData : public ViewCellData<PanelCellRecharge> {
public:
    explicit PanelCellRechargeData(TAVPayInfo* offer) : m_payInfo(offer) {}

    TAVPayInfo* getPayInfo() const { return m_payInfo; }

    std::string toString() const override {
        return engine::formatted("PanelCellRechargeData: m_payInfo=%s", m_payInfo->toString().c_str());
    }

private:
    void fill(PanelCellRecharge* view) override { view->setPayInfo(m_payInfo); }

    engine::Ref<TAVPayInfo> m_payInfo;
};

/// All that money buys, in two columns.
class PanelCellRechargeTable : public ListLayer<PanelCellRechargeData> {
public:
    PanelCellRechargeTable() : ListLayer(2) {}

    void updateCellRechargeList(
        const std::vector<engine::Ref<TAVPayInfo>>& offers) {  ///< From the first one on.
        showRecords(offers, NullRecord::IsLeftOut);
    }
};
