#pragma once

#include <functional>

#include "game/data/tables/TableRows.h"
#include "game/data/world/TAVLoginReward.h"
#include "game/view/LayoutView.h"
#include "game/view/list/ListLayer.h"
#include "game/view/list/ViewCellData.h"

/// A gift for signing in, in the grid of a month's gifts.
class PanelLoginRewardItemIcon : public LayoutView<PanelLoginRewardItemIcon> {
public:
    static constexpr const char* LAYOUT = "loginRewardItem";
    static constexpr engine::Size ROW_SIZE{78, 78};
    static const LayoutBindings<PanelLoginRewardItemIcon> s_bindings;

    enum State { NotReached = 0, Taken = 1, Open = 2 };

    void setLoginReward(const TAVLoginReward* reward, int state);  ///< A State.
    void showLoginState(int state);                                ///< Another number changes nothing.

    void onLoadCompleted() override;

private:
    engine::Weak<engine::Sprite> m_flagIcon;
    engine::Weak<engine::Sprite> m_shadeIcon;
    engine::Weak<engine::Layer> m_itemLayer;
};

class PanelLoginRewardItemIconData : public ViewCellData<PanelLoginRewardItemIcon> {
public:
    PanelLoginRewardItemIconData(TAVLoginReward* reward, int state) : m_reward(reward), m_state(state) {}

    TAVLoginReward* getloginReward() const { return m_reward; }
    void setloginReward(TAVLoginReward* reward) { m_reward = reward; }
    int getloginState() const { return m_state; }  ///< A PanelLoginRewardItemIcon::State.
    void setloginState(int state) { m_state = state; }

private:
    void fill(PanelLoginRewardItemIcon* view) override { view->setLoginReward(m_reward, m_state); }

    engine::Ref<TAVLoginReward> m_reward;
    int m_state;
};

class PanelLoginRewardItemIconTable : public ListLayer<PanelLoginRewardItemIconData> {
public:
    PanelLoginRewardItemIconTable();

    /// Each sign-in brings the next gift, no matter on which day.
    void updateCheckInReward(const TableRows<TAVLoginReward>& rewards, int checkInCount, bool takenToday);
    /// Each gift belongs to a day of the month: it is taken, was missed, or is still to come.
    void updateLoginRewardAndLoginDayList(const TableRows<TAVLoginReward>& rewards,
                                          const std::vector<int8_t>& loginDays, int today);

private:
    void show(const TableRows<TAVLoginReward>& rewards, const std::function<int(int index)>& stateOf);
};
