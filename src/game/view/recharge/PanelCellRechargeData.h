/*
 * Links one offer to the cell that displays it: `fill` writes the offer into a view, and the
 * recharge page reads it back with `getPayInfo` when the row is touched.
 */
#pragma once

#include <string>

#include "game/data/item/TAVPayInfo.h"
#include "game/view/list/ViewCellData.h"
#include "game/view/recharge/PanelCellRecharge.h"
#include "platform/engine/base/Log.h"

/// Diamonds for money, in the list of all offers.
class PanelCellRechargeData : public ViewCellData<PanelCellRecharge> {
public:
    explicit PanelCellRechargeData(TAVPayInfo* offer) : m_payInfo(offer) {}

    TAVPayInfo* getPayInfo() const { return m_payInfo; }

    // Needs an offer that isn't null. The table leaves null records out, so its rows meet this.
    std::string toString() const override {
        return engine::formatted("PanelCellRechargeData: m_payInfo=%s", m_payInfo->toString().c_str());
    }

private:
    void fill(PanelCellRecharge* view) override { view->setPayInfo(m_payInfo); }

    engine::Ref<TAVPayInfo> m_payInfo;
};
