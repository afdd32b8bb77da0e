#include "devtools/screen/SettingViewTest.h"

#include "game/view/TAVViewHelper.h"
#include "game/view/setting/TAVSettingPopupView.h"

SettingViewTest::SettingViewTest() {
    createTestMenu({
        opens<TAVSettingPopupView>("SettingView"),
        {"ShowNewToast", [] { TAVViewHelper::showToastText("设置成功"); }},
    });
}
