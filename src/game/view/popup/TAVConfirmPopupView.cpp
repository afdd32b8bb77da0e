/*
 * Puts a PanelConfirm into a popup frame and passes the settings of the question on to it. The
 * panel is held weakly, because the content layer it was added to owns it. Each setter therefore
 * checks that it is still there, and otherwise leaves it out.
 */
#include "game/view/popup/TAVConfirmPopupView.h"

#include "game/view/popup/PanelConfirm.h"
#include "game/view/scene/SceneLayer.h"

TAVConfirmPopupView* TAVConfirmPopupView::create() {
    return engine::createWithInit<TAVConfirmPopupView>();
}

TAVConfirmPopupView::TAVConfirmPopupView(PopupType type)
    : TAVBasePopupView(type), m_content(PanelConfirm::createView()) {
    setTitle("提示");
    if (!m_content) return;
    getContentLayer()->addChild(m_content);
    // Only the Middle size is laid out anew for long text, to fit the content area. The other
    // sizes keep the panel's own layout.
    if (type == PopupType::Middle) m_content->layOutForLongText(getContentLayer()->contentSize());
}

void TAVConfirmPopupView::setButStyle(bool twoButtons, bool red) {
    if (m_content) m_content->setButStyle(twoButtons, red);
}

void TAVConfirmPopupView::setOkText(const std::string& text) {
    if (m_content) m_content->setOkText(text);
}

void TAVConfirmPopupView::setCancelText(const std::string& text) {
    if (m_content) m_content->setCancelText(text);
}

void TAVConfirmPopupView::setInfo(const std::string& text) {
    if (m_content) m_content->setInfo(text);
}

void TAVConfirmPopupView::setListener(PanelConfirmListener* listener) {
    if (m_content) m_content->setListener(listener);
}

void TAVConfirmPopupView::setTag(int tag) {
    // Both nodes get the tag: the popup under its parent, and the panel inside it.
    TAVBasePopupView::setTag(tag);
    if (m_content) m_content->setTag(tag);
}

void TAVConfirmPopupView::setSubject(engine::Object* subject) {
    if (m_content) m_content->setUserObject(subject);
}

void TAVConfirmPopupView::setMustBeAnswered() {
    m_mustBeAnswered = true;
    setZOrder(SceneLayer::Questions);
}

void TAVConfirmPopupView::onBackPressed() {
    // Only the back key is held off. onClose isn't overridden, so closeAround still closes the
    // dialog.
    if (!m_mustBeAnswered) TAVBasePopupView::onBackPressed();
}
