/*
 * Offers the settings popup, and a toast that is shown without opening a view.
 */
#include "devtools/screen/SettingViewTest.h"

#include "game/view/setting/TAVSettingPopupView.h"
#include "game/view/widget/Toasts.h"

SettingViewTest::SettingViewTest() {
    createTestMenu({
        opens<TAVSettingPopupView>("SettingView"),
        {"ShowNewToast", [] { Toasts::showToastText("设置成功"); }},
    });
}
