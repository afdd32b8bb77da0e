/*
 * Shows a list of events and, below one selection, the event's description and perhaps a field for
 * gift codes. onLoadCompleted builds the list, the code box and the description inside places
 * given by the layout. Both a new list and a touched row end in setSelectIndex, which selects the
 * row and refreshes the description from the list's selected data. Each part may be missing, so
 * the methods check their pointers.
 */
#include "game/view/schedule/PanelActivity.h"

#include "engine/gui/QVCellDataGroup.h"
#include "game/data/style/CStyle.h"
#include "game/net/requests/RewardRequests.h"
#include "game/view/schedule/PanelCellActivity.h"
#include "game/view/widget/Texts.h"
#include "game/view/widget/Toasts.h"
#include "platform/engine/control/Button.h"
#include "platform/engine/control/EditBox.h"
#include "platform/engine/control/ScrollView.h"
#include "platform/engine/text/Label.h"

namespace {

// Serves as the hint in the empty box and as the toast when no code was entered.
constexpr const char* kAskForCode = "请输入兑换码";

}  // namespace

const LayoutBindings<PanelActivity> PanelActivity::s_bindings = {
    member("activityScrollLayer", &PanelActivity::m_listPlace),
    member("exInputLayer", &PanelActivity::m_codeLayer),
    member("exchangeBut", &PanelActivity::m_exchange),
    member("activityInfo", &PanelActivity::m_info),
    handler("onExPressed", &PanelActivity::onExPressed),
};

void PanelActivity::onLoadCompleted() {
    initList();
    initCodeBox();
    initDescription();
}

void PanelActivity::initList() {
    // Rows are 386 by 70, so 24 of the width stay free, and four rows fill the height if no gap
    // lies between them.
    constexpr engine::Size kSize{410, 280};
    if (!m_listPlace) return;
    // The layout's layer gives only the position. Passing this as listener is what brings touched
    // rows to cellSelected.
    m_list = addListTo<PanelCellActivityTable>(*this, {m_listPlace->position(), kSize}, this);
}

void PanelActivity::initCodeBox() {
    if (!m_codeLayer) return;
    const engine::Size size = m_codeLayer->contentSize();
    m_codeBox = Texts::createEditBox(kAskForCode, TAVTextSize::Normal, size);
    m_codeBox->setPosition(size.width / 2, size.height / 2);
    // As a child of the layer, the box is shown and hidden together with it in
    // refreshActivityInfo.
    m_codeLayer->addChild(m_codeBox);
    m_codeLayer->setOpacity(0);  // it only marks the place
}

void PanelActivity::initDescription() {
    constexpr float kFontSize = 16;
    if (!m_info) return;
    // Created empty; refreshActivityInfo sets the text. The width is taken from the scroll view,
    // so the text is laid out to fit it.
    m_description = engine::Label::create("", CStyle::instance()->fontName, kFontSize,
                                          {m_info->viewSize().width, 0}, engine::HAlign::Left);
    m_description->setColor(CStyle::INK);
    m_info->setContainer(m_description);
}

// ---- The events

void PanelActivity::refreshViewByActivityList(const std::vector<engine::Ref<TAVActivity>>& activities) {
    if (!m_list) return;
    m_list->updateCellActivityList(activities);
    // A new list starts at its first event, whatever was selected before.
    setSelectIndex(0);
}

void PanelActivity::cellSelected(QVCellDataGroup* group, QVBaseCellData* /*data*/) {
    setSelectIndex(group->getSelectedIndex());
}

void PanelActivity::setSelectIndex(int index) {
    if (m_list) m_list->select(index);
    refreshActivityInfo();
}

void PanelActivity::refreshActivityInfo() {
    const PanelCellActivityData* selected = m_list ? m_list->getSelectedData() : nullptr;
    // Without a selected row there is nothing to describe, and the labels stay untouched.
    if (!selected) return;
    setText(m_description, selected->getActivity()->info);
    // Comes after setText, so that minOffset is asked when the new text is already in place.
    if (m_info) m_info->setContentOffset(m_info->minOffset());
    // Only events of type GiftCodes show the input and its button.
    const bool takesCodes = selected->getActivity()->type == TAVActivity::GiftCodes;
    setShown(m_codeLayer, takesCodes);
    setShown(m_exchange, takesCodes);
}

// ---- Gift codes

void PanelActivity::onExPressed() {
    // A missing box counts as an empty code, so no request is sent.
    const std::string code = m_codeBox ? m_codeBox->text() : "";
    if (code.empty()) return Toasts::showToastText(kAskForCode);
    RewardRequests::sendExchangCode(code);
}
