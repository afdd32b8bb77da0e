#pragma once

#include <array>
#include <vector>

#include "engine/gui/QVCellDataGroupListener.h"
#include "game/view/LayoutView.h"
#include "platform/engine/base/Ref.h"

class PanelCellRechargeTable;
class TAVPayInfo;

/// The page of the mall on which players buy diamonds. A player who has never paid sees the gift for the
/// first payment. Other players see how much they must still pay for the next VIP level.
class PanelRecharge : public LayoutView<PanelRecharge>, public QVCellDataGroupListener {
public:
    static constexpr const char* LAYOUT = "recharge";
    static const LayoutBindings<PanelRecharge> s_bindings;

    void setPayInfoList(const std::vector<engine::Ref<TAVPayInfo>>& offers);  ///< From the server.
    void updateVIPInfo() { initView(); }  ///< The player's values have changed.

    void initView();
    void setFirstPayView();
    void setVIP();
    void setTotalRecharge(int yuan);
    void setNextVipInfo(int level);
    void setVipBar(float part);  ///< 1 is full.

    void onLoadCompleted() override;
    void cellSelected(QVCellDataGroup* group, QVBaseCellData* cell) override;

private:
    static constexpr size_t GIFTS = 3;

    void onVIPPressed();

    engine::Weak<engine::Node> m_notRechargedNode;
    engine::Weak<engine::Node> m_hadRechargedNode;
    std::array<engine::Weak<engine::Layer>, GIFTS> m_itemLayers;
    std::array<engine::Weak<engine::Label>, GIFTS> m_itemNames;
    // The text "累计充值", and to the right of it the sum that the player has paid
    engine::Weak<engine::Label> m_text3Label;
    engine::Weak<engine::Label> m_countMoneyLabel;
    // The parts of one sentence: the missing sum, and the next VIP level
    engine::Weak<engine::Label> m_text1Label;
    engine::Weak<engine::Label> m_toRechargeLabel;
    engine::Weak<engine::Label> m_text2Label;
    engine::Weak<engine::Label> m_toVIPLevelLabel;
    engine::Weak<engine::Sprite> m_barSprite;
    engine::Weak<engine::Layer> m_tableLayer;
    engine::Weak<PanelCellRechargeTable> m_table;
    int m_totalRecharge = 0;  // in yuan
};
