#pragma once

#include <vector>

#include "game/view/dungeon/PanelDungeonLottery.h"
#include "game/view/popup/PanelConfirmListener.h"
#include "game/view/popup/TAVBasePopupView.h"

/// The cards with the rewards of a dungeon. When the popup closes, the player leaves the dungeon.
class TAVDungeonLotteryPopupView : public TAVBasePopupView, public PanelConfirmListener {
public:
    static constexpr int TAG = 10002;

    static TAVDungeonLotteryPopupView* create();  ///< Null without its layout.
    explicit TAVDungeonLotteryPopupView(PanelDungeonLottery* content);

    void setDungeonID(int32_t dungeonID);
    /// The player has swept the dungeon, and wasn't in it.
    void setSweep(bool isSweep) { m_content->setSweep(isSweep); }
    void setSelectIndex(int card) { m_content->setSelectedIndex(card); }
    void setLotteryReward(const std::vector<int>& rewards);  ///< Item, count, item, count.
    void refreshView() { m_content->refreshView(); }

    void onClose() override;  ///< Asks first when the player would leave without his reward.
    void confrimOkPressed(PanelConfirm* dialog) override;
    void confrimCancelPressed(PanelConfirm* /*dialog*/) override {}

private:
    engine::Ref<PanelDungeonLottery> m_content;
};
