/*
 * Shows the settings popup with a short account and region, with long ones, and in its developers'
 * form. The answers of the Java side, the account and the region are set before the popup is
 * created, so that it finds them whenever it asks.
 */
#include "game/data/config/CUserProfile.h"
#include "game/data/login/TAVRegion.h"
#include "game/net/login/CLoginContext.h"
#include "game/view/popup/Popups.h"
#include "game/view/setting/TAVSettingPopupView.h"
#include "platform/engine/phone/JavaSide.h"
#include "tests/gallery/Gallery.h"

namespace {

void openSettings(const char* account, const char* region, const char* offersAgeCheck) {
    engine::JavaSide::start();
    engine::JavaSide::setAnswer("getClientVersionName", "1.4.2");
    engine::JavaSide::setAnswer("needAntiAddiction", offersAgeCheck);
    CUserProfile::instance()->saveKeyValue("username", account);
    // The same text fills the first two values of the region, and the selection below looks for
    // that text as the code.
    CLoginContext::instance()->setRegionList(
        {TAVRegion::create(region, region, "", "", "", TAVRegion::Open)});
    CLoginContext::instance()->setSelectedRegionWithCode(region);
    Popups::open(TAVSettingPopupViewNew::create());
}

const GalleryPages kPages = {
    {"settings", [](engine::Scene*) { openSettings("xiaomai", "晨风一区", "false"); }},
    {"settings-all-there-is",
     [](engine::Scene*) {
         openSettings("halfpastmidnight@example.com", "红叶林二百三十七区（新手推荐）", "true");
     }},
    {"settings-developers", [](engine::Scene*) { Popups::open(TAVSettingPopupView::create()); }},
};

}  // namespace
