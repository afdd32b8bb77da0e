#include "game/view/story/TAVBasicDialogPopupView.h"

#include "engine/util/NotBuilt.h"

TAVBasicDialogPopupView* TAVBasicDialogPopupView::create() {
    notBuilt("TAVBasicDialogPopupView::create");
    return nullptr;
}

void TAVBasicDialogPopupView::setNPCName(const std::string& /*text*/) {
    notBuilt("TAVBasicDialogPopupView::setNPCName");
}

void TAVBasicDialogPopupView::setMessage(const std::string& /*text*/) {
    notBuilt("TAVBasicDialogPopupView::setMessage");
}

void TAVBasicDialogPopupView::setReplyMessage(const std::string& /*text*/) {
    notBuilt("TAVBasicDialogPopupView::setReplyMessage");
}

void TAVBasicDialogPopupView::setOptions(const TAVChoiceMenuParam& /*options*/) {
    notBuilt("TAVBasicDialogPopupView::setOptions");
}

void TAVBasicDialogPopupView::setViewType(PanelBasicDialog::ViewType /*type*/) {
    notBuilt("TAVBasicDialogPopupView::setViewType");
}

void TAVBasicDialogPopupView::setOnOptionAction(const engine::NodeCall& /*action*/) {
    notBuilt("TAVBasicDialogPopupView::setOnOptionAction");
}

void TAVBasicDialogPopupView::setOnCloseAction(const engine::NodeCall& /*action*/) {
    notBuilt("TAVBasicDialogPopupView::setOnCloseAction");
}
