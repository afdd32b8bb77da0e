#pragma once

#include "game/view/blessing/PanelDonateView.h"
#include "game/view/blessing/PanelPrayerView.h"
#include "game/view/popup/TAVBasePopupView.h"

/// The pages of the window, in the order of its tabs.
enum class BlessViewType { Donation = 0, Prayer = 1 };

/// The window in which players donate for silver, and pray for gifts.
class TAVBlessingView : public TAVBasePopupView {
public:
    static TAVBlessingView* createView();
    TAVBlessingView();

    void refreshView(BlessViewType page);  ///< Also refreshes the marks on the tabs.

    void onClose() override;  ///< Back to the map.

private:
    engine::Weak<engine::Sprite> addMark(BlessViewType page);
    void refreshMarks();

    engine::Ref<PanelDonateView> m_donation;
    engine::Ref<PanelPrayerView> m_prayer;
    engine::Weak<engine::Sprite> m_donationMark;  // shows when something on the page is free
    engine::Weak<engine::Sprite> m_prayerMark;
};
