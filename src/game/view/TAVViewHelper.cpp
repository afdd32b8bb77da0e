#include "game/view/TAVViewHelper.h"

#include "engine/util/NotBuilt.h"

void TAVViewHelper::showToastText(const char* /*text*/) {
    notBuilt("TAVViewHelper::showToastText");
}

TAVConfirmPopupView* TAVViewHelper::showConfirm(int /*tag*/, const std::string& /*text*/,
                                                bool /*hasCloseButton*/, bool /*twoButtons*/, bool /*red*/,
                                                PanelConfirmListener* /*listener*/) {
    notBuilt("TAVViewHelper::showConfirm");
    return nullptr;
}
