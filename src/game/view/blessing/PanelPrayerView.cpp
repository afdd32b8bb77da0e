/*
 * Offers one prayer or ten, each behind a confirmation, and sends the request once the player
 * agrees. Prices and the list of prizes are filled in once on loading, while the free mark follows
 * the bag at each refresh. The enum value passed as the dialog's tag tells confrimOkPressed which
 * of the two requests to send.
 */
#include "game/view/blessing/PanelPrayerView.h"

#include "game/data/config/TAVGameCfg.h"
#include "game/data/item/TAVBag.h"
#include "game/data/item/TAVItem.h"
#include "game/data/tables/CGameData.h"
#include "game/net/requests/BlessingRequests.h"
#include "game/view/popup/PanelConfirm.h"
#include "game/view/popup/Popups.h"
#include "game/view/widget/Pulse.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/draw/Sprite.h"
#include "platform/engine/text/Label.h"

const LayoutBindings<PanelPrayerView> PanelPrayerView::s_bindings = {
    member("titleText", &PanelPrayerView::m_titleText),
    member("rewardText", &PanelPrayerView::m_rewardText),
    member("butOnePrayer", &PanelPrayerView::m_butOnePrayer),
    member("butTenPrayer", &PanelPrayerView::m_butTenPrayer),
    member("onePrayerMoney", &PanelPrayerView::m_onePrayerMoney),
    member("tenPrayerMoney", &PanelPrayerView::m_tenPrayerMoney),
    member("prayFree", &PanelPrayerView::m_prayFree),
    handler("onOnePreyerPressed", &PanelPrayerView::onOnePreyerPressed),
    handler("onTenPreyerPressed", &PanelPrayerView::onTenPreyerPressed),
};

namespace {

// These values travel as dialog tags, so they must stay distinct.
enum Question { PrayOnce = 0, PrayTenTimes = 1 };

bool hasCharm() {
    return TAVBag::instance()->getItemCountFromBag(TAVGameCfg::ITEM_GOOD_LUCK_CHARM) > 0;
}

}  // namespace

void PanelPrayerView::onLoadCompleted() {
    // Keeps the mark hidden until refreshView has looked into the bag.
    setShown(m_prayFree, false);
    setText(m_onePrayerMoney, engine::formatted("X %d", TAVGameCfg::COST_PRAYER_ONE_MONEY1));
    setText(m_tenPrayerMoney, engine::formatted("X %d", TAVGameCfg::COST_PRAYER_TEN_MONEY1));
    std::string prizes = "有机会获得：\n";
    // Entries of 0 or less are skipped as empty places in the list.
    for (const int32_t item : TAVGameCfg::PRAYER_ITEM_LIST)
        if (item > 0) prizes += CGameData::instance()->getItem(item)->name + "\n";
    setText(m_rewardText, prizes);
}

void PanelPrayerView::onEnter() {
    LayoutView::onEnter();
    refreshView();
    setPulsing(true);
}

void PanelPrayerView::onExit() {
    setPulsing(false);
    LayoutView::onExit();
}

void PanelPrayerView::setPulsing(bool pulses) {
    // The leading :: reaches the free function; without it the name would resolve to this member,
    // which takes only a bool.
    for (engine::Button* button : {m_butOnePrayer.get(), m_butTenPrayer.get()}) ::setPulsing(button, pulses);
}

void PanelPrayerView::refreshView() {
    setShown(m_prayFree, hasCharm());
}

void PanelPrayerView::onOnePreyerPressed() {
    // The charm changes only the wording of the question. The request sent later carries no choice
    // of payment, and the bag may have changed by then.
    const std::string price =
        hasCharm() ? "1张祷告卷" : engine::formatted("%d钻石", TAVGameCfg::COST_PRAYER_ONE_MONEY1);
    Popups::showConfirm(PrayOnce, engine::formatted("花费%s祷告1次吗?", price.c_str()), this);
}

void PanelPrayerView::onTenPreyerPressed() {
    // A charm plays no part here: the question names the diamond price for ten in either case.
    Popups::showConfirm(PrayTenTimes,
                        engine::formatted("花费%d钻石祷告10次吗?", TAVGameCfg::COST_PRAYER_TEN_MONEY1), this);
}

void PanelPrayerView::confrimOkPressed(PanelConfirm* dialog) {
    if (dialog->tag() == PrayOnce) BlessingRequests::sendPrayerOne();
    if (dialog->tag() == PrayTenTimes) BlessingRequests::sendPrayerTen();
}
