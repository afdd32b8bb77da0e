#pragma once

#include <string>
#include <vector>

#include "game/data/item/TAVPayInfo.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// An offer of diamonds for money, in a list of two columns.
class PanelCellRecharge : public LayoutView<PanelCellRecharge> {
public:
    static constexpr const char* LAYOUT = "cellRecharge";
    static constexpr engine::Size ROW_SIZE{220, 90};
    static const LayoutBindings<PanelCellRecharge> s_bindings;

    void setPayInfo(const TAVPayInfo* offer);
    static std::string getPictureFile(const TAVPayInfo& offer);  ///< The file may be missing.

private:
    /// The list tells the window. Without this handler the button wouldn't show that it is touched.
    void onBuyDiamondPressed() {}

    engine::Weak<engine::Label> m_countLabel;
    engine::Weak<engine::Label> m_priceLabel;
    engine::Weak<engine::Sprite> m_diamondIcon;
    engine::Weak<engine::Sprite> m_tagIcon;
};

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

class PanelCellRechargeTable : public ListLayer<PanelCellRechargeData> {
public:
    PanelCellRechargeTable() : ListLayer(2) {}

    void updateCellRechargeList(const std::vector<engine::Ref<TAVPayInfo>>& offers) {
        showRecords(offers, NullRecord::IsLeftOut);
    }
};
