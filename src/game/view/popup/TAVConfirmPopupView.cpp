#include "game/view/popup/TAVConfirmPopupView.h"

#include "engine/util/NotBuilt.h"

void TAVConfirmPopupView::setOkText(const std::string& /*text*/) {
    notBuilt("TAVConfirmPopupView::setOkText");
}

void TAVConfirmPopupView::setCancelText(const std::string& /*text*/) {
    notBuilt("TAVConfirmPopupView::setCancelText");
}
